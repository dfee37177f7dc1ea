/*
 * Adds an index to the event number from the base.
 */
namespace Simulation.Protocol.Payloads;

public sealed class EventIndexParam : EventParam
{
    public int Index;
}
