/*
 * Names an alliance by number, as the base of events that add a logo, letter or price.
 */
namespace Simulation.Protocol.Payloads.Alliances;

public class AllianceParam : ParamBase
{
    public int Alliance;
}
