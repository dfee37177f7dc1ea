using Engine.Storage;

namespace Engine.Sound;

/// <summary>Sounds that are turned up and down together, by the mixer's parameters.</summary>
public sealed class MixerGroup(string name, params string[] parameters) : IAsset
{
    public static readonly MixerGroup
        Default = new("Default", "volSFX"),
        Low = new("Low", "volSFX", "ambientLow", "ambient"),
        High = new("High", "volSFX", "ambientHigh", "ambient"),
        UI = new("UI", "volSFX"),
        Music = new("Music", "volMusic");

    public string Name { get; } = name;

    /// <summary>A factor on what its sources play.</summary>
    public float Loudness
    {
        get
        {
            var loudness = 1f;
            foreach (var parameter in parameters) loudness *= Mixer.ToFactor(Mixer.GetDecibels(parameter));
            return loudness;
        }
    }

    public override string ToString() => Name;
}
