/*
 * Builds one stop on a bar. Create pins a box to the bar and places a knot, points and an optional
 * tile around it. Setting State then repaints knot and points and passes the value on to the tile.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A knot on a track, with its reward above and its points below.</summary>
public sealed class Milestone : Component
{
    private const float KnotSize = 40, Stem = 16;

    [Optional] public RewardTile? Tile;
    public Marker Knot = null!;
    public Label Points = null!;

    /// <summary>The state of the knot and the tile.</summary>
    public RewardState State
    {
        set
        {
            var isReached = value is RewardState.Ready or RewardState.Taken;
            Knot.Show(value == RewardState.Taken ? Tone.Green : isReached ? Tone.Gold : Tone.Grey, isReached ? "CheckBold" : "CircleMedium");
            Points.Color = isReached ? Palette.Ink : Palette.SoftInk;
            if (Tile is null) return;
            Tile.State = value;
            // Comes after Tile.State, so that the tick stays hidden whatever that setter did.
            Tile.Tick.SetActive(false);
        }
    }

    internal static Milestone Create(Spot bar, float share, Func<Spot, RewardTile>? createTile)
    {
        var box = Part.Box(bar, "milestone").Stock().Centered(KnotSize, KnotSize);
        // A share of 0.2 centres the box a fifth of the way along the bar.
        box.AnchorMin = box.AnchorMax = new(share, 0.5f);
        if (createTile is not null) Part.Panel(box, "plate/thumb").At(Alignment.UpperCenter, 0, -Stem, 4, Stem);
        // State must stay last, as its setter uses the three set before it. The tile's foot is 40
        // + 16 = 56 above the box's bottom, where the stem ends.
        return box.Object.Add(new Milestone
        {
            Tile = createTile?.Invoke(box).At(Alignment.LowerCenter, 0, KnotSize + Stem),
            Knot = Marker.Create(box, Tone.Grey, "CircleMedium").Inset(2),
            Points = TextStyle.CardName.Write(box, alignment: Alignment.MiddleCenter).At(Alignment.UpperCenter, 0, KnotSize + 4, 150, 28),
            State = RewardState.ToCome,
        });
    }
}
