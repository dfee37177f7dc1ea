/*
 * Message data that ties an ID to a type and level; the variant is optional.
 */
namespace Simulation.Protocol.Payloads.Traffic;

public sealed class IDTypeVariantLevelParam : ParamBase
{
    public int ID;
    public int Level;
    public required string Type;
    public string? Variant;
}
