namespace Client.Placement;

/// <summary>Shell: a road from a building to the nearest one that is there.</summary>
public sealed class AutoBuildRoadPlan(Vector3 point)
{
    public Vector3 Position => point;

    public bool Check() => false;
    public void Place() { }
}
