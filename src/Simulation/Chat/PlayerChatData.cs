using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Chat;

/// <summary>The player's channels, and whether he may write. Reports earn a warning; more of them during it, a suspension.</summary>
public sealed partial class PlayerChatData
{
    /// <summary>So long a due warning waits for the player to read it. Then it starts by itself: nobody can evade it.</summary>
    private static readonly QelTimespan TimeToReadWarning = QelTimespan.FromHours(1);

    // Both the oldest first.
    private readonly List<Timestamp> _reportsIn;
    private readonly List<PlayerIDTimestamp> _reportsOut;

    private Timestamp _suspensionWarningAcknowledged;
    private Timestamp _suspensionWarningExpiration;

    public PlayerChatData(Serialized serialized, bool isClient)
    {
        LastSeenMessages = serialized.LastSeenMessages ?? serialized.Chats?.ToDictionary(chat => chat.Key, chat => chat.Value.LastSeen) ?? [];
        (IsChatAgreementAccepted, SuspensionExpiration) = (serialized.IsChatAgreementAccepted, serialized.SuspensionExpiration);
        _suspensionWarningAcknowledged = serialized.SuspensionWarningAcknowledged;
        _suspensionWarningExpiration = serialized.SuspensionWarningExpiration;
        (_reportsIn, _reportsOut) = (serialized.ReportsIn ?? [], serialized.ReportsOut ?? []);
        if (!string.IsNullOrEmpty(serialized.Selected)) Selected = ChatManager.Of(isClient).GetOrCreate(serialized.Selected);
    }

    /// <summary>So long one against the player may count.</summary>
    public static QelTimespan LifeOfAReport => Rules.SuspensionReportPeriod + Rules.SuspensionWarningReportPeriod;

    /// <summary>A record that comes from the server always has one.</summary>
    public ChatData? Selected { get; set; }

    /// <summary>The time of the newest line that the player has seen, by channel.</summary>
    public Dictionary<string, Timestamp> LastSeenMessages { get; }

    public bool IsChatAgreementAccepted { get; set; }
    public Timestamp SuspensionExpiration { get; set; }

    /// <summary>Also before the player has read the notice.</summary>
    public bool IsSuspended => SuspensionExpiration > Now || ShouldShowSuspension();

    private static Parameters.ChatParameters Rules => Parameters.Current.Chat;
    private static Timestamp Now => Timekeeper.CurrentPhysicsStamp;

    public bool ShouldShowSuspensionWarning()
    {
        var warning = FindWarning();
        var isDue = warning.End < Now && HasReports(Rules.SuspensionWarningReportCount, Rules.SuspensionWarningReportPeriod, after: warning.End);
        return SuspensionExpiration < Now && (isDue || IsUnread(warning.End));
    }

    public bool ShouldShowSuspension()
    {
        var warning = FindWarning();
        return warning.End > Now && SuspensionExpiration < Now
            && HasReports(Rules.SuspensionReportCount, Rules.SuspensionReportPeriod, after: warning.Start);
    }

    public void AckSuspension() => SuspensionExpiration = Later(SuspensionExpiration, Now + Rules.SuspensionDuration);

    /// <summary>One that has started by itself doesn't start again: what was reported meanwhile counts.</summary>
    public void AckSuspensionWarning()
    {
        var warning = FindWarning();
        if (IsUnread(warning.End))
        {
            (_suspensionWarningAcknowledged, _suspensionWarningExpiration) = warning;
            return;
        }
        _suspensionWarningAcknowledged = Now;
        _suspensionWarningExpiration = Later(_suspensionWarningExpiration, Now + Rules.SuspensionWarningDuration);
    }

    public void IncomingReport() => _reportsIn.Add(Now);
    public void OutgoingReport(string playerID) => _reportsOut.Add(new() { PlayerID = playerID, Timestamp = Now });

    /// <summary>Zero if the player may do so now.</summary>
    public QelTimespan TimeUntilCanReport(string playerID)
    {
        var allowed = Now;
        WaitAfter(_reportsOut.LastOrDefault(), Rules.ReportCooldown);
        WaitAfter(_reportsOut.Where(report => report.PlayerID == playerID).ElementAtOrDefault(Rules.ReportPlayerRateLimitCount - 1),
            Rules.ReportPlayerRateLimitPeriod);
        WaitAfter(_reportsOut.ElementAtOrDefault(Rules.ReportRateLimitCount - 1), Rules.ReportRateLimitPeriod);
        return allowed - Now;

        void WaitAfter(PlayerIDTimestamp? report, QelTimespan period)
        {
            if (report is not null) allowed = Later(allowed, report.Timestamp + period);
        }
    }

    private static Timestamp Later(Timestamp a, Timestamp b) => a > b ? a : b;

    /// <summary>A warning that has started by itself and still runs.</summary>
    private bool IsUnread(Timestamp endOfWarning) => endOfWarning > Now && endOfWarning != _suspensionWarningExpiration;

    /// <summary>
    /// The latest one: that which the player has read last, or one that he has let wait for too long.
    /// Both ends work it out from the reports.
    /// </summary>
    private (Timestamp Start, Timestamp End) FindWarning()
    {
        var (warning, count) = ((Start: _suspensionWarningAcknowledged, End: _suspensionWarningExpiration), Rules.SuspensionWarningReportCount);
        for (var last = count - 1; count > 0 && last < _reportsIn.Count && _reportsIn[last] + TimeToReadWarning <= Now; last++)
        {
            var (first, start) = (_reportsIn[last - count + 1], _reportsIn[last] + TimeToReadWarning);
            if (first > Later(Later(warning.End, SuspensionExpiration), _reportsIn[last] - Rules.SuspensionWarningReportPeriod))
                warning = (start, start + Rules.SuspensionWarningDuration);
        }
        return warning;
    }

    /// <summary>Those from before the end of the last suspension are paid for.</summary>
    private bool HasReports(int count, QelTimespan period, Timestamp after) =>
        count > 0 && _reportsIn.Count >= count && _reportsIn[^count] > Later(Later(after, SuspensionExpiration), Now - period);
}
