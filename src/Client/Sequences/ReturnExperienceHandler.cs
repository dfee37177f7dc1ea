/*
 * Leads a returning player through a chain of elements and then pays what his absence brought.
 * ShouldRun gathers the totals and asks whether any element has something to show; Begin starts
 * the chain, or pays straight away during the guided start. Each element calls ShowNext when it is
 * complete, and the last calls EndRewards. _current marks the welcome as active, which other
 * screens read through IsActive. Setup has to come before Begin, because the payment of fuel
 * depends on its totals.
 */
using Client.Flows;
using Client.Hud;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Sequences.Returning;
using Client.Services.Analytics;
using Client.Tutorial;
using Client.Widgets;
using Engine.Running;
using Engine.Scenes;
using Simulation.Model;
using Simulation.Players;

namespace Client.Sequences;

/// <summary>Leads a player who comes back through all that has happened meanwhile, and hands him the fuel and notes of his absence.</summary>
public sealed class ReturnExperienceHandler : SceneSingleton<ReturnExperienceHandler>, IBackButtonHandler
{
    public GameState GameUIState = new() { VisibleUI = HUDFlags.TopPanel, LockCamera = true };
    public bool DisableCameraDragging = true;
    public bool ShowOnlyViewedRequest = true;

    /// <summary>In the order in which they play.</summary>
    public BaseReturnExperienceElement[] ReturnElements = [];

    /// <summary>
    /// -1 means no welcome. During one it is the index of the element that comes next, one ahead of
    /// the one on show.
    /// </summary>
    private int _current = -1;
    private bool _debug;

    /// <summary>
    /// The action is static and outlives the handler, so it is cleared when the statics end.
    /// </summary>
    static ReturnExperienceHandler() => Statics.AtEnd(static () => RunAfterReturnExperienceEnd = null);

    public delegate void RewardsCompleted();

    /// <summary>Runs once the player has been welcomed. It outlasts a reload until then.</summary>
    public static Action? RunAfterReturnExperienceEnd { get; set; }

    public static bool IsActive => Current is { _current: >= 0 };

    public BaseReturnExperienceElement? CurrentElement { get; private set; }
    public ResourceData ReturnData { get; private set; } = new();

    public ref GameState GameState => ref GameUIState;
    public bool AllowBackNavigation => false;
    public bool InheritGameState => false;

    [Screen(ScreenOrder.Film, Rank = -1)]
    public static ReturnExperienceHandler Create(Spot parent)
    {
        var all = Part.Box(parent, "return").Filling();
        BaseReturnExperienceElement[] elements =
        [
            GameEntryExperience.Create(all), Add<NamingExperience>(), Add<DeepLinkExperience>(), Add<RequestCollectionExperience>(),
            Add<InviteRewardExperience>(), Add<OfferwallReturnExperience>(), Add<DailyRewardsExperience>(), Add<BundlePopupExperience>(),
        ];
        return all.Object.Add(new ReturnExperienceHandler { ReturnElements = elements });

        // These elements start out hidden, and their order in the list above is the order of play.
        T Add<T>() where T : Component, new() => Part.Add<T>(all, typeof(T).Name).Hidden();
    }

    public static bool ShouldRun()
    {
        if (!Audience.IsPresent || Current is not { } handler) return false;

        // Fresh totals come first, before the elements are asked. This replaces ReturnData even
        // when the answer is false.
        handler.Setup();
        return handler.ReturnElements.Any(element => element.IsSequenceValid());
    }

    /// <returns>False while the guided start has the stage. Then there is no welcome, but what waits is paid all the same.</returns>
    public static bool Begin()
    {
        if (TutorialTrigger.IsActive)
        {
            // Pays from the totals of the last Setup. Without one, ReturnData.Fuel is 0 and the
            // fuel stays uncollected.
            Instance.PayOfflineGains(SandboxData.Client!);
            return false;
        }

        Instance.BeginRewards(debug: false);
        return true;
    }

    public void Setup()
    {
        var player = PlayerData.Client!;
        // A new object also sets the experience totals back to 0. Coins start with those earned
        // offline, and RequestCompletedSequence adds the pay of orders to them.
        ReturnData = new()
        {
            CompletedRequests = SandboxData.Client!.Cities.Sum(city => city.Requests.Count(request => request.UnClaimed)),
            SoftCurrency = player.OfflineCoinsGained,
            Fuel = player.OfflineFuelGained,
            HardCurrency = player.OfflineNotesGained,
        };
    }

