using Client.Flows;
using Client.LiveEvents;
using Simulation.Catalog;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Hud.Icons;

/// <summary>The state of the week's event as a key shows it, and the place to which that leads.</summary>
public static class EventSummary
{
    public static int UnlockLevel => EventParameters.Current.EventLeagues[0].MinimumLevel;

    /// <summary>Each target has an equal share of the bar, however many points it takes.</summary>
    public static float GetProgress(float points, IReadOnlyList<EventTargetInfo> targets)
    {
        var (filled, before) = (0f, 0);
        foreach (var target in targets)
        {
            if (target.Points != before) filled += Maths.Clamp01((points - before) / (target.Points - before));
            before = target.Points;
        }

        return targets.Count == 0 ? 0 : filled / targets.Count;
    }

    /// <summary>Whether something waits: an event that is new, or rewards.</summary>
    public static bool GetShowBadge(EventData? eventData, out string notification)
    {
        notification = "";
        if (eventData is null || !(PlayerData.Client?.LevelInfo.Level >= UnlockLevel)) return false;

        var rewards = eventData.TargetsCollectableCount() + (eventData.TierCollectable > 0 ? 1 : 0);
        notification = eventData.IsSeen ? LocalizationHelper.FormatInt(rewards) : Texts.Translate("Utility/NOTIFY_CHARACTER");
        return !eventData.IsSeen || rewards > 0;
    }

    /// <summary>Until the event ends; without one, until the next begins.</summary>
    public static QelTimespan GetRemaining(EventData? data, EventInfo? next) =>
        (data?.Week.End ?? next?.GetStart()) is { } moment ? moment - Timekeeper.CurrentPhysicsStamp : QelTimespan.Zero;

    /// <summary>Between two events there is only a message, unless a reward still waits.</summary>
    public static void Open()
    {
        if (UIEventPanel.Current is not { } panel) return;

        panel.UpdateDisplayedEvent();
        var picture = ObjectParams.Current.EventHUDIcon;
        var state = panel.DisplayedEvent is { TierCollectable: > 0 } ? UIEventPanel.State.Ended : UIEventPanel.DetermineState(panel.DisplayedEvent);
        if (state == UIEventPanel.State.Pending)
            UIManager.GenericDialog.Show("General/EVENT_DIALOG_PENDING_NEXT_TITLE", "General/EVENT_DIALOG_PENDING_NEXT_INFO", picture);
        else if (state == UIEventPanel.State.PendingNone)
            UIManager.GenericDialog.Show("General/EVENT_DIALOG_PENDING_NONE_TITLE", "General/EVENT_DIALOG_PENDING_NONE_INFO", picture);
        else
            panel.Show();
    }
}
