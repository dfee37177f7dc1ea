/*
 * Describes a new seaport in full: ID, type, level and placing.
 */
namespace Simulation.Protocol.Payloads.Harbour;

public sealed class SeaportCreationParam : ParamBase
{
    public int ID;
    public int Level;
    public Vector3 Position;
    public Vector3 Rotation;
    public required string Type;
}
