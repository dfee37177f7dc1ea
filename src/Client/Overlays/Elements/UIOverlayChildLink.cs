using Engine.Interface;
using Engine.Scenes;

namespace Client.Overlays.Elements;

/// <summary>Draws some graphics of an overlay in another layer, while its layout still says where. Each lies in a wrapper of its own.</summary>
public abstract class UIOverlayChildLink : Component
{
    /// <summary>Takes the graphics. Other overlays may share it.</summary>
    public UiRect Target = null!;

    private readonly List<Link> _links = [];

    public abstract SceneObject[] GetChildren();

    public void AddChildLinks()
    {
        foreach (var graphic in GetChildren()) AddLink(graphic);
    }

    public void AddLink(SceneObject graphic)
    {
        var ghost = new SceneObject($"{graphic.Name} (Ghost)", graphic.Parent);
        ghost.Add<UiRect>().LocalPosition = Vector3.Zero;
        graphic.SetParent(Target.Object);
        _links.Add(new(graphic, ghost));
    }

    public void UpdateLinks()
    {
        foreach (var (graphic, ghost) in _links) graphic.Position = ghost.Position;
    }

    /// <summary>With the graphics, which nothing else would take out of their layer.</summary>
    public void Delete()
    {
        foreach (var link in _links) link.Target.Destroy();
        Object.Destroy();
    }

    private readonly record struct Link(SceneObject Target, SceneObject Source);
}
