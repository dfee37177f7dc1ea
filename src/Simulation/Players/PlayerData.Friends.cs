/*
 * Keeps the player's friends, gifts, messages, chat and alliance matters, and converts them from
 * and to the saved record. The constructor runs ReadFriends and then ReadAlliance, which takes the
 * alliance and the applications from the constructor's arguments and only the project from the
 * record. Chat, social data and the project have serialized forms of their own, while the lists
 * are passed on as they are.
 */
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Chat;
using Simulation.Friends;
using Simulation.Leaderboards;

namespace Simulation.Players;

/// <summary>Whom the player knows, talks to and works with.</summary>
public sealed partial class PlayerData
{
    public InviteData Invite = new();
    public Timestamp LastSentGiftStamp;
    public List<string> LastSentGiftRecipients = [];

    /// <summary>The player's row among those of the friends, the best company first.</summary>
    public List<LeaderboardScoreData> FriendsAndI = [];

    public Messages Messages = [];
    public SocialData Social = null!;
    public PlayerChatData Chat = null!;

    /// <summary>The alliances that the player has asked to take him.</summary>
    public List<AllianceInfo> AllianceApplications = [];

    /// <summary>The player's part in the alliance's project. It may outlast his membership.</summary>
    public PlayerAllianceProject? AllianceProject;

    /// <summary>
    /// Chat and Social are told which end they are on, so the constructor must set IsClient before
    /// this runs.
    /// </summary>
    private void ReadFriends(Serialized data)
    {
        Invite = data.Invite ?? new();
        LastSentGiftStamp = data.LastSentGiftStamp;
        LastSentGiftRecipients = data.LastSentGiftRecipients ?? [];
        FriendsAndI = data.Friends ?? [];
        // Sorts the record's own list in place, by the order that LeaderboardScoreData defines.
        FriendsAndI.Sort();
        // At a hand-over KeepUnsaved replaces these with the old player's messages.
        Messages = data.Messages ?? [];
        Chat = new(data.Chat ?? new(), IsClient);
        Social = new(data.Social ?? new(), IsClient);
    }

    /// <summary>
    /// HandOverTo passes the old player's alliance and applications in here, so a newer record
    /// alone changes neither. Without applications the list is empty, not null.
    /// </summary>
    private void ReadAlliance(Serialized data, AllianceData? alliance, List<AllianceInfo>? applications)
    {
        (Alliance, AllianceApplications) = (alliance, applications ?? []);
        // The alliance may be null here while the record still has a project.
        AllianceProject = PlayerAllianceProject.Deserialize(data.AllianceProject, IsClient, alliance);
    }

    public sealed partial class Serialized
    {
        public PlayerAllianceProject.Serialized? AllianceProject;
        public PlayerChatData.Serialized? Chat;
        public Messages? Messages;
        public SocialData.Serialized? Social;

        private void WriteFriends(PlayerData master)
        {
            Invite = master.Invite;
            LastSentGiftStamp = master.LastSentGiftStamp;
            LastSentGiftRecipients = master.LastSentGiftRecipients;
            // This reorders the live player's list too, not just the record's, so writing a record
            // isn't free of side effects.
            master.FriendsAndI.Sort();
            Friends = master.FriendsAndI;
            (Messages, Chat, Social) = (master.Messages, new(master.Chat), new(master.Social));
            // No project stays null in the record, unlike chat and social data, which are written
            // every time.
            AllianceProject = master.AllianceProject is { } project ? new(project) : null;
        }
    }
}
