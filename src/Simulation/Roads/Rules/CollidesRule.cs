using Simulation.Collision;

namespace Simulation.Roads.Rules;

/// <summary>Nothing may stand in the way but trees. What lies within the nodes at both ends doesn't count.</summary>
public sealed class CollidesRule : RoadRule
{
    private const ColliderDataLayer Obstacles = ColliderDataLayer.Everything & ~ColliderDataLayer.Foliage;

    public override ModifyResult ActRule(RoadDraft road)
    {
        road.Collider.Recalculate(road.Start.Target?.GetColliderSize() ?? 0, road.End.Target?.GetColliderSize() ?? 0);
        foreach (var entity in road.Sandbox.Colliders.GetCollidedObjectsAll(road.Collider, Obstacles, null))
        {
            if (entity is RoadData) road.Status |= BuildStatus.CollisionAnotherRoad;
            road.Collisions[entity] = entity.ColliderGetLayer();
        }
        return road.Collisions.Count == 0 ? ModifyResult.Ok : Forbid(road, BuildStatus.CollisionSomething);
    }
}
