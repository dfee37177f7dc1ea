/*
 * Gives the rest of the class, and callers outside it, one place to reach the screens. Each
 * property looks up the screen's own Current anew at every read and keeps nothing, so the answer
 * can change from a screen to null between two reads. Callers therefore use "?." or a pattern such
 * as "is { } shop", and hold on to a result just for the work at hand.
 */
using Client.Alliances;
using Client.Chat;
using Client.Companies;
using Client.Contracts;
using Client.DailyRewards;
using Client.EntityDialogs;
using Client.Garage;
using Client.Harbour;
using Client.Inventories;
using Client.Jobs;
using Client.Leaderboards;
using Client.LiveEvents;
using Client.Options;
using Client.Placement;
using Client.Rewards;
using Client.Routes;
using Client.Sequences;
using Client.Services.Ads;
using Client.Shopping;
using Client.Shopping.Bundles;

namespace Client.Flows;

// The screens of the game's scene. Each builds and announces itself; none is there while that scene isn't loaded.
public sealed partial class UIManager
{
    public static UIAdConsentDialog? AdConsentDialog => UIAdConsentDialog.Current;
    public static UIAlliancesPanel? AlliancesPanel => UIAlliancesPanel.Current;
    /// <summary>
    /// Locked and released together with GameShop by LockIAPs and ReleaseIAPs; either may be
    /// missing without stopping the other.
    /// </summary>
    public static UIBundleView? BundleView => UIBundleView.Current;
    public static UIChatPanel? ChatPanel => UIChatPanel.Current;
    public static UICompanyInformationDialog? CompanyInformationDialog => UICompanyInformationDialog.Current;
    /// <summary>
    /// Property and type share a name here, as in some lines below. C# lets the name mean the type
    /// when a static member such as Current follows, so the getter doesn't call itself.
    /// </summary>
    public static ContractCompletedDialog? ContractCompletedDialog => ContractCompletedDialog.Current;
    public static UICustomerSupportDialog? CustomerSupportDialog => UICustomerSupportDialog.Current;
    public static UIDailyRewardsPanel? DailyRewards => UIDailyRewardsPanel.Current;
    public static UIDeleteDialog? DeleteDialog => UIDeleteDialog.Current;
    public static UIEventPanel? EventsPanel => UIEventPanel.Current;
    public static UIFacilityUpgradeDialog? FacilityUpgradeDialog => UIFacilityUpgradeDialog.Current;
    public static UIGameShop? GameShop => UIGameShop.Current;
    public static UIGaragePanel? GaragePanel => UIGaragePanel.Current;
    public static UIHeadquartersPanel? HeadQuartersPanel => UIHeadquartersPanel.Current;
    /// <summary>
    /// Create adds this component to the manager's own object, so it is built along with the
    /// manager.
    /// </summary>
    public static HideUI? HideUI => HideUI.Current;
    public static UIJobsContractsPanel? JobsContractsPanel => UIJobsContractsPanel.Current;
    public static UILeaderboardPanel? Leaderboard => UILeaderboardPanel.Current;
    public static LevelUpRewardsDialog? LevelUpDialog => LevelUpRewardsDialog.Current;
    /// <summary>
    /// While this is null, TryStartMissingRoad proposes no road and the click on a building goes on
    /// as usual.
    /// </summary>
    public static UIPlacementPanel? PlacementPanel => UIPlacementPanel.Current;
    public static PurchasePrompt? PurchasePrompt => PurchasePrompt.Current;
    public static UIReceivedItemsDialog? ReceivedItemsDialog => UIReceivedItemsDialog.Current;
    public static RequestCompletedSequence? RequestCompletedSequence => RequestCompletedSequence.Current;
    public static UIResetDialog? ResetDialog => UIResetDialog.Current;
    public static ReturnExperienceHandler? ReturnExperienceHandler => ReturnExperienceHandler.Current;
    /// <summary>
    /// Shared by the route flows, which reset or fill it before they show it; a new flow must do so
    /// too, or the last route may still stand in it.
    /// </summary>
    public static UIRouteCreatorPanel? RouteCreatorPanel => UIRouteCreatorPanel.Current;
    public static UIRoutesPanel? RoutesPanel => UIRoutesPanel.Current;
    public static UISeaportPanel? SeaportPanel => UISeaportPanel.Current;
    public static SettingsDialogueScript? SettingsDialog => SettingsDialogueScript.Current;
    public static UIShipSelectorPanel? ShipSelector => UIShipSelectorPanel.Current;
    public static UIShipUnlockDialog? ShipUnlockDialog => UIShipUnlockDialog.Current;
    public static UIVehicleSelectorPanel? VehicleSelector => UIVehicleSelectorPanel.Current;
    public static UIVehicleUnlockDialog? VehicleUnlockDialog => UIVehicleUnlockDialog.Current;
}
