/*
 * Adds a point in time to the event that EventParam identifies.
 */
namespace Simulation.Protocol.Payloads;

public sealed class EventTimestampParam : EventParam
{
    public Timestamp Timestamp;
}
