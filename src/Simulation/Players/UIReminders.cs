/*
 * Keeps a player's reminders as a plain list, in which type and ID together name one. Lookups go
 * through Get, which searches from the front, so a missing reminder reads as inactive with no time
 * remaining, and Start adds it.
 */
using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>The marks that the player has seen or is to see in the shop.</summary>
public class UIReminders : List<UIReminderData>
{
    public UIReminderData? Get(Parameters.UIReminderType type, string id) => Find(reminder => reminder.Type == type && reminder.ID == id);

    public bool IsActive(Parameters.UIReminderType type, string id) => Get(type, id)?.IsActive() == true;

    public void Start(Parameters.UIReminderType type, string id)
    {
        var reminder = Get(type, id);
        // Added before the check, so that a new reminder has to pass CanActivate just like an old
        // one.
        if (reminder is null) Add(reminder = new(type, id));
        if (reminder.CanActivate()) reminder.Start();
    }

    public void End(Parameters.UIReminderType type, string id)
    {
        if (Get(type, id) is { } reminder && reminder.IsActive()) reminder.End();
    }

    public QelTimespan Remaining(Parameters.UIReminderType type, string id) => Get(type, id)?.Remaining() ?? QelTimespan.Zero;
}
