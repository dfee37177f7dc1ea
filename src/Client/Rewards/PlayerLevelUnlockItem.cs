/*
 * Takes one reward through its life as a card: filled, dealt, hovering, turned and reported. Show
 * writes the RewardCard into the widgets. Once OnPlace is set, OnFrame makes the body hover and
 * the pointer may start FlipCard. That runs one tween sequence, which swaps the back for the face
 * halfway, invokes the card's own OnTurned, lets the glow flare and at last reports through
 * TryTriggerAllCardsFlipped. Tapped marks its start and Flipped its end, so the two differ while
 * it runs.
 */
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;
using Engine.Tweening;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Rewards;

/// <summary>A card that is dealt face down, and turned by the pointer.</summary>
public sealed partial class PlayerLevelUnlockItem : Component, IPointerEnter, IPointerDown
{
    public enum CardType { None, Area }

    public CardType Type;
    [Optional] public Sprite? FrontSide;
    public Label TitleBarText = null!;
    public Label ShortDescription = null!;
    public Label Source = null!;
    public Image CardBackgroundImage = null!;
    public Image UnlockImage = null!;

    /// <summary>The body, which moves and turns; the card itself keeps its place.</summary>
    public SceneObject CardParent = null!;

    public SceneObject Back = null!;
    public SceneObject Face = null!;
    public SceneObject LevelParent = null!;
    public Label LevelText = null!;
    public SceneObject VehicleStatsParent = null!;
    public Label CargoStatText = null!;
    public Label SpeedStatText = null!;
    public SceneObject Glow = null!;
    public SceneObject Shine = null!;
    public Touchable Touchable = null!;

    private readonly AnimationSettings _animation = new();
    private Action? _onTurned;
    /// <summary>
    /// How far the body sways, and how fast along each axis. Drawn afresh in OnEnabled, so that
    /// neighbouring cards do not move in step.
    /// </summary>
    private float _hoverPower, _hoverX, _hoverY;

    /// <summary>The card has landed: it hovers, and can be turned.</summary>
    public bool OnPlace { get; set; }

    /// <summary>The card has begun to turn.</summary>
    public bool Tapped { get; set; }

    public bool Flipped { get; set; }
    /// <summary>
    /// Invoked at the end of a flip, when Flipped is already true, so the receiver can count this
    /// card among the turned ones.
    /// </summary>
    public Action? TryTriggerAllCardsFlipped { get; set; }

    public void Show(RewardCard card)
    {
        (TitleBarText.Text, ShortDescription.Text, Source.Text) = (card.Title, card.Description, card.Source ?? "");
        (UnlockImage.Sprite, FrontSide, Type) = (card.Picture, new($"stage/{card.Tone}"), card.Type);
        _onTurned = card.OnTurned;
        TitleBarText.Edged(card.Tone);
        Source.SetActive(card.Source is not null);
        // A level of 0 stands for none: the star is hidden, though its text is still written.
        LevelParent.SetActive(card.Level > 0);
        LevelText.Text = LocalizationHelper.FormatInt(card.Level);
        // One figure above zero is enough to show both, so a card with cargo 5 and speed 0 shows
        // its zero speed too.
        VehicleStatsParent.SetActive(card.Cargo > 0 || card.Speed > 0);
        (CargoStatText.Text, SpeedStatText.Text) = (LocalizationHelper.FormatInt(card.Cargo), LocalizationHelper.FormatInt(card.Speed));
        // Must follow the switches above, whose state it reads. ActiveSelf is asked because the
        // face around the figures is hidden while the card lies on its back, which would make
        // ActiveInHierarchy false.
        FitDescription(isFigure: card.Tone == Tone.Gold, sharesRoom: VehicleStatsParent.ActiveSelf || card.Source is not null);
    }

