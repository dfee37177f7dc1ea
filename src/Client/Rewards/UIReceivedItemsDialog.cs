/*
 * Queues displays and reveals them one at a time. Enqueue adds a display, and Show takes the
 * oldest, fills the tiles and starts a sequence in which each filled tile grants its item, lets it
 * fly and finally frees the OK key. OnHideEnd completes that sequence, then shows the next display
 * or lets the level-up sequence begin. IsBusy keeps a second Show from replacing the open display,
 * while the sequence and _isAnimating hold back closing.
 */
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Rewards.Flights;
using Client.Sequences;
using Client.Shopping;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Rewards;

/// <summary>
/// Reveals what the player has earned, and grants it as it does. A caller fills it, then shows it; what comes while it is open
/// is shown when it has closed.
/// </summary>
public sealed partial class UIReceivedItemsDialog : UIDialog<UIReceivedItemsDialog>
{
    public const int ItemCount = 3;

    public Label TitleText = null!;
    public SceneObject DescriptionParent = null!;
    public Label DescriptionText = null!;
    public Key OkButton = null!;
    public SceneObject DoublePurchaseValueOfferParent = null!;
    public Label DoublePurchaseValueOfferText = null!;
    public UIReceivedItemElement[] Elements = [];
    public float StepDuration = 0.2f;
    public float WaitDuration = 0.2f;
    public float StepWaitDuration = 0.4f;

    /// <summary>
    /// Oldest first. The ways to fill it amend the newest entry after adding it, which works only
    /// while that entry still waits.
    /// </summary>
    private readonly List<Display> _waiting = [];
    private Sequence? _showSequence;
    private bool _isAnimating;

    /// <summary>From the moment that it's shown until it has closed.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>
    /// Hide asks this too, so it does nothing while the reveal plays or the offer banner is
    /// growing.
    /// </summary>
    public override bool AllowBackNavigation => _showSequence is not { IsPlaying: true } && !_isAnimating;

    public override void Show(bool visualize = true)
    {
        if (IsBusy || _waiting.Count == 0) return;

        var display = _waiting[0];
        _waiting.RemoveAt(0);
        // With nobody present there are no tiles and no sequence, but each item is still granted,
        // and IsBusy stays false.
        if (!Audience.IsPresent)
        {
            foreach (var item in display.Items) item.Receive?.Invoke();
            InstantHide(visualize);
            return;
        }

        IsBusy = true;
        Fill(display);
        FinishAnyShow();
        base.Show(visualize);
        Reveal();
        // This comes after Fill, which hides the banner that an earlier display may have left on.
        if (display.MentionsOffer) ShowOffer();
    }

    public override void Hide(bool visualize = true)
    {
        if (!AllowBackNavigation) return;

        base.Hide(visualize);
        foreach (var element in Elements) element.Glow.SetActive(false);
        UIGameShop.Current?.RefreshVisible();
    }

    public void SetTexts(string titleText, string? descText = null)
    {
        (TitleText.Text, DescriptionText.Text) = (titleText, descText ?? "");
        DescriptionParent.SetActive(!string.IsNullOrEmpty(descText));
    }

    /// <summary>After a purchase: reminds of the offer that doubles the next one.</summary>
    public void RefreshOffer()
    {
        // A waiting display brings the banner when its turn comes. Only with none waiting does the
        // open one show it, and not while the banner is already growing.
        if (_waiting.Count > 0) _waiting[^1].MentionsOffer = true;
        else if (IsBusy && !_isAnimating) ShowOffer();
    }

    protected override void OnHideEnd(bool visualize)
    {
        // Whoever closes it by force must not cost the player what wasn't revealed yet.
        _showSequence?.Complete();
        base.OnHideEnd(visualize);
        // Must be cleared before the next Show, which returns at once while it is set.
        IsBusy = false;
        if (_waiting.Count > 0) Show();
        else PlayerData.Client?.TryBeginLevelUpSequence();
    }

