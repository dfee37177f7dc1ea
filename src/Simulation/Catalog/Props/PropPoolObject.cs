namespace Simulation.Catalog.Props;

public class PropPoolObject
{
    public Template? Template;
    public PropPlacement Placement;
    public PropRotation Rotation;

    /// <summary>Degrees, for <see cref="PropRotation.Set"/>.</summary>
    public Vector3 SetRotation;

    /// <summary>Beyond the edge of the road.</summary>
    public float Offset;

    /// <summary>Stands on roads of a higher level than this.</summary>
    public int ReferenceLevel;
    public int RandomWeight = 1;
}
