/*
 * Names a button's pictures for the states other than rest, whose picture is
 * ButtonDesignAsset.BaseTexture.
 */
namespace Simulation.Catalog.Designs;

public class ButtonTextureSetting
{
    public TextureNames OnHover;
    public TextureNames OnPress;
    public TextureNames OnDisable;
}
