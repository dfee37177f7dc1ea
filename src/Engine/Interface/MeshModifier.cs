using Engine.Interface.Quads;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Changes the corners of the image beside it each time that is built. Derive from it to bend, shade or grey images.</summary>
public abstract class MeshModifier : Component
{
    public abstract void Modify(QuadMesh mesh);

    protected internal override void OnEnabled() => Changed();
    protected internal override void OnDisabled() => Changed();

    /// <summary>The image must be built anew.</summary>
    protected void Changed() => Object?.Get<Image>()?.Redraw();
}
