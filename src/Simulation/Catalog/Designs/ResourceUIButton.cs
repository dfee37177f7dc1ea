/*
 * Adds a pressed colour to a texture; the inherited Color is the one shown while the button is
 * released.
 */
namespace Simulation.Catalog.Designs;

public class ResourceUIButton : ResourceUITexture
{
    public ResourceUIColorTypes PressedColor;
}
