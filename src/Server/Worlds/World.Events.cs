using Server.Rules;
using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol;

namespace Server.Worlds;

/// <summary>The player's events arrive here, and are worked out by the server's own figures.</summary>
public sealed partial class World
{
    /// <summary>The client's clock and traffic may be so far ahead of or behind these.</summary>
    public static readonly QelTimespan Tolerance = QelTimespan.FromMinutes(1);

    /// <summary>The type of the last vehicle that the player has given up, and the number of that event.</summary>
    public (int Number, string Type) GivenUp { get; set; }

    /// <summary>Only while an event is being received.</summary>
    public WorldKeeper Keeper => Link!.Keeper;

    public void Receive(SimulationDataPacket packet)
    {
        // Whoever comes back tells again what may have been lost.
        if (packet.ID > 0 && packet.ID <= Sandbox.PacketQueuePointerIn) return;

        Journal.Write($"{this} received {packet.Type} {packet.ID}, {packet.DataString.Length} characters");
        if (packet.ID > Sandbox.PacketQueuePointerIn + 1)
        {
            Journal.Write($"{this} refuses {packet.Type} {packet.ID}: event {Sandbox.PacketQueuePointerIn + 1} hasn't come");
            Expunge();
            return;
        }
        if (packet.ID > 0) Sandbox.PacketQueuePointerIn = packet.ID;
        if (packet.Happened is { } happened) ReceiveOfThePast(packet, happened);
        else ReceiveOfThePresent(packet);
    }

    /// <summary>Applies an event by the code that both ends have.</summary>
    public void ApplyShared(SimulationDataPacket packet) => Link!.ProcessPacket(packet);

    /// <summary>Sells something that can be had once. The client has paid already, so it gets the notes back if it had it before.</summary>
    public bool Buy(int notes, bool isOwned)
    {
        if (isOwned) Sandbox.SendEvent.AddNotes(notes);
        else Player.PayWithNotes(notes);
        return true;
    }

    /// <summary>Notes that both ends take for nothing.</summary>
    public void GiveBack(int notes)
    {
        if (notes == 0) return;
        Player.Notes += notes;
        Sandbox.SendEvent.AddNotes(notes);
    }

    /// <summary>Gives back what the client has paid for something that can't be done here any more. False, as the end of a check.</summary>
    public bool TurnDown(int notes)
    {
        if (notes > 0) Sandbox.SendEvent.AddNotes(notes);
        return false;
    }

    /// <summary>A time that the client has worked out by its own clock, if it is about the same.</summary>
    public Timestamp Accept(Timestamp offered, Timestamp own) => offered >= own - Tolerance && offered <= own + Tolerance ? offered : own;

    /// <summary>Asks the model what something will be, or was.</summary>
    public T At<T>(QelTimespan fromNow, Func<T> question)
    {
        Timekeeper.CurrentPhysicsStamp = Stamp + fromNow;
        try { return question(); }
        finally { Timekeeper.CurrentPhysicsStamp = Stamp; }
    }

    /// <summary>Does something as of another time.</summary>
    public void At(QelTimespan fromNow, Action deed) => At(fromNow, () =>
    {
        deed();
        return true;
    });

    /// <summary>Creates the wrecks and requests that are due at the player's level, or were at an earlier one.</summary>
    public void GrantDue()
    {
        Sandbox.SendEvent.CreateBrokenVehicle();
        foreach (var ruin in Sandbox.EntityContainers)
        {
            if (ruin.Requests.Count > 0) continue;
            ruin.CheckUnlock(Player);
            if (ruin.Requests.Count > 0) TellRequests(ruin);
        }
    }

    public void TellRequests(EntityContainerData ruin) => Sandbox.SendEvent.EntityContainerCreateRequests(
        new() { ID = ruin.ID, Requests = ruin.Requests.ConvertAll(request => new TransportableRequest.Serialized(request)) });

    private void Obey(SimulationDataPacket packet)
    {
        Timekeeper.CurrentPhysicsStamp = Stamp;
        try { Apply(packet); }
        catch (RefusalException e)
        {
            Journal.Write($"{this} refuses {packet.Type} {packet.ID}: {e.Message}");
            Expunge();
        }
        // One event that fails must not keep the player from the others.
        catch (Exception e) { Journal.Write($"{this} failed at {packet.Type} {packet.ID}: {e.GetType().Name} {e.Message}"); }
    }

    private void Apply(SimulationDataPacket packet)
    {
        var rule = EventTable.Find(packet);
        if (packet.ID <= 0 && rule.Type > SimulatonDataPacketTypes.StateSet) throw new InvalidDataException("an event without a number");
        if (rule.Reason is null) EventLimits.Check(packet);
        if (EventTable.IsHeardByOthers(rule) && !Society.Post.MaySpeak(ID, Stamp)) throw new RefusalException("nobody has so much to do with others");
        rule.Apply(this, packet);
    }
}
