/*
 * Carries a switch's state itself, so repeating it changes nothing.
 */
namespace Simulation.Protocol.Payloads;

public sealed class IsOnParam : ParamBase
{
    public bool IsOn;
}
