namespace Engine.Drawing;

/// <param name="From">In the world, as <paramref name="To"/>.</param>
/// <param name="To">Where it ends.</param>
/// <param name="Color">How it is drawn.</param>
/// <param name="Duration">In seconds; 0 is one frame.</param>
/// <param name="DepthTest">Whether things in front hide it.</param>
public readonly record struct DebugLine(Vector3 From, Vector3 To, Color Color, float Duration, bool DepthTest);
