/*
 * Adds an index to the live event that the base identifies.
 */
namespace Simulation.Protocol.Payloads.LiveEvents;

public sealed class EventIndexParam : EventParam
{
    public int Index;
}
