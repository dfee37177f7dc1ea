/*
 * Holds the lines of one channel in order of time and decides which of them outlive the limit. New
 * lines come in through Append, which stamps them, or through ReceiveMessage, which files a line
 * under the time it brings. LoadMessages replaces the content with that of a saved form, whose
 * counterpart constructor reads KeptMessages. The list must stay sorted by time, because
 * ReceiveMessage searches it by halves and GetFreeStamp takes its last line for the newest.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Chat;

/// <summary>A channel of the chat.</summary>
public partial class ChatData(string chatID)
{
    /// <summary>The newest ones are saved and sent, and as many of those that people have written.</summary>
    public const int MostKeptLines = 100;

    /// <summary>
    /// The flag only decides which side's player profiles the lines are tied to.
    /// </summary>
    public ChatData(Serialized serialized, bool isClient) : this(serialized.ID) => LoadMessages(serialized, isClient);

    public string ID { get; } = chatID;

    /// <summary>The oldest first. Screens may hold on to the list.</summary>
    public List<ChatMessageData> Messages { get; } = [];

    /// <summary>However much the game itself has to say, it pushes out nothing of what people have written.</summary>
    private IEnumerable<ChatMessageData> KeptMessages
    {
        // With 250 lines, of which 30 among the newest 100 are by players, up to 70 more player
        // lines are taken from the older 150, giving at most 170. The total can never pass 200.
        // The result is lazy and reads Messages when it is walked.
        get
        {
            var newest = Messages.TakeLast(MostKeptLines);
            var older = Messages.SkipLast(MostKeptLines).OfType<ChatUserMessageData>();
            return older.TakeLast(MostKeptLines - newest.OfType<ChatUserMessageData>().Count()).Concat(newest);
        }
    }

    /// <summary>A line that comes again takes its own place.</summary>
    public void ReceiveMessage(ProfileInfo profile, Timestamp timestamp, string message)
    {
        // Lines compare by time alone, so this one serves as the search key too, and a match is
        // replaced whoever wrote it.
        var line = new ChatUserMessageData(profile, message) { Timestamp = timestamp };
        // A search without a match gives the complement of the place to insert at. For times 10,
        // 20, 30: 20 replaces index 1, 25 gives ~2 and goes in at index 2. A time later than the
        // last skips the search and is appended through ~Count.
        var place = Messages is [.., var last] && last.Timestamp >= timestamp ? Messages.BinarySearch(line) : ~Messages.Count;
        if (place >= 0) Messages[place] = line;
        else Messages.Insert(~place, line);
    }

    /// <summary>Stamps a new line. The server gives no two the same time, for a client would take them for one.</summary>
    public void Append(ChatMessageData line, bool isClient)
    {
        // Only the server trims, and only once there are more than MostKeptLines; the client's
        // list keeps growing until it is loaded anew.
        line.Timestamp = isClient ? Timekeeper.CurrentPhysicsStamp : GetFreeStamp();
        Messages.Add(line);
        if (!isClient && Messages.Count > MostKeptLines) DropOldMessages();
    }

    /// <summary>
    /// Replaces all lines with the saved ones. They are built in a separate list first, so an
    /// exception while building leaves Messages as it was.
    /// </summary>
    public void LoadMessages(Serialized serialized, bool isClient)
    {
        // Saved forms hold only IDs: players are looked up on the side that isClient names,
        // boosters and perks in the current parameters.
        var (rules, profiles) = (Parameters.Current, ProfileInfoManager.Of(isClient));
        List<ChatMessageData> lines = [];
        Load(serialized.SystemBoosterActivateMessages,
            line => new ChatSystemMessageData.BoosterActivate(profiles.Get(line.Profile), rules.AllianceBoosters.GetByTypeID(line.Booster)));
        Load(serialized.SystemBoosterUpgradeMessages,
            line => new ChatSystemMessageData.BoosterUpgrade(profiles.Get(line.Profile), rules.AllianceBoosters.GetByTypeID(line.Booster)));
        Load(serialized.SystemDemoteMessages, line => new ChatSystemMessageData.Demote(profiles.Get(line.Profile),
            profiles.Get(line.Target), line.Role));
        Load(serialized.SystemDonateMessages, line => new ChatSystemMessageData.Donate(profiles.Get(line.Profile), line.Donation));
        Load(serialized.SystemJoinMessages, line => new ChatSystemMessageData.Join(profiles.Get(line.Profile)));
        Load(serialized.SystemKickMessages, line => new ChatSystemMessageData.Kick(profiles.Get(line.Profile), profiles.Get(line.Target)));
        Load(serialized.SystemLeaveMessages, line => new ChatSystemMessageData.Leave(profiles.Get(line.Profile)));
        Load(serialized.SystemLevelUpBoosterMessages, _ => new ChatSystemMessageData.LevelUpBooster());
        Load(serialized.SystemLevelUpPerkMessages, _ => new ChatSystemMessageData.LevelUpPerk());
        Load(serialized.SystemPerkUpgradeMessages,
            line => new ChatSystemMessageData.PerkUpgrade(profiles.Get(line.Profile), rules.AlliancePerks.GetByTypeID(line.Perk)));
        Load(serialized.SystemPromoteMessages, line => new ChatSystemMessageData.Promote(profiles.Get(line.Profile),
            profiles.Get(line.Target), line.Role));
        Load(serialized.UserMessages, line => new ChatUserMessageData(profiles.Get(line.Profile), line.Message));

        // Lines of the same time stay in the order of their kinds.
        Messages.Clear();
        // The same list is refilled, as screens may hold it, and sorting restores the order by
        // time that ReceiveMessage relies on.
        Messages.AddRange(lines.OrderBy(line => line.Timestamp));

        // Takes a missing list as an empty one, and copies the time here because none of the
        // create functions does.
        void Load<T>(List<T>? saved, Func<T, ChatMessageData> create) where T : ChatMessageData.SerializedBase
        {
            foreach (var form in saved ?? [])
            {
                var line = create(form);
                line.Timestamp = form.Timestamp;
                lines.Add(line);
            }
        }
    }

    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace(nameof(ChatData), values);
    public static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(nameof(ChatData), values);

    private void DropOldMessages()
    {
        // Must be copied before the clearing: KeptMessages reads Messages lazily and would
        // otherwise yield nothing.
        var kept = KeptMessages.ToList();
        Messages.Clear();
        Messages.AddRange(kept);
    }

    /// <summary>
    /// If the last line is at 5000 ms and the clock shows 5000 or less, the new one gets 5001. This
    /// holds for several lines within a millisecond and for a clock that was set back.
    /// </summary>
    private Timestamp GetFreeStamp() =>
        Messages is [.., var last] && last.Timestamp >= Timestamp.Now ? new(last.Timestamp.Milliseconds + 1) : Timestamp.Now;
}
