using Engine.Time;
using Server.Links;
using Server.Saves;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;

namespace Server.Worlds;

/// <summary>The player comes and goes. His world goes on for a while without him, and then in its save.</summary>
public sealed partial class World
{
    /// <summary>The client unloads its world after such a time, too.</summary>
    private static readonly QelTimespan LongestAbsence = QelTimespan.FromMinutes(30);

    /// <summary>
    /// A client tells what it has received only when it comes back, and by then it has long had the older ones. One that has missed
    /// more than these needs the whole world, and what the player has done meanwhile is gone: others must not get there by talking,
    /// not even thirty companies of one player that use up all they may say.
    /// </summary>
    private const int MostRememberedEvents = 5000;

    /// <summary>
    /// In all remembered events: 20 MB. What others can cause never gets there, so only long answers to the player's own questions are
    /// forgotten earlier.
    /// </summary>
    private const int MostRememberedCharacters = 10 << 20;

    private const double SecondsUntilSave = 0.5;
    private const double SecondsBetweenSaves = 60;

    /// <summary>A save that is wanted at once comes before those that have been due for less.</summary>
    private const double SecondsOfHeadStart = 1;

    /// <summary>Saves at once that are still free. A client can ask for them without end, and all others would wait for theirs.</summary>
    private readonly Allowance _hurriesLeft = new(most: 20, perSecond: 2);

    /// <summary>The number of the last event when the remembered ones were measured.</summary>
    private int _measured;

    private (int In, int Out) _saved;
    private double _savedAt = Clock.Realtime;
    private double? _changedAt;
    private Timestamp _leftAt;
    private long? _coinsWhenLeft;
    private int _fuelWhenLeft;

    /// <summary>Over which the player plays; none while he is away.</summary>
    public SimulationLink? Link { get; private set; }

    /// <summary>The run of the client that plays here.</summary>
    public string? ClientInstance { get; private set; }

    /// <summary>Every fresh start makes another world, so a window that comes back can only go on if it still holds this one.</summary>
    public string Instance { get; } = Guid.NewGuid().ToString();

    /// <summary>Whether the client can go on with the world that it still holds. After anything else it needs the whole world.</summary>
    public bool CanResume => !IsExpunged && (Link is not null || Timestamp.Now - _leftAt <= LongestAbsence);

    /// <summary>The client's world counts no more, whether it has heard of that or not.</summary>
    public bool IsExpunged { get; private set; }

    /// <summary>Nobody comes back in time, or the machine has slept for so long.</summary>
    public bool IsForgotten => (Link is null && Timestamp.Now - _leftAt > LongestAbsence) || Timestamp.Now - Present > LongestAbsence;

    /// <summary>The last attempt to write it has failed.</summary>
    public bool IsUnsaved { get; private set; }

    /// <summary>Whether all that came after an event is still here to be sent again.</summary>
    public bool RemembersSince(int received) => !Sandbox.PacketQueueOut.TryPeek(out var oldest) || oldest.ID <= received + 1L;

    public void Take(SimulationLink link, string? clientInstance)
    {
        (Link, ClientInstance, _coinsWhenLeft, _hasSaidFarewell) = (link, clientInstance, null, false);
        link.Join(Sandbox);
        ShortenWaiting();
    }

    /// <summary>The link is gone, for whatever reason.</summary>
    public void Lose(SimulationLink link)
    {
        if (Link != link) return;
        if (!IsExpunged) AnswerQuestions();
        (Link, _leftAt) = (null, Timestamp.Now);
        (_coinsWhenLeft, _fuelWhenLeft) = (Player.Coins, Player.OfflineFuelGained);
        BeginWaiting();
        SaveSoon();
        Journal.Write($"{this} is left alone");
    }

    /// <summary>Somebody else takes over. Another window hears of it; the same one has only opened a new link.</summary>
    public void Release(string? clientInstance)
    {
        if (Link is { } link) link.Leave(clientInstance == ClientInstance ? null : SimulatonDataPacketTypes.Replaced);
    }

    /// <summary>The client is told to throw its world away and to come for this one.</summary>
    public void Expunge()
    {
        IsExpunged = true;
        Link?.Leave(SimulatonDataPacketTypes.Expunged);
    }

