/*
 * Builds the page of the weekly project: the reward bars on the left, and on the right a banner
 * above either the tasks or the end card. The Add methods each furnish one area and assign the
 * fields that the rest of the class fills later. What depends on the state of the project, such as
 * the running task and the end card, starts hidden.
 */
using Client.Alliances.Editing;
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances.Projects;

namespace Client.Alliances.Projects;

public sealed partial class UIAlliancesProject
{
    private const float RewardsWidth = 560, BannerHeight = 112;

    public static UIAlliancesProject Create(Spot parent)
    {
        var page = CreatePage(parent, new UIAlliancesProject());
        page.AddRewards(Part.Plate(page, "card").Along(Edge.Left, 0, RewardsWidth));

        // Begins one gap to the right of the rewards card, so a change of RewardsWidth moves both
        // sides.
        var right = Part.Box(page, "right").Filling(left: RewardsWidth + Frame.Gap);
        page.AddHead(right);
        page.AddTasks(Part.Box(right, "tasks").Filling(-ListFrame.ShadowRoom, -ListFrame.ShadowRoom, BannerHeight + 8));
        // Takes the same area below the banner as the tasks, and is hidden so that the two don't
        // overlap at first.
        page.AddEnd(Part.Plate(right, "card").Filling(top: BannerHeight + Frame.Gap).Hidden());
        return page;
    }

    private void AddRewards(Image card)
    {
        var column = Part.Column(card, "rewards", 13).StretchingChildren().Filling(22, 20, 16, 16);
        TextStyle.Heading.Write(column, "Projects/OWN_POINTS").High(34);
        PlayerReward = RewardTierReference.Create(column, "Projects/OWN_REWARD", Tone.Blue);
        TextStyle.Heading.Write(column, "Projects/SHARED_POINTS", Alignment.LowerLeft).High(52);
        // The label counts from 1, while the list counts from 0: "tier 1" is RewardTiers[0].
        for (var tier = 1; tier <= PlayerAllianceProject.TierCount; tier++)
            RewardTiers.Add(RewardTierReference.Create(column, Term.Of("General/TIER_TEXT", tier), Tone.Gold));
    }

    private void AddHead(Spot right)
    {
        var banner = Banner.Create(right, Tone.Blue, "Alliance/PROJECT_OF_THE_WEEK", "Projects/COLLECT_AT_THE_END")
            .Across(Edge.Top, 0, BannerHeight);
        LogoElement = UIAlliancesLogoElement.Create(banner.Logo).Filling();
        CollectDescText = banner.Sentence;
        TimeRemainingText = Pill.Create(banner).High(40).Caption;
        TimeRemainingText.FontSize = TextStyle.CardName.Size;
        InfoButton = Key.CreateSquare(banner, Tone.Blue, "Help").Sized(48, 48).Calling(ShowInformation);
    }

    private void AddTasks(UiRect tasks)
    {
        // The tasks' area reaches past the page by this much, so the banner of the running task is
        // set in by the same amount to line up with the page.
        const float room = ListFrame.ShadowRoom;
        InProgressElements = tasks.Object;
        TaskLoopGridView = RowList<UILoopGridItemAllianceTask>.CreateGrid(tasks, UILoopGridItemAllianceTask.Create, columns: 2).Filling();

        // Lies over the top of the task grid, hence hidden until there is a running task to show.
        ActiveTask = Banner.Create(tasks, Tone.Teal).Across(Edge.Top, room, BannerHeight, room, room).Hidden();
        ActiveTask.Name.FontSize = TextStyle.Heading.Size;
        ActiveTask.Sentence.Wraps = true;
        // With no width of its own, the sentence takes what the details and the keys leave free,
        // and wraps within that.
        ActiveTask.Sentence.Rect.Parent!.Wide(0).Stretching();
        ActiveTaskImage = Part.Slot(ActiveTask.Logo).Filling();
        ActiveDetailsText = TextStyle.Value.Write(ActiveTask);
        ActiveClaimButton = Key.Create(ActiveTask, Tone.Green, "General/CLAIM_TEXT").Wide(160).High(56).Calling(CompleteTask);
        ActiveAbandonButton = Key.Create(ActiveTask, Tone.Red, "Projects/GIVE_UP").Wide(160).High(56).Calling(OnAbandonClick);
    }

    private void AddEnd(Image card)
    {
        EndedElements = card.Object;
        // The 190 below leave room for the line of text, which reaches up to 112 + 56 = 168, and
        // for the key, which ends at 32 + 66 = 98.
        StagePicture.Create(card, Tone.Gold, zoom: 0.8f).Filling(6, 6, 6, 190).Picture.Sprite = new("thing/trophy");
        TextStyle.Large.Write(card, "Alliance/PROJECT_FINISHED_TEXT", Alignment.MiddleCenter).Across(Edge.Bottom, 112, 56, 20, 20);
        // Gets neither caption nor action here; RefreshProjectEndButton sets both according to
        // what is still open.
        ProjectEndButton = Key.Create(card, Tone.Green).At(Alignment.LowerCenter, 0, 32, 360, 66);
    }

    /// <summary>
    /// Gives AbortTask the rect of the key that was clicked.
    /// </summary>
    private void OnAbandonClick() => AbortTask(ActiveAbandonButton.Get<UiRect>()!);
}
