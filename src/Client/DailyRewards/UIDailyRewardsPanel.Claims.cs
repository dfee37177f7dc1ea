/*
 * Turns a tap on a reward into a question on one of the shared dialogs, and the answer into a
 * change of the player's tracks. The PanelReward and PanelInfo methods ask; Claim, Give and the
 * RedeemAction methods act. Because the tracks can change while a question is open, the acting
 * methods check the state again before they claim or charge. After a change they rebuild the
 * affected elements, which read their state from the track.
 */
using Client.Hud;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Rewards;
using Client.Sounds;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog.Designs;
using Simulation.DailyRewards;
using Simulation.Rewards;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.DailyRewards;

// Clicks on an element, their questions, and the answers' deeds. A new day may begin while a question is open.
public sealed partial class UIDailyRewardsPanel
{
    private const string GiftTitle = "General/DAILYREWARDS_INFOPANEL_TITLE", ReclaimTitle = "General/DAILYREWARDS_INFOPANEL_TITLE_RECLAIM";

    private static QelLibUIRewardPanel RewardPanel => QelLibUIManager.Instance.RewardPanel;
    private static QelLibUIItemPanel ItemPanel => QelLibUIManager.Instance.ItemPanel;
    private static QelLibUIInfoPanel InfoPanel => QelLibUIManager.Instance.InfoPanel;

    /// <summary>
    /// Needs an entry whose Rewards is set. The result is a new list, in the same order as the
    /// entry's rewards.
    /// </summary>
    private static List<Reward> GetRewards(DailyRewardContainer.AdReward entry) => entry.Rewards!.ConvertAll(static proxy => proxy.Reward);
    private static void RefreshHUD() => ResourceUIHandler.Current?.DailyRewardsHUDElement.Refresh();

    /// <summary>The panel goes first, so that the answer may open the next.</summary>
    private static Action Answer(UIDialog panel, Action action) => () =>
    {
        // Questions share panels. The claim question for an unlocked video gift opens on the same
        // RewardPanel as the video question, so hiding after the action would close the new
        // question.
        panel.InstantHide();
        action();
    };

    private static void Offer(Term title, List<Reward> rewards, List<QelLibUIParamBase> buttons, Term? description = null)
    {
        RewardPanel.SetData(new() { Title = title, Description = description, Rewards = rewards, Buttons = buttons, IsHideCloseButtonActive = true });
        RewardPanel.Show();
    }

    /// <summary>The question closes when the video is asked for: one that is broken off leaves nothing behind.</summary>
    private static QelLibUIButtonAdParam GetVideoKey(RewardedPlacement placement, Action watched)
    {
        var key = GetUIButton_Ads(watched, null, placement, UniversalButtonType.Green);
        // The old handler is read as an argument before the property is overwritten, so the
        // wrapper calls the handler that starts the video and not itself.
        key.OnButtonClick = Answer(RewardPanel, key.OnButtonClick!);
        return key;
    }

    /// <summary>
    /// An entry that is claimable although its day was missed gets the reclaim title. The claim
    /// action runs once the panel is hidden, and may therefore open another question.
    /// </summary>
    private static void PanelReward_Claim(DailyRewardContainer entry, Action claimAction) => Offer(
        entry.Missed ? ReclaimTitle : GiftTitle,
        [entry.Reward],
        [GetUIButton_Text("General/CLAIM_REWARD_TEXT", Answer(RewardPanel, claimAction), UniversalButtonType.Green)]);

    /// <summary>
    /// Shows an entry that cannot be claimed now; its one button just closes the panel. Claimed is
    /// tested before Missed, so a reclaimed and taken day reads as claimed.
    /// </summary>
    private static void PanelInfo_MissedOrUpcoming(StatefulContainer entry, List<Reward> rewards, Term? description = null)
    {
        var title = entry switch
        {
            { Claimed: true } => "General/DAILYRREWARDS_INFOPANEL_TITLE_CLAIMED",
            { Missed: true } => "General/DAILYREWARDS_INFOPANEL_TITLE_MISSED",
            _ => "General/DAILYREWARDS_INFOPANEL_TITLE_UPCOMING",
        };
        Offer(title, rewards, [GetUIButton_OK(RewardPanel.Close, UniversalButtonType.Green)], description);
        if (!entry.Claimed) return;

        // Runs after Offer, because the labels belong to the rewards just handed to the panel.
        // Labels and rewards are paired by position, and a reward without a name for its taken
        // state keeps the label it has.
        foreach (var (tile, reward) in RewardPanel.ImageLabels.Zip(rewards))
            if (reward.GetNameOnceTaken() is { } name) tile.Label.Text = name;
    }

