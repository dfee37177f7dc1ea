using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Simulation.Events;

/// <summary>
/// What the other end has done. Each kind of message has a public method that takes its packet and mostly bears its name.
/// On the server it applies what the client has foreseen, charges for it, and confirms where somebody waits; on the
/// client it applies what the server has decided. What a method leaves out on the server is the server's own business.
/// </summary>
public sealed partial class SandboxEventReceiver(SandboxData sandbox) : SandboxDataAffiliate(sandbox)
{
    private readonly SandboxEventProcessor _processor = new(sandbox);

    /// <summary>Reads a message that means nothing to this end: one that can't be read is reported all the same.</summary>
    private static void Read<T>(SimulationDataPacket packet) where T : ParamBase => packet.GetData<T>();

    /// <summary>When the server has decided it. What a client tells happens here only now.</summary>
    private Timestamp MomentOf(SimulationDataPacket packet) => IsClient && packet.Happened is { } decided ? decided : Timekeeper.CurrentPhysicsStamp;

    private void Confirm(SimulatonDataPacketTypes type, ParamBase data) => Sandbox.SendEvent.Send(type, data);
}
