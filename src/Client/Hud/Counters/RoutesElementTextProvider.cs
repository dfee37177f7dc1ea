/*
 * Writes a tooltip from two counts, taken anew from the client's sandbox at each call.
 */
using Client.Interface.Tooltips;
using Simulation.Localization;
using Simulation.Model;

namespace Client.Hud.Counters;

/// <summary>How many routes are served, and by how many vehicles.</summary>
public sealed class RoutesElementTextProvider : TooltipTextProvider
{
    public override string ProvideText()
    {
        if (SandboxData.Client is not { Player: not null } sandbox) return "";
        // Routes without vehicles are left out: three routes with 2, 0 and 1 vehicles give 2.
        var routes = sandbox.Routes.Count(static route => route.Vehicles.Count > 0);
        return Texts.Format("General/TOOLTIP_ROUTES_ELEMENT_PARAMS_01", routes, sandbox.VehicleList.Count(static vehicle => vehicle.Route is not null));
    }
}
