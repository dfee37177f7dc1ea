namespace Simulation.Protocol.Payloads;

public sealed class TypeStampParam : ParamBase
{
    public Timestamp Stamp;
    public required string Type;
}
