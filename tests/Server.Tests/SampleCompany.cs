using System.Security.Cryptography;
using System.Text;
using Engine.Running;
using Engine.Storage;
using Newtonsoft.Json.Linq;
using Server.Saves;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Goals;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Tests.Events;

namespace Server.Tests;

/// <summary>A rich company with a bit of everything, as the server saves it.</summary>
public static class SampleCompany
{
    public const string ID = "SAMPLE42";
    public const string Installation = "the-installation-of-the-sample";

    /// <summary>Its builders ask for goods, as they did in earlier versions.</summary>
    public const int Camp = 213;

    /// <summary>The time by the wall clock and in the world. An hour has just begun, so that what is counted by the hour waits.</summary>
    public static readonly Timestamp Now = new(1_900_000_801_000);

    private static string? _text;

    /// <summary>Puts it into the folder of a server, as if a version of the game had written it.</summary>
    public static void WriteTo(string folder, int version = SimulatorProtocol.SimulationVersion)
    {
        var players = Directory.CreateDirectory(Path.Combine(folder, "players"));
        var text = (_text ??= Build()).Replace($"\"Version\":{SimulatorProtocol.SimulationVersion}", $"\"Version\":{version}", StringComparison.Ordinal);
        File.WriteAllText(Path.Combine(players.FullName, ID + ".json"), text);
    }

    /// <summary>The same company for another player, whose installation is called like himself. He has an office for his alliance.</summary>
    public static void WriteTwinTo(string folder, string id)
    {
        var twin = JObject.Parse(_text!.Replace(ID, id, StringComparison.Ordinal).Replace(Hash(Installation), Hash(id), StringComparison.Ordinal));
        var office = new AllianceOfficeData.Serialized { ID = 9000, Level = 1, Position = new(680, 0, 760) };
        twin["Sandbox"]![nameof(SandboxData.AllianceOffice)] = JToken.Parse(JSON.To(office));
        File.WriteAllText(Path.Combine(folder, "players", id + ".json"), twin.ToString());
    }

    private static string Hash(string installation) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(installation)));

    private static string Build()
    {
        using var host = new TestHost();
        var assets = AssetFolder.Find()!;
        Resources.Sources.Add(assets);
        Timekeeper.CurrentPhysicsStamp = Now;
        try
        {
            var form = PlayerSandboxSerialized.FromSandbox(BuildWorld());
            return JSON.To(new PlayerSave
            {
                Player = form.Player,
                Sandbox = form.Sandbox,
                Installation = Hash(Installation),
                Version = SimulatorProtocol.SimulationVersion,
                Saved = Now,
            });
        }
        finally
        {
            Resources.Sources.Remove(assets);
            Resources.UnloadAll();
            Parameters.Current = null!;
        }
    }

    private static SandboxData BuildWorld()
    {
        var player = new PlayerData(
            new()
            {
                ID = ID,
                Level = 30,
                DriverCount = 6,
                Coins = 100_000_000,
                Notes = 100_000,
                Fuel = 20,
                OfferwallCompletions = [5, 7, 5],
                FuelGenerationLast = Now,
                Tokens = new() { [PlayerToken.TokenType.Voyage] = 1000 },
            },
            isClient: false);
        var world = Belongings.CreateWorld(player, "Maru", "Gannet");
        world.FacilityDictionary[Camp].CreateRequests(new() { ["Planks"] = 3 });
        AddWhatWaits(world);
        return world;
    }

    /// <summary>A contract in the last slot and last week's event, both with something to collect. The jobs lack only what lorries bring.</summary>
    private static void AddWhatWaits(SandboxData world)
    {
        foreach (var task in ((int[])[30, 31]).SelectMany(level => world.Player!.LevelGoals[level].GoalList).SelectMany(goal => goal.Tasks))
            task.Count = task.Data!.Task is GoalSystem.Delivery or GoalSystem.Gain ? task.Requirement * 95 / 100 : task.Requirement;

        var contract = ContractManager.CreateContract(world, new() { Contract = Parameters.Current.Contracts[0] })!;
        (contract.IsAccepted, contract.CompletedCount) = (true, contract.MaxCount);
        world.ContractSlots[^1].IgContract = contract;

        var (events, week) = (world.Player!.Events, EventWeek.At(Now).Previous);
        var played = events.Start(Parameters.Current.EventParameters.EventWithId(week.EventID)!, league: 3)!;
        (played.Week, played.Points, events.Tickets) = (week, played.LeagueInfo.Targets[0].Points, 1000);
        events.End(played, tier: 2);
    }
}
