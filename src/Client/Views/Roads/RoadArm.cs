using Simulation.Model.Entities;
using Simulation.Roads;

namespace Client.Views.Roads;

/// <summary>A way that leads off from a place where roads meet.</summary>
/// <param name="Follow">Where its middle is after so many metres.</param>
/// <param name="Length">Metres to its other end.</param>
/// <param name="Width">With its verges.</param>
internal sealed record RoadArm(Func<float, Vector2> Follow, float Length, float Width)
{
    private const float Shortest = 1, Glance = 0.8f; // metres

    /// <summary>A road that passes through has two. They are ordered counter-clockwise.</summary>
    public static List<RoadArm> Of(SandboxDataChildNode node, RoadArm? another = null)
    {
        List<RoadArm> arms = another is null ? [] : [another];
        foreach (var connection in node.RoadConnections)
            if (connection.Road.IsVisible) arms.AddRange([Along(connection, 1), Along(connection, -1)]);
        return [.. arms.Where(arm => arm.Length > Shortest).OrderBy(arm => arm.Heading)];
    }

    /// <summary>No road covers it: it is paved to its end.</summary>
    public bool IsBare { get; init; }

    /// <summary>Radians, counter-clockwise from x.</summary>
    public float Heading => MathF.Atan2(WayAt(0).Y, WayAt(0).X);

    public Vector2 WayAt(float metres)
    {
        var from = MathF.Min(metres, Length - Glance);
        return (Follow(from + Glance) - Follow(from)).Normalized;
    }

    /// <param name="metres">Along it.</param>
    /// <param name="share">The share of its width, to the left; to the right if negative.</param>
    public Vector2 Beside(float metres, float share)
    {
        var way = WayAt(metres);
        return Follow(metres) + new Vector2(-way.Y, way.X) * (Width * share);
    }

    private static RoadArm Along(RoadConnection connection, int direction)
    {
        var road = connection.Road;
        var length = direction > 0 ? road.RoadPositionToMilepost(1) - connection.Milepost : connection.Milepost;
        return new(Follow, length, RoadSpline.GetWholeWidth(road));

        Vector2 Follow(float metres)
        {
            var place = road.GetWorldPoint(road.MilepostToRoadPosition(connection.Milepost + metres * direction));
            return (road.ClientScript?.GetDrawnPoint(place) ?? place).XZ();
        }
    }
}
