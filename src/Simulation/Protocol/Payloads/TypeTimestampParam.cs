/*
 * Adds a point in time to TypeParam, under another member name than in TypeStampParam.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TypeTimestampParam : TypeParam
{
    public Timestamp Timestamp;
}
