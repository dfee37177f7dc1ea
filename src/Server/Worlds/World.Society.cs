using Server.Society;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Server.Worlds;

public sealed partial class World
{
    /// <summary>Long answers that the player has yet to get.</summary>
    private readonly Dictionary<SimulatonDataPacketTypes, Func<ParamBase>> _owed = [];

    /// <summary>Everybody else.</summary>
    public SocietyKeeper Society { get; }

    public EventSchedule Schedule { get; }

    /// <summary>Tells the player what the society keeps. It is no reason to save this world: one line would have all of them saved.</summary>
    public void PassOn(SimulatonDataPacketTypes type, ParamBase data)
    {
        if (_saved.Out == Sandbox.PacketQueuePointerOut) _saved.Out++;
        Sandbox.SendEvent.Send(type, data);
    }

    /// <summary>
    /// Gives an answer that takes its time, such as a ranking. Whoever asks for such without end gets them later, and only the last one
    /// of each kind.
    /// </summary>
    public void TellAtLength(SimulatonDataPacketTypes type, Func<ParamBase> answer)
    {
        _owed[type] = answer;
        TellWhatIsOwed();
    }

    /// <summary>Lets the changes of the event that is being received wait for the next save.</summary>
    public void SpareSave()
    {
        if (_saved.In == Sandbox.PacketQueuePointerIn - 1) _saved.In++;
    }

    /// <summary>Lets the others know how the company stands.</summary>
    public void Publish()
    {
        Timekeeper.CurrentPhysicsStamp = Stamp;
        Society.UpdateFrom(Player, isOnline: Link is not null);
    }

    private void TellWhatIsOwed()
    {
        while (_owed.Count > 0 && Society.Post.MayHearMuch(ID, Stamp))
        {
            var (type, answer) = _owed.First();
            _owed.Remove(type);
            PassOn(type, answer());
        }
    }
}
