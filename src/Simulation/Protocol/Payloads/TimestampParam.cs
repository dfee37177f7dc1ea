/*
 * Carries a point in time and nothing that it refers to.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TimestampParam : ParamBase
{
    public Timestamp Timestamp;
}
