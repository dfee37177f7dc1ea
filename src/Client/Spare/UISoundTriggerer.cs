/*
 * Plays its clip whenever TriggerSound is called, or nothing while no AudioManager exists.
 */
using Client.Sounds;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Spare;

/// <summary>Gives a control its sound.</summary>
public sealed class UISoundTriggerer : Component
{
    public UIAudioTypes Clip = UIAudioTypes.Tap;

    public void TriggerSound() => AudioManager.Current?.PlayOneShot(Clip);
}
