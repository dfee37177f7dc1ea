using Engine.Running;
using Simulation.Alliances;
using Simulation.Model;

namespace Simulation.Chat;

/// <summary>The channels of the chat: one for each language, and two for each alliance.</summary>
public sealed class ChatManager(bool isClient) : ClientServerInstanced<ChatManager>(isClient)
{
    public const string AlliancePrefix = "alliance";
    public const string AllianceManagementPrefix = "alliancemanagement";

    /// <summary>Where everybody can talk to everybody.</summary>
    public const string DefaultChannel = "en";

    private readonly Dictionary<string, ChatData> _chats = [];

    static ChatManager() => Statics.AtEnd(static () => (Client, Server) = (new(isClient: true), null));

    public static bool IsAllianceRelated(string chatID) => chatID.StartsWith(AlliancePrefix, StringComparison.Ordinal);
    public static bool IsAllianceManagement(string chatID) => chatID.StartsWith(AllianceManagementPrefix, StringComparison.Ordinal);

    /// <summary>The channel of all members.</summary>
    public static bool IsAlliance(string chatID) => IsAllianceRelated(chatID) && !IsAllianceManagement(chatID);

    public ChatData GetOrCreate(string chatID)
    {
        if (!_chats.TryGetValue(chatID, out var chat)) _chats[chatID] = chat = new(chatID);
        return chat;
    }

    public ChatData GetChat(AllianceData alliance, bool isManagement) =>
        GetOrCreate($"{(isManagement ? AllianceManagementPrefix : AlliancePrefix)}{alliance.ID}");

    /// <summary>A channel that is known stays the same object.</summary>
    public void ReceiveInitial(List<ChatData.Serialized> serializedChats)
    {
        foreach (var chat in serializedChats) GetOrCreate(chat.ID).LoadMessages(chat, IsClient);
    }

    /// <summary>That of the player's language, if there is one. Both ends do so by themselves.</summary>
    public void RevertToDefaultChannel(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        var (language, left) = (player.LocalizationLanguageCode ?? "", player.Chat.Selected);

        // The client says what its language is called.
        player.Chat.Selected = !IsAllianceRelated(language) && _chats.TryGetValue(language, out var own) ? own : GetOrCreate(DefaultChannel);
        if (IsClient) Presenters.Chat.RevertedToDefaultChannel(left);
    }

    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace(nameof(ChatManager), values);
    public static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(nameof(ChatManager), values);
}
