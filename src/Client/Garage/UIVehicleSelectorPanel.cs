using Client.Interface.Dialogs;

namespace Client.Garage;

/// <summary>Shell: where a vehicle is bought.</summary>
public sealed class UIVehicleSelectorPanel : UIDialog<UIVehicleSelectorPanel>
{
    /// <summary>Runs each time that it opens.</summary>
    public Action? OnShowSelector { get; set; }

    /// <summary>Runs each time that it closes.</summary>
    public Action? OnHideSelector { get; set; }
}