    /// <summary>
    /// Offers a choice between paying to keep the streak and breaking it. The price is for display;
    /// RedeemAction_Consecutive reads it again before it charges.
    /// </summary>
    private static void PanelInfo_RecoverContent(Action breakAction, Action redeemAction, int redeemPrice)
    {
        InfoPanel.SetData(new()
        {
            Title = "General/DAILYREWARDS_INFOPANEL_TITLE_RECOVER",
            Content1 = "General/DAILYREWARDS_INFOPANEL_DESC_RECOVER",
            Icon = new("solid/Fire/orange"),
            IsHideCloseButtonActive = true,
            PanelWidth = (int)QelLibUIWidthPanelType.Medium,
            Buttons =
            {
                GetUIButtonIAP_OK(Answer(InfoPanel, redeemAction), redeemPrice, UniversalButtonType.Blue),
                GetUIButton_Text("General/DAILYREWARDS_INFOPANEL_BUTTON_BREAK", Answer(InfoPanel, breakAction), UniversalButtonType.Red),
            },
        });
        InfoPanel.Show();
    }

    private void PanelReward_UnlockReward(AdRewards adRewards, int index)
    {
        Offer(GiftTitle, GetRewards(adRewards.Rewards[index]), [GetVideoKey(RewardedPlacement.DailyRewardsAd, Open)]);

        void Open()
        {
            // The unlock is recorded even if the panel has been closed during the video. Just the
            // follow-up question depends on the panel being visible and the entry being claimable.
            adRewards.UnlockReward(index);
            if (IsVisible && adRewards.Rewards[index].CanBeClaimed) PanelReward_ClaimReward(adRewards, index);
        }
    }

    /// <summary>
    /// Plays one sound, that of the first reward, so the list must not be empty; the effects run
    /// for each reward. An instant reward does not fly to the inventory, even when the rest of its
    /// set is kept.
    /// </summary>
    private static void InvokeRewardFeedback(List<Reward> rewards, SceneObject target, bool toInventoryIfApplicable)
    {
        AudioManager.Current?.PlayOneShot(rewards[0].GetClip());
        foreach (var reward in rewards) reward.InvokeClaimEffect(target, toInventoryIfApplicable && !reward.IsInstantReward());
    }

    /// <summary>
    /// The order matters: rebuild and the HUD read the state that restore has just changed.
    /// </summary>
    private static void Reclaim(Action restore, Action rebuild)
    {
        restore();
        rebuild();
        RefreshHUD();
    }

    /// <summary>
    /// A day is restored either by a video or by notes, so the price goes unused when watchAd is
    /// true. The video key closes the question by itself, whereas the buying key needs Answer for
    /// that.
    /// </summary>
    private void PanelReward_Reclaim(DailyRewardContainer entry, int reclaimPrice, bool watchAd)
    {
        QelLibUIParamBase key = watchAd
            ? GetVideoKey(RewardedPlacement.DailyRewardsCalendar, () => RedeemAction_Calendar(fromAd: true))
            : GetUIButtonIAP_Buy(Answer(RewardPanel, () => RedeemAction_Calendar(fromAd: false)), reclaimPrice, UniversalButtonType.Blue);
        Offer(ReclaimTitle, [entry.Reward], [key]);
    }

    private void PanelReward_ClaimReward(AdRewards adRewards, int index)
    {
        var entry = adRewards.Rewards[index];
        var rewards = GetRewards(entry);
        var now = Answer(RewardPanel, () => Give(toInventory: false));
        var later = Answer(RewardPanel, () => Give(toInventory: true));
        // One reward that can be kept is enough to offer both keys. With a booster and an instant
        // reward, "use later" keeps the booster while the instant one still shows its effect as
        // used.
        if (rewards.TrueForAll(static reward => reward.IsInstantReward())) Offer(GiftTitle, rewards, [GetUIButton_Claim(now, UniversalButtonType.Green)]);
        else Offer(GiftTitle, rewards, [QelLibUIParamButtons.Inventory.GetUIButton_InventoryUseLater(later), GetUIButton_UseNow(now, UniversalButtonType.Green)]);

        void Give(bool toInventory)
        {
            // The entry may have been claimed or have lapsed while the question was open.
            if (!entry.CanBeClaimed) return;

            adRewards.GiveReward(Sandbox, index, toInventory);
            // Claimed is read again after the call, so sound and effects appear just when the gift
            // was really given.
            if (entry.Claimed) InvokeRewardFeedback(rewards, Object, toInventory);
            SetupAdRewards();
        }
    }

