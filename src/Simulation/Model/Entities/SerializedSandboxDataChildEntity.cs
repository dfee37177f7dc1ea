using Simulation.Protocol.Payloads.Places;

namespace Simulation.Model.Entities;

/// <summary>The saved form of anything that has a place in the world.</summary>
public abstract class SerializedSandboxDataChildEntity : SerializedSandboxDataChild
{
    public int ID;
    public bool IsChecked;
    public int Level;
    public Vector3 Position;

    /// <summary>Euler angles in degrees, 0 to 360.</summary>
    public Vector3 Rotation;

    protected SerializedSandboxDataChildEntity() { }

    protected SerializedSandboxDataChildEntity(SandboxDataChildEntity data)
    {
        ID = data.ID;
        Level = data.Level;
        IsChecked = data.IsChecked;
        Position = data.Position;
        Rotation = data.Angles;
    }

    /// <summary>The form of an entity that an event creates.</summary>
    protected SerializedSandboxDataChildEntity(DataChildEntityCreationParam data)
    {
        ID = data.ID;
        Position = data.Position;
        Rotation = data.Rotation;
        Level = 1;
    }

    public override string ToString() => $"{GetType().FullName} {ID}";
}
