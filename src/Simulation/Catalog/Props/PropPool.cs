namespace Simulation.Catalog.Props;

/// <summary>Things of a kind that can stand beside a road.</summary>
public class PropPool
{
    public string Type = "";
    public List<PropPoolObject> PoolObjects = [];
}
