using Client.Sounds;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Widgets;

/// <summary>
/// The click of a control that goes down, or a dull sound if it is switched off or locked. It's no listener of the control, which so has
/// only those that do something.
/// </summary>
public sealed class PressSound : Component, IPointerDown
{
    public UIAudioTypes Sound = UIAudioTypes.Click;

    public void OnPointerDown(PointerEvent e)
    {
        if (e.Button != PointerButton.Primary || Get<Control>() is not { } control || Get<Key>() is { IsPending: true }) return;

        if (!control.Interactable || Get<Key>() is { IsLocked: true }) AudioManager.Current?.PlayOneShot(UIAudioTypes.Error);
        else if (control.IsInteractable) AudioManager.Current?.PlayOneShot(Sound);
    }
}
