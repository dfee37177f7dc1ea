using Engine.Cameras;
using Engine.Running;
using Engine.Time;

namespace Client.Overlays;

/// <summary>How far the icons of a place have stepped aside on the screen, so that no key lies over them.</summary>
public sealed class Sidestep
{
    private const float SecondsToHalf = 0.06f, Gap = 4;

    /// <summary>Of the screen's height. A place that lies deeper under the keys is one that the player moves into sight himself.</summary>
    private const float Longest = 0.2f;

    private Vector2 _goal, _home;

    /// <summary>In pixels.</summary>
    public Vector2 Way { get; private set; }

    /// <summary>
    /// Chooses where to go. Icons that can be seen stay until the map moves, even when the keys have left: the player may be aiming at one.
    /// </summary>
    /// <param name="icons">Where they are now, in pixels.</param>
    public void Choose(Rect icons, List<Rect> keys)
    {
        var home = Move(icons, -Way);
        var hasMoved = Vector2.Distance(home.Center, _home) > 1;
        if (!hasMoved && IsClear(Move(home, _goal), keys)) return;

        var isInPicture = new Rect(0, 0, Screen.Size.X, Screen.Size.Y).Contains(home.Center);
        (_home, _goal) = (home.Center, isInPicture ? FindWayOut(home, keys, Longest * Screen.Size.Y) : Vector2.Zero);
    }

    /// <summary>The icons have gone, and what is left belongs to the place.</summary>
    public void End() => (_home, _goal) = (Vector2.Zero, Vector2.Zero);

    /// <summary>Goes a little further, once in each frame.</summary>
    /// <returns>False while the icons are where they belong.</returns>
    public bool Advance()
    {
        if (Way == _goal) return _goal != Vector2.Zero;

        Way = Vector2.Lerp(_goal, Way, MathF.Pow(0.5f, Clock.UnscaledDelta / SecondsToHalf));
        if (Vector2.Distance(Way, _goal) < 0.5f) Way = _goal;
        return true;
    }

    /// <summary>A way on the screen, in metres for something that stands at a place.</summary>
    public static Vector3 ToWorld(Vector2 way, Camera? camera, Vector3 place)
    {
        if (camera is null || way == Vector2.Zero) return Vector3.Zero;

        var (right, up) = (camera.Object.Right, camera.Object.Up);
        var pixelsPerMetre = (camera.WorldToScreen(place + right) - camera.WorldToScreen(place)).X;
        return (right * way.X + up * way.Y) / pixelsPerMetre;
    }

    /// <summary>The shortest way to where none of the keys covers the icons; none if that is too far.</summary>
    /// <param name="longest">In pixels.</param>
    public static Vector2 FindWayOut(Rect icons, List<Rect> keys, float longest)
    {
        var picture = new Rect(0, 0, Screen.Size.X, Screen.Size.Y);
        if (IsClear(icons, keys) && picture.Contains(icons.Center)) return Vector2.Zero;

        List<float> across = [0], along = [0];
        foreach (var key in keys)
        {
            across.AddRange([key.XMax + Gap - icons.XMin, key.XMin - Gap - icons.XMax]);
            along.AddRange([key.YMax + Gap - icons.YMin, key.YMin - Gap - icons.YMax]);
        }
        var (best, length) = (Vector2.Zero, longest);
        foreach (var x in across)
            foreach (var y in along)
            {
                var way = new Vector2(x, y);
                var there = Move(icons, way);
                if (way.Length < length && picture.Contains(there.Center) && IsClear(there, keys)) (best, length) = (way, way.Length);
            }
        return best;
    }

    private static bool IsClear(Rect icons, List<Rect> keys) => !keys.Exists(key => key.Overlaps(icons));
    private static Rect Move(Rect place, Vector2 way) => new(place.X + way.X, place.Y + way.Y, place.Width, place.Height);
}
