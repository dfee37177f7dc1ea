/*
 * Describes a seaport to create: what it is and where it stands.
 */
namespace Simulation.Protocol;

public class SeaportCreationParam : ParamBase
{
    public int ID;
    public int Level;
    public Vector3 Position;
    public Vector3 Rotation;
    public string Type = "";
}
