/*
 * Wraps any Component; the implicit conversions make a new wrapper and hand back its component.
 */
using Engine.Scenes;

namespace QELLib.Wrappers;

public sealed class FBehaviour(Component wrapped) : ComponentWrapper<Component>(wrapped)
{
    public static implicit operator FBehaviour(Component component) => new(component);
    public static implicit operator Component(FBehaviour wrapper) => wrapper._wrapped;
}
