namespace Client.Sounds;

public sealed class UIAudioAsset(string address) : BaseAddressableAudioAsset(address)
{
    public float Volume { get; init; } = 1;

    /// <summary>The sound is a little different each time, and plays over others.</summary>
    public bool RandomizeOnPlay { get; init; }

    public override float GetVolume() => Volume;
}
