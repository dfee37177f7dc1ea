using Client.Flows;
using Client.Interface.Navigation;
using Client.Services.Ads;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Rewards;

namespace Client.Rewards;

/// <summary>Deals cards that the player turns over, and offers more coins for a film. A sequence leads it through all that.</summary>
public abstract partial class RewardDialogBase : Component, IBackButtonHandler
{
    public SceneObject Parent = null!;
    public Image SuperGlow = null!;
    public PlayerLevelUnlockItem RewardItemTemplate = null!;
    public Key FinalOKButton = null!;

    /// <summary>Takes a click anywhere.</summary>
    public Graphic Background = null!;

    public Label TapToContinueText = null!;
    public Key AdButton = null!;
    public Label AdBannerText = null!;
    public GameState GameUIState = GameState.Modal;

    private Action? _onAdWatched;

    public delegate void AllCardsFlippedHandler();

    public event AllCardsFlippedHandler? OnCardsFlipped;

    /// <summary>The next click is the one that ends the opening, and turns no card.</summary>
    public bool FirstTap { get; set; }

    /// <summary>In the order of dealing.</summary>
    public List<PlayerLevelUnlockItem> Rewards { get; } = [];

    public Label AdButtonText => AdButton.Caption;
    public abstract CardAnimationSettings CardAnimation { get; }

    public ref GameState GameState => ref GameUIState;
    public bool AllowBackNavigation => false;
    public bool InheritGameState => false;

    public void NavigateBack(bool visualize = true) { }
    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    /// <summary>Puts the cards in their places, face down, with their bodies out of sight.</summary>
    public abstract void SetCards();

    public int GetNextUnTappedIndex() => Rewards.FindIndex(card => !card.Tapped);
    public bool IsAllCardsFlipped() => Rewards.TrueForAll(card => card.Flipped);
    public void TriggerAllCardsFlipped() => OnCardsFlipped?.Invoke();

    /// <summary>Turns the next card.</summary>
    public void Tap()
    {
        if (FirstTap) FirstTap = false;
        else if (GetNextUnTappedIndex() is >= 0 and var next && Rewards[next].OnPlace) Rewards[next].FlipCard();
    }

    public void Cleanup()
    {
        foreach (var card in Rewards) card.Object.Destroy();
        Rewards.Clear();
    }

    /// <summary>When all cards are turned.</summary>
    public void ShowButtons(bool withAd)
    {
        TapToContinueText.SetActive(false);
        if (withAd) Appear(AdButton);
        Appear(FinalOKButton);

        void Appear(Key key)
        {
            key.SetActive(true);
            key.Object.PunchScale(CardAnimation.ButtonPunchScale, CardAnimation.ButtonPunchDuration, CardAnimation.ButtonPunchVibrato);
        }
    }

    public void OnAdButtonTapped()
    {
        if (_onAdWatched is not null) AdManager.Watch(RewardedPlacement.RewardBoostAd, _onAdWatched);
    }

    protected override void OnCreated() => AdManager.OnRewardedAvailabilityChanged += OnRewardedAdAvailabilityChanged;
    protected override void OnDestroyed() => AdManager.OnRewardedAvailabilityChanged -= OnRewardedAdAvailabilityChanged;

    protected override void OnFrame()
    {
        if (!Parent.ActiveSelf) return;

        // a message may lie over the cards
        if (KeyboardFocus.IsClickAnywhere && KeyboardFocus.IsUncovered(Parent)) Tap();
        // the last card is turning: there is nothing left to click for
        if (Rewards.Count > 0 && GetNextUnTappedIndex() < 0) TapToContinueText.SetActive(false);
    }

    /// <summary>In place of all other screens, as yet without cards and keys.</summary>
    protected void Open()
    {
        FirstTap = true;
        BackButtonManager.SetDefaultState();
        Register();
        Parent.SetActive(true);
        Object.ToFront();
        SuperGlow.Hidden().Object.LocalScale = Vector3.Zero;
        FinalOKButton.SetActive(false);
        AdButton.SetActive(false);
        TapToContinueText.Say("Rewards/CLICK_TO_CONTINUE").SetActive(true);
    }

    protected void GenerateRewardCard(RewardCard face)
    {
        var card = RewardItemTemplate.Copy(RewardItemTemplate.Object.Parent!).Named($"Reward  {face.Title}");
        card.Show(face);
        card.TryTriggerAllCardsFlipped = () =>
        {
            if (IsAllCardsFlipped()) TriggerAllCardsFlipped();
        };
        Rewards.Add(card);
    }

    /// <summary>A film adds a share of the coins, and ends the dialog as its OK does.</summary>
    protected void InitAdButton(long coins, float boost)
    {
        var bonus = (int)(coins * boost);
        RewardBoostKey.Show(AdButton, AdBannerText, boost, bonus);
        _onAdWatched = RewardBoostKey.PayOnce(bonus, paid =>
        {
            // The player may have gone on to other cards.
            if (_onAdWatched != paid || !AdButton.Object.ActiveInHierarchy) return;
            AdButton.SetActive(false);
            FinalOKButton.Clicked.Raise();
        });
    }

    private void OnRewardedAdAvailabilityChanged(bool available)
    {
        if (Parent.ActiveSelf) AdButton.IsPending = !available;
    }
}
