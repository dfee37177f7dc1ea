namespace Engine.Sound;

/// <summary>Plays clips. Without one the game is silent, and all sounds take their time as usual.</summary>
public interface ISpeaker
{
    IVoice Play(AudioClip clip, bool loop);
}
