using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A gold bar with five knots, evenly apart whatever their points. Its rectangle is the bar: leave room above, below and at the right.</summary>
public sealed class MilestoneTrack : Component
{
    private const int Count = 5;

    public Slider Bar = null!;
    public List<Milestone> Milestones = [];

    /// <summary>Fills the bar up to the last knot that is reached, and a part of the way to the next.</summary>
    /// <param name="points">The player's points.</param>
    /// <param name="needed">The points for each knot, rising.</param>
    public void ShowProgress(long points, IReadOnlyList<long> needed)
    {
        var reached = needed.TakeWhile(need => need <= points).Count();
        var last = reached == 0 ? 0 : needed[reached - 1];
        var part = reached == needed.Count ? 0 : (float)(points - last) / (needed[reached] - last);
        Bar.Value = (reached + part) / Count;
    }

    /// <param name="parent">Where it goes.</param>
    /// <param name="createTile">Such as <see cref="RewardTile.Create(Spot)"/>; none for a track without tiles.</param>
    public static MilestoneTrack Create(Spot parent, Func<Spot, RewardTile>? createTile)
    {
        var track = new MilestoneTrack { Bar = Widgets.Bar.Create(parent, Tone.Gold).Sized(1000, 28) };
        for (var i = 1; i <= Count; i++) track.Milestones.Add(Milestone.Create(track.Bar, (float)i / Count, createTile));
        return track.Bar.Object.Add(track);
    }
}
