/*
 * Adds a place and a direction to the new object's ID.
 */
namespace Simulation.Protocol.Payloads.Places;

public abstract class DataChildEntityCreationParam : DataChildCreationParam
{
    public Vector3 Position;

    /// <summary>Euler angles in degrees.</summary>
    public Vector3 Rotation;
}
