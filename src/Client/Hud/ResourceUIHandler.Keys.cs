/*
 * Answers presses on the HUD's keys and counters, and keeps the badges on the keys up to date.
 * Refresh calls RefreshTags, which asks the shop, the routes panel, the chat, the garage and the
 * inventory for their counts; the shop, build and routes badges pass through UpdateBadge, which
 * remembers the last count. Several presses go through BackButtonManager before a panel opens.
 * MarkOpenPanel runs in each frame from OnFrame. Create must have set the icons before any of this
 * is called.
 */
using Client.Companies;
using Client.DailyRewards;
using Client.Flows;
using Client.Garage;
using Client.Hud.Icons;
using Client.Interface.Dialogs;
using Client.Inventories;
using Client.Leaderboards;
using Client.Options;
using Client.Routes;
using Client.Services.Analytics;
using Client.Shopping;
using Client.Tutorial;
using Simulation;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Hud;

// The deeds of the keys, and the counts of their marks.
public sealed partial class ResourceUIHandler
{
    public HUDIcon ShopIcon = null!, BuildIcon = null!, GarageIcon = null!, RoutesIcon = null!, InventoryIcon = null!, ChatIcon = null!;

    /// <summary>
    /// Starts at -1, which no count of zero or more equals, so the first update reaches the icon
    /// even when there is nothing to mark.
    /// </summary>
    private int _lastShopBadgeCount = -1, _lastBuildBadgeCount = -1, _lastRoutesBadgeCount = -1;

    /// <summary>None without a player, whose cards it counts.</summary>
    private static UIGameShop? StockedShop => PlayerData.Client is null ? null : UIGameShop.Current;

    /// <summary>The day has begun during play, and the shop has its new gift when it opens.</summary>
    private static bool IsShopGiftDue => SandboxData.Client is { Player.ShopRewards: { Rewards: [{ Claimed: true }] } gift } sandbox
        && gift.IsNextIntervalAfterLastVisit(sandbox);

    public static void PromptExtraDriversPurchase()
    {
        var items = IAPShop.GetExtraDriversPurchases();
        // Subscriptions with drivers as their content, except the one whose ID is
        // SubscriptionIDs.Drivers. The prompt opens if either this list or the shop items have an
        // entry.
        var products = Parameters.Current.InAppProducts.FindAll(static product =>
            product is { ContentType: "Drivers", ID: not SubscriptionIDs.Drivers } && product.ProductType == StoreProductType.Subscription);
        if (items.Count + products.Count == 0)
        {
            Logger.Log("Couldn't find associated products for extra drivers");
            return;
        }

        PurchasePrompt.Current?.SetContents([.. items], [.. products], "CollectionDriverPrompt", Texts.Translate("General/DRIVER_POPUP_HEADLINE"));
        PurchasePrompt.Current?.ShowDriverPrompt();
    }

    public static void PromptFuelPurchase()
    {
        var item = Parameters.Current.CurrencyShopItems.Find(static item =>
            item is { TargetType: Parameters.PurchasedCurrencyConversion.Type.Fuel, ID: "FuelAd" });
        PurchasePrompt.Current?.SetFuels(item, "CollectionFuelPrompt", Texts.Translate("General/FUEL_POPUP_HEADLINE"), CardType.Fuel);
        PurchasePrompt.Current?.ShowFuelPrompt();
    }

    public void RefreshTags()
    {
        UpdateRoutesBadge();
        UpdateShopBadge();
        UpdateBuildBadge();
        UpdateChatBadgeCallback();
        UpdateGarageBadge();
        UpdateInventoryBadge();
    }

    /// <summary>
    /// Two tags and a due gift show 3. Without a player StockedShop is null and the tags count as
    /// zero.
    /// </summary>
    public void UpdateShopBadge() => UpdateBadge(ShopIcon, (StockedShop?.GetShopTagCount() ?? 0) + (IsShopGiftDue ? 1 : 0), ref _lastShopBadgeCount);
    public void UpdateBuildBadge() => UpdateBadge(BuildIcon, StockedShop?.GetBuildTagCount() ?? 0, ref _lastBuildBadgeCount);
    public void UpdateRoutesBadge() => UpdateBadge(RoutesIcon, UIRoutesPanel.Current?.GetBadgeCount() ?? 0, ref _lastRoutesBadgeCount);
    public void UpdateGarageBadge() => GarageIcon.SetBadgeCount(SandboxData.Client?.VehicleList.Count(static vehicle => vehicle.MarkedAsNew) ?? 0);

    /// <summary>
    /// The order decides: a full inventory that can still grow shows the warning instead of a
    /// count, while a full one at its highest level falls through to the count.
    /// </summary>
    public void UpdateInventoryBadge()
    {
        if (PlayerData.Client is null || Presenters.Inventory.View is not { } inventory) InventoryIcon.DisableBadge();
        else if (inventory is { HasCapacity: false, HasReachedMaxLevel: false }) InventoryIcon.SetBadgeWarning();
        else InventoryIcon.SetBadgeCount(inventory.Items.Count(static item => item.GetSupportSeenStatus()));
    }

