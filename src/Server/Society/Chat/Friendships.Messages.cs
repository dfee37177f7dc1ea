using Server.Society.Companies;
using Simulation.Friends;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Society.Chat;

/// <summary>Reports and referrals, which wait for a player who is away.</summary>
public sealed partial class Friendships
{
    private const int MostMessages = 200;

    /// <summary>Each reporter counts once in a period, and stays unknown to the other.</summary>
    public bool TryReport(string reporter, string reported)
    {
        if (!IsSomebodyElse(reporter, reported) || Bot.Owns(reported)) return false;

        var circle = CircleOf(reported);
        circle.DropOldReports();
        if (!circle.Reporters.TryAdd(reporter, Timestamp.Now)) return false;

        CountReport(reported);
        return true;
    }

    public void CountReport(string reported)
    {
        var stamp = society.Post.Worlds.GetValueOrDefault(reported)?.Stamp ?? Timestamp.Now;
        CircleOf(reported).ReportsIn.Add(stamp);
        society.Post.Visit(reported, static world => world.Player.Chat.IncomingReport());
        society.Post.Tell(reported, Types.ChatReport, new IDParam<string> { ID = "" });
        society.SaveSoon();
    }

    /// <summary>An invited player has come far enough. That pays his inviter once, however often he begins anew.</summary>
    public void Refer(string invited, string inviter, string source)
    {
        if (!IsSomebodyElse(invited, inviter) || Bot.Owns(inviter)) return;

        var messages = CircleOf(inviter).Messages;
        if (messages.Count >= MostMessages || messages.Exists(known => known.FromPlayerID == invited)) return;

        var message = new Message
        {
            MessageID = ++save.LastMessageID,
            Type = MessageContentType.InvitationConsumed,
            FromPlayerID = invited,
            ToPlayerID = inviter,
            Source = source,
        };
        messages.Add(message);
        society.Post.Tell(inviter, Types.MessageCreate, new MessageParam { Message = message });
        society.SaveSoon();
    }
}
