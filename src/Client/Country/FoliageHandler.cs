/*
 * Turns the scene's tree colliders into FoliageEntity objects among the colliders of the client's
 * sandbox. Init needs SandboxData.Client to be there, since AddFoliage passes over trees without
 * it. A tree with a supported collider gets a shape, is tested against what is built, and is then
 * either registered or destroyed. Clear later finds the registered ones by their layer.
 */
using Engine.Cameras;
using Engine.Logs;
using Engine.Scenes;
using Simulation.Collision;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Client.Country;

/// <summary>Tells the world where trees stand, so that roads and buildings can clear them away.</summary>
public sealed class FoliageHandler : SceneSingleton<FoliageHandler>
{
    /// <summary>Found below this object when nobody has set them.</summary>
    public Collider[] Foliage = [];

    /// <summary>Whatever stands where something has been built already disappears at once.</summary>
    public void Init()
    {
        if (Foliage.Length == 0) Foliage = [.. Object.GetBelow<Collider>()];
        foreach (var tree in Foliage) AddFoliage(tree);
    }

    /// <summary>Removes what grows where something new stands.</summary>
    public static void Clear(SandboxDataChildEntity newcomer)
    {
        foreach (var tree in newcomer.Sandbox.Colliders.GetCollidedObjects<FoliageEntity>(newcomer.Collider, ColliderDataLayer.Foliage))
            tree.Obliviate(animated: true);
    }

    private static void AddFoliage(Collider tree)
    {
        if (!tree.IsAlive() || SandboxData.Client is not { } sandbox) return;
        var entity = new FoliageEntity { Position = tree.Object.Position };
        if (ShapeOf(tree, entity) is not { } shape)
        {
            Log.Warning($"No foliage supported collider for game object: {tree.Object.Name} collider type: {tree.GetType().Name}", tree);
            return;
        }

        tree.Enabled = false;
        (entity.Collider, entity.ClientSceneObject) = (shape, tree.Object);
        // Tested before it is registered. The scene object has to be set by now, or
        // DeactivateAndDestroy would leave the tree standing.
        if (sandbox.Colliders.Collides(shape, ColliderDataLayer.SandboxEntities, null))
        {
            entity.DeactivateAndDestroy();
            return;
        }
        tree.Object.SetActive(true);
        sandbox.Colliders.AddCollider(entity, entity.ColliderGetLayer());
    }

    private static ICollider? ShapeOf(Collider tree, FoliageEntity entity)
    {
        var scale = tree.Object.Scale;
        switch (tree)
        {
            case SphereCollider round:
                // A sphere stays round, so the largest scale counts, whatever its sign: radius 0.5
                // at scale (1, -2, 1.5) gives 1.
                return new Sphere(round.Radius * MathF.Max(MathF.Abs(scale.X), MathF.Max(MathF.Abs(scale.Y), MathF.Abs(scale.Z))), entity);
            case BoxCollider box:
                // CreateFrom is handed the rotation but no scale, so the box takes it on first:
                // size 2 at scale 1.5 becomes 3.
                box.Size = Vector3.Scale(box.Size, scale);
                return OBB.CreateFrom(box, tree.Object.Rotation, entity);
            default:
                return null;
        }
    }
}
