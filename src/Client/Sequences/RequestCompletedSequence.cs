/*
 * Runs the screen that celebrates a finished order, from opening to closing. Show fills it from
 * the request and starts the run built by DoSequence; EndRun then offers the keys, and Hide
 * closes. _masterSequence carries the state between them: while it is set a count is under way,
 * and Hide completes it instead of closing. While a returning player is being welcomed the same
 * screen is used, but the steps that touch the map, the level-up and OnHide are left to others.
 */
using Client.Flows;
using Client.Hud;
using Client.Interface.Controls;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Rewards;
using Client.Routes;
using Client.Services.Ads;
using Client.Sounds;
using Client.Tutorial;
using Client.Views;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Logs;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Sounds;

namespace Client.Sequences;

/// <summary>Celebrates one finished order: counts its cargo, then each thing that it pays, and pays it as it does.</summary>
public sealed partial class RequestCompletedSequence : SceneSingleton<RequestCompletedSequence>, IBackButtonHandler
{
    private const int FirstLevelWithAds = 2;

    public SceneObject ParentObject = null!;
    public UiRect ParentRect = null!;
    public Key ContinueButton = null!;
    public Button BackgroundButton = null!;
    public Key AdButton = null!;
    public Label AdBannerText = null!;
    public UiGroup DetailsGroup = null!;
    public UiRect ResourceParent = null!;
    public Image ResourceIcon = null!;
    public Image ResourceFillImage = null!;
    public RotationByDelta EffectRotator = null!;
    public Label ResourceCount = null!;
    public ParticleSystem ResourceEmitter = null!;
    public UiRect TitleTextParent = null!;
    public RequestGain PlayerXpElement = null!;
    public RequestGain SoftCurrencyElement = null!;
    public RequestGain CityXpElement = null!;
    public int SmallRequestEmitCount = 10, MediumRequestEmitCount = 50, LargeRequestEmitCount = 200, RewardGainEmitCount = 10;
    public float SmallRequestCountDuration = 0.5f, MediumRequestCountDuration = 1, LargeRequestCountDuration = 2;
    public bool FilterOverlayToCity = true;
    public GameState GameUIState = GameState.Modal;

    /// <summary>
    /// Null when the order's facility isn't a city.
    /// </summary>
    private CityData? _cityData;
    /// <summary>
    /// Set while a run counts and cleared by EndRun.
    /// </summary>
    private Sequence? _masterSequence;
    /// <summary>
    /// Belongs to the order shown last. InitAdButton compares against it to tell whether the button
    /// is still its own.
    /// </summary>
    private Action? _onAdWatched;

    public static bool IsActive => Current is { ParentObject.ActiveSelf: true };
    public static bool ReturnXpActive => ReturnExperienceHandler.IsActive;

    /// <summary>Runs once, when it closes.</summary>
    public Action? OnHide { get; set; }

    public ref GameState GameState => ref GameUIState;
    public bool AllowBackNavigation => false;
    public bool InheritGameState => false;

    public void NavigateBack(bool visualize = true) => Hide();
    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    public void Show(TransportableRequest request)
    {
        // An order that is still being counted is paid first.
        _masterSequence?.Complete();
        // Must follow Complete above, because finishing the old run makes EndRun show these keys
        // again.
        ContinueButton.SetActive(false);
        AdButton.SetActive(false);
        // Filled before it is shown, so the figures of the last order don't flash up.
        InitSequence(request);
        ParentObject.SetActive(true);
        // EndRun switches this off, so it has to be turned on for each order.
        BackgroundButton.Interactable = true;
        Register();
        ResourceUIHandler.Current?.ToDeactivateBtnHUD(HUDFlags.Resources);
        // The welcome has no use for the steps below, which clear the map's panels and select the
        // order's place.
        if (ReturnXpActive) return;

        UIRouteCreatorPanel.Current?.Hide();
        UIManager.Current?.OnHideActions();
        if (FilterOverlayToCity && request.Facility.GetClientScript() is { } place) UIOverlayManager.Current?.Select(place);
    }

    /// <summary>While it counts, this only hurries to the end.</summary>
    public void Hide()
    {
        AudioManager.Current?.PlayOneShot(UIAudioTypes.SelectGeneric);
        if (_masterSequence is not null)
        {
            // Completing leads to EndRun, which clears the field, so the next call closes the
            // screen.
            _masterSequence.Complete();
            return;
        }

        ParentObject.SetActive(false);
        Unregister();
        // The guided start decides for itself which keys at the edge are active, so they aren't
        // given back during it.
        if (!TutorialTrigger.IsActive) ResourceUIHandler.Current?.ToActivateBtnHUD(HUDFlags.Resources);
        // Within the welcome more may follow. ReturnExperienceHandler asks for the level-up at its
        // own end, and OnHide stays set.
        if (ReturnXpActive) return;

        if (FilterOverlayToCity) UIOverlayManager.Current?.ClearSelection();
        // The object is inactive by now. PlayerPresenter.IsReadyForLevelUp refuses as long as this
        // screen is active.
        PlayerData.Client!.TryBeginLevelUpSequence();
        (var hidden, OnHide) = (OnHide, null);
        // OnHide was emptied first, so a callback may set a new one for the next closing without
        // losing it.
        hidden?.Invoke();
    }

