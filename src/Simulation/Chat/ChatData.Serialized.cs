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
    }
}
