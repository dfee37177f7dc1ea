/*
 * Resolves a tab type in two steps: Designs gives its colour key, icon name and label term, then
 * the colour catalog, the graphic catalogs or the translations give the result. None is handled
 * before any lookup and yields an empty result or a fallback colour.
 */
using Engine.Pictures;
using Simulation.Localization;

namespace Simulation.Catalog.Designs;

/// <summary>Tabs share their shape; colour, sign and label say what they stand for.</summary>
public class TabDesigns
{
    /// <summary>
    /// Magenta, also used by ResourceUIAssets for counters without a design.
    /// </summary>
    internal static readonly Color Missing = new(1, 0, 1);

    public TabColorAssets Colors = new();
    public TabDesignAssets Designs = new();

    public (Sprite? Sprite, Color Color) GetTabBackground(TabDesignTypes type) =>
        type == TabDesignTypes.None ? (null, Missing) : (GetSpriteTexture(TextureNames.TabBackground), Colors[Designs[type].Color].Normal);

    /// <summary>
    /// The picture is the same for each type but None.
    /// </summary>
    public Sprite? GetTabButton(TabDesignTypes type)
    {
        if (type == TabDesignTypes.None) return null;
        // Only the lookup itself matters here; its result is dropped.
        _ = Designs[type];
        return GetSpriteTexture(TextureNames.TabButton);
    }

    public Sprite? GetTabIcon(TabDesignTypes type) => type == TabDesignTypes.None ? null : GetIcon(Designs[type].IconName);

    public string GetTabLocalization(TabDesignTypes type) => type == TabDesignTypes.None ? "" : Texts.Translate(Designs[type].Localization);

    /// <summary>
    /// White stands in when FindColors gives null, so a tab without a colour is drawn untinted.
    /// </summary>
    public Color StandardTabColor(TabDesignTypes type) => FindColors(type)?.Normal ?? Color.White;
    public Color HighlightedTabColor(TabDesignTypes type) => FindColors(type)?.GetHighlight ?? Color.White;
    public Color DisabledTabColor(TabDesignTypes type) => FindColors(type)?.GetDisable ?? Color.White;
    public Color PressedTabColor(TabDesignTypes type) => FindColors(type)?.GetPressed ?? Color.White;

    public Sprite? GetSpriteTexture(TextureNames name) => AssetManager.Instance.Graphic.GetSpriteTexture(name);
    public Sprite? GetIcon(IconNames name) => AssetManager.Instance.Graphic.GetIcon(name);

    /// <summary>
    /// Gives null if either the type or its design's colour is None. A Fuel tab whose design names
    /// FuelPurple gets the FuelPurple record.
    /// </summary>
    private InteractableUIColorAsset? FindColors(TabDesignTypes type) =>
        type != TabDesignTypes.None && Designs[type].Color is var color and not TabColors.None ? Colors[color] : null;
}
