/*
 * Gives the live event messages their common event number.
 */
namespace Simulation.Protocol.Payloads.LiveEvents;

public class EventParam : ParamBase
{
    public int Event;
}
