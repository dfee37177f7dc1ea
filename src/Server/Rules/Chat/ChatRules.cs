using Server.Worlds;
using Simulation.Configuration;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules.Chat;

/// <summary>Rules for who may write what and where, and what becomes of reports.</summary>
internal static class ChatRules
{
    private static readonly QelTimespan LeastAgeOfReporter = QelTimespan.FromDays(1);

    private static Parameters.ChatParameters Rules => Parameters.Current.Chat;

    /// <summary>Two lines that were sent far enough apart may arrive closer together.</summary>
    private static QelTimespan LeastGap => new(Rules.SendMessageCooldown.Milliseconds / 2);

    public static bool TryWrite(World world, ChatMessageParam data)
    {
        world.SpareSave();
        var (player, society) = (world.Player, world.Society);
        if (player.LevelInfo.Level < Rules.UnlockPlayerLevel || player.Chat.IsSuspended || IsTooSoon(world))
            return false;
        if (player.Chat.ShouldShowSuspensionWarning()) return false;
        if (data.Message is null || data.Message.Length > Rules.SendMessageCharacterLimit) return false;
        if (society.Channels.Find(world.ID, data.Chat) is not { } chat) return false;

        // One that goes on below could pass for somebody else's.
        var text = string.Concat(data.Message.Select(sign => char.IsControl(sign) || sign is '\u2028' or '\u2029' ? ' ' : sign));
        if (PlainText.Clean(text).Length == 0) return false;

        society.Channels.LastLines[world.ID] = world.Stamp;
        society.Channels.Write(chat, world.ID, RudeWords.Hide(PlainText.LimitAccents(text).Trim()));
        society.Bots.Hear(chat, player.Alliance);
        return true;
    }

    public static bool CheckMark(World world, ChatTimestampParam data)
    {
        world.SpareSave();
        return Requirements.RequireRoom(world.Player.Chat.LastSeenMessages, data.Chat);
    }

    /// <summary>Without the right to it, the client is set back to the channel that it had.</summary>
    public static bool CanSelect(World world, IDParam<string> data)
    {
        if (world.Society.Channels.Find(world.ID, data.ID) is not null) return true;

        world.PassOn(Types.ChatSelect, new IDParam<string> { ID = world.Player.Chat.Selected!.ID });
        return false;
    }

    /// <summary>Only a tester can report himself, and as often as he likes.</summary>
    public static bool TryReport(World world, IDParam<string> data)
    {
        var (chat, friendships) = (world.Player.Chat, world.Society.Friendships);
        if (data.ID == world.ID && world.Player.CheatConsoleEnabled)
        {
            chat.OutgoingReport(data.ID);
            friendships.CountReport(data.ID);
            return true;
        }
        // Whoever can't read the chat has nothing to report.
        if (world.Player.LevelInfo.Level < Rules.UnlockPlayerLevel) return false;
        if (world.Society.Companies.Find(data.ID, world.Stamp) is null || world.At(LeastGap, () => chat.TimeUntilCanReport(data.ID)).IsPositive)
            return false;

        chat.OutgoingReport(data.ID);
        // A level is quickly claimed. Without this, some companies that were founded a moment ago could silence anybody.
        return world.Stamp - world.Player.StartedStamp >= LeastAgeOfReporter && friendships.TryReport(world.ID, data.ID);
    }

    /// <summary>Each new acknowledgement would wipe out the reports that count towards a suspension.</summary>
    public static bool IsWarningDue(World world, NoDataParam data) => world.Player.Chat.ShouldShowSuspensionWarning();

    /// <summary>A last line that is still to come is from a clock that has been put right.</summary>
    private static bool IsTooSoon(World world)
    {
        var pause = world.Stamp - world.Society.Channels.LastLines.GetValueOrDefault(world.ID);
        return pause >= QelTimespan.Zero && pause < LeastGap;
    }
}
