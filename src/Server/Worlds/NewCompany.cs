/*
 * Puts together the first save of a company from two sources: the player's means come from the
 * current parameters, the country from a data file of the game. Create calls ReadCountry and joins
 * both under the given ID and installation; it only returns the result, so storing it is up to the
 * caller.
 */
using Server.Saves;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Server.Worlds;

/// <summary>The company that somebody begins with.</summary>
internal static class NewCompany
{
    public static PlayerSave Create(string id, string installation, Timestamp now)
    {
        var rules = Parameters.Current;
        // The same stamp stands for the start, the last fuel and, below, the saving, so no time
        // lies between them.
        var player = new PlayerData.Serialized
        {
            ID = id,
            StartedSBSVersion = SimulatorProtocol.SimulationVersion,
            StartedStamp = now,
            FuelGenerationLast = now,
            Coins = rules.StartingCoins,
            Notes = rules.StartingNotes,
            Fuel = rules.StartingFuel,
            DriverCount = rules.PlayerLevelInfos[0].DriverCount,
            Events = new(rules.StartingEventTickets),
            Experiments = new(),
            Chat = new() { Selected = ChatManager.DefaultChannel },
        };
        player.Experiments.SetExperimentForNewPlayer();

        var country = ReadCountry();
        // Overwrites whatever version the data file brought, so that country and player name the
        // same one.
        country.CreatedWithVersion = SimulatorProtocol.SimulationVersion;
        return new() { Player = player, Sandbox = country, Installation = installation, Saved = now };
    }

    /// <summary>Throws a <see cref="DataFileException"/> if the game has none to begin in.</summary>
    public static SandboxData.Serialized ReadCountry()
    {
        const string Name = Parameters.SceneBootstrapAssetPrefix + SandboxData.SandboxSceneName;
        var country = DataFile.Read<SandboxData.Serialized>(Name);
        // The pattern needs one town or more: a list of one passes, while an empty list and null
        // both throw.
        return country.Cities is [_, ..] ? country : throw new DataFileException([new(Name, nameof(country.Cities), "there are no towns", "at least one")]);
    }
}
