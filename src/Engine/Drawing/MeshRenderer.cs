using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>Shows one mesh, the same near and far: roads, rings, strips and whatever else the game builds itself.</summary>
public sealed class MeshRenderer : Renderer
{
    /// <summary>Others may share it. None shows nothing.</summary>
    [Optional] public Mesh? Mesh { get; set; }

    public override Bounds Bounds => Mesh is null ? new(Object.Position, Vector3.Zero) : ToWorld(Mesh.Bounds);
}
