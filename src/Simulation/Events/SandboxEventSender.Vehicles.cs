using Simulation.Configuration;
using Simulation.Players;
using Simulation.Vehicles;

namespace Simulation.Events;

/// <summary>What concerns vehicles, wrecks and the garage.</summary>
public partial class SandboxEventSender
{
    /// <summary>The wrecks that the player's level brings, and those that an earlier level should have brought.</summary>
    public void CreateBrokenVehicle()
    {
        foreach (var configuration in Parameters.Current.BrokenVehicleConfigurations)
            if (configuration.LevelOfAppearance <= Sandbox.Player!.LevelInfo.Level && !Sandbox.KnownWrecks.Contains(configuration.Name))
                BrokenVehicleData.Create(Sandbox, Sandbox.AllocateUniqueNodeID(), configuration);
    }

    public void StartRepairingBrokenVehicle(BrokenVehicleData data) => data.StartRepairingVehicle();
    public void InstantCompleteBrokenVehicleRepair(int notesPrice) { }
    public void RemoveBrokenVehicle(BrokenVehicleData data) { }

    public void GarageLevelUpgrade(int toLevel, int price) => Sandbox.Player!.GarageLevelInfo = Parameters.Current.GarageLevelInfos[toLevel - 1];

    public void SetLastUnlockedVehicleType(string type) => Sandbox.Player!.LastUnlockedVehicleType = type;

    public void VehicleCreate(string type, string? variant, int level) =>
        VehicleData.Create(Sandbox, Sandbox.AllocateUniqueNodeID(), type, variant ?? "", level, null, markAsNew: true);

    public void VehicleRefuelIntent(VehicleData vehicle) { }
    public void VehicleRemove(VehicleData data) => data.Delete();
    public void VehicleRouteChange(VehicleData vehicle, RouteData? route) => vehicle.ChangeRoute(route is null ? null : new(route));

    public void VehicleSell(VehicleData data)
    {
        if (IsClient) Sandbox.Player!.Coins += data.RefundValue;
        data.Delete();
    }

    public void VehicleUpgrade(List<int> ids, int level, string type, Price price) => SandboxEventProcessor.VehicleUpgradeAll(Sandbox, ids, level);
}
