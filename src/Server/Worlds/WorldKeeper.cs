using Engine.Time;
using Server.Saves;
using Server.Society;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;
using Simulation.Shopping;

namespace Server.Worlds;

/// <summary>Knows all players, and keeps the worlds of those who play.</summary>
public sealed partial class WorldKeeper(SaveFolder saves, SocietyKeeper society, bool isManual = false)
{
    /// <summary>The longest name of a language or a region, in any of its spellings.</summary>
    private const int LongestCode = 64;

    /// <summary>While worlds advance, everybody's events wait.</summary>
    private const double MostSecondsAtOnce = 0.005;

    private const double MostSecondsBetweenEntries = 0.5;

    private static readonly QelTimespan LongestCatchUp = QelTimespan.FromHours(2);

    /// <summary>So long the player waits for what has happened while he was away. A test gets the same on a busy machine.</summary>
    private readonly double _mostCatchUpSeconds = isManual ? double.PositiveInfinity : 5;

    private readonly Dictionary<string, World> _worlds = society.Post.Worlds;

    private readonly SleepWatch _sleep = new();

    /// <summary>Those that have yet to catch up with the clock.</summary>
    private readonly Queue<World> _turns = [];

    private readonly Admission _admission = new(saves, isHurried: isManual);
    private readonly LoginTime _loginTime = new(isEndless: isManual);

    /// <summary>Those who want in, and from where.</summary>
    private readonly List<(string Origin, Action Enter)> _guests = [];

    private double _nextEntry;

    /// <summary>Why a player's last login has failed. Only the hub has a word for that, and he goes there next.</summary>
    private readonly Dictionary<string, TroubleException> _failures = [];

    public SaveFolder Saves => saves;
    public bool HasUnsavedWorld => _worlds.Values.Any(world => world.IsUnsaved);

    /// <summary>The number of events that all worlds which are going on have sent.</summary>
    public int EventsSent => _worlds.Values.Sum(world => world.Sandbox.PacketQueuePointerOut);

    public World? Find(string id) => _worlds.GetValueOrDefault(id);

    /// <summary>Gives the ID under which somebody plays. Throws a <see cref="TroubleException"/> if he can't.</summary>
    /// <param name="id">That he remembers, if any.</param>
    /// <param name="installation">On which he plays.</param>
    /// <param name="origin">The network from which he comes.</param>
    /// <param name="isTooNew">His world was written by a later game than this one.</param>
    public string Admit(string id, string installation, string origin, out bool isTooNew)
    {
        if (string.IsNullOrWhiteSpace(installation)) throw new TroubleException(TroubleKind.NoInstallation);
        using var time = _loginTime.Spend(origin);
        var owner = Admission.Hash(installation);
        if (Find(id)?.Installation != owner) id = _admission.Admit(id, owner, origin);

        isTooNew = FindLabel(id)?.Version > SimulatorProtocol.SimulationVersion;
        if (_failures.Remove(id, out var failure)) throw failure;
        if (!isTooNew && Find(id) is null && saves.Has(id)) saves.Peek(id, text => SaveFolder.Parse(text, owner));
        return id;
    }

    public void Await(string origin, Action enter) => _guests.Add((origin, enter));

    /// <summary>One at a time, for in between the others must be heard. Whoever comes from where most have come from waits longest.</summary>
    /// <returns>True if some still wait for their turn.</returns>
    public bool LetNextIn()
    {
        var since = Clock.Realtime;
        if (_guests.Count == 0 || since < _nextEntry) return false;
        var next = _guests.MinBy(guest => _loginTime.GetSpent(guest.Origin));
        _guests.Remove(next);
        next.Enter();

        // Whoever stands at the port takes some turns to get here.
        if (!isManual) _nextEntry = Clock.Realtime + Math.Min(Clock.Realtime - since, MostSecondsBetweenEntries);
        return _guests.Count > 0;
    }

    /// <summary>Lets a player into his world, and tells him which it is. None if he has none here that this game can run.</summary>
    public World? Enter(InitRequestParam request, string origin, out InitResponseParam answer)
    {
        using var time = _loginTime.Spend(origin);
        var id = request.Player ?? "";
        answer = new() { Expunged = true };
        if (FindOwner(id, request) is not { } owner) return null;

        society.Live();
        var known = Find(id);
        known?.Release(request.Instance);
        if (known is { CanResume: true } && request.ResumeInstance == known.Instance && known.RemembersSince(request.ResumePointer))
        {
            answer = known.Resume(request.ResumePointer);
            Journal.Write($"{known} goes on");
            return known;
        }

        known?.StopWaiting();
        if (TryLoad(id, owner, known, request, origin) is not { } world) return null;
        _worlds[id] = world;
        Journal.Write($"{world} begins");
        answer = Describe(world);
        return world;
    }

