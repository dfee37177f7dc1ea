/*
 * Applies level-ups of vehicles and of the garage. Vehicles report each step to the goals and
 * their sum to the contracts, while the garage takes its price from the configuration and only the
 * server charges it.
 */
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Protocol.Payloads.Traffic;
using Simulation.Vehicles;

namespace Simulation.Events;

public sealed partial class SandboxEventProcessor
{
    /// <summary>Raises vehicles step by step to a level. Who pays for it is the caller's business.</summary>
    public void VehicleUpgradeAll(List<int> ids, int toLevel, string type)
    {
        var levelUps = 0;
        foreach (var id in ids)
        {
            var vehicle = Sandbox.VehicleDictionary.Require(id);
            // From level 2 to 4 this tries 3 and 4; a vehicle already at the target is left alone.
            // Refused steps are neither reported nor counted.
            for (var level = vehicle.Level + 1; level <= toLevel; level++)
            {
                if (!vehicle.TryLevelUp()) continue;
                TrackUpgradeVehicle(vehicle.TypeInfo.Type, level);
                levelUps++;
            }
        }
        ContractManager.IncreaseContractProgress(Sandbox, new VehicleLevelUp(levelUps, type));
    }

    /// <summary>The server goes by its own price list.</summary>
    public void GarageLevelUpgrade(GarageUpgradeParam data)
    {
        var level = Parameters.Current.GarageLevelInfos.RequireLevel(data.ToLevel);
        // The price depends on the level the player still has, so it must be worked out before
        // that level is replaced.
        var price = GarageUpgrade.GetPrice(Player.GarageLevelInfo, level);
        Player.GarageLevelInfo = level;
        if (IsClient) Presenters.Vehicles.GarageChanged();
        else Player.Notes -= price;
    }
}
