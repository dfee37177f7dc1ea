namespace Client.Cameras;

// The ends of a route, over its tray.
public sealed partial class PlayerView
{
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
        if (IsClear(source) && IsClear(destination)) return true;

        // near the lower edge of the picture, the same way looks longer than it will there
        var middle = (source + destination) / 2;
        var offset = Vector2.One / 2 - FreeView.ForRoute.Center;
        var shift = Object.Position - Rig.GetWorldPositionWithViewportOffset(middle, offset);
        var span = GetSpan(source + shift, destination + shift);
        span = new(MathF.Abs(span.X), MathF.Abs(span.Y));
        var growth = Math.Clamp(MathF.Max(span.X / FreeView.ForRoute.Width, span.Y / FreeView.ForRoute.Height),
            1, MathF.Max(1, Rig.MaxZoomInfo.Distance / Rig.CurrentDistance));
        if (span.X / growth > FreeView.WidestRoute.X || span.Y / growth > FreeView.WidestRoute.Y) return false;

        var effect = new CameraEffect { Target = Rig.GetWorldPositionWithViewportOffset(middle, offset * growth) };
        if (growth > 1) effect.Zoom = Maths.InverseLerp(Rig.MinZoomInfo.Distance, Rig.MaxZoomInfo.Distance, Rig.CurrentDistance * growth);
        Visit(effect);
        return true;

        bool IsClear(Vector3 end) => FreeView.ForRoute.Contains(Lens.WorldToViewport(end));
    }

    /// <summary>Shows the source in any case, and leans towards the destination so that that shows, too, if it fits.</summary>
    public void VisitSource(Vector3 source, Vector3 destination, CameraEffect effect)
    {
        var half = GetSpan(source, destination) / 2;
        var upwards = MathF.Abs(half.Y) <= MostLean.Y ? half.Y : MathF.CopySign(ShortLean, half.Y);
        var lean = new Vector2(Math.Clamp(half.X, -MostLean.X, MostLean.X), upwards);
        effect.Target = Rig.GetWorldPositionWithViewportOffset(source, FreeView.BelowPlaceOverTray + lean);
        Visit(effect);
    }

    private Vector2 GetSpan(Vector3 from, Vector3 to) => Lens.WorldToViewport(to) - Lens.WorldToViewport(from);
}
