using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>On or off. It tells every time that it is set, by whomever.</summary>
public sealed class UIToggleSwitch : CustomButton
{
    public Switch Switch = null!;
    [Optional] public Label? label;

    public Signal<bool> OnValueChange { get; } = new();
    public bool IsOn => Switch.Toggle.IsChecked;

    public static UIToggleSwitch Create(Spot parent)
    {
        var look = Switch.Create(parent);
        // it only shows the state, and mustn't change it a second time
        look.Toggle.Enabled = false;
        return Wear(look.Object.Add<Button>(), new UIToggleSwitch { Switch = look });
    }

    public void SetToggleState(bool isOn)
    {
        Switch.Toggle.IsChecked = isOn;
        OnValueChange.Raise(isOn);
    }

    public void Toggle() => SetToggleState(!IsOn);

    public override void OnRelease()
    {
        base.OnRelease();
        if (hasEntered) Toggle();
    }
}
