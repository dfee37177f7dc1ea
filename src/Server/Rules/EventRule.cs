using Server.Worlds;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Server.Rules;

/// <summary>
/// What the server does with one kind of event: a check that may leave it out or refuse it, what both ends apply by the same code,
/// work of its own, and an answer.
/// </summary>
public abstract class EventRule(SimulatonDataPacketTypes type, Answer answer)
{
    public SimulatonDataPacketTypes Type { get; } = type;
    public Answer Answer { get; } = answer;

    /// <summary>Why nothing is done; none for an event that counts.</summary>
    public string? Reason { get; init; }

    public bool IsCheat { get; private init; }

    public abstract void Apply(World world, SimulationDataPacket packet);

    /// <summary>An event whose data the rule itself reads.</summary>
    internal sealed class Of<T>(SimulatonDataPacketTypes type, Answer answer) : EventRule(type, answer) where T : ParamBase
    {
        /// <summary>Before anything changes. False when there is nothing left to do.</summary>
        public Func<World, T, bool>? Check { get; init; }

        public bool IsShared { get; init; }
        public Action<World, T>? Work { get; init; }

        public override void Apply(World world, SimulationDataPacket packet)
        {
            var data = JSON.From<T>(packet.DataString) ?? throw new InvalidDataException("no data");
            if (Check?.Invoke(world, data) == false)
            {
                Journal.Write($"{world} has nothing to do for {Type} {packet.ID}");
                return;
            }
            if (IsShared) world.ApplyShared(packet);
            Work?.Invoke(world, data);
            if (Answer == Answer.Same) world.Sandbox.SendEvent.Send(Type, data);
        }
    }

    /// <summary>An event that both ends apply by the same code, and nothing else.</summary>
    internal sealed class Shared(SimulatonDataPacketTypes type, Answer answer) : EventRule(type, answer)
    {
        public override void Apply(World world, SimulationDataPacket packet) => world.ApplyShared(packet);
    }

    /// <summary>An event that counts only from a player whom the server has enabled. Anybody else's world has gone astray by it.</summary>
    internal sealed class Cheat : EventRule
    {
        private readonly EventRule _rule;

        public Cheat(EventRule rule) : base(rule.Type, rule.Answer) => (_rule, Reason, IsCheat) = (rule, rule.Reason, true);

        public override void Apply(World world, SimulationDataPacket packet)
        {
            if (!world.Player.CheatConsoleEnabled) throw new RefusalException("the player may not cheat");
            _rule.Apply(world, packet);
        }
    }

    /// <summary>An event that changes nothing here.</summary>
    internal sealed class Ignored(SimulatonDataPacketTypes type) : EventRule(type, Answer.None)
    {
        public override void Apply(World world, SimulationDataPacket packet) => Journal.Write($"{world} leaves {Type} {packet.ID} out: {Reason}");
    }
}
