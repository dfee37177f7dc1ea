/*
 * Turns a pixel into a ray and tests it against the graphics that the inherited walk passes to
 * Meet. Collect stores the pixel, rays and target list in fields that Accepts and Meet read during
 * the walk, so one instance can serve only one search at a time.
 */
using Engine.Pointing;
using Engine.Scenes;

namespace Engine.Interface.Quads;

/// <summary>Finds the graphics of a canvas under a pixel.</summary>
internal sealed class CanvasHits : CanvasWalk
{
    private Vector2 _pixel;
    private Ray _ray, _localRay;
    private UiCanvas _canvas = null!;
    private List<PointerHit> _hits = null!;

    /// <summary>Adds them topmost first.</summary>
    public void Collect(UiCanvas canvas, Vector2 pixel, List<PointerHit> hits)
    {
        if (!canvas.IsSeen) return;
        (_canvas, _pixel, _hits) = (canvas, pixel, hits);
        _ray = canvas.GetRay(pixel);
        _localRay = canvas.IsWorld ? ToLocal(_ray, canvas.Object) : _ray;
        // The list may already hold hits; only those added here are turned round, since the walk
        // runs from back to front.
        var first = hits.Count;
        Walk(canvas, new(Everywhere));
        hits.Reverse(first, hits.Count - first);
    }

    /// <summary>
    /// A refusing filter ends the whole branch, the object's own graphics included.
    /// </summary>
    protected override bool Accepts(SceneObject at)
    {
        var components = at.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is IHitFilter filter && components[i].Enabled && !filter.AcceptsHit(_pixel)) return false;
        return true;
    }

    protected override void Meet(Graphic graphic, in Pose pose, Rect rect, in Branch branch)
    {
        if (!branch.HasReceiver || !branch.BlocksHits || !graphic.TakesHits) return;

        var normal = Vector3.Cross(pose.X, pose.Y);
        var towards = Vector3.Dot(_localRay.Direction, normal);
        if (towards == 0) return;
        // Counted in lengths of the ray's direction, which scaling may have changed; negative
        // means behind its origin.
        var distance = Vector3.Dot(pose.Origin - _localRay.Origin, normal) / towards;
        if (distance < 0) return;
        var point = _localRay.At(distance);
        var way = point - pose.Origin;
        // Dividing by the squared length undoes the scale: with an axis of length 2, a point 6
        // away along it gives 6 * 2 / 4 = 3 units, comparable with the rectangle.
        Vector2 own = new(Vector3.Dot(way, pose.X) / pose.X.LengthSquared, Vector3.Dot(way, pose.Y) / pose.Y.LengthSquared);
        if (!rect.Contains(own) || !branch.Clip.Contains(point)) return;

        if (!_canvas.IsWorld) _hits.Add(new(graphic.Object, new(_pixel.X, _pixel.Y, 0)));
        else
        {
            var seen = _canvas.Object.ToWorld(point);
            _hits.Add(new(graphic.Object, seen, Vector3.Distance(_ray.Origin, seen)));
        }
    }

    private static Ray ToLocal(Ray ray, SceneObject at)
    {
        var origin = at.ToLocal(ray.Origin);
        // Subtracting two converted points leaves a pure direction, free of the object's position.
        return new(origin, at.ToLocal(ray.Origin + ray.Direction) - origin);
    }
}
