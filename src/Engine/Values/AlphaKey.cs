/*
 * Pairs an opacity with its time for Gradient, which expects keys in order of time.
 */
namespace Engine.Values;

public struct AlphaKey(float time, float alpha)
{
    public float Time = time;
    public float Alpha = alpha;
}
