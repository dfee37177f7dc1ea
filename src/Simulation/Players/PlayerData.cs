using Engine.Running;
using Newtonsoft.Json.Linq;
using Simulation.Alliances;
using Simulation.Friends;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;

namespace Simulation.Players;

/// <summary>Everything that belongs to one player. The server keeps the record, the client a mirror of it.</summary>
public sealed partial class PlayerData
{
    // Members that nothing reads yet. They go back into the saved form as they came.
    private readonly Dictionary<string, JToken> _others;

    public delegate void PlayerLevelChanged(int level);

    /// <summary>Only for the player at this end.</summary>
    public static event PlayerLevelChanged? OnPlayerLevelChanged;

    static PlayerData() => Statics.AtReload(static () => OnPlayerLevelChanged = null);

    /// <summary>The player at this end; none on the server, and while another world is loading.</summary>
    public static PlayerData? Client { get; set; }

    public static bool CheatsEnabled => Client?.CheatConsoleEnabled == true;

    public bool IsClient { get; }
    public SandboxData? Sandbox;

    public AllianceData? Alliance;
    public PlayerEventsData Events;

    public void MergeMessages(Messages messages) => Messages.AddRangeUnique(messages);

    /// <summary>The company of a friend, or words that stand for it in the player's own language.</summary>
    public string GetFriendCompanyName(string playerID)
    {
        var name = FriendsAndI.Find(friend => friend.PlayerID == playerID)?.CompanyName;
        return string.IsNullOrEmpty(name) ? Texts.Translate("General/INVITE_MESSAGE_DEFAULT_SENDER", LocalizationLanguageName) : name;
    }

    public string Describe() =>
        $"{ID} {Coins} coins {Events.Tickets} event tickets {Fuel} fuel {Notes} notes {Score} score {DriverCountWithExtras} drivers level {LevelInfo.Level} with {Experience} XP";

    public override string ToString() => $"Player ID {ID}";

    public void LogNoTrace(params object?[] values) => Logger.LogNoTrace(SideName, values);
    public void LogError(params object?[] values) => Logger.LogError(SideName, values);

    private string SideName => IsClient ? "client" : "server";
}
