using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Vehicles;

namespace Simulation.Events;

/// <summary>
/// Whatever happens in a world that the other end must know goes out here, as a numbered event. On the client each
/// operation applies at once what can be foreseen; the server uses the same operations to confirm and to decide.
/// </summary>
public sealed partial class SandboxEventSender(SandboxData sandbox) : SandboxDataAffiliate(sandbox)
{
    private readonly SandboxEventProcessor _processor = new(sandbox);

    public void Send(SimulatonDataPacketTypes dataPacketType, ParamBase data) => Send(dataPacketType.ToString(), data);

    /// <summary>An event stays in the queue until a resumed connection learns that the other end has it.</summary>
    public void Send(string dataType, ParamBase data, bool isDated = false)
    {
        var packet = new SimulationDataPacket(dataType, Sandbox.PacketQueuePointerOut + 1, data) { Happened = Timekeeper.CurrentPhysicsStamp };
        if (isDated) packet = packet.Dated();
        Sandbox.PacketQueuePointerOut = packet.ID;
        Sandbox.PacketQueueOut.Enqueue(packet);
        // A link that turns out to be dead leaves the list.
        foreach (var connection in Sandbox.Connections.ToArray()) connection.Send(packet);
    }

    public void AutoSave() => Send(SimulatonDataPacketTypes.AutoSave);

    /// <summary>Both ends of a route may look different now.</summary>
    public static void OverlayUpdateRoute(RouteData? route)
    {
        if (route is null) return;
        Presenters.Entities.OverlayChanged(route.Source);
        Presenters.Entities.OverlayChanged(route.Destination);
        Presenters.Routes.EndsChanged(route);
    }

    public static void OverlayUpdateVehicleAndPath(VehicleData vehicle, RouteData? route)
    {
        Presenters.Entities.OverlayChanged(vehicle, visibility: true);
        OverlayUpdateRoute(route);
    }

    private void Send(SimulatonDataPacketTypes dataPacketType) => Send(dataPacketType, new NoDataParam());
}