    /// <summary>All worlds follow the wall clock. When many are due at once, what the players have sent comes in between.</summary>
    /// <returns>True if some still wait for their turn.</returns>
    public bool Advance()
    {
        var leap = _sleep.TakeLeap();
        foreach (var world in _worlds.Values)
            if (leap >= SleepWatch.ShortestSleep) world.WakeUp(Timestamp.Now);
            else if (leap != 0) world.IgnoreLeap(QelTimespan.FromMilliseconds(leap * 1000));
        // The society is about to live up to now. What a world has yet to live through must come first, and does when its player is back.
        PutAwayForgotten();
        if (_turns.Count == 0)
            foreach (var world in _worlds.Values) _turns.Enqueue(world);
        for (var since = Clock.Realtime; Clock.Realtime - since < MostSecondsAtOnce && _turns.TryDequeue(out var world);)
            if (Find(world.ID) == world && !world.IsForgotten) world.Advance(Timestamp.Now);
        society.Live();
        return _turns.Count > 0;
    }

    /// <summary>
    /// Saves what has changed, one world at a time: everybody's events wait for that. Worlds that nobody needs any more stay in their
    /// saves only.
    /// </summary>
    /// <returns>True if another one is due.</returns>
    public bool Tend()
    {
        PutAwayForgotten();
        society.Tend();

        var due = _worlds.Values.Where(world => world.IsDueForSave()).ToList();
        due.MaxBy(world => world.GetDelayOfSave())?.TrySave(saves);
        return due.Count > 1;
    }

    public void Step()
    {
        foreach (var world in _worlds.Values) world.Step();
        society.Live();
    }

    /// <summary>Time goes by in all worlds without any step.</summary>
    public void Leap(QelTimespan time)
    {
        foreach (var world in _worlds.Values) world.Leap(time);
    }

    public void SaveAll()
    {
        foreach (var world in _worlds.Values) world.TrySave(saves);
        society.Save();
    }

    private void PutAwayForgotten()
    {
        foreach (var world in _worlds.Values.Where(world => world.IsForgotten).ToArray()) PutAway(world);
    }

    /// <summary>One that can't be saved stays, and is tried again when it is due.</summary>
    private void PutAway(World world)
    {
        world.Release(world.ClientInstance);
        world.StopWaiting();
        if ((world.IsUnsaved && !world.IsDueForSave()) || !world.TrySave(saves)) return;
        _worlds.Remove(world.ID);
        Journal.Write($"{world} is put away");
    }

    private SaveLabel? FindLabel(string id) =>
        Find(id) is { } world ? new() { Installation = world.Installation, Version = SimulatorProtocol.SimulationVersion } : _admission.FindLabel(id);

    /// <summary>The company's owner; none unless it is his who asks, and all three are of this game: he, the save and the server.</summary>
    private string? FindOwner(string id, InitRequestParam request)
    {
        if (request.SimulationVersion != SimulatorProtocol.SimulationVersion || !BuildMark.IsOf(request.Version)) return null;
        if (string.IsNullOrWhiteSpace(request.Installation)) return null;
        var owner = Admission.Hash(request.Installation);
        try { return FindLabel(id) is { Version: <= SimulatorProtocol.SimulationVersion } label && label.Installation == owner ? owner : null; }
        catch (TroubleException) { return null; }    // the hub finds the same, and says it
    }

    /// <summary>
    /// Every fresh start goes through the saved form, also that of a world that is still going on. So both ends build theirs from
    /// the same text. A company is founded only where there is no file of it.
    /// </summary>
    private World? TryLoad(string id, string owner, World? known, InitRequestParam request, string origin)
    {
        var now = Timestamp.Now;
        try
        {
            var stamp = known?.TrySave(saves) == true ? known.Stamp : (Timestamp?)null;
            var (world, coins) = saves.Has(id) ? saves.Load(id, text => Restore(id, owner, text, stamp, request)) : Create(id, owner, request, origin);
            _failures.Remove(id);
            world = CatchUp(world, now);
            Begin(world, coins);
            return world;
        }
        catch (TroubleException e)
        {
            _failures[id] = e;
            return null;
        }
    }

    private (World World, long Coins) Create(string id, string owner, InitRequestParam request, string origin)
    {
        if (!_admission.MayCreate(origin)) throw new TroubleException(TroubleKind.NoRoom);
        var save = NewCompany.Create(id, owner, Timestamp.Now);
        TakeOver(save, request);
        var world = new World(id, save, save.Saved, society);
        if (world.TrySave(saves)) _admission.Redeem(id);
        return (world, world.Player.Coins);
    }