    private void Claim_Calendar(DailyRewardContainer entry) =>
        Claim(static () => Player.CalendarRewards, entry, "General/CALENDAR_REWARD_NAME", SetupCalendarRewards, soundsWhenKept: true);

    private void Claim_Consecutive(DailyRewardContainer entry) =>
        Claim(static () => Player.ConsecutiveRewards, entry, "General/CONSECUTIVE_REWARD_NAME", SetupConsecutiveRewards);

    private void Claim_Progressive(DailyRewardContainer.ProgressiveReward entry) =>
        Claim(static () => Player.ProgressiveRewards, entry, "General/CUMULATIVE_REWARD_NAME", SetupProgressiveRewards);

    /// <summary>
    /// Gives an instant reward at once and otherwise asks whether to use or keep it. The track is
    /// passed as a function because a new day may replace it while the question is open; the entry
    /// stays the one that was tapped.
    /// </summary>
    private void Claim<T>(Func<ClaimableRewards<T>> getTrack, T entry, Term title, Action rebuild, bool soundsWhenKept = false) where T : DailyRewardContainer
    {
        var reward = entry.Reward;
        if (reward.IsInstantReward())
        {
            ClaimRewards(useNow: true);
            return;
        }

        ItemPanel.SetData(new()
        {
            Title = title,
            Description = Term.Of(() => reward.GetRewardValue(doShort: true)),
            Rewards = { reward },
            IsHideCloseButtonActive = true,
            Buttons =
            {
                QelLibUIParamButtons.Inventory.GetUIButton_InventoryUseLater(Answer(ItemPanel, () => ClaimRewards(useNow: false))),
                GetUIButton_UseNow(Answer(ItemPanel, () => ClaimRewards(useNow: true)), UniversalButtonType.None),
            },
        });
        ItemPanel.Show();

        void ClaimRewards(bool useNow)
        {
            if (!entry.CanBeClaimed) return;

            // An entry of a chain that has been replaced is found in none.
            var track = getTrack();
            // IndexOf gives -1 if the entry is no longer in the track. The check of Claimed on the
            // next line then decides whether effects and rebuild follow.
            track.ClaimReward(track.Rewards.IndexOf(entry), useNow);
            if (!entry.Claimed) return;

            // A used reward starts its effect at this panel, a kept one at the icon of the item
            // panel, where the player has just seen it.
            reward.InvokeClaimEffect(useNow ? Object : ItemPanel.Icon.Object, toInventory: !useNow);
            if (useNow || soundsWhenKept) AudioManager.Current?.PlayOneShot(reward.GetClip());
            rebuild();
            RefreshHUD();
        }
    }

    /// <summary>
    /// Looks up day and price afresh, since they may have changed while the question or the video
    /// ran. Payment comes after the check, so a refused reclaim costs nothing, and a watched video
    /// skips the payment.
    /// </summary>
    private void RedeemAction_Calendar(bool fromAd)
    {
        var calendar = Player.CalendarRewards;
        var (index, price) = (calendar.GetLastMissedRewardIndex(), calendar.GetReclaimPrice());
        if (!calendar.CanReclaim(Player, index, fromAd)) return;
        if (!fromAd && !Player.TryPayNotes(price, "")) return;

        Reclaim(() => calendar.ReclaimReward(index, fromAd, price), SetupCalendarRewards);
    }

    private void RedeemAction_Consecutive()
    {
        var streak = Player.ConsecutiveRewards;
        var price = streak.GetRecoveryPrice();
        // The failed chain is tested before the payment in the same condition, so nothing is
        // charged for a chain that is no longer broken.
        if (!streak.ChainFailed || !Player.TryPayNotes(price, "")) return;

        Reclaim(() => streak.ReclaimReward(streak.Index, price), SetupConsecutiveRewards);
    }
}
