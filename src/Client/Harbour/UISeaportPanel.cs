/*
 * Shows one dock of a seaport and keeps the panel in step with the game. Open stores the port's
 * data and picks a dock, and SetViewedTab leads through ShowAnew to Refresh, which redraws tabs,
 * keys and titles. Outside changes can just set a flag through RefreshLater, and OnAfterWorld
 * turns any number of them into one Refresh while the panel is visible. A timer runs from the
 * start of showing to the end of hiding and rewrites what changes with time alone. Port reads
 * _seaport without a check, so Open has to come before whatever uses it.
 */
using Client.EntityDialogs;
using Client.Interface.Dialogs;
using Client.Overlays;
using Client.Services.Ads;
using Client.Sounds;
using Client.Tutorial;
using Client.Views;
using Client.Views.Harbour;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Sounds;

namespace Client.Harbour;

/// <summary>The seaport, one dock at a time: the ship that lies there or could, and the deals that it can take.</summary>
public sealed partial class UISeaportPanel : UIDialog<UISeaportPanel>
{
    public Label Title = null!, VoyageTokenCount = null!, SlotsTitle = null!;
    public Button SeaportUpgradeButton = null!, ShipShopButton = null!, AbortVoyageButton = null!;
    public Key RerollTradeDeals = null!;
    public DockTab TabTemplate = null!;

    private SeaportData? _seaport;
    /// <summary>
    /// Zero-based dock index. It outlives closing and is used for the next seaport too, which is
    /// why SetViewedTab clamps it.
    /// </summary>
    private int _lastViewedTab;
    private bool _isStale;
    private Repeating? _timer;

    private SeaportData Port => _seaport!;
    private PlayerData Player => Port.Sandbox.Player!;

    public void Open(Seaport seaport)
    {
        _seaport = seaport.Data;
        // Needs _seaport to be set, since it reads the port's capacity. It ends in a Refresh, so
        // the panel is filled before it shows.
        SetViewedTab(_lastViewedTab);
        CheckButtonActivity(SeaportUpgradeButton);
        Show();
    }

    /// <summary>On the ship's dock.</summary>
    public void Open(Seaport seaport, ShipData ship)
    {
        // A ship without a dock leaves the last viewed dock in place.
        if (seaport.Data.IsShipDocked(ship, out var dock)) _lastViewedTab = dock;
        Open(seaport);
    }

    public void Refresh()
    {
        if (_seaport is null) return;

        // Cleared before the redraw, so that a RefreshLater raised during it still leads to
        // another pass.
        _isStale = false;
        // Null for an empty dock as well as for a docked ship without a voyage; the steps below
        // that test only the voyage treat both alike.
        var voyage = Port.GetShipOnDock(_lastViewedTab)?.Voyage;
        UpdateTabs();
        ChooseShip();
        UpdateSlots();
        UpdateReroll(isOffered: voyage is null && _viewedShip is not null);
        UpdateBrowsing(isOffered: voyage is null);
        AbortVoyageButton.SetActive(voyage is { IsStarted: false });

        var level = Term.Of("General/LEVEL_VALUE_TEXT_PARAM_0", Port.Level);
        Title.Say(Term.Of("Utility/DASHED_PARAMS_01", Term.Of(Port.GetLocalizedName), level));
        SlotsTitle.Say(voyage switch
        {
            null => "General/TAP_TRADE_DEAL_INFO",
            { IsCompleted: true } => "General/COMPLETED_TRADE_DEAL_TEXT",
            _ => "General/ACTIVE_TRADE_DEAL_TEXT",
        });
        TimedRefresh();
    }

    /// <summary>Serves changes that are told while they are half done, or several times in a row.</summary>
    public void RefreshLater() => _isStale = true;

