/*
 * Adds a league number to the live event's own number.
 */
namespace Simulation.Protocol.Payloads.LiveEvents;

public sealed class EventLeagueParam : EventParam
{
    public int League;
}
