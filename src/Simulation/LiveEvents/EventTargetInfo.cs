/*
 * Pairs tickets with the points that unlock them; reaching Points exactly is enough.
 */
namespace Simulation.LiveEvents;

public class EventTargetInfo
{
    public int Points;
    public int Tickets;
}