    /// <summary>The client's world goes on. It hears what it has missed, and tells what got lost.</summary>
    public InitResponseParam Resume(int received)
    {
        // With the save the others learn that he is back.
        SaveSoon();

        // Here the fuel has waited for the player, but his own world has filled the tank.
        Player.AddFuel(Player.OfflineFuelGained - _fuelWhenLeft, isPurchase: false);
        (Player.OfflineFuelGained, Player.UntakenFuel) = (_fuelWhenLeft, 0);
        while (Sandbox.PacketQueueOut.TryPeek(out var packet) && packet.ID <= received) Sandbox.PacketQueueOut.Dequeue();
        if (Sandbox.PacketQueueOut.Any(static packet => packet.Type == nameof(SimulatonDataPacketTypes.EventStart))) Schedule.BeginLate();
        return new() { Instance = Instance, Resume = true, Stamp = Present, PacketQueuePointer = Sandbox.PacketQueuePointerIn };
    }

    /// <summary>The client gets all there is, so both ends count from the beginning.</summary>
    public void ForgetEvents()
    {
        Sandbox.PacketQueueOut.Clear();
        Sandbox.PacketQueuePointerIn = Sandbox.PacketQueuePointerOut = 0;
        (_saved, IsExpunged) = (default, false);
    }

    public PlayerSave Write()
    {
        Timekeeper.CurrentPhysicsStamp = Stamp;
        Player.NegativeCoinsNotes = Player.Coins < 0 || Player.Notes < 0;
        var form = PlayerSandboxSerialized.FromSandbox(Sandbox);
        form.Player!.OfflineFuelGained += Math.Clamp(FuelGenerationBaseTimedEvent.GetFuelGap(Player), 0, Player.UntakenFuel);
        return new()
        {
            Player = form.Player,
            Sandbox = form.Sandbox,
            Installation = Installation,
            Version = SimulatorProtocol.SimulationVersion,
            Saved = GetTimeReached(),
            StepSeconds = StepSeconds,
            CoinsWhenLeft = _coinsWhenLeft,
        };
    }

    /// <summary>The text is made at once, for the form shares lists with the living world. False if it can't be; the other worlds go on.</summary>
    public bool TrySave(SaveFolder saves)
    {
        (_saved, _savedAt, _changedAt) = ((Sandbox.PacketQueuePointerIn, Sandbox.PacketQueuePointerOut), Clock.Realtime, null);
        try
        {
            saves.Write(ID, JSON.To(Write()));
            Publish();
            IsUnsaved = false;
        }
        catch (Exception e)
        {
            Logger.LogException(e, this, "can't be saved");
            IsUnsaved = true;
        }
        return !IsUnsaved;
    }

    public void SaveSoon()
    {
        var now = Clock.Realtime;
        var since = _hurriesLeft.TryTake(1, now) ? now - SecondsUntilSave - SecondsOfHeadStart : now;
        _changedAt = Math.Min(_changedAt ?? since, since);
    }

    public bool IsDueForSave() => GetDelayOfSave() > 0;

    /// <summary>In seconds; negative before it is due. Every event counts as a change, whoever has sent it.</summary>
    public double GetDelayOfSave()
    {
        var now = Clock.Realtime;
        if (_saved != (Sandbox.PacketQueuePointerIn, Sandbox.PacketQueuePointerOut)) _changedAt ??= now;
        return Math.Max(now - _savedAt - SecondsBetweenSaves, now - (_changedAt ?? double.PositiveInfinity) - SecondsUntilSave);
    }

    /// <summary>The moment that this world has reached, by the wall clock. When the machine sleeps, that goes on without it.</summary>
    private Timestamp GetTimeReached()
    {
        var (reached, now) = (Stamp - _lead, Timestamp.Now);
        return reached < now ? reached : now;
    }

    private void LimitRememberedEvents()
    {
        var events = Sandbox.PacketQueueOut;
        while (events.Count > MostRememberedEvents) events.Dequeue();
        if (_measured == Sandbox.PacketQueuePointerOut) return;

        _measured = Sandbox.PacketQueuePointerOut;
        var length = events.Sum(static packet => (long)packet.DataString.Length);
        while (length > MostRememberedCharacters) length -= events.Dequeue().DataString.Length;
    }
}
