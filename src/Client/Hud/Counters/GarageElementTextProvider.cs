/*
 * Counts the vehicles without a route in three separate groups for the garage tooltip.
 */
using Client.Interface.Tooltips;
using Simulation.Localization;
using Simulation.Model;

namespace Client.Hud.Counters;

/// <summary>The parked vehicles, by what they can carry.</summary>
public sealed class GarageElementTextProvider : TooltipTextProvider
{
    public override string ProvideText()
    {
        if (SandboxData.Client is not { Player: not null } sandbox) return "";
        var parked = sandbox.VehicleList.Where(static vehicle => vehicle.Route is null).Select(static vehicle => vehicle.TypeInfo.CargoResources).ToList();
        var universal = parked.Count(static cargo => cargo.Contains("Universal"));
        // Leaves out universal vehicles, so none is counted twice: of 10 parked, 3 universal and 4
        // buses leave 3 others.
        var buses = parked.Count(static cargo => !cargo.Contains("Universal") && (cargo.Contains("People") || cargo.Contains("Commoner")));
        return Texts.Format("General/TOOLTIP_GARAGE_ELEMENT_PARAMS_012", universal, buses, parked.Count - universal - buses);
    }
}