    /// <param name="debug">Each element plays, whether it has anything to show or not.</param>
    public void BeginRewards(bool debug)
    {
        (_current, _debug) = (0, debug);
        // IsActive is true from the line above on, before the first element begins.
        Register();
        ResourceUIHandler.Current?.ToDeactivateBtnHUD(HUDFlags.Resources);
        ShowNext();
        AnalyticsManager.ReturnExperienceBegin();
    }

    public void Refresh() => CurrentElement?.Refresh();

    /// <summary>A purchase waits for the server.</summary>
    public void SetPending()
    {
        foreach (var element in ReturnElements) element.SetPending();
    }

    public void ReleasePending()
    {
        foreach (var element in ReturnElements) element.ReleasePending();
    }

    /// <summary>
    /// Going back is deliberately without effect, so the chain can't be left halfway.
    /// </summary>
    public void NavigateBack(bool visualize = true) { }
    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    protected override void OnFrame()
    {
        // Drives the element on show frame by frame, and pauses while a reload leaves no player or
        // sandbox.
        if (PlayerData.Client is not null && SandboxData.Client is not null) CurrentElement?.DoSequence();
    }

    private void ShowNext()
    {
        // With eight elements the first has index 0 and leaves _current at 1. The eighth leaves it
        // at 8, which is no longer below the length, so EndRewards follows.
        var element = CurrentElement = ReturnElements[_current++];
        // Set before the element begins, so one that completes at once still hands on.
        element.OnComplete = _current < ReturnElements.Length ? ShowNext : EndRewards;
        element.BeginSequence(ShowOnlyViewedRequest, DisableCameraDragging, _debug);
    }

    private void EndRewards()
    {
        (_current, CurrentElement) = (-1, null);
        // _current is already -1 here, so IsActive no longer holds back the level-up asked for
        // below.
        Unregister();
        ResourceUIHandler.Current?.ToActivateBtnHUD(HUDFlags.Resources);
        PayOfflineGains(SandboxData.Client!);

        (var waiting, RunAfterReturnExperienceEnd) = (RunAfterReturnExperienceEnd, null);
        // The property was emptied before this call, so an action that sets a new one doesn't have
        // it wiped.
        waiting?.Invoke();
        // If a level-up begins, it has the screen, and the overlays and counters aren't refreshed
        // here.
        if (!PlayerData.Client!.TryBeginLevelUpSequence())
        {
            UIOverlayManager.Current?.CheckAndUpdateVisibilityAll();
            ResourceUIHandler.Current?.Refresh();
        }

        Logger.Log("Return Experience Completed");
    }

    /// <summary>The coins were paid when they were earned.</summary>
    private void PayOfflineGains(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        // Fuel goes by the total taken in Setup, unlike the notes below, which are read afresh.
        if (ReturnData.Fuel > 0)
        {
            sandbox.SendEvent.PlayerFuelCollected();
            player.CollectOfflineFuel();
        }

        // More may have come during the welcome, and the server pays all that waits.
        if (player.OfflineNotesGained is > 0 and var notes)
        {
            // If Setup saw 5 notes and 2 more came since, 7 are reported and 7 added, while
            // ReturnData still says 5.
            sandbox.SendEvent.PlayerNotesCollected(notes);
            player.Notes += notes;
        }

        // Cleared so that a second call can't pay the same notes again. For the coins this ends
        // the tally and pays nothing.
        player.OfflineNotesGained = player.OfflineCoinsGained = 0;
    }

    /// <summary>The totals of one return.</summary>
    public sealed class ResourceData
    {
        public int CityXp;
        public int CompletedRequests;
        public int Fuel;
        public int HardCurrency;
        public int PlayerXp;
        public int SoftCurrency;

        /// <summary>
        /// Called by RequestCompletedSequence for each order counted during the welcome. It adds to
        /// the totals and pays nothing itself.
        /// </summary>
        public void Add(int playerXp, int softCurrency, int cityXp) =>
            (PlayerXp, SoftCurrency, CityXp) = (PlayerXp + playerXp, SoftCurrency + softCurrency, CityXp + cityXp);
    }
}
