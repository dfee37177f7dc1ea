/*
 * Opens the status tooltip for a row of the route list and carries the data it shows. The row's
 * owner sets DataProvider; as long as it is null, DoShow opens nothing.
 */
using Client.Interface.Tooltips;
using Engine.Scenes;
using Simulation.Vehicles;

namespace Client.Routes.Tooltips;

/// <summary>Tells how a route is doing.</summary>
public sealed class UIRouteStatusTooltipTarget : UITooltipTarget
{
    [NotAuthored] public RouteStatusDataProvider? DataProvider { get; set; }

    public void Toggle(bool state) => Object.SetActive(state);

    public override void DoShow()
    {
        if (DataProvider is not null) UITooltipManager.ShowRouteStatusTooltip(this, DataProvider, IsWorld);
    }

    /// <summary>
    /// Create it only for a row that has a route. The flags are read once, but the two lists are
    /// shared with the row.
    /// </summary>
    public sealed class RouteStatusDataProvider(UIRouteData row, bool pickUpProblem, bool dropOffProblem)
    {
        public RouteData Route { get; } = row.Data!;
        public List<RouteEndTargets> EndTargets { get; } = row.EndTargets;
        public List<RouteIngredientSource> MissingSources { get; } = row.MissingSources;
        public bool IsUsable { get; } = row.IsUsable;
        public bool PickUpProblem { get; } = pickUpProblem;
        public bool DropOffProblem { get; } = dropOffProblem;
    }
}
