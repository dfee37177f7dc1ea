using Simulation.Model;

namespace Simulation.Roads;

/// <summary>The geometry of roads.</summary>
public static partial class RoadHelpers
{
    /// <summary>Samples along a spline, for so many per unit of length.</summary>
    public static int GetResolution(Spline spline, float factor)
    {
        var samples = (int)MathF.Ceiling(spline.Length * factor);
        return samples != 0 && spline.Knots.Count > 1 ? samples * (spline.Knots.Count - 1) : 2;
    }

    /// <summary>The outline of a road, as pairs of points along it.</summary>
    public static List<Vector2> SimplifySpline(Spline spline, int wantedResolution, float angle, float width, float offset) => [];

    /// <summary>The nearest road within a radius, clear of what already stands on it.</summary>
    public static RoadConnection? RoadSnapping(SandboxData sandbox, List<SandboxDataChildEntity>? ignoreCollisionWith, Vector3 point, float squaredRadius) =>
        throw new NotSupportedException("Nothing sticks to roads yet");
}
