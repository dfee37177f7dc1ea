using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Chat;

/// <summary>The player's channels, and whether he may write. Reports earn a warning; more of them during it, a suspension.</summary>
public sealed partial class PlayerChatData
{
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

    /// <summary>Until the player has read it, he can't write, and further reports don't count.</summary>
    public bool ShouldShowSuspensionWarning() => _suspensionWarningExpiration < Now && SuspensionExpiration < Now
        && HasReports(Rules.SuspensionWarningReportCount, Rules.SuspensionWarningReportPeriod, after: _suspensionWarningExpiration);

    public bool ShouldShowSuspension() => _suspensionWarningExpiration > Now && SuspensionExpiration < Now
        && HasReports(Rules.SuspensionReportCount, Rules.SuspensionReportPeriod, after: _suspensionWarningAcknowledged);

    public void AckSuspension() => SuspensionExpiration = Later(SuspensionExpiration, Now + Rules.SuspensionDuration);

    public void AckSuspensionWarning()
    {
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

    /// <summary>Those from before the end of the last suspension are paid for.</summary>
    private bool HasReports(int count, QelTimespan period, Timestamp after) =>
        count > 0 && _reportsIn.Count >= count && _reportsIn[^count] > Later(Later(after, SuspensionExpiration), Now - period);
}
