/*
 * Clicks its way through the calendar and streaks tabs of the daily rewards panel. For each gift
 * that is ready, the pilot clicks the gift, then the key that takes it, and then one of two item
 * panel keys if that panel is visible.
 */
using Client.DailyRewards;
using Client.PanelKit;
using Client.Widgets;
using Player.Piloting;

namespace Player.Clicking;

/// <summary>How rewards are taken.</summary>
public static class GiftDeeds
{
    public const string TakeIt = "QelLibUIRewardPanel > General/CLAIM_REWARD_TEXT";
    public const string Keep = "QelLibUIItemPanel > General/INVENTORY_TITLE", UseNow = "QelLibUIItemPanel > General/INVENTORY_USE_BTN";

    public static bool IsAskedWhenToUse => QelLibUIManager.Instance.ItemPanel.IsVisible;

    /// <summary>All that is ready in the calendar and the streaks of the open panel.</summary>
    /// <returns>How many gifts were kept for later.</returns>
    public static int TakeDailyGifts(this Pilot pilot, bool keeps)
    {
        var (panel, kept) = (UIDailyRewardsPanel.Instance, 0);
        foreach (var (tab, page) in new[] { (panel.CalendarTab, panel.CalendarElement), (panel.StreaksTab, panel.StreaksElement) })
        {
            if (!tab.IsActive()) pilot.Click(tab);
            foreach (var gift in page.GetBelow<UIDailyRewardSingle>().FindAll(static gift => gift.Look.State == RewardState.Ready))
            {
                pilot.Click(gift.Look);
                pilot.Click(TakeIt);
                // A gift after which the item panel doesn't show is done here and isn't counted,
                // even when keeps is true.
                if (!IsAskedWhenToUse) continue;

                pilot.Click(keeps ? Keep : UseNow);
                if (keeps) kept++;
            }
        }
        return kept;
    }
}
