/*
 * Builds the ranking page: a banner across the top, the tiers at the left, and the list of scores
 * with a foot at the right. Create fills the fields of the view before it adds the view to the
 * page, so the logic in the other half of the class finds its widgets in place.
 */
using Client.Interface.Lists;
using Client.Leaderboards;
using Client.Widgets;
using Engine.Interface;

namespace Client.LiveEvents;

public sealed partial class UIEventCompetition
{
    private const int TierCount = 5;
    /// <summary>
    /// The banner is 112 high, so 130 leaves a gap of 18 below it.
    /// </summary>
    private const float TiersWidth = 400, BelowBanner = 130, FootHeight = 47;

    public static UIEventCompetition Create(Spot parent)
    {
        var page = CreatePage(parent, "ranking");
        var view = new UIEventCompetition();
        view.AddBanner(page);

        var tiers = Part.Column(page, "tiers", 12).Along(Edge.Left, 0, TiersWidth, BelowBanner).StretchingChildren();
        // The first item made is the best tier. GetTierItem counts from the end of this list and
        // relies on that order.
        for (var i = 0; i < TierCount; i++) view.TierItems.Add(UIEventTierItem.Create(tiers));

        var right = Part.Box(page, "right").Filling(TiersWidth + Frame.Gap, 0, BelowBanner);
        // A negative margin lets the list reach beyond its box by the room its frame needs for the
        // shadow.
        const float overhang = -ListFrame.ShadowRoom;
        view.Scores = RowList<UIEventScoreItem>.Create(right, UIEventScoreItem.Create).Filling(overhang, overhang, overhang, FootHeight + 12);
        view.PendingObject = Pending.Create(view.Scores);

        var foot = Part.Row(right, "foot", Frame.Gap).Across(Edge.Bottom, 0, FootHeight, 6);
        view.TierHeaderText = TextStyle.Value.Write(foot).Stretching();
        view.FindKey = Key.Create(foot, Tone.Blue, "LiveEvents/FIND_ME", "CrosshairsGps").Sized(240, FootHeight).Calling(view.FindPlayer);
        return page.Object.Add(view);
    }

    private void AddBanner(Spot page)
    {
        Company = OwnCompanyBanner.Create(page, Tone.Purple).Across(Edge.Top, 0, 112);
        PlayerTierImage = Part.Slot(Company).Sized(76, 76).Hidden();
        PlayerRankText = TextStyle.Large.Write(Company).Edged(Tone.Purple).Wide(120);
        PlayerScoreText = Company.Banner.AddCounter("solid/Star/gold").Value;
    }
}
