using System.Security.Cryptography;
using System.Text;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Social;

namespace Server.Worlds;

/// <summary>Knows all players, and keeps the worlds of those who play.</summary>
public sealed class WorldKeeper
{
    private const int LengthOfID = 8;
    private const string LettersOfID = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";

    /// <summary>This run of the server.</summary>
    private readonly string _instance = Guid.NewGuid().ToString();

    private readonly Dictionary<string, World> _worlds = [];

    /// <summary>Who was promised a company but hasn't come for it yet, with his installation.</summary>
    private readonly Dictionary<string, string> _newcomers = [];

    /// <summary>Gives the ID under which somebody plays: his own, or a new one if that isn't his.</summary>
    public string Admit(string id, string installation)
    {
        var owner = Hash(installation);
        if (FindOwner(id) == owner) return id;
        do id = RandomNumberGenerator.GetString(LettersOfID, LengthOfID);
        while (FindOwner(id) is not null);
        _newcomers[id] = owner;
        return id;
    }

    public bool IsNewerThan(int version, string id) => false;

    /// <summary>Lets a player into his world, and tells him which it is. None if he has none here.</summary>
    public World? Enter(InitRequestParam request, out InitResponseParam answer)
    {
        var id = request.Player ?? "";
        var owner = Hash(request.Installation ?? "");
        answer = new() { Instance = _instance, Expunged = true };
        if (request.SimulationVersion != SimulatorProtocol.SimulationVersion || FindOwner(id) != owner) return null;

        if (!_worlds.TryGetValue(id, out var world))
        {
            _worlds[id] = world = new(id, owner, NewCompany.Found(id, Timestamp.Now), Timestamp.Now);
            _newcomers.Remove(id);
        }
        var form = world.Write();
        answer = new()
        {
            Instance = _instance,
            Player = form.Player,
            Sandbox = form.Sandbox,
            AllianceApplications = [],
            AllianceProjectWinners = [],
            Profiles = [],
            Chats = [new ChatData.Serialized { ID = "en" }],
            LeaderboardGlobal = [],
            LeaderboardRegional = [],
        };
        return world;
    }

    public void Advance()
    {
        var now = Timestamp.Now;
        foreach (var world in _worlds.Values) world.Advance(now);
    }

    private string? FindOwner(string id) => _worlds.TryGetValue(id, out var world) ? world.Installation : _newcomers.GetValueOrDefault(id);

    private static string Hash(string installation) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(installation)));
}
