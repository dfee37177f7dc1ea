/*
 * Adds a point in time to the live event's number.
 */
namespace Simulation.Protocol.Payloads.LiveEvents;

public sealed class EventTimestampParam : EventParam
{
    public Timestamp Timestamp;
}
