namespace Simulation.Protocol.Payloads.Harbour;

/// <summary>A ruin becomes a seaport.</summary>
public sealed class ContainerParam : ParamBase
{
    /// <summary>The seaport's ID.</summary>
    public int CreatedID;

    /// <summary>The ruin's ID.</summary>
    public int ID;

    public int Level;
    public Vector3 Position;

    /// <summary>Euler angles in degrees.</summary>
    public Vector3 Rotation;

    public required string Type;
}
