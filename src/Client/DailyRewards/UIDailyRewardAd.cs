/*
 * Builds and updates a card for the rewards of one video. Create lays out the card once,
 * SetupReward ties it to a container and a click, and UpdateStatus then colours it by the
 * container's state and its place in the line. SetupReward must come before UpdateStatus, which
 * reads the stored container. The small reward elements are made from a hidden template and
 * reused.
 */
using Client.Rewards;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.DailyRewards;

/// <summary>The card of what one video brings.</summary>
public sealed class UIDailyRewardAd : UIDailyRewardBase<DailyRewardContainer.AdReward>
{
    public OfferCard Look = null!;
    public Label Gift = null!;
    public UIStatefulMiniReward Template = null!;

    private List<UIStatefulMiniReward> RewardElements { get; } = [];

    public static UIDailyRewardAd Create(Spot parent)
    {
        // Below is 432: the caption starts there, under the stage, and the gift's text 24 further
        // down.
        const float StageHeight = 420, Below = StageHeight + 12;
        var card = OfferCard.Create(parent).Sized(OfferCard.Width, 592);
        card.Stage.Hidden();
        card.Field.Hidden();
        TextStyle.Caption.Apply(card.Name.Across(Edge.Top, Below, 26, 10, 10));

        var stages = Part.Column(card, "rewards", 4).StretchingChildren().Across(Edge.Top, 6, StageHeight, 6, 6);
        var mark = CreateWaitingMark(card).At(Alignment.UpperRight, 36, 36, 46, 46);
        // The mark grows and tilts as it pulses, so it must turn about its middle and not about a
        // corner.
        mark.Get<UiRect>()!.Pivot = new(0.5f, 0.5f);
        var element = new UIDailyRewardAd
        {
            Look = card,
            Gift = TextStyle.Heading.WriteLines(card, alignment: Alignment.MiddleCenter).Across(Edge.Top, Below + 24, 66, 12, 12),
            MainElement = stages.Object,
            ClaimedIcon = mark.Object,
            Template = UIStatefulMiniReward.Create(stages).High(0).Stretching(1, 1).Hidden(),
        };
        card.Key.Calling(element.OnTapped);
        stages.Clickable(element.OnTapped, growth: 0);
        return card.Object.Add(element);
    }

    /// <param name="container">The reward that it shows.</param>
    /// <param name="number">Its place in the line, from 1.</param>
    /// <param name="action">The deed of a click.</param>
    public void SetupReward(DailyRewardContainer.AdReward container, int number, Action action)
    {
        // Stores the container and the click in the base class, where Describe and OnTapped find
        // them.
        SetupReward(container, action);
        var rewards = container.Rewards!.ConvertAll(static proxy => proxy.Reward);
        foreach (var (index, reward) in rewards.Index())
            SceneObjectHelper.CreateOrGetObject(RewardElements, Template, MainElement, index)
                .SetReward(reward, () => container is { CanBeClaimed: true, Missed: false }, () => container.Claimable || container.Claimed);
        // Elements left from a longer list are hidden and kept: after three rewards, a list of two
        // hides the third.
        foreach (var spare in RewardElements.Skip(rewards.Count)) spare.Hide();

        Look.Name.Say(Term.Of("DailyRewards/VIDEO_NUMBER", number));
        Gift.Say(Term.Of(() => string.Join('\n', rewards.Select(Describe))));
    }

    /// <param name="current">The next video opens it.</param>
    /// <param name="upcoming">A later one does.</param>
    public void UpdateStatus(bool current, bool upcoming)
    {
        var entry = Container!;
        foreach (var element in RewardElements)
        {
            element.Refresh();
            element.UpdateBackground(GetBackground(current));
        }

        UpdateAlpha();
        SetAnimation(entry.CanBeClaimed, ClaimedIcon);
        Look.IsSpecial = current || entry.CanBeClaimed;
        // Claimable comes first, so a card that is also current is green. The sign and the caption
        // put current first.
        Look.Key.Tone = entry.CanBeClaimed ? Tone.Green : current ? Tone.Blue : Tone.Grey;
        Look.Key.ShowSign(current ? Signs.Extra : upcoming ? "Lock" : "");
        Look.Key.Caption.Say(GetButtonText(entry, isLocked: current || upcoming));
    }

    /// <summary>
    /// A claimed reward uses its name for that state if it has one; otherwise the amount is shown,
    /// with an empty name for rewards that aren't an AmountReward.
    /// </summary>
    private string Describe(Reward reward) => (Container!.Claimed ? reward.GetNameOnceTaken() : null)
        ?? LocalizationHelper.FormatAmount(reward.GetRewardValue(doShort: true), (reward as AmountReward)?.NameOfMany ?? "");

    private static string GetButtonText(StatefulContainer entry, bool isLocked)
    {
        // Subscribers without ads are offered the reward directly instead of a video.
        if (isLocked) return PlayerData.Client!.HasNoAdsSubscription ? "General/GET_NOW" : "General/WATCH_AD_TEXT";
        return entry.Claimed ? "General/DAILYREWARDS_ADS_BUTTON_COLLECTED" : "General/DAILYREWARDS_ADS_BUTTON_COLLECT";
    }

    private Sprite GetBackground(bool current)
    {
        // Claimed wins over current, so a collected card keeps its background wherever it stands
        // in the line.
        if (Container!.Claimed) return ClaimedBg;
        return current || Container.Claimable ? ClaimableBg : UpcomingBg;
    }
}
