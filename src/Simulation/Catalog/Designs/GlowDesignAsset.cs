/*
 * Names the texture and material of a glow; both are keys to be resolved through the graphic
 * catalogs.
 */
namespace Simulation.Catalog.Designs;

public class GlowDesignAsset
{
    public TextureNames Texture;
    public MaterialNames Material;
}
