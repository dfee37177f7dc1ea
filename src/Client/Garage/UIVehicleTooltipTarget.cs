using Client.Interface.Tooltips;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Garage;

/// <summary>Shows the figures of a type of vehicle at a level.</summary>
public sealed class UIVehicleTooltipTarget : UITooltipTarget
{
    [NotAuthored] public int Level;
    [NotAuthored] public Parameters.VehicleInfo? VehicleInfo;

    public void Toggle(bool state) => Object.SetActive(state);

    public override void DoShow() => UITooltipManager.ShowVehicleTooltip(this, VehicleInfo, Level);
}
