/*
 * Wraps a Renderer, so that either can be passed where the other is expected.
 */
using Engine.Drawing;

namespace QELLib.Wrappers;

public sealed class FRenderer(Renderer wrapped) : ComponentWrapper<Renderer>(wrapped)
{
    public static implicit operator FRenderer(Renderer component) => new(component);
    public static implicit operator Renderer(FRenderer wrapper) => wrapper._wrapped;
}
