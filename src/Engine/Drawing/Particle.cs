using Engine.Pictures;

namespace Engine.Drawing;

/// <summary>One spark, puff or leaf of a particle system, as it is now.</summary>
public struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;

    /// <summary>In seconds, as <see cref="Life"/>.</summary>
    public float Age;
    public float Life;
    public float Size;

    /// <summary>Degrees, and degrees in a second.</summary>
    public float Turn;
    public float Spin;

    /// <summary>Its own picture; none takes the system's.</summary>
    public Sprite? Sprite;

    public readonly float Share => Age / Life;
}
