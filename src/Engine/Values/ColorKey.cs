/*
 * Pairs a colour with its time; Gradient replaces the alpha with that of its AlphaKeys.
 */
namespace Engine.Values;

public struct ColorKey(float time, Color color)
{
    public float Time = time;
    public Color Color = color;
}
