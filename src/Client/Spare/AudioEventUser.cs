using Client.Sounds;
using Engine.Scenes;

namespace Client.Spare;

[Authored]
public sealed class AudioEventUser
{
    public bool Enabled = true;

    /// <summary>Of the event that is heard.</summary>
    public string Name = "";

    public void Play()
    {
        if (Enabled) AudioManager.Current?.PlayAudioEvent(Name);
    }
}
