using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Server.Worlds;

/// <summary>What somebody begins with.</summary>
internal static class NewCompany
{
    public static PlayerSandboxSerialized Found(string id, Timestamp now)
    {
        var rules = Parameters.Current;
        var player = new PlayerData.Serialized
        {
            ID = id,
            StartedSimulationVersion = SimulatorProtocol.SimulationVersion,
            StartedStamp = now,
            FuelGenerationLast = now,
            Coins = rules.StartingCoins,
            Notes = rules.StartingNotes,
            Fuel = rules.StartingFuel,
            Events = new(rules.StartingEventTickets),
            Experiments = new(),
            // The channel that everybody can read.
            Others = { ["Chat"] = new JObject { ["Selected"] = "en" } },
        };
        player.Experiments.SetExperimentForNewPlayer();

        var country = Parameters.GetSandboxBootstrap() ?? throw new FileNotFoundException("the game has no country to begin in");
        country.CreatedWithVersion = SimulatorProtocol.SimulationVersion;
        return new() { Player = player, Sandbox = country };
    }
}
