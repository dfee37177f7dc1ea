/*
 * Adds a league number to the event that EventParam identifies.
 */
namespace Simulation.Protocol.Payloads;

public sealed class EventLeagueParam : EventParam
{
    public int League;
}
