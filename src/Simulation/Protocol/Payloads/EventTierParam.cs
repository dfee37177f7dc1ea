/*
 * Adds a tier number to the event that EventParam identifies.
 */
namespace Simulation.Protocol.Payloads;

public sealed class EventTierParam : EventParam
{
    public int Tier;
}
