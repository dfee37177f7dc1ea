using Simulation.Protocol;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

// The fate of an event that a broken link has held up.
public static partial class EventTable
{
    /// <summary>The client has paid at most, and does the rest when it hears the answer.</summary>
    private static readonly HashSet<Types> Questions =
    [
        Types.CoinPurchase, Types.FuelPurchase, Types.PlaceableBuildingBuy,
        Types.PlayerProductPackPurchase, Types.PlayerProductPackSubscription, Types.ActivateSubscription, Types.CancelSubscription,
        Types.RoadSpeedBoosterPurchaseLong, Types.RoadSpeedBoosterPurchaseMedium, Types.RoadSpeedBoosterPurchaseShort,
        Types.RoadUnlock, Types.VehicleUnlock, Types.VehicleUnlockMulti, Types.ShipUnlock, Types.ShipUnlockMulti, Types.SeaportUnlock,
        Types.BusStopUnlockCount, Types.BusStopUnlockLevel, Types.GasStationUnlockCount, Types.GasStationUnlockLevel,
        Types.WarehouseUnlockCount, Types.WarehouseUnlockLevel,
        Types.PlayerCompanyNameTest, Types.PlayerCompanyInfoApply, Types.ChatMessage,
        Types.AllianceProfanityCheck, Types.AllianceSearch, Types.AllianceProjectLeaderboard, Types.EventLeaderboard, Types.CheckNoAds,
    ];

    /// <summary>Events that have the same effect whenever they arrive.</summary>
    private static readonly HashSet<Types> Timeless =
        [Types.AutoSave, Types.TutorialModuleCheckpointTrigger, Types.TutorialModuleSetDone, Types.TutorialModuleReset];

    public static bool IsQuestion(SimulationDataPacket packet) => ByName.TryGetValue(packet.Type, out var rule) && Questions.Contains(rule.Type);

    public static bool DependsOnItsMoment(SimulationDataPacket packet) =>
        ByName.TryGetValue(packet.Type, out var rule) && rule.Reason is null && !Timeless.Contains(rule.Type);
}
