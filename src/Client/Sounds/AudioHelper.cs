namespace Client.Sounds;

public static class AudioHelper
{
    /// <summary>What a place in the world can sound like: <see cref="WorldAmbientAudioType"/> without its none.</summary>
    public enum SFX3DAmbientClipName { Shore, Forest, WindTurbine, Sand, Wind, Volcano }
}
