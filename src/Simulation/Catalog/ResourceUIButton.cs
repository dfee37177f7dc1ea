/*
 * Adds a pressed colour to the texture and the colour that it inherits.
 */
namespace Simulation.Catalog;

public class ResourceUIButton : ResourceUITexture
{
    public ResourceUIColorTypes PressedColor;
}
