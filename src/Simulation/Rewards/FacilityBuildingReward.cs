/*
 * Turns the data of an inventory item into a facility that the player can place; the facility is
 * built only when the position is confirmed.
 */
using Simulation.Configuration;
using Simulation.Places;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Simulation.Rewards;

public class FacilityBuildingReward : BuildingReward
{
    protected override AnyBuildingRewardData Describe(Dictionary<string, object> data, int price)
    {
        // Read before the callback is made, so a missing or mistyped entry throws here and not at
        // placement.
        var type = (Parameters.FacilityInfo)data["FacilityInfo"];
        return new()
        {
            Kind = Buildables.Facility,
            OnlyFacility_FacilityInfo = type,
            OnConfirmPlace = (connection, position, rotation) => FacilityData.HandlePlace(connection, type, position, rotation),
        };
    }
}
