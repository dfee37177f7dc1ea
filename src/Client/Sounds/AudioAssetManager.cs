using Engine.Sound;

namespace Client.Sounds;

/// <summary>Knows which sound belongs to what. It has none yet, and says so at once.</summary>
public sealed class AudioAssetManager
{
    public static AudioAssetManager Instance { get; } = new();

    public void GetCityAudioClip(int level, Action<AudioClip> loaded, Action failed) => failed();
    public void GetFacilityAudioClip(string type, Action<AudioClip> loaded, Action failed) => failed();
    public void GetVehicleAudioClip(string type, Action<AudioClip> loaded, Action failed) => failed();
    public void GetShipAmbientAudio(Action<AudioClip> loaded, Action failed) => failed();
}
