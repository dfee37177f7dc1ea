using Engine.Interface;
using Engine.Scenes;

namespace Client.Overlays.Indicators;

// Indicators that point the same way stand side by side, so that each can be seen and clicked.
[StepOrder(22)]
public sealed partial class IndicatorManager
{
    /// <summary>Canvas units from middle to middle.</summary>
    private const float Apart = 92;

    private readonly List<Vector2> _taken = [];

    protected override void OnAfterWorld()
    {
        if (!Canvas.Enabled) return;

        // the highest priority keeps its place
        _taken.Clear();
        for (var i = _elements.Count - 1; i >= 0; i--)
        {
            if (_elements[i].CurrentState != UIPointerElement.State.Active) continue;
            var place = FindFreePlace(_elements[i].Object.LocalPosition);
            _elements[i].Object.LocalPosition = place;
            _taken.Add(place);
        }
    }

    /// <summary>Along the edge, towards its middle, where there is room for all.</summary>
    private Vector2 FindFreePlace(Vector2 place)
    {
        var room = Get<UiRect>()!.Size;
        var isAtSide = MathF.Abs(place.X) / room.X > MathF.Abs(place.Y) / room.Y;
        var way = isAtSide ? new Vector2(0, place.Y > 0 ? -1 : 1) : new Vector2(place.X > 0 ? -1 : 1, 0);
        while (FindTaken(place) is { } other) place += way * (Vector2.Dot(other - place, way) + Apart + 1);
        return place;
    }

    private Vector2? FindTaken(Vector2 place)
    {
        foreach (var other in _taken)
            if (MathF.Abs(other.X - place.X) < Apart && MathF.Abs(other.Y - place.Y) < Apart) return other;
        return null;
    }
}
