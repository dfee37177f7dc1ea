using Client.Interface.Tooltips;
using Client.Rewards.Flights;
using Client.Tutorial;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;

namespace Client.Overlays.Rewards;

/// <summary>One reward of an order. It rises from the order's icon, hangs there a moment, and counts when it flies off.</summary>
public sealed class UIOverlayReward : Component
{
    /// <summary>The canvas units by which the reward overshoots its place, and the seconds that this takes.</summary>
    private const float YAxisOffset = 50, YAxisOffsetDuration = 0.3f;
    private const float LoopStrength = 3, HideSequenceScale = 1.2f, AdButtonSeconds = 1;
    private const int Vibrato = 3;

    private static readonly SequenceSettings Appear = new(0.4f, Ease.OutBack), Move = new(0.7f);
    private static readonly SequenceSettings Idle = new(1.8f, Ease.Linear, StartTime: 0.6f), Hide = new(0.15f, StartTime: 2.4f);

    public Parameters.PlayerRewardType RewardType;
    public Image RewardIcon = null!;
    public UiRect ParentRect = null!;
    public Label ValueText = null!;

    private Sequence? _sequence;

    // The end of the present run; taken before it's called, so that nothing is granted twice.
    private Action? _complete;

    /// <summary>The player or the town doesn't have it yet.</summary>
    public int Owed { get; private set; }

    public static UIOverlayReward Create(Spot parent, Parameters.PlayerRewardType type)
    {
        var root = Part.Box(parent, $"{type}").Centered(0, 0);
        var disc = Part.Picture(root, "disc").Centered(Bubble.Size, Bubble.Size);
        var icon = Part.Slot(disc).Covering(0.72f);
        var amount = CountTag.Create(disc);
        amount.Tone = Tone.Green;
        return root.Object.Add(new UIOverlayReward { RewardType = type, RewardIcon = icon, ParentRect = disc.Rect, ValueText = amount.Caption });
    }

    /// <param name="start">In the world.</param>
    /// <param name="end">Within its group.</param>
    /// <param name="amount">Granted at the end.</param>
    /// <param name="city">The town that pays.</param>
    /// <param name="adButton">Comes while it hangs there.</param>
    /// <param name="onEnd">After the grant.</param>
    public void InitSequence(Vector3 start, Vector3 end, int amount, CityData city, SceneObject? adButton, Action onEnd)
    {
        CancelSequence();
        Owed = amount;
        _complete = () =>
        {
            Grant(Take(), city);
            onEnd();
        };
        Object.SetActive(false);
        (Object.Position, ParentRect.AnchoredPosition, ParentRect.Scale) = (start, Vector2.Zero, Vector3.Zero);
        RewardIcon.Sprite = ObjectParams.Current.GetRewardSprite(RewardType);
        ValueText.Text = Term.Of("Utility/PLUS_VALUE_PARAMS_0", LocalizationHelper.FormatInt(amount)).Text;

        _sequence = Tweens.Sequence().OnStart(() => Object.SetActive(true)).OnComplete(CompleteSequence)
            .Insert(Appear.StartTime, CreateAppearSequence())
            .Insert(Move.StartTime, CreateMoveSequence(end));
        if (TutorialTrigger.IsActive) return;

        _sequence.Insert(Idle.StartTime, CreateIdleSequence());
        if (adButton is not null) _sequence.Insert(Idle.StartTime, ShowAdButton(adButton));
        _sequence.Insert(Hide.StartTime, CreateHideSequence());
    }

    /// <summary>The caller grants the reward; the bubble hangs there and flies off all the same.</summary>
    public int Take()
    {
        (var amount, Owed) = (Owed, 0);
        return amount;
    }

    /// <summary>Ends the flight at once, and grants the reward.</summary>
    public void CancelSequence()
    {
        _sequence?.Kill();
        CompleteSequence();
    }

    protected override void OnDestroyed() => _sequence?.Kill();

    private static Tween ShowAdButton(SceneObject button)
    {
        button.LocalScale = Vector3.Zero;
        return button.ScaleTo(1, AdButtonSeconds).SetEase(Ease.OutQuint).OnStart(() => button.SetActive(true));
    }

    private Tween CreateAppearSequence() => ParentRect.Object.ScaleTo(1, Appear.Duration).SetEase(Appear.Ease);
    private Tween CreateHideSequence() => ParentRect.Object.ScaleTo(HideSequenceScale, Hide.Duration).SetEase(Hide.Ease);

    private Tween CreateIdleSequence() =>
        ParentRect.Object.ShakePosition(new(LoopStrength, LoopStrength, 0), Idle.Duration, Vibrato).SetEase(Idle.Ease);

    private Sequence CreateMoveSequence(Vector3 target)
    {
        var pace = TutorialTrigger.IsActive ? 0.5f : 1;
        return Tweens.Sequence()
            .Append(Object.LocalMoveXTo(target.X, Move.Duration * pace).SetEase(Move.Ease))
            .Join(Object.LocalMoveZTo(target.Z, Move.Duration * pace).SetEase(Move.Ease))
            .Join(Object.LocalMoveYTo(target.Y + YAxisOffset, YAxisOffsetDuration * pace).SetEase(Ease.OutQuad))
            .Insert(YAxisOffsetDuration, Object.LocalMoveYTo(target.Y, (Move.Duration - YAxisOffsetDuration) * pace).SetEase(Move.Ease));
    }

    private void CompleteSequence()
    {
        (var complete, _complete) = (_complete, null);
        complete?.Invoke();
    }

    private void Grant(int amount, CityData city)
    {
        var player = city.Sandbox.Player!;
        switch (RewardType)
        {
            case Parameters.PlayerRewardType.CityXP:
                ParticleAttractorGlobal.Current?.SpawnCollectRequestWorld(Object.Position, city.Position, RewardIcon.Sprite);
                city.Experience += amount;
                UIOverlayManager.Current?.RefreshElement(city.GetClientScript());
                break;
            case Parameters.PlayerRewardType.PlayerXP:
                FlyTo(HudTarget.Level);
                player.Experience += amount;
                break;
            case Parameters.PlayerRewardType.Coins:
                FlyTo(HudTarget.Coins);
                player.Coins += amount;
                break;
        }
    }

    private void FlyTo(HudTarget part)
    {
        if (FlightTarget.Find(part) is { } counter)
            ParticleAttractorGlobal.Current?.SpawnCollectRequest(UIHelpers.Project(Object.Position), counter.Position, RewardIcon.Sprite);
    }

    /// <summary>One phase, in seconds of the whole.</summary>
    private readonly record struct SequenceSettings(float Duration, Ease Ease = Ease.OutQuint, float StartTime = 0);
}
