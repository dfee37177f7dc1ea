/*
 * Message data that pairs a type with a point in time, held under the name Stamp.
 */
namespace Simulation.Protocol.Payloads;

public class TypeStampParam : ParamBase
{
    public Timestamp Stamp;
    public required string Type;
}
