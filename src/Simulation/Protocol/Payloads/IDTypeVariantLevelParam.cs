/*
 * Describes something by ID, type and level; the variant may be null.
 */
namespace Simulation.Protocol.Payloads;

public sealed class IDTypeVariantLevelParam : ParamBase
{
    public int ID;
    public int Level;
    public required string Type;
    public string? Variant;
}
