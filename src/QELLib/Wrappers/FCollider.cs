/*
 * Wraps a Collider, converting implicitly both ways, with a new wrapper for each conversion.
 */
using Engine.Cameras;

namespace QELLib.Wrappers;

public sealed class FCollider(Collider wrapped) : ComponentWrapper<Collider>(wrapped)
{
    public static implicit operator FCollider(Collider component) => new(component);
    public static implicit operator Collider(FCollider wrapper) => wrapper._wrapped;
}
