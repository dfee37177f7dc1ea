/*
 * Adds to a loadable sound the mixer group that it asks for.
 */
namespace Client.Sounds;

public sealed class WorldAudioAsset(string address, OutputAudioMixerGroups subGroup) : BaseAddressableAudioAsset(address)
{
    public OutputAudioMixerGroups SubGroup { get; } = subGroup;
}
