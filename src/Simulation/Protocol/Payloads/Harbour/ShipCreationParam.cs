/*
 * Describes a new ship by ID, type and level, without position.
 */
namespace Simulation.Protocol.Payloads.Harbour;

public sealed class ShipCreationParam : ParamBase
{
    public int ID;
    public int Level;
    public required string Type;
}
