using Newtonsoft.Json;
using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;
using Simulation.Shopping;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Simulation.Rewards;

public struct DecorationRewardData
{
    public string? Type;

    /// <summary>The decoration that is about to be given.</summary>
    [JsonIgnore] public PlaceableBuildingCreationParam? PlaceableBuildingCreationParam { get; private set; }

    /// <summary>The decoration as a building, to put it on the map at once without the way through the headquarters.</summary>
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

    /// <summary>Numbers and dates the decoration. The server waits for the client's.</summary>
    public void Reward(SandboxData sandbox)
    {
        if (sandbox.IsClient) Number(sandbox);
    }

    /// <summary>Puts it into the store at both ends.</summary>
    public readonly void SendRewardToServer(SandboxData sandbox)
    {
        if (PlaceableBuildingCreationParam is { } decoration) sandbox.SendEvent.PlaceableBuildingCreate(decoration);
    }

    /// <summary>Makes it on this end, whichever that is. The other one hears of it.</summary>
    public void Create(SandboxData sandbox)
    {
        Number(sandbox);
        SendRewardToServer(sandbox);
    }

    private void Number(SandboxData sandbox) => PlaceableBuildingCreationParam = new()
    {
        ClaimedTimestamp = Timekeeper.CurrentPhysicsStamp,
        ID = sandbox.AllocateUniqueNodeID(),
        Type = Type!,
        IsReward = true,
    };
}