    public void FlipCard()
    {
        // Tapped lets only the first call through, whether from the pointer or from code. OnPlace
        // is not asked here but in OnPointerEnter, so code can turn a card that has not landed.
        if (Tapped || !Object.ActiveInHierarchy) return;

        Tapped = true;
        AudioManager.Current?.PlayOneShot(UIAudioTypes.SequenceFlipCard);
        // Four steps of 0.25 seconds make one second in all: to the edge, back to flat, growth to
        // 1.1 with the glow growing alongside, and the shrinking of the glow. The body keeps the
        // 1.1 afterwards.
        Tweens.Sequence()
            .Append(Turn(_animation.CardBackside))
            .AppendCallback(ShowFace)
            .Append(Turn(_animation.CardFrontside))
            .AppendCallback(BeginGlow)
            .Append(CardParent.ScaleTo(_animation.CardShowHighlightScale, _animation.CardShowHighlightDuration).SetEase(_animation.CardShowHighlightEase))
            .Join(Glow.ScaleTo(_animation.GlowShowScale, _animation.GlowShowDuration).SetEase(_animation.GlowShowEase))
            .Append(Glow.ScaleTo(0, _animation.GlowHideDuration).SetEase(_animation.GlowHideEase))
            .OnComplete(EndFlip);
    }

    /// <summary>Shows its face, or its back.</summary>
    public void SetElementStates(bool state)
    {
        // FrontSide comes from Show, which therefore has to run before the card is turned.
        if (state) CardBackgroundImage.Sprite = FrontSide;
        Face.SetActive(state);
        Back.SetActive(!state);
        Shine.SetActive(!state);
        Glow.SetActive(false);
    }

    public void OnPointerEnter(PointerEvent e)
    {
        // A card still on its way ignores the pointer.
        if (OnPlace) FlipCard();
    }

    /// <summary>Serves a card that has landed under a resting pointer. Its click would come too early after one on what lay there before.</summary>
    public void OnPointerDown(PointerEvent e) => OnPointerEnter(e);

    protected override void OnEnabled()
    {
        _hoverPower = Dice.Shared.Range(1f, 3f) * (Dice.Shared.Range(0, 2) == 1 ? -1 : 1);
        (_hoverY, _hoverX) = (Dice.Shared.Range(1f, 3f), Dice.Shared.Range(2f, 3f));
    }

    protected override void OnFrame()
    {
        // Written anew in each frame, so a tween of the body's position would be overruled while
        // OnPlace is set. The flip works on rotation and scale and is not disturbed. With a power
        // between 1 and 3 either way, the body strays at most 3 units along an axis.
        if (OnPlace) CardParent.LocalPosition = new Vector3((float)Math.Sin(Clock.Now * _hoverX), (float)Math.Cos(Clock.Now * _hoverY), 0) * _hoverPower;
    }

    private Tween Turn(Vector3 degrees) => CardParent.LocalRotateTo(degrees, _animation.CardFlipDuration).SetEase(_animation.CardFlipEase);

    /// <summary>
    /// Runs when the body stands at 90 degrees, so the swap of back and face is not seen.
    /// </summary>
    private void ShowFace()
    {
        SetElementStates(true);
        _onTurned?.Invoke();
    }

    private void BeginGlow()
    {
        Touchable.TakesHits = false;
        Glow.LocalScale = Vector3.Zero;
        Glow.SetActive(true);
    }

    private void EndFlip()
    {
        Flipped = true;
        // The sequence may end after the card has been destroyed; then nothing is reported.
        if (!IsDestroyed) TryTriggerAllCardsFlipped?.Invoke();
    }

    public sealed class AnimationSettings
    {
        /// <summary>The seconds of each half of the turn.</summary>
        public float CardFlipDuration = 0.25f;

        public Ease CardFlipEase = Ease.OutExpo;
        public float CardShowHighlightScale = 1.1f;
        public float CardShowHighlightDuration = 0.25f;
        public Ease CardShowHighlightEase = Ease.OutElastic;
        public float GlowShowScale = 1;
        public float GlowShowDuration = 0.25f;
        public Ease GlowShowEase = Ease.OutQuad;
        public float GlowHideDuration = 0.25f;
        public Ease GlowHideEase = Ease.InQuad;

        /// <summary>Seen from its edge.</summary>
        public Vector3 CardBackside = new(0, 90, 0);

        public Vector3 CardFrontside = Vector3.Zero;
    }
}
