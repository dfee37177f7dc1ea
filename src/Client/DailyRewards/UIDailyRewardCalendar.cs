/*
 * Draws one cell of the month grid: a tile with date, reward, amount and marks, and a weekday
 * above it where one is given. Create builds the parts once; the panel then calls SetupReward to
 * bind an entry and UpdateStatus to paint it. A cell without an entry stops after SetupReward,
 * because UpdateStatus needs a Container.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Rewards;

namespace Client.DailyRewards;

/// <summary>A cell of the month. One without an entry holds only its weekday.</summary>
public sealed class UIDailyRewardCalendar : UIDailyRewardSingle
{
    public const float Width = 192, WeekdayHeight = 30;

    private static readonly Sprite RedeemableBg = new("stage/purple"), MissedBg = new("stage/grey");

    /// <summary>The weekday, above the cell.</summary>
    public Label Label = null!;
    public Label Date = null!;
    public Pill TimeForElement = null!;
    public SceneObject ReclaimableParent = null!;
    public UIGrayoutGroup GrayoutGroup = null!;

    public Label TimeForText => TimeForElement.Caption;

    public static UIDailyRewardCalendar Create(Spot parent)
    {
        // Width of the left column for date, key face and amount. With 86 the key face spans 8 to
        // 88 and the stage starts at 92, so the two do not overlap.
        const float Column = 86;
        var cell = Part.Box(parent, "day");
        Part.Panel(cell, "plate/pale").Inset(2);
        var tile = RewardTile.CreateSmall(cell).Filling();
        tile.Stage.Filling(Column + 6, 6, 6, 6);
        tile.KeyFace.At(Alignment.LowerLeft, 8, 9, Column - 6, 36);
        tile.Amount.At(Alignment.LowerLeft, 11, 13, Column - 12, 32);
        return Wear(cell, tile, new UIDailyRewardCalendar
        {
            Label = TextStyle.Caption.Write(cell, alignment: Alignment.MiddleCenter).Across(Edge.Top, -WeekdayHeight - 2, WeekdayHeight),
            Date = TextStyle.Large.Write(tile).Tinted(Palette.SoftSign).At(Alignment.UpperLeft, 14, 6, 44, 42),
            TimeForElement = Pill.Create(tile).At(Alignment.UpperRight, -4, -12),
            ReclaimableParent = PlaceMark(Marker.Create(tile, Tone.Purple, "Restore")),
            GrayoutGroup = tile.Stage.Picture.Object.Add(new UIGrayoutGroup()),
        });
    }

    public void SetupReward(DailyRewardContainer? container, bool isCurrent, Action? action, int? date, Term? label)
    {
        SetupReward(container, action);
        SetupStateful(container, entry => (entry.Claimable || isCurrent) && !entry.Claimed);
        Date.Text = $"{date}";
        Label.Say(label).SetActive(label is not null);
        // Cells are reused from month to month and a blank one gets no UpdateStatus, so an
        // animation left over from its former entry is stopped here.
        if (container is null) SetAnimation(false, ClaimedIcon);
    }

    public void UpdateStatus(bool isCurrent, bool upcoming, bool redeemable, bool showTimer)
    {
        // The first match wins. A missed day that can still be reclaimed is tested before Missed,
        // so it turns purple and stays ToCome instead of being greyed out.
        var (state, background) = Container! switch
        {
            { Claimed: true } => (RewardState.Taken, ClaimedBg),
            var entry when entry.Claimable || isCurrent => (RewardState.Ready, ClaimableBg),
            _ when upcoming => (RewardState.ToCome, UpcomingBg),
            _ when redeemable => (RewardState.ToCome, RedeemableBg),
            { Missed: true } => (RewardState.Missed, MissedBg),
            _ => (RewardState.ToCome, DefaultBg),
        };
        UpdateStatus(state, background);
        ReclaimableParent.SetActive(redeemable);
        TimeForElement.SetActive(showTimer);
        GrayoutGroup.SetState(state == RewardState.Missed);
    }
}
