using Engine.Logs;
using Engine.Time;
using Simulation.Model;

namespace Player;

/// <summary>A client and a server that live through the same steps, as fast as the machine can.</summary>
public sealed class Match : IDisposable
{
    private static readonly Timestamp Start = new(1_900_000_000_000);
    private static readonly string[] Complaints = ["refuses", "failed", "ERROR", "Exception"];

    private int _linesRead;
    private int _sent;

    /// <param name="seed">For the dice of both ends.</param>
    public Match(int seed)
    {
        Server = new("--manual");
        try
        {
            Server.Ask($"clock {Start.Milliseconds}");
            Server.Ask($"seed {seed}");
            Client = new(Server.Port, Start);
            Dice.Shared = new(seed);
            // Only steps that both ends take move the world.
            Clock.Scale = 0;
            Client.Until(() => HeadlessClient.IsPlaying, 120);
            Deliver();
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public ServerProcess Server { get; }
    public HeadlessClient Client { get; } = null!;

    /// <summary>In the world, since the beginning.</summary>
    public QelTimespan Elapsed { get; private set; }

    /// <summary>Lets time go by, in whole steps.</summary>
    public void Pass(double seconds)
    {
        var steps = Math.Max(1, (int)Math.Round(seconds / Clock.FixedStep));
        if (_sent != HeadlessClient.World.PacketQueuePointerOut) Deliver();

        var answer = Task.Run(() => Server.Ask($"step {steps}"));
        for (var i = 0; i < steps; i++) Timekeeper.PhysicsTick();
        answer.Wait();
        Elapsed += QelTimespan.FromSeconds(steps * Clock.FixedStep);
        Deliver();
    }

    /// <summary>What went wrong at either end since the last time. That a busy machine makes frames late is nobody's fault.</summary>
    public List<string> TakeComplaints()
    {
        var lines = File.ReadAllLines(Path.Combine(Server.Folder, "server.log"));
        List<string> complaints =
        [
            .. lines.Skip(_linesRead).Where(line => Complaints.Any(line.Contains)),
            .. Client.Host.TakeLines().Where(line => line.Type is LogType.Error or LogType.Exception && !line.Text.Contains("Stall")).Select(line => line.Text),
        ];
        _linesRead = lines.Length;
        return complaints;
    }

    public void Dispose()
    {
        Client?.Dispose();
        Server.Dispose();
    }

    /// <summary>Each end knows all that the other one has decided.</summary>
    private void Deliver()
    {
        var world = HeadlessClient.World;
        Client.Until(() =>
        {
            var numbers = Server.Ask($"events {world.Player!.ID}").Split(' ');
            return numbers[0] == $"{world.PacketQueuePointerOut}" && numbers[1] == $"{world.PacketQueuePointerIn}";
        });
        _sent = world.PacketQueuePointerOut;
    }
}
