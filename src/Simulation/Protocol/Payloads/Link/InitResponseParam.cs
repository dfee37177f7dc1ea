using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Leaderboards;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Link;

/// <summary>Either a whole world to start with, or the word that the client's own goes on.</summary>
public sealed class InitResponseParam : InitCommonParam
{
    public AllianceData.Serialized? Alliance;
    public List<AllianceInfo.Serialized>? AllianceApplications;
    public int AllianceCurrentProject;
    public List<AllianceInfo.Serialized>? AllianceProjectWinners;
    public List<ChatData.Serialized>? Chats;

    /// <summary>This server doesn't have the player any more: ask the hub again.</summary>
    public bool Expunged;

    public List<LeaderboardScoreData>? LeaderboardGlobal;
    public List<LeaderboardScoreData>? LeaderboardRegional;

    /// <summary>Number of the last event of the client that was applied; for a resumed world.</summary>
    public int PacketQueuePointer;

    public PlayerData.Serialized? Player;
    public List<ProfileInfo.Serialized>? Profiles;
    public bool ResetDueTutorial;
    public bool Resume;
    public SandboxData.Serialized? Sandbox;

    /// <summary>The server's time in the resumed world.</summary>
    public Timestamp Stamp;
}
