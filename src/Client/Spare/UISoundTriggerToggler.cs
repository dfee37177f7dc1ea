/*
 * Plays one of two sounds according to the state that the caller passes to TriggerSound, and none
 * while there is no AudioManager.
 */
using Client.Sounds;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Spare;

/// <summary>Gives a switch its two sounds.</summary>
public sealed class UISoundTriggerToggler : Component
{
    public UIAudioTypes ToggleOnClip = UIAudioTypes.ToggleOn;
    public UIAudioTypes ToggleOffClip = UIAudioTypes.ToggleOff;

    public void TriggerSound(bool isOn) => AudioManager.Current?.PlayOneShot(isOn ? ToggleOnClip : ToggleOffClip);
}