    public void ShowNameCreator()
    {
        // Without a player the level is null and the comparison false, so only CheatsEnabled can
        // still open the dialog.
        var isAllowed = PlayerData.Client?.LevelInfo.Level >= Parameters.Current.Chat.UnlockPlayerLevel || PlayerData.CheatsEnabled;
        if (isAllowed) UICompanyInformationDialog.Current?.Show();
    }

    public void ShowSettingsDialog()
    {
        if (!TutorialTrigger.IsActive)
        {
            BackButtonManager.TransitionToState(static () => SettingsDialogueScript.Current?.Show());
            return;
        }

        // In the guided start the screen on top stays: a step may be about it, and nobody would open it again.
        SettingsDialogueScript.Current?.Show();
        // Covers at once what the step points at: a click on that would end the step, but open nothing for the next one.
        SettingsDialogueScript.Current?.FinishShow();
        TutorialTrigger.KeepSettingsUsable();
    }

    public void ShowDailyRewardsPanel() => UIDailyRewardsPanel.Current?.Show();
    public void ShowGarage() => Toggle(UIGaragePanel.Current);
    public void ShowRoutes() => Toggle(UIRoutesPanel.Current);
    public void OpenLeaderboards() => BackButtonManager.TransitionToState(static () => UILeaderboardPanel.Current?.Show());

    public void ShowShopPanel()
    {
        // AllowTransitionOrEscape may settle the press by itself; then nothing is opened here and
        // no visit is reported.
        if (ShopHUDElement.IsRestricted || BackButtonManager.AllowTransitionOrEscape(typeof(UIGameShop))) return;

        AnalyticsManager.EnterGameShop("ShopButtonHUD");
        BackButtonManager.TransitionToState(static () => UIGameShop.Current?.NavigateToShop());
    }

    public void ShowBuildPanel()
    {
        // The build cards are a page of the same UIGameShop, so the check names that type here
        // too, but the lock is the build key's own.
        if (BuildHUDElement.IsRestricted || BackButtonManager.AllowTransitionOrEscape(typeof(UIGameShop))) return;

        AnalyticsManager.EnterBuildShop("BuildButtonHUD");
        BackButtonManager.TransitionToState(static () => UIGameShop.Current?.NavigateTo(CardType.Build));
    }

    public void ShowInventoryPanel()
    {
        if (UIHeadquartersPanel.Current is { } panel) panel.Show();
        else Logger.Log("ResourceUIHandler -> HeadQuartersPanel in Null.");
    }

    public void OpenGameShop()
    {
        AnalyticsManager.EnterGameShop("ButtonHUD");
        UIGameShop.Current?.NavigateToShop();
    }

    public void ShowSCTab() => ShowTabIfUnlocked(CardType.SC, "SoftCurrencyHUD");
    public void ShowHCTab() => ShowTabIfUnlocked(CardType.HC, "HardCurrencyHUD");
    public void ShowFuelTab() => ShowTabIfUnlocked(CardType.Fuel, "FuelHUD");
    public void ShowBoosterTab() => ShowTab(CardType.Boost, "BoosterHUD");
    public void ShowTokenTab() => ShowTab(CardType.Token, "BoosterHUD");

    /// <summary>
    /// Asks for no lock itself, so a caller that must respect the shop's level comes through
    /// ShowTabIfUnlocked.
    /// </summary>
    internal static void ShowTab(CardType type, string source)
    {
        AnalyticsManager.EnterGameShop(source);
        UIGameShop.Current?.NavigateTo(type);
    }

    /// <summary>
    /// Skips the icon when the count is the same, as RefreshTags runs with each full Refresh. The
    /// ref parameter puts the new count into the caller's field in the same step.
    /// </summary>
    private static void UpdateBadge(HUDIcon icon, int count, ref int lastCount)
    {
        if (count != lastCount) icon.SetBadgeCount(lastCount = count);
    }

    /// <summary>
    /// Goes by IsVisible, so one key both opens and closes. Opening is handed to TransitionToState
    /// as a callback, whereas closing tells BackButtonManager before it hides the panel.
    /// </summary>
    private static void Toggle(UIDialog? panel)
    {
        if (panel is null) return;

        if (panel.IsVisible)
        {
            BackButtonManager.AllowTransitionOrEscape(panel);
            panel.Hide();
        }
        else
        {
            BackButtonManager.TransitionToState(() => panel.Show());
        }
    }

    private void ShowTabIfUnlocked(CardType type, string source)
    {
        if (!ShopHUDElement.IsRestricted) ShowTab(type, source);
    }

    /// <summary>
    /// Reads the panels' state anew instead of following the presses, so the mark also goes out
    /// when a panel was closed in another way.
    /// </summary>
    private void MarkOpenPanel()
    {
        GarageIcon.Key.IsChosen = UIGaragePanel.Current is { IsVisible: true };
        RoutesIcon.Key.IsChosen = UIRoutesPanel.Current is { IsVisible: true };
    }
}
