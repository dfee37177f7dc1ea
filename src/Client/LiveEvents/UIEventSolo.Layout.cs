/*
 * Builds the solo page: a card of fixed height with the player's banner, the guide and the track
 * of targets, and the room below for the objectives. The text for an event that is over lies in
 * that same room, and RefreshObjectives shows one or the other. The other half of the class uses
 * these fields without null checks, so Create fills them before it adds the component.
 */
using Client.Interface.Lists;
using Client.Leaderboards;
using Client.LiveEvents.Objectives;
using Client.Widgets;
using Engine.Interface;

namespace Client.LiveEvents;

public sealed partial class UIEventSolo
{
    private const float TrackHeight = 410;

    public static UIEventSolo Create(Spot parent)
    {
        var page = CreatePage(parent, "targets");
        var view = new UIEventSolo();
        view.AddTrack(Part.Plate(page, "card").Across(Edge.Top, 0, TrackHeight));
        view.AddObjectives(Part.Box(page, "below").Filling(top: TrackHeight));
        return page.Object.Add(view);
    }

    private void AddTrack(Spot card)
    {
        Company = OwnCompanyBanner.Create(card, Tone.Purple).Across(Edge.Top, 6, 112, 6, 6);
        PlayerScoreText = Company.Banner.AddCounter("solid/Star/gold").Value;
        Guide = Part.Picture(card, "thing/amy-pointing").At(Alignment.LowerLeft, 8, 66, 200, 200);
        Track = MilestoneTrack.Create(card, RewardTile.Create).Across(Edge.Bottom, 46, 28, 24, 110);
        // One element for each milestone and in the same order, because ShowTargets finds the
        // element by the target's index.
        RewardElements = Track.Milestones.ConvertAll(UIEventSoloRewardElement.Create);
        PendingObject = Spinner.Create(card).At(Alignment.LowerRight, 14, 14, 32, 32).Tinted(Palette.Of(Tone.Blue)).Hidden();
    }

    private void AddObjectives(Spot room)
    {
        const float overhang = -ListFrame.ShadowRoom, height = UIEventObjectiveElement.Height + 2 * ListFrame.ShadowRoom;
        ObjectivesHeading = TextStyle.Heading.Write(room, "LiveEvents/OBJECTIVES").Across(Edge.Top, 12, 36, 4);
        Objectives = RowList<UIEventObjectiveElement>.CreateSideways(room, UIEventObjectiveElement.Create, spacing: 14.5f)
            .Across(Edge.Bottom, 0, height, overhang, overhang);
        // Scrolling would carry the tile away from under its open tooltip.
        Objectives.List.Scroll.Scrolled.Bind(HideTooltip);
        Over = Empty.Create(room, null).Filling(30, 30, 8);
        NextEventText = Over.Sentence;
    }
}
