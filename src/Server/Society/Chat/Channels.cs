using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol.Payloads.Chat;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Society.Chat;

/// <summary>The channels of the chat, and who may read and write in them.</summary>
public sealed class Channels
{
    private readonly SocietyKeeper _society;

    /// <summary>One for each language; they are everybody's.</summary>
    private readonly List<ChatData> _general;

    public Channels(SocietyKeeper society, SocietySave save)
    {
        var chats = ChatManager.Of(isClient: false);
        chats.ReceiveInitial(save.Chats);
        var languages = Parameters.Current.Languages.Where(language => language.IsGeneral).Select(language => language.ID);
        (_society, _general) = (society, [.. languages.Union([ChatManager.DefaultChannel]).Select(chats.GetOrCreate)]);
    }

    /// <summary>When each player has last written, by the clock of his world. It outlives that, so nobody is quicker for coming in anew.</summary>
    public Dictionary<string, Timestamp> LastLines { get; } = [];

    /// <summary>That of all members, then that of the managers.</summary>
    public static ChatData[] Of(AllianceData alliance)
    {
        var chats = ChatManager.Of(isClient: false);
        return [chats.GetChat(alliance, isManagement: false), chats.GetChat(alliance, isManagement: true)];
    }

    public IEnumerable<ChatData> ListAll() => _general.Concat(_society.Alliances.All.SelectMany(Of));

    public IEnumerable<ChatData> ListOf(string player) => _society.Alliances.FindOf(player) is { } alliance
        ? _general.Concat(Of(alliance).Take(alliance.Members[player].IsManager ? 2 : 1))
        : _general;

    /// <summary>The channel with that ID; none unless the player has the right to it.</summary>
    public ChatData? Find(string player, string? chatID) => ListOf(player).FirstOrDefault(chat => chat.ID == chatID);

    /// <summary>Everybody who may read it hears it, the author too.</summary>
    public void Write(ChatData chat, string author, string text)
    {
        var line = new ChatUserMessageData(ProfileInfoManager.Of(isClient: false).Get(author), text);
        chat.Append(line, isClient: false);
        var news = new ChatTimestampMessageProfileParam
        {
            Chat = chat.ID,
            Message = text,
            Profile = _society.Describe(author),
            Timestamp = line.Timestamp,
        };
        _society.Post.Tell(ListReaders(chat, author), Types.ChatMessage, news);
        _society.SaveTalk();
    }

    /// <summary>All lines go that he has written, or that name him.</summary>
    public void Forget(string player)
    {
        foreach (var chat in ListAll()) chat.Messages.RemoveAll(line => line.Profiles.Any(profile => profile.ID == player));
    }

    private IEnumerable<string> ListReaders(ChatData chat, string author)
    {
        if (_general.Contains(chat)) return _society.Post.Worlds.Keys;

        var members = _society.Alliances.FindOf(author)!.Members.Values;
        return members.Where(member => member.IsManager || ChatManager.IsAlliance(chat.ID)).Select(member => member.Profile.ID);
    }
}
