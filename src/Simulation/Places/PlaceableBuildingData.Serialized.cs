/*
 * Carries a decoration's saved state. A live one is copied with only the name of its type, by
 * which the constructor of PlaceableBuildingData finds the TypeInfo again.
 */
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Places;

public sealed partial class PlaceableBuildingData
{
    public sealed class Serialized : SerializedSandboxDataChildEntity
    {
        public Timestamp ClaimedTimestamp;
        public bool IsPlaced;
        public bool IsReward;
        public string Type = "";

        public Serialized() { }

        public Serialized(PlaceableBuildingData data) : base(data)
        {
            ClaimedTimestamp = data.ClaimedTimestamp;
            IsPlaced = data.IsPlaced;
            IsReward = data.IsReward;
            Type = data.TypeInfo.Type;
        }

        public Serialized(PlaceableBuildingCreationParam data) : base(data)
        {
            ClaimedTimestamp = data.ClaimedTimestamp;
            // Either flag alone puts it into the store; only what is neither reward nor decoration
            // begins on the map.
            IsPlaced = !data.IsReward && !data.IsDecoration;
            IsReward = data.IsReward;
            Type = data.Type;
        }
    }
}
