using Engine.Scenes;

namespace Engine.Values;

/// <summary>A cubic Hermite curve through keys in the order of their times. Before the first and after the last key it stays level.</summary>
[Authored]
public sealed class AnimationCurve
{
    public List<Keyframe> Keys = [];

    public AnimationCurve() { }
    public AnimationCurve(params ReadOnlySpan<Keyframe> keys) => Keys = [.. keys];

    public static AnimationCurve Linear(float timeStart, float valueStart, float timeEnd, float valueEnd)
    {
        var slope = timeEnd == timeStart ? 0 : (valueEnd - valueStart) / (timeEnd - timeStart);
        return new(new Keyframe(timeStart, valueStart, slope, slope), new Keyframe(timeEnd, valueEnd, slope, slope));
    }

    public static AnimationCurve EaseInOut(float timeStart, float valueStart, float timeEnd, float valueEnd) =>
        new(new Keyframe(timeStart, valueStart), new Keyframe(timeEnd, valueEnd));

    public float Evaluate(float time)
    {
        if (Keys.Count == 0) return 0;
        if (time <= Keys[0].Time) return Keys[0].Value;
        if (time >= Keys[^1].Time) return Keys[^1].Value;

        var next = 1;
        while (Keys[next].Time <= time) next++;
        Keyframe a = Keys[next - 1], b = Keys[next];
        // a key with an endless slope is a step
        if (float.IsInfinity(a.OutTangent) || float.IsInfinity(b.InTangent)) return a.Value;

        var length = b.Time - a.Time;
        var t = (time - a.Time) / length;
        float t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * length * a.OutTangent + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * length * b.InTangent;
    }
}
