/*
 * Starts a server, lets 200 companies enter it and measures its processor use and how long chat
 * lines take to come back. Measure writes the saves, enters the members one by one, talks for 20
 * seconds to warm up and then for 30 seconds that count. The calling thread sends all lines in
 * turn, while each member has a background thread that listens. The listeners put the waiting
 * times into the shared queue _waits, which Measure reads at the end.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json.Linq;
using Player;
using Player.Piloting;
using QELLib.Times;
using Simulation.Places;

namespace Bench;

/// <summary>Many players on one server of this machine, in alliances, each writing a line now and then and reading all that he may.</summary>
public sealed class Crowd : IDisposable
{
    private const int Players = 200;
    private const int PlayersOfAnAlliance = 10;
    private const int Level = 15;
    private const int SecondsOfWarmingUp = 20;
    private const int SecondsOfMeasuring = 30;
    /// <summary>
    /// Each member's turn comes round once in this time, which is also how long Measure waits for
    /// the last lines.
    /// </summary>
    private const int SecondsBetweenLines = 10;

    /// <summary>One line in so many goes to everybody, the others to the alliance.</summary>
    private const int StrideOfOpenLines = 10;

    private readonly ServerProcess _server = new("--listen", "127.0.0.1");
    private readonly List<Member> _members = [];
    private readonly ConcurrentQueue<double> _waits = [];

    /// <returns>The cores that the server needs, and the milliseconds until the middle and the 99th of 100 lines are back with their authors.</returns>
    public (double Cores, double Median, double Slow) Measure()
    {
        WriteCompanies();
        for (var i = 0; i < Players; i++) Enter(i);
        Talk(SecondsOfWarmingUp);
        // Forgets the waiting times of the warm-up.
        _waits.Clear();

        using var process = Process.GetProcessById(_server.ProcessID);
        var (used, since) = (process.TotalProcessorTime, Stopwatch.GetTimestamp());
        var lines = Talk(SecondsOfMeasuring);
        process.Refresh();
        // Processor time divided by time passed: 15 seconds of work within 30 seconds would be 0.5
        // cores.
        var cores = (process.TotalProcessorTime - used) / Stopwatch.GetElapsedTime(since);

        // The last lines may still be on their way. In 30 seconds 600 lines are written, so the
        // values returned are entries 300 and 594 of the sorted waits.
        if (!SpinWait.SpinUntil(() => _waits.Count >= lines, TimeSpan.FromSeconds(SecondsBetweenLines)))
            throw new TimeoutException("Some lines haven't come back");
        var waits = _waits.Order().ToList();
        return (cores, waits[waits.Count / 2], waits[waits.Count * 99 / 100]);
    }

    public void Dispose()
    {
        foreach (var member in _members) member.Link.Dispose();
        _server.Dispose();
    }

    private static string GetID(int number) => $"CROWD{number:000}";
    /// <summary>
    /// The owner is stored as a hash of the installation, in upper-case hexadecimal. It has to
    /// match the save letter for letter, because WriteCompanies searches for it there.
    /// </summary>
    private static string GetOwner(string id) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(CompanySaves.InstallationOf(id))));

    private static JObject DescribeAlliance(int number) => JObject.FromObject(new
    {
        Name = $"Crowd {number}",
        Description = "",
        Language = "en",
        Region = "Europe",
        EnlistmentMode = "Open",
        EnlistmentLevelRequirement = Level,
        Tags = (string[])["Chatty", "Helpful", "Relaxed"],
        Logo = new { BackgroundColor = "Sky", ForegroundColor = "Snow", Frame = "Shield", Illustration = "Truck" },
    });

    private void WriteCompanies()
    {
        var first = GetID(0);
        // Only the first company is really created. The others are copies of its text, with the ID
        // and the owner's hash replaced; both must change for a copy to belong to its own player.
        CompanySaves.Write(_server.Folder, first, Level, Timestamp.Now, static world =>
        {
            world.Player!.Notes = 1000;
            AllianceOfficeData.Create(world, new AllianceOfficeData.Serialized { ID = 9000, Level = 1, Position = new(680, 0, 760) });
        });
        var text = File.ReadAllText(GetPath(first));
        foreach (var id in Enumerable.Range(1, Players - 1).Select(GetID))
            File.WriteAllText(GetPath(id), text.Replace(first, id, StringComparison.Ordinal)
                .Replace(GetOwner(first), GetOwner(id), StringComparison.Ordinal));

        string GetPath(string id) => Path.Combine(_server.Folder, "players", id + ".json");
    }

    private void Enter(int number)
    {
        var (id, link) = (GetID(number), new RawClient(_server.Port + 1));
        link.Enter(id, CompanySaves.InstallationOf(id));
        var isFounder = number % PlayersOfAnAlliance == 0;
        // Members 0, 10, 20 and so on found an alliance, and the nine after each join the one of
        // the member before them. This works only if they enter in order.
        if (isFounder) link.Send("AllianceCreate", 1, DescribeAlliance(number));
        else link.Send("AllianceJoin", 1, new JObject { ["Alliance"] = _members[^1].Alliance });

        var answer = isFounder ? link.ReceiveNext("AllianceCreate") : link.ReceiveNext("AllianceJoin")["Alliance"]!;
        var member = new Member(id, (int)answer["ID"]!, link);
        _members.Add(member);
        // The listener starts after the answer has been received here, or two threads would read
        // from one link.
        new Thread(() => Listen(member)) { IsBackground = true }.Start();
    }

    /// <returns>The lines that were written.</returns>
    private int Talk(int seconds)
    {
        // 200 members with a line every 10 seconds make 20 lines a second, so 400 in the warm-up.
        var (lines, since) = (seconds * Players / SecondsBetweenLines, Stopwatch.GetTimestamp());
        for (var line = 0; line < lines; line++)
        {
            var member = _members[line % Players];
            // Adding the number of the round shifts who speaks to everybody: members 0, 10, 20 in
            // the first round, 9, 19, 29 in the next. Without it the same members would do so each
            // time, as 200 is a multiple of 10.
            var chat = (line + line / Players) % StrideOfOpenLines == 0 ? "en" : $"alliance{member.Alliance}";
            // Noted before sending, so that the listener can't meet the answer first.
            member.WroteAt = Stopwatch.GetTimestamp();
            member.Link.Send("ChatMessage", member.Link.LastNumber + 1, new JObject
            {
                ["Chat"] = chat,
                ["Message"] = "Who has planks to spare for the office?",
            });

            // Waits for the planned moment counted from the start, not for a fixed pause, so small
            // delays don't add up. With 600 lines in 30 seconds, the first wait ends after 50 ms.
            var rest = TimeSpan.FromSeconds((line + 1.0) * seconds / lines) - Stopwatch.GetElapsedTime(since);
            if (rest > TimeSpan.Zero) Thread.Sleep(rest);
        }
        return lines;
    }

    private void Listen(Member member)
    {
        // Ends when the link is disposed or fails; a mere timeout only means that nothing came for
        // a while.
        while (true)
        {
            try
            {
                // A member also receives what others write, but only his own line tells how long
                // it was under way.
                if ((string?)member.Link.ReceiveNext("ChatMessage")["Profile"]!["ID"] == member.ID)
                    _waits.Enqueue(Stopwatch.GetElapsedTime(member.WroteAt).TotalMilliseconds);
            }
            catch (IOException e) when (e.InnerException is SocketException { SocketErrorCode: SocketError.TimedOut or SocketError.WouldBlock }) { }    // the others are still coming
            catch (Exception e) when (e is IOException or ObjectDisposedException) { return; }
        }
    }

    private sealed record Member(string ID, int Alliance, RawClient Link)
    {
        /// <summary>
        /// Holds one time only, so a line should be back before its author writes the next.
        /// </summary>
        public long WroteAt { get; set; }
    }
}
