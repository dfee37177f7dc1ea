/*
 * Defines the stored form of the player's chat state. One constructor of Serialized copies the
 * values out of a PlayerChatData and drops reports that have aged out; the constructor of
 * PlayerChatData reads them back.
 */
namespace Simulation.Chat;

public sealed partial class PlayerChatData
{
    public sealed class PlayerIDTimestamp
    {
        public string PlayerID = "";
        public Timestamp Timestamp;
    }

    public sealed class ChatSetting
    {
        public Timestamp LastSeen;
    }

    public sealed class Serialized
    {
        /// <summary>Earlier form of <see cref="LastSeenMessages"/>; only read.</summary>
        public Dictionary<string, ChatSetting>? Chats;

        public bool IsChatAgreementAccepted;
        public Dictionary<string, Timestamp>? LastSeenMessages;
        public List<Timestamp>? ReportsIn;
        public List<PlayerIDTimestamp>? ReportsOut;
        public string? Selected;
        public Timestamp SuspensionExpiration;
        public Timestamp SuspensionWarningAcknowledged;
        public Timestamp SuspensionWarningExpiration;

        /// <summary>
        /// Leaves the nullable fields null; PlayerChatData takes missing lists as empty.
        /// </summary>
        public Serialized() { }

        /// <summary>Reports that are too old to count are left out.</summary>
        public Serialized(PlayerChatData chat)
        {
            (IsChatAgreementAccepted, LastSeenMessages, Selected) = (chat.IsChatAgreementAccepted, chat.LastSeenMessages, chat.Selected?.ID);
            // FindAll makes a new list in the same order, and PlayerChatData relies on the oldest
            // report being first. A report exactly as old as the limit is dropped too.
            ReportsIn = chat._reportsIn.FindAll(stamp => stamp > Now - LifeOfAReport);
            ReportsOut = chat._reportsOut.FindAll(report => report.Timestamp > Now - Rules.ReportRateLimitPeriod);
            SuspensionExpiration = chat.SuspensionExpiration;
            SuspensionWarningAcknowledged = chat._suspensionWarningAcknowledged;
            SuspensionWarningExpiration = chat._suspensionWarningExpiration;
        }
    }
}
