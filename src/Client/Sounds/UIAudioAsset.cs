namespace Client.Sounds;

public sealed class UIAudioAsset(string address) : BaseAddressableAudioAsset(address)
{
    public float Volume { get; init; } = 1;

    /// <summary>It sounds a little different each time, and over what is playing already.</summary>
    public bool RandomizeOnPlay { get; init; }

    public override float GetVolume() => Volume;
}
