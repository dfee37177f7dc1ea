/*
 * Flattens a chat into plain lists for saving and sending, one list for each kind of line, with
 * players, boosters and perks replaced by their IDs. The constructor walks the chat's
 * KeptMessages, files each line through Add and stamps the result, while it gathers the players
 * that the lines name. The order between kinds is not stored: ChatData.LoadMessages rebuilds it
 * from the timestamps. A new kind of line therefore needs a list here, a case in Add and a Load
 * call there, or it is lost on the way.
 */
using Simulation.Players;

namespace Simulation.Chat;

public partial class ChatData
{
    /// <summary>A channel with its last lines: those of each kind in a list of their own, the oldest first.</summary>
    public class Serialized
    {
        public string ID = "";
        public List<ChatSystemMessageData.BoosterActivate.Serialized> SystemBoosterActivateMessages = [];
        public List<ChatSystemMessageData.BoosterUpgrade.Serialized> SystemBoosterUpgradeMessages = [];
        public List<ChatSystemMessageData.Demote.Serialized> SystemDemoteMessages = [];
        public List<ChatSystemMessageData.Donate.Serialized> SystemDonateMessages = [];
        public List<ChatSystemMessageData.Join.Serialized> SystemJoinMessages = [];
        public List<ChatSystemMessageData.Kick.Serialized> SystemKickMessages = [];
        public List<ChatSystemMessageData.Leave.Serialized> SystemLeaveMessages = [];
        public List<ChatSystemMessageData.LevelUpBooster.Serialized> SystemLevelUpBoosterMessages = [];
        public List<ChatSystemMessageData.LevelUpPerk.Serialized> SystemLevelUpPerkMessages = [];
        public List<ChatSystemMessageData.PerkUpgrade.Serialized> SystemPerkUpgradeMessages = [];
        public List<ChatSystemMessageData.Promote.Serialized> SystemPromoteMessages = [];
        public List<ChatUserMessageData.Serialized> UserMessages = [];

        public Serialized() { }

        /// <param name="chat">The chat whose newest lines are taken.</param>
        /// <param name="profiles">Gets the players that these name.</param>
        public Serialized(ChatData chat, HashSet<ProfileInfo> profiles)
        {
            // The set belongs to the caller and is only added to, so one set can gather the
            // players of several chats.
            ID = chat.ID;
            foreach (var line in chat.KeptMessages)
            {
                // Add returns null for a kind that it doesn't know, and then no time is assigned.
                // Otherwise the time is set here once for all kinds, so the cases below can leave
                // it out.
                Add(line)?.Timestamp = line.Timestamp;
                profiles.UnionWith(line.Profiles);
            }
        }

        /// <summary>
        /// Hands the line back so that the caller can still stamp it. T comes from the list, which
        /// lets the cases below write a bare new().
        /// </summary>
        private static T Add<T>(List<T> lines, T line)
        {
            lines.Add(line);
            return line;
        }

        /// <summary>
        /// Picks the list by the line's runtime type and copies what that kind needs to be built
        /// again. The returned form is already in its list but has no time yet.
        /// </summary>
        private ChatMessageData.SerializedBase? Add(ChatMessageData message)
        {
            switch (message)
            {
                case ChatSystemMessageData.BoosterActivate line:
                    // A line without a booster is stored with an empty ID, never with null.
                    return Add(SystemBoosterActivateMessages, new() { Booster = line.Booster?.GetTypeID() ?? "", Profile = line.Profile.ID });
                case ChatSystemMessageData.BoosterUpgrade line:
                    return Add(SystemBoosterUpgradeMessages, new() { Booster = line.Booster?.GetTypeID() ?? "", Profile = line.Profile.ID });
                case ChatSystemMessageData.Demote line:
                    return Add(SystemDemoteMessages, new() { Profile = line.Profile.ID, Role = line.Role, Target = line.Target.ID });
                case ChatSystemMessageData.Donate line:
                    return Add(SystemDonateMessages, new() { Donation = line.Donation, Profile = line.Profile.ID });
                case ChatSystemMessageData.Join line: return Add(SystemJoinMessages, new() { Profile = line.Profile.ID });
                case ChatSystemMessageData.Kick line:
                    return Add(SystemKickMessages, new() { Profile = line.Profile.ID, Target = line.Target.ID });
                case ChatSystemMessageData.Leave line: return Add(SystemLeaveMessages, new() { Profile = line.Profile.ID });
                // These two kinds carry nothing but their time, so the forms stay empty.
                case ChatSystemMessageData.LevelUpBooster: return Add(SystemLevelUpBoosterMessages, new());
                case ChatSystemMessageData.LevelUpPerk: return Add(SystemLevelUpPerkMessages, new());
                case ChatSystemMessageData.PerkUpgrade line:
                    return Add(SystemPerkUpgradeMessages, new() { Perk = line.Perk?.GetTypeID() ?? "", Profile = line.Profile.ID });
                case ChatSystemMessageData.Promote line:
                    return Add(SystemPromoteMessages, new() { Profile = line.Profile.ID, Role = line.Role, Target = line.Target.ID });
                case ChatUserMessageData line: return Add(UserMessages, new() { Message = line.GetMessage(), Profile = line.Profile.ID });
                default:
                    // The line is left out of the saved form and logged, while the rest of the
                    // chat still goes through.
                    LogErrorNoTrace("unhandled chat message type", message.GetType());
                    return null;
            }
        }
    }
}
