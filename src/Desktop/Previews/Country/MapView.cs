/*
 * Keeps a camera aimed at a target on the plane y = 0, from a direction that doesn't change. A
 * drag shifts the target at once and feeds the glide, while the wheel only sets a wanted distance;
 * the frame step then spends both over time. Each change of target or distance ends in Place, so
 * Camera must be set before the component starts.
 */
using Engine.Cameras;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;
using Plane = Engine.Values.Plane;

namespace Desktop.Previews.Country;

/// <summary>The slanted view onto the country: a drag holds the place under the pointer, the wheel zooms towards it, and both end softly.</summary>
internal sealed class MapView : Component, IDragBegin, IDrag, IDragEnd, IWheel
{
    private const float Turn = 0.3f, Tilt = 0.82f, Closest = 45, Farthest = 240, Smoothness = 0.09f; // seconds

    private static readonly Plane Ground = new(Engine.Values.Vector3.Up, 0);

    private Vector3 _target, _glide;
    private float _distance = 178, _wantedDistance = 178;
    private Engine.Values.Vector2 _zoomAt;
    private bool _isHeld;

    public Camera Camera { get; set; } = null!;

    public void OnDragBegin(PointerEvent e) => _isHeld = true;

    public void OnDrag(PointerEvent e)
    {
        // Both pixels are cast with the same camera, so the difference is the way that brings the
        // earlier place back under the pointer.
        var step = Under(e.Position - e.Delta) - Under(e.Position);
        Shift(step);
        if (Clock.UnscaledDelta > 0) _glide = Vector3.Lerp(_glide, step / Clock.UnscaledDelta, 0.4f);
    }

    public void OnDragEnd(PointerEvent e) => _isHeld = false;

    public void OnWheel(PointerEvent e)
    {
        // Multiplying makes a step the same share of any distance: one step of 1 takes 178 to
        // about 157.
        _wantedDistance = Math.Clamp(_wantedDistance * MathF.Pow(0.88f, e.Wheel.Y), Closest, Farthest);
        _zoomAt = e.Position;
    }

    protected override void OnStart() => Place();

    protected override void OnFrame()
    {
        float rest = MathF.Exp(-Clock.UnscaledDelta / Smoothness);
        if (!_isHeld && _glide.LengthSquared() > 0.01f) Shift(_glide * Clock.UnscaledDelta);
        // While held, the glide shrinks with each frame, so a pointer that rests before it lets go
        // leaves little of it. Once free, the root doubles the fading time from 0.09 to 0.18
        // seconds.
        _glide *= _isHeld ? 0.9f : MathF.Sqrt(rest);

        if (MathF.Abs(_wantedDistance - _distance) < 0.01f) return;
        // Measured before the distance changes and again after it: the difference moves the target
        // so that this place stays under the pointer, unless the clamp in Shift stops it.
        var place = Under(_zoomAt);
        _distance = _wantedDistance + (_distance - _wantedDistance) * rest;
        Place();
        Shift(place - Under(_zoomAt));
    }

    private Vector3 Under(Engine.Values.Vector2 pixel)
    {
        var ray = Camera.ScreenToRay(pixel);
        return Ground.Raycast(ray, out float distance) ? ray.At(distance) : _target;
    }

    private void Shift(Vector3 way)
    {
        _target = Vector3.Clamp(_target + way, new(-45, 0, -30), new(45, 0, 40));
        Place();
    }

    private void Place()
    {
        // The squares of the three parts add up to 1, so _distance is the true distance from the
        // target.
        var back = new Vector3(MathF.Cos(Tilt) * MathF.Sin(Turn), MathF.Sin(Tilt), -MathF.Cos(Tilt) * MathF.Cos(Turn));
        Camera.Object.Position = _target + back * _distance;
        Camera.Object.LookAt(_target);
    }
}
