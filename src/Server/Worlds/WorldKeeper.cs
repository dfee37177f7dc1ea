using System.Security.Cryptography;
using System.Text;
using Server.Saves;
using Server.Society;
using Simulation.Chat;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;

namespace Server.Worlds;

/// <summary>Knows all players, and keeps the worlds of those who play.</summary>
public sealed class WorldKeeper(SaveFolder saves, SocietyKeeper society)
{
    private const int LengthOfID = 8;
    private const string LettersOfID = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";

    /// <summary>So long the player waits for what has happened while he was away.</summary>
    private const double MostCatchUpSeconds = 5;

    private static readonly QelTimespan LongestCatchUp = QelTimespan.FromHours(2);

    /// <summary>This run of the server.</summary>
    private readonly string _instance = Guid.NewGuid().ToString();

    private readonly Dictionary<string, World> _worlds = [];

    /// <summary>Who was promised a company but hasn't come for it yet, with his installation.</summary>
    private readonly Dictionary<string, string> _newcomers = [];

    public World? Find(string id) => _worlds.GetValueOrDefault(id);

    /// <summary>Gives the ID under which somebody plays: his own, or a new one if that isn't his.</summary>
    public string Admit(string id, string installation)
    {
        var owner = Hash(installation);
        if (FindLabel(id)?.Installation == owner) return id;
        do id = RandomNumberGenerator.GetString(LettersOfID, LengthOfID);
        while (FindLabel(id) is not null);
        _newcomers[id] = owner;
        return id;
    }

    /// <summary>The player's world was written by a later game than his.</summary>
    public bool IsNewerThan(int version, string id) => FindLabel(id)?.Version > version;

    /// <summary>Lets a player into his world, and tells him which it is. None if he has none here.</summary>
    public World? Enter(InitRequestParam request, out InitResponseParam answer)
    {
        var id = request.Player ?? "";
        var owner = Hash(request.Installation ?? "");
        answer = new() { Instance = _instance, Expunged = true };
        if (request.SimulationVersion != SimulatorProtocol.SimulationVersion || FindLabel(id)?.Installation != owner) return null;

        var known = Find(id);
        known?.Release(request.Instance);
        if (known is { CanResume: true } && request.ResumeInstance == _instance)
        {
            answer = known.Resume(_instance, request.ResumePointer);
            Journal.Note($"{known} goes on");
            return known;
        }

        var world = _worlds[id] = Load(id, owner, known, request);
        _newcomers.Remove(id);
        Journal.Note($"{world} begins");
        answer = Describe(world);
        return world;
    }

    /// <summary>All worlds follow the wall clock.</summary>
    public void Advance()
    {
        foreach (var world in _worlds.Values) world.Advance(Timestamp.Now);
    }

    /// <summary>Saves what has changed. Worlds that nobody needs any more stay in their saves only.</summary>
    public void Tend()
    {
        foreach (var world in _worlds.Values.ToArray())
        {
            if (world.IsForgotten)
            {
                world.Release(world.ClientInstance);
                _worlds.Remove(world.ID);
                Journal.Note($"{world} is put away");
            }
            else if (!world.IsDueForSave()) continue;
            world.Save(saves);
        }
        society.Tend();
    }

    public void Step()
    {
        foreach (var world in _worlds.Values) world.Step();
    }

    public void SaveAll()
    {
        foreach (var world in _worlds.Values) world.Save(saves);
        society.Save();
    }

    private static string Hash(string installation) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(installation)));

    private SaveLabel? FindLabel(string id)
    {
        if (Find(id) is { } world) return new() { Installation = world.Installation, Version = SimulatorProtocol.SimulationVersion };
        return _newcomers.TryGetValue(id, out var owner) ? new() { Installation = owner } : saves.ReadLabel(id);
    }

    /// <summary>
    /// Every fresh start goes through the saved form, also that of a world that is still going on. So both ends build theirs from
    /// the same text.
    /// </summary>
    private World Load(string id, string owner, World? known, InitRequestParam request)
    {
        var now = Timestamp.Now;
        var save = (known is not null ? JSON.From<PlayerSave>(JSON.To(known.Write())) : saves.Read(id)) ?? NewCompany.Found(id, owner, now);
        TakeOver(save, request);
        var coins = save.CoinsWhenLeft ?? save.Player!.Coins;

        // What is missed counts from here on when the world is built.
        var world = new World(id, save, known?.Stamp ?? now - GetCatchUp(save, now), society);
        world.CatchUp(now, MostCatchUpSeconds);
        world.Player.OfflineCoinsGained = (int)Math.Clamp(world.Player.Coins - coins, 0, int.MaxValue);
        // A tutorial may have stopped them, and was left. It does so again when it goes on.
        (world.Sandbox.StopSimulation, world.Sandbox.StopRequestGeneration, world.Sandbox.FasterSimulation) = (false, false, false);
        world.ForgetEvents();
        return world;
    }

    /// <summary>Where and in what language the player is now.</summary>
    private static void TakeOver(PlayerSave save, InitRequestParam request)
    {
        var player = save.Player!;
        player.UTCOffset = request.UTCOffset;
        player.UTCOffsetSimulationVersion = request.SimulationVersion;
        player.RegionCodeISO = request.RegionCodeISO;
        player.LanguageCodeISO = request.LanguageCodeISO;
        player.LanguageTagIETF = request.LanguageTagIETF;
        player.LocalizationLanguageCode = request.LocalizationLanguageCode;
        player.LocalizationLanguageName = request.LocalizationLanguageName;
    }

    private static QelTimespan GetCatchUp(PlayerSave save, Timestamp now)
    {
        var absence = now - save.Saved;
        if (absence < QelTimespan.Zero) return QelTimespan.Zero;
        var possible = save.StepSeconds > 0 ? (long)(MostCatchUpSeconds / save.StepSeconds) * Timekeeper.StepInterval.Milliseconds : long.MaxValue;
        return new(Math.Min(absence.Milliseconds, Math.Min(possible, LongestCatchUp.Milliseconds)));
    }

    private InitResponseParam Describe(World world)
    {
        var answer = new InitResponseParam
        {
            Instance = _instance,
            AllianceApplications = [],
            AllianceProjectWinners = [],
            Profiles = [],
            Chats = [new ChatData.Serialized { ID = NewCompany.Channel }],
        };
        society.Welcome(world.Player, answer);
        var form = world.Write();
        (answer.Player, answer.Sandbox) = (form.Player, form.Sandbox);
        return answer;
    }
}
