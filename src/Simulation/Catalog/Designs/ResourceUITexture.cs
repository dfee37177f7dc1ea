/*
 * Pairs a texture name with a palette key, which ResourceUIAssets resolves to a sprite and a
 * colour.
 */
namespace Simulation.Catalog.Designs;

public class ResourceUITexture
{
    public TextureNames Texture;
    public ResourceUIColorTypes Color;
}
