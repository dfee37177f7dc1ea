using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Where a widget is built: below an object, or below that of any component.</summary>
public readonly record struct Spot(SceneObject Object)
{
    public static implicit operator Spot(SceneObject thing) => new(thing);
    public static implicit operator Spot(Component component) => new(component.Object);
}
