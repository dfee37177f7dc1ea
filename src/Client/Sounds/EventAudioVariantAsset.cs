namespace Client.Sounds;

/// <summary>One of several sounds for the same event.</summary>
public sealed class EventAudioVariantAsset(string address) : BaseAddressableAudioAsset(address)
{
    public AudioVariance Variance { get; init; } = new();

    /// <summary>The heavier the likelier; fractions don't count.</summary>
    public float Weight { get; init; } = 1;
}