    /// <summary>Who doesn't want to watch the reveal has everything at once.</summary>
    protected override void OnFrame()
    {
        if (IsShowingDialog || _showSequence is not { IsPlaying: true } || !Pointer.IsReleased(PointerButton.Primary)) return;
        // The OK key can't be pressed until the reveal has ended, so the release is tested against
        // its area here.
        if (!OkButton.Get<UiRect>()!.Contains(Pointer.Position)) return;

        // Completing comes first: while the sequence plays, AllowBackNavigation is false and Hide
        // would refuse.
        _showSequence.Complete();
        Close();
    }

    /// <summary>The next world comes from the server, with the rewards in it.</summary>
    protected override void OnDestroyed() => _showSequence?.Kill();

    private void Fill(Display display)
    {
        SetTexts(display.Title);
        DoublePurchaseValueOfferParent.SetActive(false);
        if (display.VisibleUI is { } parts) GameUIState.VisibleUI = parts;
        // With two items, tiles 0 and 1 are filled and tile 2 is switched off.
        for (var i = 0; i < Elements.Length; i++)
        {
            Elements[i].Toggle(i < display.Items.Count);
            if (i < display.Items.Count) Elements[i].SetData(display.Items[i], StepDuration);
        }
    }

    private void Reveal()
    {
        OkButton.Button.Interactable = false;
        _showSequence = Tweens.Sequence()
            .AppendInterval(Tweener!.Duration)
            .AppendCallback(() => ParticleAttractorGlobal.Current?.Spawn(Elements[0].Object));
        // With the default durations each tile takes 0.2 for its punch and 0.4 for the pause, so
        // three tiles take 1.8, and the OK key is freed 0.2 later.
        foreach (var element in Elements.Where(element => element.HasData))
            _showSequence
                .AppendCallback(() => element.Glow.SetActive(true))
                .Append(element.RewardTweener().OnComplete(element.Fly))
                .AppendInterval(StepWaitDuration);
        _showSequence.AppendInterval(WaitDuration).AppendCallback(() => OkButton.Button.Interactable = true);
    }

    private void ShowOffer()
    {
        const Parameters.OfferType Offer = Parameters.OfferType.DoublePurchaseValue;
        // Blocks closing for StepDuration plus WaitDuration, 0.4 by default, even if the offer
        // turns out not to be active.
        _isAnimating = true;
        DoublePurchaseValueOfferParent.SetActive(PlayerData.Client!.Offers.IsActive(Offer));
        DoublePurchaseValueOfferParent.LocalScale = Vector3.Zero;
        Tweens.Sequence()
            .Append(DoublePurchaseValueOfferParent.ScaleTo(1, StepDuration))
            .AppendInterval(WaitDuration)
            .OnComplete(() => _isAnimating = false);

        // Leaving here is possible only because the sequence that resets _isAnimating has been set
        // up already; the banner then keeps its text.
        if (Parameters.Current.OfferInfos.Find(info => info.OfferType == Offer) is not { } offer) return;
        DoublePurchaseValueOfferText.Say(
            Term.Of("General/DOUBLE_VALUE_OFFER_DESC_PARAMS_0", Term.Of(() => offer.Duration.ToStringLocalizedReadableShortPartial())));
    }

    /// <summary>Rewards for which there is no tile are given at once.</summary>
    private Display Enqueue(string title, List<ReceivedItem> items, Action? act = null)
    {
        // Of five items, three get tiles and the other two are granted below, after act has run.
        var display = new Display(title, [.. items.Take(Elements.Length)]);
        _waiting.Add(display);
        act?.Invoke();
        foreach (var unseen in items.Skip(Elements.Length)) unseen.Receive?.Invoke();
        return display;
    }

    private sealed record Display(string Title, List<ReceivedItem> Items)
    {
        /// <summary>Without any, those of the display before stay.</summary>
        public HUDFlags? VisibleUI { get; set; }

        /// <summary>
        /// Show reads this once, right after starting the reveal, so it has to be set while the
        /// display still waits.
        /// </summary>
        public bool MentionsOffer { get; set; }
    }
}
