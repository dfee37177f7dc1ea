namespace Client.Sounds;

public static class AudioHelper
{
    /// <summary>The sounds that a place in the world can have: <see cref="WorldAmbientAudioType"/> without its none.</summary>
    public enum SFX3DAmbientClipName { Shore, Forest, WindTurbine, Sand, Wind, Volcano }
}
