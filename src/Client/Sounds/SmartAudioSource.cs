using Engine.Scenes;
using Engine.Sound;

namespace Client.Sounds;

/// <summary>A place in the world that sounds when the camera is near. It's silent yet.</summary>
public sealed class SmartAudioSource : Component
{
    [Optional] public AudioClip? Audio { get; set; }

    /// <summary>Metres.</summary>
    public float Radius { get; set; }
}
