/*
 * Gathers the widget designs and puts them on images. The Load methods for buttons, HUD keys and
 * colours only look a record up, and log an error and return null when there is none. Those for
 * switches and toggles write straight to the images they are given, through Apply, which skips
 * names that are None. Designs hold only names, so pictures and materials are resolved through
 * AssetManager.Instance at the moment of use, and it must be ready by then.
 */
using Engine.Interface;
using Engine.Pictures;

namespace Simulation.Catalog.Designs;

/// <summary>The looks of all widgets that answer to a tap. A widget names its design and applies it.</summary>
public class InteractableUIDesigns
{
    public InteractableUIColorAssets Colors = new();
    public ButtonDesignAssets Designs = new();
    public HUDIconButtonDesignAssets HUDIcons = new();
    public ButtonScaleSetting ButtonScaleSetting = new();
    public SwitchDesignAsset SwitchDesign = new();
    public ToggleDesignAsset ToggleDesign = new();
    public SliderDesignAsset SliderDesign = new();
    public BadgeDesignAsset BadgeDesign = new();
    public GlowDesignAsset GlowDesign = new();
    public NewDesignAsset NewDesign = new();

    /// <summary>
    /// Searches Collection instead of using the indexer, so an absent design ends in a log entry
    /// and null. Callers have to handle the null.
    /// </summary>
    public ButtonDesignAsset? LoadDesign(ButtonDesign design)
    {
        if (Designs.Collection.TryGetValue(design, out var found)) return found;
        Logger.LogError($"Button Design asset [{design}] not found!");
        return null;
    }

    public HUDIconButtonDesignAsset? LoadHUDIconButtonDesign(HUDIconButtons design)
    {
        if (HUDIcons.Collection.TryGetValue(design, out var found)) return found;
        Logger.LogError($"HUD Button Icon Design asset [{design}] not found!");
        return null;
    }

    /// <summary>
    /// Goes through the catalog's indexer, unlike the two lookups above, and logs only when that
    /// yields null.
    /// </summary>
    public InteractableUIColorAsset? LoadColor(InteractableUIColorTypes type)
    {
        if (Colors[type] is { } found) return found;
        Logger.LogError($"Interactable UI Color asset [{type}] not found!");
        return null;
    }

    /// <summary>
    /// Unlike Apply, this does not skip None: the lookup then gives null, and the image loses its
    /// sprite.
    /// </summary>
    public void SetButtonTexture(Image image, TextureNames name) => image.Sprite = GetSpriteTexture(name);

    /// <summary>Leaves alone what the design doesn't name.</summary>
    public void LoadSwitchDesign(Image background, Image switchButton, Image switchBackground, Image switchBackgroundFill)
    {
        // These two take their tint from the shared palette, of which Apply uses the Normal colour
        // alone.
        Apply(background, SwitchDesign.BackgroundTexture, SwitchDesign.BackgroundMaterial, SwitchDesign.SwitchColor);
        Apply(switchButton, SwitchDesign.SwitchButtonTexture, SwitchDesign.SwitchButtonMaterial, SwitchDesign.SwitchButtonColor);

        // Both track images share one texture and material and differ only in tint. No palette
        // colour is passed, since their tints come from the design itself below.
        Apply(switchBackground, SwitchDesign.SwitchBackgroundTexture, SwitchDesign.SwitchBackgrounMaterial);
        Apply(switchBackgroundFill, SwitchDesign.SwitchBackgroundTexture, SwitchDesign.SwitchBackgrounMaterial);
        // Without a track texture the tints are left alone too, so the images keep the colours
        // they came with.
        if (SwitchDesign.SwitchBackgroundTexture == TextureNames.None) return;
        switchBackground.Color = SwitchDesign.FillDisabled;
        switchBackgroundFill.Color = SwitchDesign.FillEnabled;
    }

    public void LoadToggleDesign(Image background, Image checkmark)
    {
        Apply(background, ToggleDesign.BackgroundTexture, ToggleDesign.BackgroundMaterial);
        // None skips the sprite here, because the checkmark's picture is an icon and comes from
        // another catalog on the next line.
        Apply(checkmark, TextureNames.None, ToggleDesign.CheckmarkMaterial);
        if (ToggleDesign.CheckmarkIcon != IconNames.None) checkmark.Sprite = GetIcon(ToggleDesign.CheckmarkIcon);
    }

    public Sprite? GetSpriteTexture(TextureNames name) => AssetManager.Instance.Graphic.GetSpriteTexture(name);
    public Sprite? GetIcon(IconNames name) => AssetManager.Instance.Graphic.GetIcon(name);
    public Material? GetMaterial(MaterialNames name) => AssetManager.Instance.Graphic.GetMaterial(name);

    /// <summary>
    /// Each part is independent: a design with a material but no texture changes the material and
    /// keeps the sprite.
    /// </summary>
    private void Apply(Image image, TextureNames texture, MaterialNames material, InteractableUIColorTypes color = InteractableUIColorTypes.None)
    {
        if (texture != TextureNames.None) image.Sprite = GetSpriteTexture(texture);
        if (material != MaterialNames.None) image.Material = GetMaterial(material);
        // A colour type without a record is logged by LoadColor, and the image then keeps its
        // colour.
        if (color != InteractableUIColorTypes.None && LoadColor(color) is { } colors) image.Color = colors.Normal;
    }
}
