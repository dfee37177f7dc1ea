/*
 * Describes one round HUD key by catalog names and flags, so the same data can be loaded without
 * any picture being resolved.
 */
namespace Simulation.Catalog.Designs;

public class HUDIconButtonDesignAsset
{
    public IconNames Icon;
    public MaterialNames Material;
    public InteractableUIColorTypes Color;
    /// <summary>
    /// The mask's icon and material are separate from the key's own, and this flag says whether
    /// they count.
    /// </summary>
    public bool UseIconMask;
    public IconNames IconMask;
    public MaterialNames IconMaskMaterial;
    public bool UseScale;
    public bool UseBadge;
    public bool UseBackground;
    public TextureNames Background;
    public MaterialNames BackgroundMaterial;
    public bool UseNewBanner;
}
