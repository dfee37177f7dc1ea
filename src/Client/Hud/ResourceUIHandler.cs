using Client.Chat;
using Client.Flows;
using Client.Hud.Icons;
using Client.Hud.Offers;
using Client.Interface.Dialogs;
using Client.Startup;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Time;
using Engine.Tweening;
using Simulation;
using Simulation.Model;
using Simulation.Players;
using Simulation.Vehicles;
using State = Client.Hud.HUDDisplayInfo.State;

namespace Client.Hud;

/// <summary>The HUD around the map: which parts are shown, and which take clicks. Tests may have none, so ask <c>Current</c>.</summary>
public sealed partial class ResourceUIHandler : SceneSingleton<ResourceUIHandler>
{
    /// <summary>These two make way for a side panel.</summary>
    public UiRect ResourcesMoveParent = null!, ManagersMoveParent = null!;

    /// <summary>These two close up while the level hides the key before them.</summary>
    public UiRect BelowLeaderboard = null!, BesideChat = null!;

    public float ShowDuration = 0.15f, HideDuration = 0.15f;
    public Ease ShowEase = Ease.OutQuart, HideEase = Ease.OutQuart;
    public bool RandomizeDelay;
    public float RandomizeDelayMin = 0.05f, RandomizeDelayMax = 0.15f;

    public HUDDisplayInfo ResourcesCoins = null!, ResourcesNotes = null!, ResourcesFuel = null!, ResourcesDrivers = null!;
    public HUDDisplayInfo ResourcesTokens = null!, AllianceNotebooks = null!, AlliancePhones = null!, AllianceLaptops = null!;
    public HUDDisplayInfo PlayerInfo = null!, GoalsAndContracts = null!, Events = null!, Alliances = null!, TutorialFastForward = null!;
    public HUDDisplayInfo Settings = null!, Leaderboard = null!, DailyRewards = null!, DailyAds = null!, OffersAndNotifications = null!;
    public HUDDisplayInfo Inventory = null!, Shop = null!, Build = null!, Routes = null!, Garage = null!, Chat = null!, Feedback = null!;

    public AllianceHUDIcon AllianceIcon = null!;
    public EventHUDIcon EventIcon = null!;
    public ContractsHUDIcon ContractIcon = null!;
    public UIBuildHUDElement ShopHUDElement = null!, BuildHUDElement = null!;

    /// <summary>The locks of the keys that lead from a counter to the shop.</summary>
    public UIBuildHUDElement[] CounterLocks = [];

    public UIChatHUDElement ChatHUDElement = null!;
    public UIDailyRewardsHUDElement DailyRewardsHUDElement = null!;
    public UIDynamicItemHUDManager DynamicHUD = null!;
    public UIInventoryHUDElement InventoryHUDElement = null!;
    public UILeaderboardsHUDElement LeaderboardsHUDElement = null!;

    private HUDFlags _hudDeactiveBtns = HUDFlags.All;
    private State _targetShownState = State.Shown;

    /// <summary>In which <see cref="ToShowHUD(HUDFlags, bool, State, bool)"/> was last asked for what hasn't been done yet.</summary>
    private long? _askedInFrame;

    public HUDFlags HUDState { get; private set; } = HUDFlags.All;

    /// <summary>While it is set, only a request with priority shows anything.</summary>
    public bool IsDisableStandardHUDBehavior { get; set; }

    /// <summary>A side panel has pushed the right side away.</summary>
    public bool IsManagerPanelActive { get; private set; }

    public UiRect Rect => field ??= Get<UiRect>()!;

    private HUDDisplayInfo[] Supplies => field ??= [AllianceNotebooks, AlliancePhones, AllianceLaptops];

    /// <summary>All but the supplies.</summary>
    private (HUDDisplayInfo Info, HUDFlags Flag)[] Parts => field ??=
    [
        (ResourcesCoins, HUDFlags.Coins), (ResourcesNotes, HUDFlags.Notes), (ResourcesFuel, HUDFlags.Fuel),
        (ResourcesDrivers, HUDFlags.Drivers), (Settings, HUDFlags.Settings), (Leaderboard, HUDFlags.Social),
        (DailyRewards, HUDFlags.DailyRewards), (DailyAds, HUDFlags.DailyAds), (PlayerInfo, HUDFlags.PlayerInfo),
        (Garage, HUDFlags.Garage), (Routes, HUDFlags.Routes), (Shop, HUDFlags.ShopItem), (Build, HUDFlags.BuildItem),
        (OffersAndNotifications, HUDFlags.DynamicItems), (GoalsAndContracts, HUDFlags.GoalsAndContracts), (Alliances, HUDFlags.Alliances),
        (Events, HUDFlags.Events), (TutorialFastForward, HUDFlags.TutorialFastForward), (Inventory, HUDFlags.Inventory),
        (Feedback, HUDFlags.Feedback), (ResourcesTokens, HUDFlags.Tokens), (Chat, HUDFlags.Chat),
    ];

