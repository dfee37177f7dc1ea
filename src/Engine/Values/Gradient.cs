using Engine.Scenes;

namespace Engine.Values;

/// <summary>A colour for each moment from 0 to 1. Colours and their strengths have keys of their own, in the order of their times.</summary>
[Authored]
public sealed class Gradient
{
    public List<ColorKey> Colors = [];

    /// <summary>Without any, everything is opaque.</summary>
    public List<AlphaKey> Alphas = [];

    public Gradient() { }

    /// <summary>Evenly from the first colour to the last.</summary>
    public Gradient(params ReadOnlySpan<Color> colors)
    {
        for (var i = 0; i < colors.Length; i++)
        {
            var time = colors.Length == 1 ? 0 : i / (colors.Length - 1f);
            Colors.Add(new(time, colors[i]));
            Alphas.Add(new(time, colors[i].A));
        }
    }

    public Color Evaluate(float time)
    {
        var color = Between(Colors, time, static key => key.Time, static (a, b, t) => Color.Lerp(a.Color, b.Color, t), Color.White);
        return color.WithAlpha(Between(Alphas, time, static key => key.Time, static (a, b, t) => Maths.Lerp(a.Alpha, b.Alpha, t), 1));
    }

    private static TValue Between<TKey, TValue>(List<TKey> keys, float time, Func<TKey, float> timeOf, Func<TKey, TKey, float, TValue> mix, TValue missing)
    {
        if (keys.Count == 0) return missing;
        var next = 0;
        while (next < keys.Count && timeOf(keys[next]) < time) next++;
        TKey before = keys[Math.Max(0, next - 1)], after = keys[Math.Min(next, keys.Count - 1)];
        return mix(before, after, Maths.InverseLerp(timeOf(before), timeOf(after), time));
    }
}
