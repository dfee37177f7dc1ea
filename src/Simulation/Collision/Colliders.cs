using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using Engine.Logs;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>Knows what stands where. A probe is any shape; the mask says which layers it is held against.</summary>
public sealed class Colliders
{
    public const string WorldCollidersAssetName = "WorldColliders";

    /// <summary>One past the highest layer.</summary>
    private const int ColliderLayerCount = 256;

    // Worlds on several threads share it; the lists are only read.
    private static readonly ConcurrentDictionary<int, List<int>> SeparateLayerCache = new();

    public Quadtree<SandboxDataChildEntity> Tree { get; } = new();

    public void AddCollider(SandboxDataChildEntity entity, ColliderDataLayer mask) => Tree.InsertItem(entity, SeparateLayers(mask));

    /// <summary>Before the entity moves or changes its shape.</summary>
    public void RemoveCollider(SandboxDataChildEntity entity) => Tree.RemoveItem(entity);

    public bool Collides(ICollider? probe, ColliderDataLayer mask, List<SandboxDataChildEntity>? ignores) =>
        HasProbe(probe) && Tree.Collides(probe, SeparateLayers(mask), ignores);

    /// <summary>Looks at everything instead of the cells around the probe.</summary>
    public bool CollidesAll(ICollider? probe, ColliderDataLayer mask, List<SandboxDataChildEntity>? ignores) =>
        HasProbe(probe) && Tree.CollidesAll(probe, SeparateLayers(mask), ignores);

    public List<SandboxDataChildEntity> GetCollidedObjects(ICollider probe, ColliderDataLayer mask, List<SandboxDataChildEntity>? ignores) =>
        Without(ignores, Tree.GetItems(probe, SeparateLayers(mask)));

    public List<T> GetCollidedObjects<T>(ICollider probe, ColliderDataLayer mask) where T : SandboxDataChildEntity =>
        Tree.GetItems<T>(probe, SeparateLayers(mask));

    /// <summary>Looks at everything instead of the cells around the probe.</summary>
    public List<SandboxDataChildEntity> GetCollidedObjectsAll(ICollider probe, ColliderDataLayer mask, List<SandboxDataChildEntity>? ignores) =>
        Without(ignores, Tree.GetItemsAll(probe, SeparateLayers(mask)));

    public int CountCollidedObjects(ICollider probe, ColliderDataLayer mask) => Tree.CountItems(probe, SeparateLayers(mask));
    public int CountCollidedObjects<T>(ICollider probe, ColliderDataLayer mask) where T : SandboxDataChildEntity =>
        Tree.CountItems<T>(probe, SeparateLayers(mask));

    /// <summary>The single bits of a mask, the lowest first.</summary>
    public static List<int> SeparateLayers(ColliderDataLayer mask) => SeparateLayerCache.GetOrAdd((int)mask, static bits =>
    {
        List<int> layers = [];
        for (var bit = 1; bit < ColliderLayerCount; bit *= 2)
            if ((bits & bit) != 0) layers.Add(bit);
        return layers;
    });

    /// <summary>Files the outlines that bound where anything can be built.</summary>
    public static void SetupWorldColliders(SandboxData sandbox)
    {
        sandbox.ShapeColliders = ResourcesHelper.LoadAssetJson<List<Shape>>(WorldCollidersAssetName) ?? [];
        foreach (var shape in sandbox.ShapeColliders)
        {
            var carrier = new DummySandboxDataChildEntity { Collider = shape, Position = shape.Position };
            sandbox.Colliders.AddCollider(carrier, carrier.ColliderGetLayer());
        }
        if (sandbox.IsClient) Presenters.Roads.BordersLoaded(sandbox.ShapeColliders);
    }

    private static bool HasProbe([NotNullWhen(true)] ICollider? probe)
    {
        if (probe is null) Log.Warning("Collider was null when testing collisions!");
        return probe is not null;
    }

    private static List<SandboxDataChildEntity> Without(List<SandboxDataChildEntity>? ignores, List<SandboxDataChildEntity> found) =>
        ignores is null ? found : [.. found.Except(ignores)];
}
