using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>Shows a model, in more detail the nearer it is.</summary>
public sealed class ModelRenderer : Renderer
{
    [Optional] public Model? Model { get; set; }

    public override Bounds Bounds => Model is null ? new(Object.Position, Vector3.Zero) : ToWorld(Model.Bounds);
}
