using Server.Rules;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Server.Worlds;

// A player whose link breaks plays on, and the server can't know what he does. So his world here waits for him.
// An example: the link breaks at 12:00, at 12:01 he sends a lorry, at 12:03 it delivers, at 12:05 the link is back.
//   12:00  The world here stops. Its clock stays at 12:00, and _backlog grows with each step that it doesn't take.
//   12:05  _backlog is 5 minutes. The client tells what it did, each event with its time: "12:01, sent a lorry".
//          This world lives through one minute, up to 12:01, and only then sends the lorry.
//          The first event of the present ends the past: the world lives through the other 4 minutes.
//          The lorry has delivered at 12:03 here too, and both ends have the same coins.
// Questions that he asked meanwhile, such as for a leaderboard, are answered last: he hears the answers only now.
// If one of his deeds comes too late for its moment, the worlds may differ: they have "parted", and he gets this one anew.
// If he doesn't come back in time, his world stops waiting, and goes on without him.

/// <summary>The world of a player whose link is broken: it waits, and then makes up for that time.</summary>
public sealed partial class World
{
    /// <summary>More than anybody asks whose screens wait for their answers.</summary>
    private const int MostWaitingQuestions = 100;

    /// <summary>Questions from the past. They count only from the moment at which the client hears the answer.</summary>
    private readonly Queue<SimulationDataPacket> _questions = [];

    /// <summary>The time that it has yet to live through; none while it keeps up with the clock.</summary>
    private QelTimespan? _backlog;

    /// <summary>Whatever the client does: the time that it may name, and the steps that are made up for in one go, have an end.</summary>
    private Timestamp _waitsUntil;

    private bool _hasSaidFarewell;

    /// <summary>Something has happened at one end earlier than at the other, and nobody can tell what has come of that.</summary>
    private bool _hasParted;

    /// <summary>Where it would be if it hadn't waited.</summary>
    public Timestamp Present => Stamp + _backlog.GetValueOrDefault();

    /// <summary>Those of one kind that are still to be answered.</summary>
    public int CountQuestions(SimulatonDataPacketTypes type) => _questions.Count(question => question.Type == $"{type}");

    /// <summary>A client that pauses or ends does nothing meanwhile, so nobody waits for it.</summary>
    public void HearPause(bool isPausing)
    {
        _hasSaidFarewell = isPausing;
        SaveSoon();
    }

    /// <summary>
    /// The machine has slept, and a game on it stood still as well without any sign of that. Its link is closed as if it had broken:
    /// when the game is back, a moment later, both ends live through the time that they have missed.
    /// </summary>
    public void WakeUp(Timestamp now)
    {
        // After a clock that was only put right, nothing is missing.
        _lead = Present > now ? Present - now : QelTimespan.Zero;
        if (Link is null || Present + Timekeeper.StepInterval > now) return;
        Journal.Write($"{this} has slept");
        Link.Leave(null);
    }

    /// <summary>The wall clock was set, and no time has gone by. The game on the other end knows nothing of that either.</summary>
    public void IgnoreLeap(QelTimespan leap) => _lead -= leap;

    /// <summary>Nothing more of the past is going to be told.</summary>
    public void StopWaiting()
    {
        if (_backlog is null) return;
        MakeUpUntil(Present);
        _backlog = null;
    }

    private void BeginWaiting()
    {
        if (!_hasSaidFarewell && !IsExpunged) _backlog ??= QelTimespan.Zero;
        _waitsUntil = Stamp + LongestAbsence + Tolerance;
    }

    /// <summary>A client that is back tells its past at once.</summary>
    private void ShortenWaiting()
    {
        if (Present + Tolerance < _waitsUntil) _waitsUntil = Present + Tolerance;
    }

    private void WaitAStep()
    {
        _backlog += Timekeeper.StepInterval;
        if (Present > _waitsUntil) StopWaiting();
    }

    /// <summary>Lives through the time that it has waited. For a client that is back it decides nothing on the way, as that didn't hear of it.</summary>
    private void MakeUpUntil(Timestamp end)
    {
        while (_backlog >= Timekeeper.StepInterval && Stamp + Timekeeper.StepInterval <= end)
        {
            _backlog -= Timekeeper.StepInterval;
            TakeStep(decides: Link is null);
        }
    }

    /// <summary>An event that a broken link has held up.</summary>
    private void ReceiveOfThePast(SimulationDataPacket packet, Timestamp happened)
    {
        if (EventTable.IsQuestion(packet))
        {
            _questions.Enqueue(packet);
            if (_questions.Count >= MostWaitingQuestions) AnswerQuestions();
            return;
        }
        MakeUpUntil(happened);
        var told = Sandbox.PacketQueuePointerOut;
        Obey(packet);

        // Until a link was known to be dead, this world went on. And the client hears an answer only now.
        var isAnswered = Sandbox.PacketQueuePointerOut != told && !EventTable.IsOnlyConfirmed(packet);
        var (isLate, isAnsweredLate) = (Stamp > happened, isAnswered && Stamp < Present);
        if (_hasParted || !(isLate || isAnsweredLate) || !EventTable.DependsOnItsMoment(packet)) return;
        Journal.Write($"{this} parts from the client's at {packet.Type} {packet.ID}");
        _hasParted = true;
    }

    /// <summary>If the two worlds have parted, the client comes for this one, which has all that the player did.</summary>
    private void ReceiveOfThePresent(SimulationDataPacket packet)
    {
        var link = Link;
        StopWaiting();
        AnswerQuestions();
        if (Link == link) Obey(packet);
        if (!_hasParted || IsExpunged) return;

        // The link stays his until he goes: some answers that he hasn't read yet ask for a deed, such as storing what he has paid for.
        IsExpunged = true;
        Link?.Send(SimulatonDataPacketTypes.Expunged, new NoDataParam());
    }

    /// <summary>A refusal ends the link, and nothing counts after that.</summary>
    private void AnswerQuestions()
    {
        var latest = Sandbox.PacketQueuePointerIn;
        while (Link is not null && _questions.TryDequeue(out var question)) Obey(question);
        // The shared code takes each event for the latest one.
        Sandbox.PacketQueuePointerIn = latest;
    }
}