    public void Init()
    {
        ToActivateBtnHUD(HUDFlags.All);
        DailyRewardsHUDElement.Init();
        EventIcon.Initalize();
        ContractIcon.Initialize();
        AllianceIcon.Initialize();
        InventoryHUDElement.Init();
        LeaderboardsHUDElement.Init();
        ChatHUDElement.Init();
        BuildHUDElement.Init();
        ShopHUDElement.Init();
        foreach (var counter in CounterLocks) counter.Init();
        UpdateData();
        if (PlayerData.Client is { } player) SetScore(player.CompanyValue.GetRealtimeScore(player));
        TutorialTrigger.IgnoreElements.AddRange([Settings.GetButtonSceneObject!, TutorialFastForward.HUDElement.Object]);

        // Parts that the level keeps hidden leave before the loading screen does.
        RefreshVisibilityUI(_targetShownState);
    }

    /// <summary>Adds where its keys and counters lie just now, in pixels.</summary>
    public void AddKeyPlaces(List<Engine.Values.Rect> places)
    {
        if (!Get<UiRect>()!.Canvas!.Enabled) return;

        foreach (var (part, _) in Parts)
        {
            var place = part == OffersAndNotifications ? DynamicHUD.Get<UiRect>()! : part.HUDElement;
            if (part.Group.Alpha == 0 || !place.Object.ActiveInHierarchy) continue;

            places.Add(place.GetPixels());
            // what hangs on a key reaches beyond its place
            foreach (var button in place.Object.GetBelow<Button>()) places.Add(button.Get<UiRect>()!.GetPixels());
            foreach (var time in place.Object.GetBelow<TimePlate>()) places.Add(time.Get<UiRect>()!.GetPixels());
        }
    }

    public void Refresh()
    {
        if (PlayerData.Client is null || SandboxData.Client is null) return;

        DynamicHUD.Refresh();
        DailyRewardsHUDElement.Refresh();
        EventIcon.Refresh();
        ContractIcon.Refresh();
        AllianceIcon.Refresh();
        BuildHUDElement.Refresh();
        ShopHUDElement.Refresh();
        foreach (var counter in CounterLocks) counter.Refresh();
        ChatHUDElement.Refresh();
        InventoryHUDElement.Refresh();
        LeaderboardsHUDElement.Refresh();
        RefreshTags();
        CloseGaps();
    }

    /// <summary>
    /// Adds parts, or with force shows only these. They move in the next frame, to the arrangement that was asked for last.
    /// If the player has put the interface away, it comes back: a screen or a celebration needs it.
    /// </summary>
    public void ToShowHUD(HUDFlags value, bool force = false, State shownState = State.Shown, bool isPriority = false)
    {
        HideUI.SafeResume();
        if (IsDisableStandardHUDBehavior && !isPriority) return;

        HUDState = !force ? HUDState | value : value switch { HUDFlags.None => HUDFlags.All, HUDFlags.Nothing => HUDFlags.None, _ => value };
        (_targetShownState, _askedInFrame) = (shownState, Clock.FrameCount);
    }

    /// <summary>Changes the first eight parts alone, and at once.</summary>
    public void ToShowHUD(byte value, bool force = false, State shownState = State.Shown)
    {
        if (IsDisableStandardHUDBehavior) return;

        HUDState = !force ? HUDState | (HUDFlags)value : (HUDFlags)(value == 0 ? byte.MaxValue : value);
        RefreshVisibilityUI(shownState);
    }

    public void ToHideHUD(HUDFlags value)
    {
        HUDState &= ~value;
        RefreshVisibilityUI(State.Shown);
    }

    public void ToActivateBtnHUD(HUDFlags value)
    {
        _hudDeactiveBtns &= ~value;
        RefreshBtnInteractionUI();
    }

    public void ToDeactivateBtnHUD(HUDFlags value)
    {
        _hudDeactiveBtns |= value;
        RefreshBtnInteractionUI();
    }

    public void ToHideHUD(byte value) => ToHideHUD((HUDFlags)value);
    public void ToActivateBtnHUD(byte value) => ToActivateBtnHUD((HUDFlags)value);
    public void ToDeactivateBtnHUD(byte value) => ToDeactivateBtnHUD((HUDFlags)value);