    public void OnSequenceTapped() => Hide();

    public void OnAdButtonTapped()
    {
        // Null until an order has been set up, and then a tap does nothing.
        if (_onAdWatched is not null) AdManager.Watch(RewardedPlacement.RewardBoostAd, _onAdWatched);
    }

    protected override void OnEnabled() => AdManager.OnRewardedAvailabilityChanged += OnRewardedAdAvailabilityChanged;

    protected override void OnDisabled()
    {
        // Undoes the subscription of OnEnabled, as the static event would otherwise hold on to
        // this panel and call it.
        AdManager.OnRewardedAvailabilityChanged -= OnRewardedAdAvailabilityChanged;
        _masterSequence?.Kill();
    }

    /// <summary>
    /// An unlisted length gets the small sound, whereas GetEmitCount and GetCountDuration give 0
    /// for it.
    /// </summary>
    private static UIAudioTypes GetCompleteSound(RequestLength length) => length switch
    {
        RequestLength.Medium => UIAudioTypes.RequestCompletedMedium,
        RequestLength.Large => UIAudioTypes.RequestCompletedLarge,
        _ => UIAudioTypes.RequestCompletedSmall,
    };

    private int GetEmitCount(RequestLength length) => length switch
    {
        RequestLength.Small => SmallRequestEmitCount,
        RequestLength.Medium => MediumRequestEmitCount,
        RequestLength.Large => LargeRequestEmitCount,
        _ => 0,
    };

    /// <summary>
    /// 0 isn't an instant count: CreateResourceCountSequence raises it to a third of its stage.
    /// </summary>
    private float GetCountDuration(RequestLength length) => length switch
    {
        RequestLength.Small => SmallRequestCountDuration,
        RequestLength.Medium => MediumRequestCountDuration,
        RequestLength.Large => LargeRequestCountDuration,
        _ => 0,
    };

    /// <summary>
    /// The button stays in place while no ad is to be had, marked as pending.
    /// </summary>
    private void OnRewardedAdAvailabilityChanged(bool available) => AdButton.IsPending = !available;

    private void InitSequence(TransportableRequest request)
    {
        // Without cargo data there is neither picture nor run, so nothing is counted or paid here.
        if (request.TransportableInfo.GetObjectInfo() is not { } cargo)
        {
            Log.Error($"Error, transportable info {request.TransportableInfo} not found in ObjectParams! ");
            return;
        }

        InitAdButton(request);
        _cityData = request.Facility as CityData;
        ResourceEmitter.Rate = GetEmitCount(request.Length);
        ResourceEmitter.Sprite = ResourceIcon.Sprite = cargo.IconAndBackgroundSprite;
        GainValues playerXp = new(request.BaseAndTaxedXPValueForPlayer(), request.XPValueForPlayer());
        GainValues cityXp = new(request.BaseAndTaxedXPValueForCity(), request.XPValueForCity());
        // A gain of 0 is hidden, yet its stage still runs and takes its time, adding 0.
        PlayerXpElement.SetActive(playerXp.Final > 0);
        CityXpElement.SetActive(cityXp.Final > 0);
        GainValues coins = new(request.GetBaseSCValue(), request.GetSCValue());
        DoSequence(request.TargetCount, playerXp, coins, cityXp, GetCountDuration(request.Length), GetCompleteSound(request.Length));
    }

    private void InitAdButton(TransportableRequest request)
    {
        // The bonus is worked out as the screen opens, and the same figure is both shown and paid.
        var bonus = request.GetAdSCValue();
        // The tier serves as an index, so the table needs an entry for each tier that an order can
        // have.
        var share = Parameters.Current.RequestTierAdRewards[(int)request.TransportableInfo.MyTier];
        RewardBoostKey.Show(AdButton, AdBannerText, share, bonus);
        _onAdWatched = RewardBoostKey.PayOnce(bonus, paid =>
        {
            // An ad may end after another order has taken over the screen. Then _onAdWatched is no
            // longer this action, and the newer order keeps its button.
            if (_onAdWatched == paid) AdButton.SetActive(false);
        });
    }

    private void EndRun()
    {
        // Once counted, a stray tap beside the panel no longer closes it; that is left to the main
        // key.
        BackgroundButton.Interactable = false;
        ContinueButton.SetActive(true);
        // The boost is offered from level 2 on and not during the guided start.
        AdButton.SetActive(!TutorialTrigger.IsActive && PlayerData.Client!.LevelInfo.Level >= FirstLevelWithAds);
        UIOverlayManager.Current?.RefreshElement(_cityData?.ClientScript);
        // Last sign of the run: from now on Hide closes.
        _masterSequence = null;
    }

    public readonly record struct GainValues(int Base, int Final)
    {
        /// <summary>
        /// What is added to the base. For 25 and 50 it is 25; at 0 or below, no second figure is
        /// counted.
        /// </summary>
        public int Bonus => Final - Base;
    }
}
