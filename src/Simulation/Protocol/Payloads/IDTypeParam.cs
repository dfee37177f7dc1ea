/*
 * Pairs an integer ID with a required type name.
 */
namespace Simulation.Protocol.Payloads;

public sealed class IDTypeParam : ParamBase
{
    public int ID;
    public required string Type;
}