    public void RefreshVisibilityUI(State shownState)
    {
        RefreshSupplies(shownState);
        foreach (var (info, flag) in Parts) RefreshHUD(HUDRefresh.Visibility, info, HUDState.HasFlag(flag), shownState);
        Refresh();
    }

    public void RefreshBtnInteractionUI()
    {
        RefreshSupplies(State.Shown);
        foreach (var (info, flag) in Parts) RefreshHUD(HUDRefresh.BtnInteraction, info, _hudDeactiveBtns.HasFlag(flag));
        Refresh();
    }

    public void RefreshHUD(HUDRefresh state, HUDDisplayInfo hudDisplayInfo, bool hasFlaggedValue, State shownState = State.Shown)
    {
        if (state == HUDRefresh.BtnInteraction) SetBtnInteraction(hudDisplayInfo, hasFlaggedValue);
        else if (hasFlaggedValue && !hudDisplayInfo.DoRestrictHide) SetVisible(hudDisplayInfo, shownState);
        else SetHidden(hudDisplayInfo);
    }

    public void SetVisible(HUDDisplayInfo info, State shownState) => info.Show(ShowDuration, ShowEase, DrawDelay(), shownState);
    public void SetHidden(HUDDisplayInfo info) => info.Hide(HideDuration, Rect, HideEase, DrawDelay());

    public static void SetBtnInteraction(HUDDisplayInfo info, bool hasFlagged)
    {
        info.Button?.Interactable = !hasFlagged;
        info.AlternativeButton?.Interactable = !hasFlagged;
        info.CustomButton?.SetInteractable(!hasFlagged);
    }

    /// <summary>While the panel comes in.</summary>
    public void MoveRightSide(UIGenericPanelTween tweener)
    {
        IsManagerPanelActive = true;
        SlideRightSide(-tweener.RectTweenTarget?.Rect.Width ?? 0, tweener.Duration, GlobalTweenSettings.Instance.PanelSlideShow.Ease);
    }

    public void ReturnRightSide(UIGenericPanelTween tweener)
    {
        IsManagerPanelActive = false;
        SlideRightSide(0, tweener.Duration, GlobalTweenSettings.Instance.PanelSlideHide.Ease);
    }

    public void SetResourcesOffset(Vector2 offset) => ResourcesMoveParent.AnchoredPosition = offset;
    public void SetVehiclesOffset(Vector2 offset) => ManagersMoveParent.AnchoredPosition = offset;

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        DynamicScoreData.OnScoreUpdate += SetScore;
        RouteData.HandleRouteFinalized += OnRouteFinalized;
        ListenToSociety();
    }

    protected override void UnregisterInstance()
    {
        base.UnregisterInstance();
        DynamicScoreData.OnScoreUpdate -= SetScore;
        RouteData.HandleRouteFinalized -= OnRouteFinalized;
        StopListeningToSociety();
    }

    protected override void OnLanguageChanged() => UpdatePlayerName();

    protected override void OnFrame()
    {
        MarkOpenPanel();
        if (!(Clock.FrameCount > _askedInFrame)) return;

        _askedInFrame = null;
        if (PlayerData.Client is not null) RefreshVisibilityUI(_targetShownState);
    }

    [WorldReady(LoadStep.Hud)]
    private static void Prepare() => Current?.Init();

    private void CloseGaps()
    {
        BelowLeaderboard.AnchoredPosition = new(0, Leaderboard.DoRestrictHide ? SmallKeyStep : 0);
        BesideChat.AnchoredPosition = new(Chat.DoRestrictHide ? -SmallKeyStep : 0, 0);
    }

    private float DrawDelay() => RandomizeDelay ? Dice.Shared.Range(RandomizeDelayMin, RandomizeDelayMax) : 0;

    private void RefreshSupplies(State shownState)
    {
        foreach (var supply in Supplies) RefreshHUD(HUDRefresh.Visibility, supply, HUDState.HasFlag(HUDFlags.AllianceSupplies), shownState);
    }

    private void SlideRightSide(float x, float seconds, Ease ease)
    {
        // in a lesson that holds the HUD as it is, nothing else makes room for them
        InventoryIcon.Object.SetActive(x == 0 || !IsDisableStandardHUDBehavior);
        foreach (var parent in (ReadOnlySpan<UiRect>)[ResourcesMoveParent, ManagersMoveParent])
        {
            // One panel may leave while the other comes.
            Tweens.Kill(parent);
            parent.AnchorXTo(x, seconds).SetEase(ease);
        }
    }

    /// <summary>Its drivers are free, its pay waits, and those who brought goods for it may do so for nobody now.</summary>
    private void OnRouteFinalized(List<RouteData> routes) => Presenters.Routes.ListChanged();
}
