using Simulation.Model;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Client.Connection;

/// <summary>Tells whether a player would miss anything of what his server hasn't heard.</summary>
internal static class LostDeeds
{
    /// <summary>They only look or ask, the game sends them by itself, or they go along with the event of a deed.</summary>
    private static readonly HashSet<string> Trifles =
    [
        .. ((Types[])
        [
            Types.ApplicationPause, Types.AutoSave, Types.CheckNoAds, Types.GamePlayStart, Types.LogScreenshot, Types.NotificationToken,
            Types.PlayerRewardedAdRevenue, Types.PlayerSessionStart,
            Types.SandboxRequestGenerationState, Types.SandboxSimulationState, Types.SetFasterSimulationState,
            Types.TutorialModuleCheckpointTrigger, Types.TutorialModuleReset, Types.TutorialModuleSetDone,

            Types.AllianceOfficeCheck, Types.BusStopCheck, Types.CheckNewPlaceableBuilding, Types.GasStationCheck, Types.WarehouseChecked,
            Types.InventoryEntitySupportSeen, Types.SetLastUnlockedShipType, Types.SetLastUnlockedVehicleType, Types.SetLastUsedVehicleType,
            Types.UIReminderEnd, Types.UIReminderStart, Types.VehicleMarkNewClear,
            Types.AppReviewPrompted, Types.ChatRead, Types.ChatSelect, Types.EventPanelClosed, Types.EventPanelOpened, Types.EventSeen,
            Types.FriendInviteAcceptanceNoted, Types.MessageRead, Types.PlayerNamingDialogSeen, Types.ShowBundlePopup,

            Types.AllianceProfanityCheck, Types.AllianceProjectLeaderboard, Types.AllianceRequestProjectSwitch, Types.AllianceSearch,
            Types.ContractCreated, Types.EventLeaderboard, Types.PlayerCompanyNameTest, Types.RequestEvent, Types.TradeDealRequestGenerate,

            Types.AdDailyRewardsGenerated, Types.CalendarDailyRewardAdvanced, Types.CalendarDailyRewardsGenerated,
            Types.ConsecutiveDailyRewardAdvanced, Types.ConsecutiveDailyRewardsGenerated,
            Types.ProgressiveDailyRewardAdvanced, Types.ProgressiveDailyRewardsGenerated, Types.ShopDailyRewardAdvanced,

            Types.AllianceOfficeRequestCreation, Types.CreateCaptainLog, Types.EntityContainerCreateRequests,
            Types.GoalInvokeTaskAction, Types.GoalTrackCollectible,
        ]).Select(static type => $"{type}"),
    ];

    /// <param name="world">The client's, which is about to go.</param>
    /// <param name="heard">The number of the last event that still found a link.</param>
    public static bool AreIn(SandboxData world, int heard) => world.PacketQueueOut.Any(packet => packet.ID > heard && !Trifles.Contains(packet.Type));
}
