using Engine.Scenes;
using Engine.Time;

namespace Art.Motion;

/// <summary>Turns its object evenly: sails, wheels, cranes.</summary>
public sealed class Turning : Component
{
    /// <summary>Degrees in a second about each of its own axes.</summary>
    public Engine.Values.Vector3 Speed { get; set; }

    protected override void OnFrame() => Object.LocalRotation *= Engine.Values.Quaternion.Euler(Speed * Clock.Delta);
}
