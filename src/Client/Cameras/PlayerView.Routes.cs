using Client.Routes;

namespace Client.Cameras;

// The ends of a route, over its tray.
public sealed partial class PlayerView
{
    /// <summary>The part of the picture that tray and counters leave free, without room for the signs over a place.</summary>
    private static readonly Rect RoomForRoute = Rect.FromEdges(0.1f, 0.46f, 0.9f, 0.78f);

    /// <summary>Between two ends that are just both to be seen.</summary>
    private static readonly Vector2 WidestSpan = new(0.94f, 0.46f);

    private static readonly Vector2 MostLean = new(0.3f, 0.22f);

    /// <summary>The lean for a destination that can't be shown anyway: the source's tile stays clear of the counters and of Mira's hints.</summary>
    private const float ShortLean = 0.08f;

    /// <summary>Shows both ends, from farther away if need be. A view in which they are to be seen already stays as it is.</summary>
    /// <returns>Whether there is such a view.</returns>
    public bool TryVisit(Vector3 source, Vector3 destination)
    {
        // Mira speaks of the source
        if (IsGuided) return false;

        PauseReturn();
        if (RoomForRoute.Contains(Lens.WorldToViewport(source)) && RoomForRoute.Contains(Lens.WorldToViewport(destination))) return true;

        // near the lower edge of the picture, the same way looks longer than it will there
        var middle = (source + destination) / 2;
        var offset = Vector2.One / 2 - RoomForRoute.Center;
        var shift = Object.Position - Rig.GetWorldPositionWithViewportOffset(middle, offset);
        var span = GetSpan(source + shift, destination + shift);
        span = new(MathF.Abs(span.X), MathF.Abs(span.Y));
        var growth = Math.Clamp(MathF.Max(span.X / RoomForRoute.Width, span.Y / RoomForRoute.Height),
            1, MathF.Max(1, Rig.MaxZoomInfo.Distance / Rig.CurrentDistance));
        if (span.X / growth > WidestSpan.X || span.Y / growth > WidestSpan.Y) return false;

        var effect = new CameraEffect { Target = Rig.GetWorldPositionWithViewportOffset(middle, offset * growth) };
        if (growth > 1) effect.Zoom = Maths.InverseLerp(Rig.MinZoomInfo.Distance, Rig.MaxZoomInfo.Distance, Rig.CurrentDistance * growth);
        Visit(effect);
        return true;
    }

    /// <summary>Shows the source in any case, and leans towards the destination so that that shows, too, if it fits.</summary>
    public void VisitSource(Vector3 source, Vector3 destination, CameraEffect effect)
    {
        var half = GetSpan(source, destination) / 2;
        var upwards = MathF.Abs(half.Y) <= MostLean.Y ? half.Y : MathF.CopySign(ShortLean, half.Y);
        var lean = new Vector2(Math.Clamp(half.X, -MostLean.X, MostLean.X), upwards);
        effect.Target = Rig.GetWorldPositionWithViewportOffset(source, UIRouteCreatorPanel.AvoidUIOverlapOffset + lean);
        Visit(effect);
    }

    private Vector2 GetSpan(Vector3 from, Vector3 to) => Lens.WorldToViewport(to) - Lens.WorldToViewport(from);
}
