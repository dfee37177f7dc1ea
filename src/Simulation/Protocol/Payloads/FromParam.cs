namespace Simulation.Protocol.Payloads;

public sealed class FromParam : ParamBase
{
    /// <summary>The code or the place that the wish came from.</summary>
    public required string From;
}
