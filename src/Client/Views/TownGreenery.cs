using Engine.Running;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Views;

/// <summary>Fills what a town's houses and roads leave free with trees, flowers, benches and parked cars. They are mere decoration: nothing ever asks for them.</summary>
public sealed class TownGreenery
{
    private const float First = 7.9f, Step = 2.35f, Border = 1, HouseBorder = 1.9f; // metres
    private const float HalfWidth = 3.2f, HalfDepth = 2.6f; // a plot
    private const float Growing = 0.25f; // seconds

    private const int FirstTallLevel = 5;

    private static readonly string[] Huts = ["hut1", "hut2", "hut3"], Tall = ["townhouse1", "townhouse2", "townhouse3"];
    private static readonly string[] Garden = ["shade", "flowers", "hedge", "tree", "bench", "shade", "flowers"], Street = ["car", "flowers", "lamp", "shade", "taxi", "tree"], Rim = ["tree", "hedge", "tree", "lamp"];

    private readonly List<(Vector3 Offset, float Border)> _taken = [];
    private SceneObject? _root;

    /// <summary>The same town with the same houses and roads always gets the same things.</summary>
    /// <param name="kind">The town's look, as in the names of its models.</param>
    /// <param name="radius">Where the town ends.</param>
    /// <param name="isFree">Tells whether no road runs within some metres of a place, as seen from the middle.</param>
    public void Plant(SceneObject town, string kind, int seed, int level, float radius, IReadOnlyList<SceneObject> houses, Func<Vector3, float, bool> isFree, bool animate)
    {
        _root?.Destroy();
        _root = new SceneObject("Greenery", town);
        _taken.Clear();
        var dice = new Dice(seed);
        var small = level < FirstTallLevel ? Huts : Tall;
        for (var away = radius - HouseBorder - 1; away > First + HouseBorder && _taken.Count <= level; away -= 1)
        {
            foreach (var offset in Spots(away))
            {
                if (_taken.Count > level) break;
                if (IsFree(offset, HouseBorder)) Place(offset, HouseBorder, small[_taken.Count % small.Length]);
            }
        }
        for (var away = radius - Border; away > First; away -= Step)
        {
            var things = away + Step > radius ? Rim : dice.Range(0, 2) == 0 ? Street : Garden;
            var next = 0;
            foreach (var offset in Spots(away))
            {
                next++;
                if (IsFree(offset, Border)) Place(offset, Border, things == Rim ? Rim[next % Rim.Length] : things[dice.Range(0, things.Length)]);
            }
        }

        bool IsFree(Vector3 offset, float border) => !IsTaken(offset, border) && !IsOnPlot(town.Position + offset, border, houses) && isFree(offset, border);

        void Place(Vector3 offset, float border, string name)
        {
            _taken.Add((offset, border));
            if (Templates.Load($"model/{kind}-{name}")?.Copy(town.Position + offset, Quaternion.Look(-offset), _root) is not { } thing || !animate) return;
            thing.LocalScale = Vector3.Zero;
            thing.ScaleTo(1, Growing).SetEase(Ease.InOutCubic).SetDelay(Growing + Dice.Shared.Range(0f, 1f));
        }
    }

    private static IEnumerable<Vector3> Spots(float away)
    {
        var count = (int)(away * MathF.Tau / Step);
        for (var i = 0; i < count; i++) yield return Quaternion.AngleAxis(360f * i / count, Vector3.Up) * Vector3.Right * away;
    }

    private static bool IsOnPlot(Vector3 place, float border, IReadOnlyList<SceneObject> houses)
    {
        foreach (var house in houses)
        {
            var way = place - house.Position;
            if (MathF.Abs(Vector3.Dot(way, house.Right)) < HalfWidth + border && MathF.Abs(Vector3.Dot(way, house.Forward)) < HalfDepth + border) return true;
        }
        return false;
    }

    private bool IsTaken(Vector3 offset, float border)
    {
        foreach (var (other, size) in _taken)
        {
            var apart = size + border + 0.25f;
            if ((other - offset).LengthSquared < apart * apart) return true;
        }
        return false;
    }
}
