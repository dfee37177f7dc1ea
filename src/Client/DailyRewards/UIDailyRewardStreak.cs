/*
 * Draws one step of the consecutive or the progressive track: a tile with a label below it and a
 * second mark for a broken chain. SetupReward binds the entry and its label, then UpdateStatus
 * paints it. UpdateText stands apart so that a countdown can replace the label without a new
 * setup.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Rewards;

namespace Client.DailyRewards;

/// <summary>A step of the streak or of the visits, with its day below it.</summary>
public sealed class UIDailyRewardStreak : UIDailyRewardSingle
{
    private static readonly Sprite BrokenBg = new("stage/red");

    public Label Label = null!;
    public SceneObject MissedIcon = null!;

    public static UIDailyRewardStreak Create(Spot parent)
    {
        var step = Part.Box(parent, "step").Sized(180, 212);
        var tile = RewardTile.Create(step).At(Alignment.UpperCenter);
        return Wear(step, tile, new UIDailyRewardStreak
        {
            Label = TextStyle.Caption.Write(step, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 0, 28),
            MissedIcon = PlaceMark(Marker.Create(tile, Tone.Red, "LinkVariantOff")),
        });
    }

    public void SetupReward(DailyRewardContainer container, Term label, Action action)
    {
        SetupReward(container, action);
        SetupStateful(container, static entry => entry is { CanBeClaimed: true, Missed: false });
        UpdateText(label);
    }

    public void UpdateText(Term label) => Label.Say(label);

    public void UpdateStatus(bool chainBroken, bool upcoming)
    {
        // A broken chain outranks the entry's own flags, so even a claimable step turns red. The
        // resulting Missed state also keeps the tick still, so the two marks are not animated
        // together.
        var (state, background) = Container! switch
        {
            _ when chainBroken => (RewardState.Missed, BrokenBg),
            { Claimed: true } => (RewardState.Taken, ClaimedBg),
            { Claimable: true } => (RewardState.Ready, ClaimableBg),
            _ => (RewardState.ToCome, upcoming ? UpcomingBg : DefaultBg),
        };
        UpdateStatus(state, background);
        SetAnimation(chainBroken, MissedIcon);
    }
}
