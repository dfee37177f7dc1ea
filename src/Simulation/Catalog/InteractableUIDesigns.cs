/*
 * Gathers the widget designs and finds them by name. A design holds only names, so a widget first
 * loads its record here and then resolves the pictures and materials in it through the three Get
 * methods. Those go through AssetManager.Instance on each call, so it must be ready by then.
 */
using Engine.Pictures;

namespace Simulation.Catalog;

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
    /// An absent design is logged and gives null, which the caller has to handle; searching
    /// Collection makes the absence visible.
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
    /// Uses the indexer instead of Collection, and logs only when that yields null.
    /// </summary>
    public InteractableUIColorAsset? LoadColor(InteractableUIColorTypes type)
    {
        if (Colors[type] is { } found) return found;
        Logger.LogError($"Interactable UI Color asset [{type}] not found!");
        return null;
    }

    public Sprite? GetSpriteTexture(TextureNames name) => AssetManager.Instance.Graphic.GetSpriteTexture(name);
    public Sprite? GetIcon(IconNames name) => AssetManager.Instance.Graphic.GetIcon(name);
    public Material? GetMaterial(MaterialNames name) => AssetManager.Instance.Graphic.GetMaterial(name);
}
