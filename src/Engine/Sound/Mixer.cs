namespace Engine.Sound;

/// <summary>The volumes of whole groups of sounds, in decibels by name. 0 is as recorded.</summary>
public static class Mixer
{
    /// <summary>From here down there is silence.</summary>
    public const float Silence = -80;

    private static readonly Dictionary<string, float> Volumes = [];

    public static float GetDecibels(string parameter) => Volumes.GetValueOrDefault(parameter);
    public static void SetDecibels(string parameter, float decibels) => Volumes[parameter] = decibels;

    public static void Reset() => Volumes.Clear();

    /// <summary>Silence for minus infinity and whatever is no number, too.</summary>
    public static float ToFactor(float decibels) => decibels > Silence ? MathF.Pow(10, decibels / 20) : 0;
}
