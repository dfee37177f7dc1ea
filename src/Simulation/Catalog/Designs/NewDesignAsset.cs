/*
 * Names the texture and material of the "new" mark; both are keys to be resolved through the
 * graphic catalogs.
 */
namespace Simulation.Catalog.Designs;

public class NewDesignAsset
{
    public TextureNames Texture;
    public MaterialNames Material;
}
