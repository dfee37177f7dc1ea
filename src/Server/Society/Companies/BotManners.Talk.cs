using Server.Society.Alliances;
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Server.Society.Companies;

/// <summary>The bots' talk, and whom they befriend. Their lines are fixed ones: they don't pretend to talk.</summary>
public sealed partial class BotManners
{
    private const int FirstTips = 3;

    private static readonly QelTimespan TimeToWrite = QelTimespan.FromSeconds(5);
    private static readonly QelTimespan TimeBetweenTips = QelTimespan.FromMinutes(10);

    /// <summary>The time of the next tip, by channel.</summary>
    private readonly Dictionary<string, Timestamp> _nextTips = [];

    private int _tipsGiven;

    private static IEnumerable<string> SpokenLanguages =>
        Parameters.Current.Languages.Where(language => language.IsTranslation).Select(language => language.ID);

    public void WriteFirstTips()
    {
        foreach (var language in SpokenLanguages)
            for (var i = 0; i < FirstTips; i++) GiveTip(ChatManager.Of(isClient: false).GetOrCreate(language), language, DrawSpeaker());
    }

    /// <summary>A player has written a line.</summary>
    public void Hear(ChatData chat, AllianceData? alliance)
    {
        if (Timestamp.Now < _nextTips.GetValueOrDefault(chat.ID)) return;

        _nextTips[chat.ID] = Timestamp.Now + TimeBetweenTips;
        Plan(TimeToWrite, () =>
        {
            if (SpokenLanguages.Contains(chat.ID)) GiveTip(chat, chat.ID, DrawSpeaker());
            else if (ChatManager.IsAlliance(chat.ID) && alliance?.Bots is [var bot, ..]) GiveTip(chat, alliance.LanguageID, bot);
        });
    }

    /// <summary>Once, when the chat has opened for a player, a bot asks to be his friend.</summary>
    /// <param name="player">Whom it may ask.</param>
    /// <param name="isThere">False while his record is still to be sent, with the request in it.</param>
    public void Greet(PlayerData player, bool isThere)
    {
        var circle = _society.Friendships.CircleOf(player.ID);
        if (circle.IsGreeted || player.LevelInfo.Level < Parameters.Current.Chat.UnlockPlayerLevel) return;

        circle.IsGreeted = true;
        var bots = _society.Companies.Bots;
        _society.Friendships.TryInvite(bots[player.ID.Sum(sign => sign) % bots.Count].ID, player.ID, isTold: isThere);
    }

    public void ConsiderFriend(string bot, string inviter) => Plan(TimeToThink, () => _society.Friendships.TryAccept(bot, inviter));

    private static string Say(string term, string language) =>
        Texts.Translate(term, Texts.GetName(SpokenLanguages.Contains(language) ? language : ChatManager.DefaultChannel));

    private string DrawSpeaker() => _society.Companies.Bots[_tipsGiven % _society.Companies.Bots.Count].ID;

    private void GiveTip(ChatData chat, string language, string bot)
    {
        if (Texts.TermsOf("Tips") is not { Count: > 0 } tips) return;
        _society.Channels.Write(chat, bot, Say(tips[++_tipsGiven % tips.Count], language));
    }

    private void Welcome(AllianceData alliance, string player) => Plan(TimeToWrite, () =>
    {
        if (!alliance.Members.ContainsKey(player) || alliance.Bots is not [var bot, ..]) return;

        var chat = ChatManager.Of(isClient: false).GetChat(alliance, isManagement: false);
        _society.Channels.Write(chat, bot, Say("Chat/BOT_WELCOME", alliance.LanguageID));
    });
}
