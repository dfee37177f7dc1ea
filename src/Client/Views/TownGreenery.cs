using Engine.Running;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Views;

/// <summary>Fills what a town's houses and roads leave free with trees, flowers, benches and parked cars. They are mere decoration: nothing ever asks for them.</summary>
public sealed class TownGreenery
{
    private const float First = 7.9f, Step = 2.35f, Apart = 2.25f, Border = 1; // metres
    private const float HalfWidth = 3.2f, HalfDepth = 2.6f; // a plot
    private const float Growing = 0.25f; // seconds

    private static readonly string[] Garden = ["shade", "flowers", "hedge", "tree", "bench", "shade", "flowers"], Street = ["car", "flowers", "lamp", "shade", "taxi", "tree"], Rim = ["tree", "hedge", "tree", "lamp"];

    private readonly List<Vector3> _taken = [];
    private SceneObject? _root;

    /// <summary>The same town with the same houses and roads always gets the same things.</summary>
    /// <param name="kind">The town's look, as in the names of its models.</param>
    /// <param name="radius">Where the town ends.</param>
    /// <param name="isFree">Tells whether no road runs there, as seen from the middle.</param>
    public void Plant(SceneObject town, string kind, int seed, float radius, IReadOnlyList<SceneObject> houses, Func<Vector3, bool> isFree, bool animate)
    {
        _root?.Destroy();
        _root = new SceneObject("Greenery", town);
        _taken.Clear();
        var dice = new Dice(seed);
        for (var away = radius - Border; away > First; away -= Step)
        {
            var things = away + Step > radius ? Rim : dice.Range(0, 2) == 0 ? Street : Garden;
            var spots = (int)(away * MathF.Tau / Step);
            for (var i = 0; i < spots; i++)
            {
                var offset = Quaternion.AngleAxis(360f * i / spots, Vector3.Up) * Vector3.Right * away;
                if (IsTaken(offset) || IsOnPlot(town.Position + offset, houses) || !isFree(offset)) continue;
                _taken.Add(offset);
                var name = things == Rim ? Rim[i % Rim.Length] : things[dice.Range(0, things.Length)];
                Place(town.Position, offset, $"model/{kind}-{name}", animate);
            }
        }
    }

    private static bool IsOnPlot(Vector3 place, IReadOnlyList<SceneObject> houses)
    {
        foreach (var house in houses)
        {
            var way = place - house.Position;
            if (MathF.Abs(Vector3.Dot(way, house.Right)) < HalfWidth + Border && MathF.Abs(Vector3.Dot(way, house.Forward)) < HalfDepth + Border) return true;
        }
        return false;
    }

    private bool IsTaken(Vector3 offset)
    {
        foreach (var other in _taken)
            if ((other - offset).LengthSquared < Apart * Apart) return true;
        return false;
    }

    private void Place(Vector3 middle, Vector3 offset, string model, bool animate)
    {
        if (Templates.Load(model)?.Copy(middle + offset, Quaternion.Look(-offset), _root) is not { } thing || !animate) return;
        thing.LocalScale = Vector3.Zero;
        thing.ScaleTo(1, Growing).SetEase(Ease.InOutCubic).SetDelay(Growing + Dice.Shared.Range(0f, 1f));
    }
}
