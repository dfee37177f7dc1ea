/*
 * Pairs a texture with a colour, both as catalog keys rather than loaded assets.
 */
namespace Simulation.Catalog;

public class ResourceUITexture
{
    public TextureNames Texture;
    public ResourceUIColorTypes Color;
}
