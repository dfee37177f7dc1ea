/*
 * Message data that names a type and nothing else; TypeTimestampParam builds on it.
 */
namespace Simulation.Protocol.Payloads;

public class TypeParam : ParamBase
{
    public required string Type;
}
