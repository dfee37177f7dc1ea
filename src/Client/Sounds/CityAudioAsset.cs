namespace Client.Sounds;

/// <summary>How towns from one level to another sound.</summary>
public sealed class CityAudioAsset(string address, int start, int end) : BaseAddressableAudioAsset(address)
{
    public CityLevelRange Level { get; } = new(start, end);
}
