using Server.Links;
using Server.Saves;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Server.Worlds;

/// <summary>One player's world, as it goes on here. All worlds share the clock of the model, so it is set before anything happens in one.</summary>
public sealed class World
{
    public World(string id, string installation, PlayerSandboxSerialized form, Timestamp stamp)
    {
        (ID, Installation, Stamp) = (id, installation, stamp);
        Sandbox = Build(form);
    }

    /// <summary>The player's.</summary>
    public string ID { get; }

    /// <summary>Whose it is, in a form that tells nobody.</summary>
    public string Installation { get; }

    public SandboxData Sandbox { get; private set; }
    public PlayerData Player => Sandbox.Player!;

    /// <summary>Now, in this world.</summary>
    public Timestamp Stamp { get; private set; }

    /// <summary>Over which the player plays; none while he is away.</summary>
    public SimulationLink? Link { get; private set; }

    public void Receive(SimulationDataPacket packet)
    {
        Journal.Note($"received {packet.Type} {packet.ID}, {packet.DataString.Length} characters");
    }

    public void Take(SimulationLink link) => Link = link;

    public void Lose(SimulationLink link)
    {
        if (Link == link) Link = null;
    }

    public PlayerSave Write()
    {
        Timekeeper.CurrentPhysicsStamp = Stamp;
        var form = PlayerSandboxSerialized.FromSandbox(Sandbox);
        return new() { Player = form.Player, Sandbox = form.Sandbox, Installation = Installation, Saved = Timestamp.Now };
    }

    /// <summary>Follows the wall clock, never backwards.</summary>
    public void Advance(Timestamp now)
    {
        Timekeeper.CurrentPhysicsStamp = Stamp;
        while (Stamp + Timekeeper.StepInterval <= now) Step();
    }

    private void Step()
    {
        Stamp = Timekeeper.CurrentPhysicsStamp = Stamp + Timekeeper.StepInterval;
        Sandbox.PhysicsTick(Timekeeper.StepInterval);
    }

    private SandboxData Build(PlayerSandboxSerialized form)
    {
        Timekeeper.CurrentPhysicsStamp = Stamp;
        return new(form.Sandbox!, new PlayerData(form.Player!, isClient: false), isClient: false);
    }
}
