using Client.Interface.Dialogs;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>Shell: where routes are made and vehicles put on them.</summary>
public sealed partial class UIRouteCreatorPanel : UIDialog<UIRouteCreatorPanel>
{
    public UIRouteInfoElement RouteInfoElement = null!;

    /// <summary>Opens with the route of a vehicle instead of the garage.</summary>
    public bool DisplayRoute { get; set; }

    public void SetData(RouteData route) { }
    public void ResetData() { }
    public void Hide(Action? onHide, bool visualize = true) { }
}
