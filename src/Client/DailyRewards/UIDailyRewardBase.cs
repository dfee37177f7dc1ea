using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Rewards;

namespace Client.DailyRewards;

/// <summary>Shows one entry of a track. It has no rules of its own: the panel says what a click does.</summary>
public abstract class UIDailyRewardBase<T> : Component where T : StatefulContainer
{
    protected static readonly Sprite DefaultBg = new("stage/teal"), ClaimedBg = new("stage/green");
    protected static readonly Sprite ClaimableBg = new("stage/gold"), UpcomingBg = new("stage/blue");

    private const float PulseScale = 1.4f, PulseDegrees = 15, PulseSeconds = 1;
    private static readonly Color NormalColor = Color.White, ClaimedColor = Color.White.WithAlpha(0.7f);

    /// <summary>The part that turns pale once the entry is claimed.</summary>
    public SceneObject MainElement = null!;

    /// <summary>Pulses while the entry can be claimed. It lies over the reward's tick.</summary>
    public SceneObject ClaimedIcon = null!;

    protected T? Container { get; private set; }
    private Action? RewardAction { get; set; }

    public void OnTapped() => RewardAction?.Invoke();

    protected static Marker CreateWaitingMark(Spot parent) => Marker.Create(parent, Tone.Red, "Gift");

    /// <summary>A mark is there for as long as it pulses.</summary>
    protected static void SetAnimation(bool animate, SceneObject target)
    {
        Tweens.Rewind(target);
        Tweens.Kill(target);
        target.SetActive(animate);
        if (!animate) return;

        target.ScaleTo(PulseScale, PulseSeconds).SetEase(Ease.InOutSine).SetLoops(-1, Looping.ToAndFro);
        target.LocalRotateTo(new(0, 0, PulseDegrees), PulseSeconds).SetEase(Ease.InOutSine).SetLoops(-1, Looping.ToAndFro);
    }

    protected void SetupReward(T? container, Action? action) => (Container, RewardAction) = (container, action);

    protected void UpdateAlpha() => SetColorForChildren(Container is { Claimed: false } ? NormalColor : ClaimedColor, MainElement);

    private static void SetColorForChildren(Color color, SceneObject target)
    {
        foreach (var image in target.GetBelow<Image>(evenInactive: true)) image.Color = color;
    }
}
