using QELLib.Geometry;
using QELLib.Json;

namespace Bench;

/// <summary>Work that both ends do all the time: ask roads for places, and turn records into text and back.</summary>
public static class CoreLibrary
{
    private const int Roads = 1000;

    /// <summary>Each runs the same amount of work whenever it is called.</summary>
    public static IEnumerable<(string Name, Action Run)> Benches()
    {
        var roads = Enumerable.Range(0, Roads).Select(CreateRoad).ToList();
        var text = JSON.To(roads);

        yield return ("100,000 points of roads", () => AskForPoints(roads, 100_000));
        yield return ("1,000 roads computed anew", () => roads.ForEach(road => road.Recompute()));
        yield return ("1,000 nearest places on roads", () => roads.ForEach(road => road.GetClosestPoint(new(50, 0, 10))));
        yield return ($"{text.Length / 1000:N0} kB of roads to JSON", () => JSON.To(roads));
        yield return ($"{text.Length / 1000:N0} kB of roads from JSON", () => JSON.From<List<Spline>>(text));
    }

    /// <summary>The questions that a vehicle asks its road in each step.</summary>
    public static Action AskingForPoints()
    {
        var road = CreateRoad(1);
        return () =>
        {
            road.GetWorldPoint(0.3f);
            road.GetDirection(0.3f);
            road.GetClosestPoint(new(50, 0, 10));
        };
    }

    private static void AskForPoints(List<Spline> roads, int count)
    {
        for (var i = 0; i < count; i++) roads[i % Roads].GetPoint(i / (float)count, out _);
    }

    private static Spline CreateRoad(int number)
    {
        var dice = new Dice(number);
        var road = new Spline();
        for (var i = 0; i < 5; i++) road.Knots.Add(new(i * 20 + dice.Range(0f, 5), 0, dice.Range(0f, 20)));
        road.Recompute();
        return road;
    }
}
