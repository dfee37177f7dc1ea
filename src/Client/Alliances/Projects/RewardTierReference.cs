/*
 * Shows progress towards a reward as a bar with a reward tile at its end. ShowPoints moves the bar
 * and its text, and ShowReward sets the look of the tile and whether it can be clicked. The two
 * are independent of each other: the caller says whether the reward is reached, it isn't worked
 * out from the points. The last points are kept, so that the next run of the bar starts from them.
 */
using Client.Interface.ContextMenus;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Localization;

namespace Client.Alliances.Projects;

/// <summary>A bar of points that ends in a reward. Who has filled it chooses which.</summary>
public sealed class RewardTierReference : Component
{
    private const float TileWidth = 96, TileHeight = 88;
    private static readonly Sprite Unchosen = new("thing/gift");

    public Slider Slider = null!;
    public Label ProgressText = null!;
    public RewardTile Tile = null!;
    public Button RewardButton = null!;

    /// <summary>
    /// Starts at 0, so the first run of the bar begins empty.
    /// </summary>
    private int _previousPoints;
    private Tween? _tween;

    public UiRect ButtonRect => Tile.Get<UiRect>()!;

    public static RewardTierReference Create(Spot parent, Term name, Tone tone)
    {
        var box = Part.Box(parent, "tier").Stock().High(TileHeight);
        var tier = new RewardTierReference { Tile = RewardTile.CreateBare(box).At(Alignment.MiddleRight, 0, 0, TileWidth, TileHeight) };
        tier.Tile.Rays.Centered(TileWidth * 1.6f, TileWidth * 1.6f);
        tier.RewardButton = tier.Tile.Clickable();
        TextStyle.Caption.Write(box, name).Across(Edge.Top, 10, 28, 4, TileWidth + 18);
        tier.Slider = Bar.Create(box, tone, out tier.ProgressText).Across(Edge.Bottom, 16, 30, 0, TileWidth + 18);
        tier.ProgressText.FontSize = TextStyle.Caption.Size;
        return box.Object.Add(tier);
    }

    /// <summary>The bar runs up from what it showed last.</summary>
    public void ShowPoints(int points, int required, float seconds)
    {
        // A tween that is still running would write to the same slider as the new one.
        _tween?.Kill();
        // Puts the bar where the last points stand under the present requirement. With 20 before,
        // 60 now and 80 required it runs from 0.25 to 0.75.
        Slider.Value = GetShare(_previousPoints);
        _tween = Tweens.To(Slider, static bar => bar.Value, static (bar, value) => bar.Value = value, GetShare(points), seconds);
        // The text stops at the requirement: 95 of 80 points read as 80/80.
        ProgressText.Text = $"{LocalizationHelper.FormatInt(Math.Min(points, required))}/{LocalizationHelper.FormatInt(required)}";
        _previousPoints = points;

        // The cast keeps the division from being rounded to whole numbers. A requirement of 0
        // gives an empty bar instead of a division by zero.
        float GetShare(int of) => required > 0 ? Math.Clamp((float)of / required, 0, 1) : 0;
    }

    /// <param name="isReached">Until then it can't be clicked.</param>
    /// <param name="chosen">None while the choice is open.</param>
    /// <param name="choose">Also to choose anew.</param>
    public void ShowReward(bool isReached, Sprite? chosen, Action choose)
    {
        // Not being reached outweighs a choice: a tile that isn't reached shows the gift even if a
        // reward is passed in.
        var state = !isReached ? RewardState.ToCome : chosen is null ? RewardState.Ready : RewardState.Taken;
        Tile.Show(state == RewardState.Taken ? chosen : Unchosen, "", state);
        RewardButton.Enabled = isReached;
        UIContextMenuBase.ActionToButton(RewardButton, choose);
    }

    /// <summary>
    /// This may stop the bar halfway. The next ShowPoints puts it right, as it starts from
    /// _previousPoints and not from the slider.
    /// </summary>
    protected override void OnDisabled() => _tween?.Kill();
}
