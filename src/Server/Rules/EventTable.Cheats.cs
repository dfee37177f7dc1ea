using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    private static EventRule[] CheatsRows() =>
    [
        .. Ignore(
            Unbuilt,
            Types.ContractCompleted, Types.ContractFailed, Types.DeveloperGiftUnClaimed,
            Types.InviteRewardClaimed, Types.OfferReset, Types.ResetGiftsSent,
            Types.CityExperienceCheat, Types.ClearAdCooldowns, Types.DropCoins,
            Types.DropFuel, Types.DropNotes, Types.ForceProjectID,
            Types.PlayerCheatResources, Types.PlayerResetProgressCheat, Types.StateSet,
            Types.TradeDealRequestForceComplete, Types.VehicleLoseFuelAll, Types.VoyageForceComplete),
    ];
}
