using Art.Modelling;
using Engine.Scenes;

namespace Art.Models.Buildings;

/// <summary>A part that doesn't stand still.</summary>
/// <param name="Name">Parts of one name look alike and are drawn together.</param>
/// <param name="At">As the building was drawn: x to the right, z towards the road.</param>
/// <param name="Heading">About the upright axis, in radians.</param>
/// <param name="Start">Gives the scene object the component that moves it.</param>
public sealed record MovingPart(string Name, Func<Shape> Make, Vector3 At, float Heading, Action<SceneObject> Start)
{
    /// <summary>The component shows something itself; the shape is only for pictures.</summary>
    public bool ShowsItself { get; init; }
}
