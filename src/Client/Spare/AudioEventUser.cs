using Client.Sounds;
using Engine.Scenes;

namespace Client.Spare;

[Authored]
public sealed class AudioEventUser
{
    public bool Enabled = true;

    /// <summary>The name of the event that is heard.</summary>
    public string Name = "";

    public void Play()
    {
        if (Enabled) AudioManager.Current?.PlayAudioEvent(Name);
    }
}
