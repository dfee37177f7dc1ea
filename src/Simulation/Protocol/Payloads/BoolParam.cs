/*
 * Wraps a single flag, which stays false when left out.
 */
namespace Simulation.Protocol.Payloads;

public sealed class BoolParam : ParamBase
{
    public bool value;
}