    /// <summary>Gives the coins with which the player has left, too. The next saves would erase what is left out, so then a copy stays.</summary>
    private (World World, long Coins) Restore(string id, string owner, string text, Timestamp? stamp, InitRequestParam request)
    {
        var (save, now) = (SaveFolder.Parse(text, owner), Timestamp.Now);
        using var losses = new LossWatch(text, save);
        TakeOver(save, request);
        var coins = save.CoinsWhenLeft ?? save.Player!.Coins;

        // What is missed counts from here on when the world is built.
        var begin = stamp ?? now - GetCatchUp(save, now);
        new FutureMoments(begin).Correct(save);
        var leftOut = stamp is null && begin > save.Saved ? begin - save.Saved : QelTimespan.Zero;
        Postpone(save, leftOut);
        var world = new World(id, save, begin, society) { LeftOut = leftOut };
        if (world.Sandbox.Cities.Count == 0) throw new InvalidDataException("a world without towns");
        if (losses.IsAnythingMissingIn(world.Write()))
        {
            Journal.Write($"{world} lacks something of its save, of which a copy is kept");
            saves.Keep(id, text);
        }
        return (world, coins);
    }

    /// <summary>A world that has lived knows more than its saved form, such as where a lorry leaves a roundabout. The client's won't.</summary>
    private World CatchUp(World world, Timestamp now)
    {
        var (built, leftOut) = (world.Stamp, world.LeftOut);
        world.CatchUp(now, _mostCatchUpSeconds);
        if (world.Stamp == built && leftOut == QelTimespan.Zero) return world;

        var save = SaveFolder.Parse(JSON.To(world.Write()), world.Installation);
        Postpone(save, QelTimespan.Zero - leftOut);
        return new(world.ID, save, world.Stamp, society);
    }

    /// <summary>
    /// The hours that a world catches up on are those after the player has left, though they end now. What he has begun for a time must
    /// not be over before them, so the time that was left out doesn't count for it until they are lived through.
    /// </summary>
    private static void Postpone(PlayerSave save, QelTimespan time)
    {
        foreach (var slot in save.Sandbox!.ContractSlots) slot.IgContract?.Timestamp += time;
        save.Player!.AllianceProject?.TaskInProgress?.EndStamp += time;

        foreach (var road in save.Sandbox.Roads)
            if (road.SpeedBoosterEnd != default) road.SpeedBoosterEnd += time;
        foreach (var factory in save.Sandbox.Facilities)
            foreach (var (cargo, end) in factory.SupplyBoosters?.ToArray() ?? []) factory.SupplyBoosters![cargo] = end + time;
    }

    private static void Begin(World world, long coinsWhenLeft)
    {
        // The client will do so at this hour, and the world was built at an earlier one.
        IAPShop.CheckAllBundles(world.Sandbox);
        world.Player.OfflineCoinsGained = (int)Math.Clamp(world.Player.Coins - coinsWhenLeft, 0, int.MaxValue);
        // A tutorial may have stopped them, and was left. It does so again when it goes on.
        (world.Sandbox.StopSimulation, world.Sandbox.StopRequestGeneration, world.Sandbox.FasterSimulation) = (false, false, false);
        world.ForgetEvents();
    }

    /// <summary>Where and in what language the player is now.</summary>
    private static void TakeOver(PlayerSave save, InitRequestParam request)
    {
        var player = save.Player!;
        player.UTCOffset = request.UTCOffset;
        player.UTCOffsetSimulationVersion = request.SimulationVersion;
        player.RegionCodeISO = Limit(request.RegionCodeISO);
        player.LanguageCodeISO = Limit(request.LanguageCodeISO);
        player.LanguageTagIETF = Limit(request.LanguageTagIETF);
        player.LocalizationLanguageCode = Limit(request.LocalizationLanguageCode);
        player.LocalizationLanguageName = Limit(request.LocalizationLanguageName);

        static string? Limit(string? code) => code is { Length: > LongestCode } ? null : code;
    }

    private QelTimespan GetCatchUp(PlayerSave save, Timestamp now)
    {
        var absence = now - save.Saved;
        if (absence < QelTimespan.Zero) return QelTimespan.Zero;
        var possible = save.StepSeconds > 0 ? _mostCatchUpSeconds / save.StepSeconds : double.PositiveInfinity;
        var steps = (long)Math.Clamp(possible, 2 * World.FewestMeasuredSteps, LongestCatchUp / Timekeeper.StepInterval);
        return new(Math.Min(absence.Milliseconds, steps * Timekeeper.StepInterval.Milliseconds));
    }

    private InitResponseParam Describe(World world)
    {
        var answer = new InitResponseParam { Instance = world.Instance };
        society.Welcome(world.Player, answer);
        var form = world.Write();
        (answer.Player, answer.Sandbox) = (form.Player, form.Sandbox);
        return answer;
    }
}
