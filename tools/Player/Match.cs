using System.Diagnostics;
using System.Globalization;
using Client.Connection;
using Client.Samples;
using Client.Startup;
using Engine.Logs;
using Engine.Time;
using Newtonsoft.Json.Linq;
using Player.Piloting;
using Server.Saves;
using Simulation.Model;
using Simulation.Protocol;

namespace Player;

/// <summary>A client and a server that live through the same steps, each in its own program, as fast as the machine can.</summary>
/// <param name="server">One that only moves when it is told to. It ends with the match.</param>
/// <param name="start">The time by the wall clock of both.</param>
public sealed class Match(IServerLine server, Timestamp start) : IDisposable
{
    private static readonly Timestamp UsualStart = new(1_900_000_000_000);

    private HeadlessClient? _client;
    private int _seed;
    private (SandboxData? World, int Sent) _heard;

    /// <summary>A player who is in his world already.</summary>
    /// <param name="seed">The seed for the dice of both ends.</param>
    /// <param name="company">The level of a grown company; none for a new player.</param>
    public Match(int seed, int? company = null) : this(new ServerProcess("--manual"), UsualStart)
    {
        try
        {
            if (company is { } level) CompanySaves.Write(((ServerProcess)Server).Folder, GrownCompany.ID, level, Now, Manager.FundMissingFactories);
            var (id, installation) = company is null ? (null, null) : (GrownCompany.ID, CompanySaves.InstallationOf(GrownCompany.ID));
            Begin(seed, id, installation);
            _seed = seed;
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public IServerLine Server => server;
    public HeadlessClient Client => _client ?? throw new InvalidOperationException("The game is closed");

    /// <summary>The time by the wall clock of both ends, which moves with the steps.</summary>
    public Timestamp Now { get; private set; } = start;

    /// <summary>The client has a world that is going to stay, linked or not.</summary>
    public static bool HasWorld => GameLoader.State == GameLoader.LoadingState.Loaded && !GameLoader.IsReloadRequested;

    /// <summary>Nothing that is said arrives, so nobody waits for that.</summary>
    public bool IsMute { get; set; }

    private bool IsLinked =>
        !IsMute && SandboxData.Client is not null && !GameLoader.IsReloadRequested && SimulatorClientProtocol.Instance is { State: ConnectionState.Go };

    /// <summary>Whenever it has just started.</summary>
    public void SetServer(int seed)
    {
        server.Ask($"clock {Now.Milliseconds}");
        server.Ask($"seed {seed}");
    }

    /// <summary>Waits until a client is in its world. From then on only steps that both ends take move that.</summary>
    public void Enter(HeadlessClient client)
    {
        Seat(client);
        Clock.Scale = 0;
        client.Until(() => HeadlessClient.IsPlaying);
    }

    /// <summary>Takes in a client whose frames somebody else runs.</summary>
    public void Seat(HeadlessClient client) => _client = client;

    public void CloseClient()
    {
        var client = _client;
        _client = null;
        client?.Dispose();
    }

    /// <summary>Ends the game and its own server, as a player does who plays alone, and starts both again later.</summary>
    public void StayAway(TimeSpan absence)
    {
        var (id, installation) = (IdentifierManager.PlayerID.Value, IdentifierManager.InstallationID.Value);
        var process = (ServerProcess)server;
        CloseClient();
        process.Stop();
        MoveClock(QelTimespan.FromMilliseconds(absence.TotalMilliseconds));
        process.Start("--manual");
        // Other dice for each day, or the towns would begin each of them with the same orders.
        Begin(_seed = Seeds.Next(_seed), id, installation);
    }

    /// <summary>Lets time go by, in whole steps. Each end hears of what the other does before the next one, as over a good link.</summary>
    public void Pass(double seconds)
    {
        for (var left = Math.Max(1, (int)Math.Round(seconds / Clock.FixedStep)); left > 0; Exchange())
        {
            var steps = int.Parse(server.Ask($"run {left}"), CultureInfo.InvariantCulture);
            for (var i = 0; i < steps; i++) Timekeeper.PhysicsTick();
            MoveClock(new(steps * Timekeeper.StepInterval.Milliseconds));
            left -= steps;
        }
    }

    /// <summary>After that both ends know all of each other. However long it takes, no time passes but that of the frames.</summary>
    public void Converse(int frames = 1)
    {
        Client.Host.Frame(frames);
        Client.Host.UtcNow = DateTime.UnixEpoch.AddMilliseconds(Now.Milliseconds);
        if (HeadlessClient.IsPlaying) Exchange();
        else Deliver();
    }

    /// <summary>Both ends at once. Neither hears of the other meanwhile.</summary>
    public void Step(int count)
    {
        var answer = Task.Run(() => server.Ask($"step {count}"));
        for (var i = 0; i < count; i++) Timekeeper.PhysicsTick();
        answer.Wait();
        MoveClock(new(count * Timekeeper.StepInterval.Milliseconds));
    }

    /// <summary>The clocks of both ends jump. Whatever has a date comes due with the next step.</summary>
    public void Leap(QelTimespan time)
    {
        server.Ask($"leap {time.Milliseconds}");
        MoveClock(time);
        Timekeeper.Leap(time);
    }

    /// <summary>Moves the client's clock; the server's moves by itself.</summary>
    public void MoveClock(QelTimespan time)
    {
        Now += time;
        _client?.Host.UtcNow += TimeSpan.FromMilliseconds(time.Milliseconds);
    }

    /// <summary>The client has said something that the server may not have heard yet.</summary>
    public bool HasNews =>
        IsLinked && (_heard != (HeadlessClient.World, HeadlessClient.World.PacketQueuePointerOut) || ClientConnectionManager.Instance.IsWaitingForPing);

    /// <summary>Runs frames until the client plays, and each end knows all that the other one has decided.</summary>
    /// <returns>The server's latest events, as number:type.</returns>
    public string[] Deliver()
    {
        string[]? events = null;
        Client.Until(() => HeadlessClient.IsPlaying && (events = FindAgreement()) is not null);
        return events!;
    }

    /// <summary>The same without any frame, and only as long as there is a link: no time passes for the client.</summary>
    public void Exchange()
    {
        for (var since = Stopwatch.GetTimestamp(); IsLinked && FindAgreement() is null; MainThreadUtils.UpdateStatic())
        {
            if (Stopwatch.GetElapsedTime(since).TotalSeconds > HeadlessClient.Patience)
                throw new TimeoutException("Client and server don't agree on the numbers of their events");
        }
    }

    /// <summary>Waits until the server knows that a client has left.</summary>
    public void AwaitDeparture(string player)
    {
        // The save notes what a player had when he left.
        bool IsAlone() => JObject.Parse(server.Ask($"dump {player}"))[nameof(PlayerSave.CoinsWhenLeft)] is { Type: JTokenType.Integer };
        if (!SpinWait.SpinUntil(IsAlone, TimeSpan.FromSeconds(HeadlessClient.Patience))) throw new TimeoutException("The server doesn't notice that the client has left");
    }

    /// <summary>Where the saved forms of both worlds are not the same.</summary>
    public List<string> FindDifferences() =>
        Mirror.Compare(PlayerSandboxSerialized.FromSandbox(HeadlessClient.World), server.Ask($"dump {HeadlessClient.World.Player!.ID}"));

    /// <summary>Everything that went wrong at either end since the last time. That a busy machine makes frames late is nobody's fault.</summary>
    public List<string> TakeComplaints()
    {
        var errors = (_client?.Host.TakeLines() ?? [])
            .Where(line => line.Type is LogType.Error or LogType.Exception or LogType.Assert && !line.Text.Contains("Timekeeper Stall"));
        return [.. server.TakeComplaints().Select(line => $"The server noted: {line}"), .. errors.Select(Describe)];
    }

    public void Dispose()
    {
        try { CloseClient(); }
        finally { server.Dispose(); }
    }

    private static string Describe(LogLine line) =>
        string.Join('\n', line.StackTrace.Split('\n', StringSplitOptions.RemoveEmptyEntries).Take(8).Prepend(line.Text));

    private void Begin(int seed, string? player, string? installation)
    {
        SetServer(seed);
        Seat(new(Server.Port, Now, player, installation));
        Clock.Scale = 0;
        Client.Until(() => GameLoader.State == GameLoader.LoadingState.LoadingData);
        // However many frames the waiting took, the dice fall in the same way from here on.
        Dice.Shared = new(seed);
        while (!HeadlessClient.IsPlaying) Converse();
    }

    private string[]? FindAgreement()
    {
        var world = HeadlessClient.World;
        var words = server.Ask($"events {world.Player!.ID}").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words is not [var received, var sent, .. var events]
            || received != $"{world.PacketQueuePointerOut}" || sent != $"{world.PacketQueuePointerIn}") return null;
        // Time is about to race: the answer would come too late.
        if (ClientConnectionManager.Instance.IsWaitingForPing) return null;

        _heard = (world, world.PacketQueuePointerOut);
        return events;
    }
}
