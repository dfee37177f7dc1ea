namespace Client.Garage;

/// <summary>Where a vehicle for a route is chosen. Not there yet.</summary>
public sealed class UIVehicleSelectorPanel : SceneSingleton<UIVehicleSelectorPanel>
{
    /// <summary>Runs each time that it opens.</summary>
    public Action? OnShowSelector { get; set; }

    /// <summary>Runs each time that it closes.</summary>
    public Action? OnHideSelector { get; set; }
}
