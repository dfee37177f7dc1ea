/*
 * Files an entity under a second collision layer: it takes over the entity's collider when built,
 * answers with its own layer, and leads back through ObjectReference.
 */
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>Lends the shape of something to another layer.</summary>
public sealed class ColliderReferenceData : SandboxDataChildEntity
{
    public ColliderReferenceData(SandboxDataChildEntity entity, ColliderDataLayer layer)
    {
        (ObjectReference, Layer) = (entity, layer);
        Collider = entity.Collider;
    }

    public SandboxDataChildEntity ObjectReference { get; }
    public ColliderDataLayer Layer { get; }

    public override ColliderDataLayer ColliderGetLayer() => Layer;
}
