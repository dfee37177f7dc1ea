namespace Simulation.Roads.Rules;

/// <summary>The faults of a road that the player shapes.</summary>
[Flags]
public enum BuildStatus
{
    None = 0,
    CollisionSomething = 1,
    CollisionAnotherRoad = 2,
    ConnectionSameRoad = 4,
    InvalidAngle = 8,
    ConnectionsExceeded = 16,
    NoConnection = 32,
    SelfOverlap = 64,
    TooShort = 128,

    /// <summary>Only one end leads somewhere. The road can be built.</summary>
    ConnectionMissOther = 256,

    ControlPointsTooClose = 512,

    /// <summary>With any of these the road can't be built.</summary>
    Forbidden = 767,
}
