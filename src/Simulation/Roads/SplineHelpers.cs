namespace Simulation.Roads;

/// <summary>Makes the curves that the road tool bends.</summary>
public static class SplineHelpers
{
    public static Spline Reset(int knotCount) => new(knotCount);

    /// <summary>A straight line with a knot in the middle.</summary>
    /// <param name="addHelpers">Two more knots there, for the player's road to bend at its ends.</param>
    public static Spline Reset(Vector3 start, Vector3 end, bool addHelpers)
    {
        var middle = (start + end) / 2;
        var spline = new Spline();
        spline.Knots.AddRange(addHelpers ? [start, middle, middle, middle, end] : [start, middle, end]);
        return spline;
    }

    public static Vector3 GetMiddlePos(Spline spline) => spline.Knots[spline.Knots.Count / 2];

    /// <summary>The middle of all knots becomes the place of the spline, and they lie around it.</summary>
    public static void MoveToLocal(Spline spline)
    {
        var center = spline.Knots.Aggregate((sum, knot) => sum + knot) / spline.Knots.Count;
        spline.SplinePosition = center;
        for (var i = 0; i < spline.Knots.Count; i++) spline.Knots[i] -= center;
    }
}
