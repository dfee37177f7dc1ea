using System.Globalization;
using Simulation.Model;

namespace Simulation.Players;

public static partial class SessionManager
{
    private const string DayFormat = "yyyy-MM-dd";

    /// <summary>Counts a session, and the day if it is the first one on it; then it gives true.</summary>
    /// <param name="player">Whoever begins to play.</param>
    /// <param name="todayString">The player's own date, as "yyyy-MM-dd".</param>
    public static bool SessionStart(PlayerData player, string todayString)
    {
        var sessions = player.Sessions;
        sessions.BeginTimestamp = sessions.EndTimestamp = Timekeeper.GameTimeNow;
        sessions.Count++;
        if (ReadDay(sessions.LastActiveDay) >= ReadDay(todayString)) return false;

        sessions.ActiveDays++;
        sessions.LastActiveDay = todayString;
        return true;
    }

    /// <summary>A text that is no day lies before all days.</summary>
    private static DateOnly ReadDay(string text) =>
        DateOnly.TryParseExact(text, DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : DateOnly.MinValue;
}
