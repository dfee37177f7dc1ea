/*
 * Holds the event number that the more specific event messages inherit.
 */
namespace Simulation.Protocol.Payloads;

public class EventParam : ParamBase
{
    public int Event;
}
