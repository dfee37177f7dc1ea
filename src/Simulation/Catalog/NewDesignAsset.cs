/*
 * Pairs a texture with a material by their catalog names, not by loaded assets.
 */
namespace Simulation.Catalog;

public class NewDesignAsset
{
    public TextureNames Texture;
    public MaterialNames Material;
}
