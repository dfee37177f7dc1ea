using System.Globalization;
using Engine.Time;
using Newtonsoft.Json;
using Simulation.Configuration;
using Simulation.Model;

namespace Server;

/// <summary>Does what the lines of the input say. Whoever has started the server writes them.</summary>
public sealed class CommandReader(GameServer server, bool isManual)
{
    /// <summary>The wall clock, once a line has set it. From then on it moves with the worlds.</summary>
    private Timestamp? _now;

    /// <summary>Until the input closes.</summary>
    public void Run()
    {
        while (Console.ReadLine() is { } line)
        {
            if (line == "stop") server.Stop();
            else if (isManual) MainThreadUtils.RunInUpdate(nameof(CommandReader), () => Console.WriteLine(Answer(line)));
            server.Wake();
        }
        server.StopWhenAlone();
    }

    /// <summary>Each line is answered by one, so that a test knows when it is done.</summary>
    private string Answer(string line)
    {
        try
        {
            var words = line.Split(' ', 2);
            return Do(words[0], words is [_, var value] ? value : "");
        }
        catch (Exception e) when (e is FormatException or JsonException) { return e.Message; }
    }

    private string Do(string command, string value)
    {
        switch (command)
        {
            case "step":
                for (var steps = Read(value); steps > 0; steps--) Step();
                break;
            case "run": return $"{Run(Read(value))}";
            case "leap":
                MoveClock(new(Read(value)));
                server.Worlds.Leap(new(Read(value)));
                break;
            case "patience":
                var (real, since, slowness) = (Clock.RealtimeSource, Clock.Realtime, Math.Max(1, Read(value)));
                Clock.RealtimeSource = () => since + (real() - since) / slowness;
                break;
            case "clock": SetClock(new(Read(value))); break;
            case "rules": JSON.Populate(value, Parameters.Current); break;
            case "seed": Dice.Shared = new((int)Read(value)); break;
            case "events": return server.Worlds.Find(value) is { IsExpunged: false, Sandbox: var sandbox } ? Describe(sandbox) : "nobody";
            case "settle":
                server.FinishWriting();
                break;
            case "dump": return server.Worlds.Find(value) is { } world ? JSON.To(world.Write()) : "nobody";
            default: return $"{command} is not understood";
        }
        return "done";
    }

    private void Step()
    {
        MoveClock(Timekeeper.StepInterval);
        server.Worlds.Step();
    }

    /// <summary>Stops after a step in which a world has something to tell, so that its client can hear it in time.</summary>
    /// <returns>The steps taken.</returns>
    private long Run(long mostSteps)
    {
        var steps = 0L;
        for (var told = server.Worlds.EventsSent; steps < mostSteps && told == server.Worlds.EventsSent; steps++) Step();
        return steps;
    }

    private void MoveClock(QelTimespan time)
    {
        if (_now is { } now) SetClock(now + time);
    }

    private void SetClock(Timestamp stamp)
    {
        _now = stamp;
        var now = DateTime.UnixEpoch.AddMilliseconds(stamp.Milliseconds);
        Clock.UtcSource = () => now;
    }

    /// <summary>The numbers of the last event in each direction, then those that the client may not have yet.</summary>
    private static string Describe(SandboxData sandbox) =>
        $"{sandbox.PacketQueuePointerIn} {sandbox.PacketQueuePointerOut} {string.Join(' ', sandbox.PacketQueueOut.Select(packet => $"{packet.ID}:{packet.Type}"))}";

    private static long Read(string number) => long.Parse(number, CultureInfo.InvariantCulture);
}