    /// <summary>All that changes by itself.</summary>
    public void TimedRefresh()
    {
        if (_seaport is null) return;

        var tokens = Player.Tokens.GetValueOrDefault(PlayerToken.TokenType.Voyage);
        VoyageTokenCount.Text = Term.Of("Utility/OUT_OF_PARAMS_01", tokens, Port.LevelInfo.PlayerVoyageTokensMaximum).Text;
        UpdateTexts();
        UpdateLog();
    }

    public void ViewSeaport()
    {
        if (Port.ClientScript is { } view)
            UIOverlayManager.Instance.ShowDialog(view, Vector2.Zero, Vector2.One, null, Refresh, null, UIDataDialogBase.Context.Normal);
    }

    public void OpenShipShop()
    {
        Play(UIAudioTypes.OpenShipShop);
        UIShipSelectorPanel.Instance.Show(Port, Refresh);
    }

    protected override void OnDialogCreated() => AdManager.OnRewardedAvailabilityChanged += OnAdAvailabilityChanged;

    protected override void OnDestroyed()
    {
        AdManager.OnRewardedAvailabilityChanged -= OnAdAvailabilityChanged;
        base.OnDestroyed();
    }

    protected override void OnShowStart(bool visualize)
    {
        base.OnShowStart(visualize);
        // Showing again without a finished hide would otherwise leave two timers running.
        _timer?.Cancel();
        _timer = Repeat(TimedRefresh, first: 1, every: 1);
    }

    protected override void OnHideEnd(bool visualize)
    {
        _timer?.Cancel();
        base.OnHideEnd(visualize);
    }

    protected override void OnAfterWorld()
    {
        // While the panel is hidden the flag stays set, so the change is not lost.
        if (_isStale && IsVisible) Refresh();
    }

    protected override void OnLanguageChanged() => RefreshLater();

    private static void Play(UIAudioTypes sound) => AudioManager.Current?.PlayOneShot(sound);

    /// <summary>The guided start switches keys off; one that can't be used anyway must still look it.</summary>
    private static void CheckButtonActivity(Button button)
    {
        if (TutorialTrigger.IsActive && !button.Interactable) button.Enabled = true;
    }

    private static void Allow(Button button, bool isAllowed)
    {
        // Must be set first, because CheckButtonActivity reads it.
        button.Interactable = isAllowed;
        CheckButtonActivity(button);
    }

    private void OnAdAvailabilityChanged(bool isAvailable) => RefreshLater();

    private void UpdateTabs()
    {
        // Counts the docks of the best level, not of the port's present one: levels with 1, 2 and
        // 4 docks give tabs 0 to 3.
        var docks = Enumerable.Range(0, Parameters.Current.SeaportInfo.LevelInfos.Max(static level => level.Docks));
        TabTemplate.ShowEach(docks, (tab, dock) => tab.Show(Port, dock, dock == _lastViewedTab, () => SetViewedTab(dock)));
    }

    private void SetViewedTab(int dock)
    {
        // With a capacity of 3, dock 5 becomes 2. The capacity must be at least 1, as Math.Clamp
        // throws when its upper bound is below the lower.
        _lastViewedTab = Math.Clamp(dock, 0, Port.ShipCapacity - 1);
        if (Port.GetShipOnDock(_lastViewedTab) is null) _viewedShip = _previouslyViewedShip;
        ShowAnew();
    }

    private void UpdateReroll(bool isOffered)
    {
        // Without the subscription the key waits for a rewarded ad; with it, ad availability
        // doesn't matter.
        RerollTradeDeals.IsPending = !AdManager.IsRewardedAvailable(RewardedPlacement.RerollTradeDeals) && !Player.HasNoAdsSubscription;
        RerollTradeDeals.Button.Interactable = !RerollTradeDeals.IsPending && Port.TradeSlots.Exists(static slot => slot.IsRefreshable);
        RerollTradeDeals.SetActive(isOffered);
    }

    /// <summary>How every deed ends.</summary>
    private void ShowAnew()
    {
        SelectRow(null);
        Refresh();
    }
}
