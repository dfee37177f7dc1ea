/*
 * Passes interface sounds on to the current AudioManager, and drops them while there is none.
 */
using Simulation.Sounds;

namespace Client.Sounds;

internal sealed class SoundPresenter : ISoundPresenter
{
    public void Play(UIAudioTypes sound) => AudioManager.Current?.PlayOneShot(sound);
}
