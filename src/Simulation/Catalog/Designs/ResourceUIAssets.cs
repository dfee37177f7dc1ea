/*
 * Answers questions about a counter's look by resource type. Each method first calls Find, then
 * turns the names in the design into sprites through the graphic catalogs and into colours through
 * ResourceColors. A type without a design never throws here: it yields null sprites, the missing
 * colour, or false.
 */
using Engine.Pictures;

namespace Simulation.Catalog.Designs;

/// <summary>The looks of the counters. A counter without one is magenta, so that somebody notices.</summary>
public class ResourceUIAssets
{
    public ResourceUIDesigns ResourceDesigns = new();
    public ResourceUIColors ResourceColors = new();

    public (Sprite? Sprite, Color Color) GetResourceBackground(ResourceTypes type) =>
        Find(type) is { } design ? Resolve(design.Background) : (null, TabDesigns.Missing);
    public (Sprite? Sprite, Color Color) GetResourceFiller(ResourceTypes type) =>
        Find(type) is { } design ? Resolve(design.Filler) : (null, TabDesigns.Missing);
    /// <summary>
    /// The pattern fails on null as well, so a counter without a design has no filler.
    /// </summary>
    public bool HasFiller(ResourceTypes type) => Find(type) is { HasFiller: true };
    public Sprite? GetResourceIcon(ResourceTypes type) => Find(type) is { } design ? AssetManager.Instance.Graphic.GetIcon(design.Icon) : null;

    public (Sprite? Background, Sprite? Foreground) GetResourcePlusButtonTextures(ResourceTypes type) =>
        Find(type) is { } design ? (GetSprite(design.PlusBackground), GetSprite(design.PlusForeground)) : (null, null);

    /// <summary>
    /// The colour inherited from ResourceUITexture serves as the released one; the pressed one is
    /// the button's own field.
    /// </summary>
    public (Color Background, Color Foreground) GetResourcePlusButtonReleasedColors(ResourceTypes type) =>
        Find(type) is { } design
            ? (ResourceColors[design.PlusBackground.Color], ResourceColors[design.PlusForeground.Color])
            : (TabDesigns.Missing, TabDesigns.Missing);

    public (Color Background, Color Foreground) GetResourcePlusButtonPressedColors(ResourceTypes type) =>
        Find(type) is { } design
            ? (ResourceColors[design.PlusBackground.PressedColor], ResourceColors[design.PlusForeground.PressedColor])
            : (TabDesigns.Missing, TabDesigns.Missing);

    /// <summary>
    /// Searches Collection so that an absent type becomes null, the case the callers above test
    /// for.
    /// </summary>
    private ResourceUIDesign? Find(ResourceTypes type) => ResourceDesigns.Collection.TryGetValue(type, out var design) ? design : null;

    /// <summary>
    /// Counters name a palette entry instead of holding a colour, so a change to one entry
    /// recolours all counters that name it.
    /// </summary>
    private (Sprite? Sprite, Color Color) Resolve(ResourceUITexture texture)
    {
        var color = ResourceColors[texture.Color];
        return (GetSprite(texture), color);
    }

    private static Sprite? GetSprite(ResourceUITexture texture) => AssetManager.Instance.Graphic.GetSpriteTexture(texture.Texture);
}
