using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>Finds things by their place on the map: each cell that holds too many of a layer is cut into four.</summary>
public sealed partial class Quadtree<T> where T : SandboxDataChildEntity
{
    private readonly HashSet<T> _allObjects = [];

    /// <summary>Covers all land that can be built on, at any height.</summary>
    public Branch Root { get; } = new(new(80, 130), size: 800, depth: 0, maxDepth: 10, maxItems: 10, height: 100_000);

    /// <summary>An item must leave the tree before it moves: it is found by where it stands.</summary>
    public void InsertItem(T item, List<int> layers)
    {
        if (_allObjects.Contains(item)) Logger.LogError(item, "is already in the tree");
        else if (item.Collider is NonCollider) Logger.LogError("unable to add non-collider on", item);
        else if (!Root.AABB.CollidesWith(item.Collider)) ReportOutside(item, "is outside root bounds");
        else
        {
            foreach (var layer in layers) Root.InsertItem(item, layer);
            _allObjects.Add(item);
        }
    }

    public void RemoveItem(T item)
    {
        if (!_allObjects.Remove(item)) return;
        if (!Root.AABB.CollidesWith(item.Collider.GetWorldPosition())) ReportOutside(item, "is outside the root bounds on remove");
        Root.RemoveItem(item);
    }

    public bool Collides(ICollider probe, List<int> layers, List<T>? ignores)
    {
        if (Root.AABB.CollidesWith(probe)) return Root.Collides(probe, layers, ignores);
        Logger.LogError($"{probe.GetType().Name}: Attempted to collide another collider outside of root.");
        return false;
    }

    public List<T> GetItems(ICollider probe, List<int> layers) => GetItems<T>(probe, layers);
    public List<T> GetItems(Vector3 point, float radius, List<int> layers) => GetItems(new Sphere(radius) { Position = point }, layers);

    public List<TT> GetItems<TT>(ICollider probe, List<int> layers) where TT : T
    {
        List<TT> found = [];
        GetItems(probe, layers, found);
        return found;
    }

    public void GetItems<TT>(ICollider probe, List<int> layers, ICollection<TT> found) where TT : T
    {
        if (Root.AABB.CollidesWith(probe)) Root.GetItems(probe, layers, found);
    }

    /// <summary>Looks at every item instead of the cells.</summary>
    public List<T> GetItemsAll(ICollider probe, List<int> layers) =>
        [.. _allObjects.Where(item => layers.Contains((int)item.ColliderGetLayer()) && probe.CollidesWith(item.Collider))];

    /// <summary>Looks at every item instead of the cells, and lets the item do the test.</summary>
    public bool CollidesAll(ICollider probe, List<int> layers, List<T>? ignores) =>
        _allObjects.Any(item => layers.Contains((int)item.ColliderGetLayer()) && ignores?.Contains(item) != true && item.Collider.CollidesWith(probe));

    public int CountItems(ICollider probe, List<int> layers) => CountItems<T>(probe, layers);
    public int CountItems<TT>(ICollider probe, List<int> layers) where TT : T => GetItems<TT>(probe, layers).Count;

    private static void ReportOutside(T item, string problem) =>
        Logger.LogError(item, problem, item.Position, item.Collider.GetType(), item.Collider.GetWorldPosition());
}
