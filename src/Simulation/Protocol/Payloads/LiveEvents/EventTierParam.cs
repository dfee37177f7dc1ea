/*
 * Adds a tier number to the live event's own number.
 */
namespace Simulation.Protocol.Payloads.LiveEvents;

public sealed class EventTierParam : EventParam
{
    public int Tier;
}
