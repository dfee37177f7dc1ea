/*
 * Names an alliance by number; events with more to say about one derive from it.
 */
namespace Simulation.Protocol.Payloads;

public class AllianceParam : ParamBase
{
    public int Alliance;
}
