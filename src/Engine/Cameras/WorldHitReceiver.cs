using Engine.Pointing;
using Engine.Scenes;

namespace Engine.Cameras;

/// <summary>Lets pointers reach the colliders that the camera on the same object sees.</summary>
public sealed class WorldHitReceiver : Component, IHitReceiver
{
    private readonly List<RayHit> _hits = [];

    /// <summary>A bit for each layer that hears pointers, of those that the camera sees.</summary>
    public int EventMask { get; set; } = Layers.Usual;

    public bool IsOnScreen => false;
    public int Order => Get<Camera>()?.Order ?? 0;

    public void Collect(Vector2 point, List<PointerHit> hits)
    {
        if (Get<Camera>() is not { IsActiveAndEnabled: true } camera) return;
        _hits.Clear();
        Rays.CastAll(camera.ScreenToRay(point), _hits, camera.Far, EventMask & camera.CullingMask);
        foreach (var hit in _hits) hits.Add(new(hit.Collider.Object, hit.Point, hit.Distance));
    }

    protected internal override void OnEnabled() => Pointer.Receivers.Add(this);
    protected internal override void OnDisabled() => Pointer.Receivers.Remove(this);
}
