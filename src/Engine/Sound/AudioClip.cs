using Engine.Storage;

namespace Engine.Sound;

/// <summary>A sound by name; only the speaker knows how it sounds.</summary>
public sealed record AudioClip(string Name) : IAsset
{
    /// <summary>The number of samples for each ear.</summary>
    public int Samples { get; init; } = 44100;

    /// <summary>Samples in a second.</summary>
    public int Frequency { get; init; } = 44100;

    public double Length => Samples / (double)Frequency;
}
