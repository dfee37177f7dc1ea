using Engine.Running;
using Engine.Scenes;
using Engine.Time;

namespace Engine.Pointing;

/// <summary>
/// Finds what a turn of the wheel is for. The cards of a list move away from under a pointer, and nothing between them may take it: then
/// whatever took the last turn keeps it, for a moment, and while the pointer rests where that last lay under it.
/// </summary>
internal static class WheelTaker
{
    private const double KeptSeconds = 0.5;

    private static (SceneObject? Thing, Vector2 Place, double End) _last;

    static WheelTaker() => Statics.AtReload(Forget);

    public static SceneObject? Find(PointerHit hit, Vector2 position)
    {
        var taker = Pointer.FindHandler<IWheel>(hit.Object);
        if (taker is not null) _last.Place = position;
        else if (!hit.IsInWorld && (Clock.UnscaledNow < _last.End || position == _last.Place)) taker = Pointer.FindHandler<IWheel>(_last.Thing);
        (_last.Thing, _last.End) = (taker, Clock.UnscaledNow + KeptSeconds);
        return taker;
    }

    /// <summary>After a click something else may lie over the list.</summary>
    public static void Forget() => _last = default;
}
