using System.Globalization;
using System.Text.RegularExpressions;
using Client.Connection;
using Engine.Logs;
using Engine.Time;
using Newtonsoft.Json.Linq;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;

namespace Server.Tests;

/// <summary>A client and a server that hold the same company and run exactly the same steps, each in its own program.</summary>
public sealed class Duet : IDisposable
{
    /// <summary>What only one end decides or needs, until the next fresh start.</summary>
    private static readonly string[] Own =
    [
        nameof(SandboxData.RequestPoolSmall), nameof(SandboxData.RequestPoolMedium), nameof(SandboxData.RequestPoolLarge),
        nameof(PlaceableBuildingData.ClaimedTimestamp), nameof(TradeDeal.IsAccessible), nameof(SeaportSlot.IsPending), nameof(PlayerData.UIReminders), nameof(PlayerData.Sessions),
    ];

    private static readonly Regex Complaint = new("refuses|failed|ERROR|Exception");

    private int _answers;
    private int _linesRead;

    public Duet()
    {
        Server = new("--manual");
        SampleCompany.WriteTo(Server.Folder);
        Server.Ask($"clock {SampleCompany.Now.Milliseconds}");
        // The same requests and deals in each run.
        Server.Ask("seed 1");
        Wire = new(Server.Port);
        Client = new(Wire.Port, SampleCompany.Now, SampleCompany.ID, SampleCompany.Installation);
        Clock.Scale = 0;
        Client.Until(() => HeadlessClient.IsPlaying);
        Deliver();
    }

    public ServerProcess Server { get; }
    public Wire Wire { get; }
    public HeadlessClient Client { get; }

    /// <summary>Lets all messages arrive, also the answers, and gives the types of those that came to the client since the last time.</summary>
    public string Deliver()
    {
        string[] events = [];
        Client.Until(() =>
        {
            events = Server.Ask($"events {PlayerData.Client!.ID}").Split(' ', StringSplitOptions.RemoveEmptyEntries);
            return HeadlessClient.IsPlaying && events[0] == $"{HeadlessClient.World.PacketQueuePointerOut}" && events[1] == $"{HeadlessClient.World.PacketQueuePointerIn}";
        });
        var types = events.Skip(2).Select(word => word.Split(':')).Where(parts => int.Parse(parts[0], CultureInfo.InvariantCulture) > _answers).Select(parts => parts[1]).ToList();
        _answers = HeadlessClient.World.PacketQueuePointerIn;
        return string.Join(' ', types);
    }

    public void Step(int count)
    {
        Server.Ask($"step {count}");
        for (var i = 0; i < count; i++) Timekeeper.PhysicsTick();
        Deliver();
    }

    /// <summary>The client throws its world away and gets the server's.</summary>
    public void BeginAnew()
    {
        ClientConnectionManager.Instance.Expunged();
        Client.Until(() => !HeadlessClient.IsPlaying);
        Client.Until(() => HeadlessClient.IsPlaying);
        _answers = 0;
        Deliver();
    }

    /// <summary>Where the saved forms of both worlds are not the same.</summary>
    public List<string> FindDifferences() => Compare(PlayerSandboxSerialized.FromSandbox(HeadlessClient.World), Server.Ask($"dump {PlayerData.Client!.ID}"));

    /// <param name="here">The client's.</param>
    /// <param name="there">As the server writes it.</param>
    public static List<string> Compare(PlayerSandboxSerialized here, string there) => [.. Compare(JObject.Parse(JSON.To(here)), JObject.Parse(there))];

    /// <summary>What went wrong at either end since the last time.</summary>
    public List<string> TakeComplaints()
    {
        var lines = File.ReadAllLines(Path.Combine(Server.Folder, "server.log"));
        List<string> complaints = [.. lines.Skip(_linesRead).Where(line => Complaint.IsMatch(line)), .. Client.Host.TakeLines().Where(line => line.Type is LogType.Error or LogType.Exception).Select(line => line.Text)];
        _linesRead = lines.Length;
        return complaints;
    }

    public void Dispose()
    {
        Client.Dispose();
        Wire.Dispose();
        Server.Dispose();
    }

    private static IEnumerable<string> Compare(JToken here, JToken? there) => (here, there) switch
    {
        (JObject from, JObject to) => from.Properties().Where(member => !Own.Contains(member.Name)).SelectMany(member => Compare(member.Value, to[member.Name])),
        (JArray from, JArray to) when from.Count == to.Count => Sort(from).Zip(Sort(to)).SelectMany(items => Compare(items.First, items.Second)),
        _ when JToken.DeepEquals(here, there) => [],
        _ => [$"{here.Path}: {here} here, {there?.Path} {there} there"],
    };

    private static IEnumerable<JToken> Sort(JArray list) => list is [JObject { } first, ..] && first["ID"] is { Type: JTokenType.Integer } ? list.OrderBy(item => (long)item["ID"]!) : list;
}
