using Client.Sounds;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Widgets;

/// <summary>The click of a control that goes down. It's no listener of the control, which so has only those that do something.</summary>
public sealed class PressSound : Component, IPointerDown
{
    public UIAudioTypes Sound = UIAudioTypes.Click;

    public void OnPointerDown(PointerEvent e)
    {
        if (e.Button == PointerButton.Primary && Get<Control>() is { IsInteractable: true }) AudioManager.Current?.PlayOneShot(Sound);
    }
}
