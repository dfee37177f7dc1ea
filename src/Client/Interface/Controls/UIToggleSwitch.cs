using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>On or off. It tells every time that it is set, by whomever.</summary>
public sealed class UIToggleSwitch : CustomButton
{
    /// <summary>The look. It turns by itself, just after the click was told.</summary>
    public Switch Switch = null!;

    public Signal<bool> OnValueChange { get; } = new();
    public bool IsOn => Switch.Toggle.IsChecked;

    public static UIToggleSwitch Create(Spot parent)
    {
        var look = Switch.Create(parent);
        var toggle = new UIToggleSwitch { Switch = look, canvasGroup = look.Object.Add<UiGroup>() };
        look.Toggle.Changed.Bind(toggle.Tell);
        return look.Object.Add(toggle);
    }

    public void SetToggleState(bool isOn)
    {
        if (isOn == IsOn) Tell();
        else Switch.Toggle.IsChecked = isOn;
    }

    public void Toggle() => SetToggleState(!IsOn);

    public override void SetInteractable(bool interactable)
    {
        base.SetInteractable(interactable);
        Switch.Toggle.Interactable = interactable;
    }

    private void Tell() => OnValueChange.Raise(IsOn);
}
