using Simulation.Friends;
using Simulation.Leaderboards;

namespace Simulation.Players;

/// <summary>Whom the player knows.</summary>
public sealed partial class PlayerData
{
    public InviteData Invite = new();
    public Timestamp LastSentGiftStamp;
    public List<string> LastSentGiftRecipients = [];

    /// <summary>The player's row among those of the friends, the best company first.</summary>
    public List<LeaderboardScoreData> FriendsAndI = [];

    public Messages Messages = new();

    private void ReadFriends(Serialized data)
    {
        Invite = data.Invite ?? new();
        LastSentGiftStamp = data.LastSentGiftStamp;
        LastSentGiftRecipients = data.LastSentGiftRecipients ?? [];
        FriendsAndI = data.Friends ?? [];
        FriendsAndI.Sort();
    }

    public sealed partial class Serialized
    {
        private void WriteFriends(PlayerData master)
        {
            Invite = master.Invite;
            LastSentGiftStamp = master.LastSentGiftStamp;
            LastSentGiftRecipients = master.LastSentGiftRecipients;
            master.FriendsAndI.Sort();
            Friends = master.FriendsAndI;
        }
    }
}
