/*
 * Names a toggle's checkmark and background; the checkmark is an icon, the background a texture,
 * so they come from different catalogs.
 */
namespace Simulation.Catalog.Designs;

public class ToggleDesignAsset
{
    public IconNames CheckmarkIcon = IconNames.Checkmark;
    public MaterialNames CheckmarkMaterial = MaterialNames.UI;
    public TextureNames BackgroundTexture = TextureNames.ToggleBackground;
    public MaterialNames BackgroundMaterial = MaterialNames.UI;
}
