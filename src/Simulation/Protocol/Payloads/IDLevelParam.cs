/*
 * Pairs a level with a text ID, unlike the integer IDs elsewhere.
 */
namespace Simulation.Protocol.Payloads;

public sealed class IDLevelParam : ParamBase
{
    public required string ID;
    public int Level;
}
