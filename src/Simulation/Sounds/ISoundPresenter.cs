namespace Simulation.Sounds;

/// <summary>Sounds that belong to what happens in the world.</summary>
public interface ISoundPresenter
{
    void Play(UIAudioTypes sound) { }
}
