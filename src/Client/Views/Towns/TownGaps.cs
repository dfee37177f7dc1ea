using Engine.Scenes;

namespace Client.Views.Towns;

/// <summary>The room that the plots and roads of a town leave, until something takes it.</summary>
/// <param name="middle">The middle of the town. All places are seen from there.</param>
/// <param name="houses">Each in the middle of its plot, its back to the middle of the town.</param>
/// <param name="isOffRoad">Tells whether no road comes as near to a place as this many metres.</param>
public sealed class TownGaps(Vector3 middle, IReadOnlyList<SceneObject> houses, Func<Vector3, float, bool> isOffRoad)
{
    private const float HalfWidth = 3.2f, HalfDepth = 2.6f, Alley = 0.25f; // metres

    private readonly List<(Vector3 Place, float Border)> _taken = [];

    public int Taken => _taken.Count;

    public bool TryTake(Vector3 place, float border)
    {
        if (IsTaken(place, border) || IsOnPlot(middle + place, border) || !isOffRoad(place, border)) return false;
        _taken.Add((place, border));
        return true;
    }

    private bool IsTaken(Vector3 place, float border)
    {
        foreach (var (other, size) in _taken)
        {
            var apart = size + border + Alley;
            if ((other - place).LengthSquared < apart * apart) return true;
        }
        return false;
    }

    private bool IsOnPlot(Vector3 place, float border)
    {
        foreach (var house in houses)
        {
            var way = place - house.Position;
            if (MathF.Abs(Vector3.Dot(way, house.Right)) < HalfWidth + border && MathF.Abs(Vector3.Dot(way, house.Forward)) < HalfDepth + border) return true;
        }
        return false;
    }
}
