/*
 * Message data for one pair of type and level; TypeAndLevelListParam carries several.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TypeAndLevelParam : ParamBase
{
    public int Level;
    public required string Type;
}
