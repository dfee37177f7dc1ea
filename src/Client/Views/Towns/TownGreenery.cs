using Engine.Scenes;
using Engine.Tweening;

namespace Client.Views.Towns;

/// <summary>
/// Fills the gaps of a town with narrow houses, trees, flowers, benches and parked cars.
/// They are mere decoration: nothing ever asks for them.
/// </summary>
public sealed class TownGreenery
{
    private const float Roundabout = 7.9f, Step = 2.35f, Border = 1, HouseBorder = 1.9f; // metres
    private const float Growing = 0.25f; // seconds
    private const int FirstTallLevel = 5;

    private static readonly string[] Huts = ["hut1", "hut2", "hut3"], Tall = ["townhouse1", "townhouse2", "townhouse3"];
    private static readonly string[] Garden = ["shade", "flowers", "hedge", "tree", "bench", "shade", "flowers"],
        Street = ["car", "flowers", "lamp", "shade", "taxi", "tree"];
    private static readonly string[] Rim = ["tree", "hedge", "tree", "lamp"];

    private SceneObject? _root;

    /// <summary>The same town with the same gaps always gets the same things.</summary>
    /// <param name="kind">The town's look, as in the names of its models.</param>
    /// <param name="radius">Where the town ends.</param>
    public void Plant(SceneObject town, string kind, int seed, int level, float radius, TownGaps gaps, bool animate)
    {
        _root?.Destroy();
        _root = new SceneObject("Greenery", town);
        foreach (var (name, place) in BuildNarrowHouses(level, radius, gaps).Concat(LayGardens(new(seed), radius, gaps)))
        {
            if (Templates.Load($"model/{kind}-{name}")?.Copy(town.Position + place, Quaternion.Look(-place), _root) is not { } thing || !animate) continue;
            thing.LocalScale = Vector3.Zero;
            thing.ScaleTo(1, Growing).SetEase(Ease.InOutCubic).SetDelay(Growing + Dice.Shared.Range(0f, 1f));
        }
    }

    /// <summary>Where a road leaves no room for a plot. There are more at each level.</summary>
    private static IEnumerable<(string Name, Vector3 Place)> BuildNarrowHouses(int level, float radius, TownGaps gaps)
    {
        var houses = level < FirstTallLevel ? Huts : Tall;
        var count = level + 3;
        for (var away = radius - HouseBorder - 1; away > Roundabout + HouseBorder; away--)
            foreach (var place in Ring(away))
            {
                if (gaps.Taken == count) yield break;
                if (gaps.TryTake(place, HouseBorder)) yield return (houses[gaps.Taken % houses.Length], place);
            }
    }

    private static IEnumerable<(string Name, Vector3 Place)> LayGardens(Dice dice, float radius, TownGaps gaps)
    {
        // trees and lamps take turns along the rim
        var next = 0;
        foreach (var place in Ring(radius - Border))
            if (gaps.TryTake(place, Border)) yield return (Rim[next++ % Rim.Length], place);

        for (var away = radius - Border - Step; away > Roundabout; away -= Step)
        {
            var things = dice.Range(0, 2) == 0 ? Street : Garden;
            foreach (var place in Ring(away))
                if (gaps.TryTake(place, Border)) yield return (things[dice.Range(0, things.Length)], place);
        }
    }

    private static IEnumerable<Vector3> Ring(float away)
    {
        var count = (int)(away * MathF.Tau / Step);
        for (var i = 0; i < count; i++) yield return Quaternion.AngleAxis(360f * i / count, Vector3.Up) * Vector3.Right * away;
    }
}
