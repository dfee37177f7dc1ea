namespace Client.Hud;

/// <summary>Shell: what stands around the map. Callers go through <c>Current</c>, because previews and tests have none.</summary>
public sealed partial class ResourceUIHandler : SceneSingleton<ResourceUIHandler>
{
    public HUDFlags HUDState { get; private set; } = HUDFlags.All;

    /// <summary>While it is set, only a request with priority shows anything.</summary>
    public bool IsDisableStandardHUDBehavior { get; set; }

    /// <summary>A side panel has pushed the right side away.</summary>
    public bool IsManagerPanelActive { get; private set; }

    public static void PromptExtraDriversPurchase() { }
    public static void PromptFuelPurchase() { }

    public void ToShowHUD(
        HUDFlags value, bool force = false, HUDDisplayInfo.State shownState = HUDDisplayInfo.State.Shown, bool isPriority = false)
    { }

    public void ToHideHUD(HUDFlags value) { }
    public void ToActivateBtnHUD(HUDFlags value) { }
    public void ToDeactivateBtnHUD(HUDFlags value) { }

    public void Refresh() { }
    public void RefreshTags() { }
    public void UpdateShopBadge() { }
    public void UpdateBuildBadge() { }
    public void UpdateRoutesBadge() { }
    public void UpdateGarageBadge() { }
    public void UpdateInventoryBadge() { }
    public void UpdateChatBadgeCallback(string? channelID = null, string? playerId = null) { }

    public void UpdateData() { }
    public void UpdateCoins(int change = 0) { }
    public void UpdateNotes(int change = 0) { }
    public void UpdateFuel(int change = 0) { }
    public void UpdateDrivers() { }
    public void UpdateTokens() { }
    public void UpdateAllianceCurrencies() { }
    public void SetScore(long amount) { }
    public void UpdateLevel() { }
    public void SetExperience() { }
    public void UpdateExperience(int change) { }
    public void UpdateBorder() { }
    public void UpdatePlayerName() { }
    public void UpdatePlayerName(string playerName) { }
    public void UpdateBoosters() { }

    public void ShowShopPanel() { }
    public void ShowBuildPanel() { }
    public void ShowChatPanel() { }
    public void ShowDailyRewardsPanel() { }
    public void ShowInventoryPanel() { }
    public void OpenGameShop() { }
}
