using Newtonsoft.Json;
using Simulation.Places;
using Simulation.Shopping;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Simulation.Rewards;

public struct DecorationRewardData
{
    public string? Type;

    /// <summary>For putting it on the map at once, without the way through the headquarters.</summary>
    [JsonIgnore]
    public readonly AnyBuildingRewardData AnyData
    {
        get
        {
            var type = Type!;
            return new()
            {
                Kind = Buildables.Decoration,
                CardType = CardType.Inventory,
                OnlyDecoration_DecorationID = type,
                OnConfirmPlace = (_, position, rotation) => PlaceableBuildingData.HandlePlace(type, 0, position, rotation),
            };
        }
    }
}
