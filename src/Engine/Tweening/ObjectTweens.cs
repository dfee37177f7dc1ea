using Engine.Scenes;

namespace Engine.Tweening;

/// <summary>Moves, turns and grows scene objects over time.</summary>
public static class ObjectTweens
{
    public static Tween MoveTo(this SceneObject target, Vector3 place, float seconds) =>
        Tweens.To(target, static o => o.Position, static (o, value) => o.Position = value, place, seconds);

    public static Tween LocalMoveTo(this SceneObject target, Vector3 place, float seconds) =>
        Tweens.To(target, static o => o.LocalPosition, static (o, value) => o.LocalPosition = value, place, seconds);

    public static Tween LocalMoveXTo(this SceneObject target, float x, float seconds) =>
        Tweens.To(target, static o => o.LocalPosition.X, static (o, value) => o.LocalPosition = o.LocalPosition with { X = value }, x, seconds);

    public static Tween LocalMoveYTo(this SceneObject target, float y, float seconds) =>
        Tweens.To(target, static o => o.LocalPosition.Y, static (o, value) => o.LocalPosition = o.LocalPosition with { Y = value }, y, seconds);

    public static Tween LocalMoveZTo(this SceneObject target, float z, float seconds) =>
        Tweens.To(target, static o => o.LocalPosition.Z, static (o, value) => o.LocalPosition = o.LocalPosition with { Z = value }, z, seconds);

    /// <summary>Along a path, at an even speed. The way to its first point belongs to it.</summary>
    public static Tween MoveAlong(this SceneObject target, IReadOnlyList<Vector3> points, float seconds, PathShape shape = PathShape.Smooth) =>
        Along(target, static o => o.Position, static (o, value) => o.Position = value, points, seconds, shape);

    /// <summary>To Euler degrees, by the shortest way.</summary>
    public static Tween RotateTo(this SceneObject target, Vector3 degrees, float seconds) =>
        Tweens.To(target, static o => o.Rotation, static (o, value) => o.Rotation = value, Quaternion.Euler(degrees), seconds);

    public static Tween LocalRotateTo(this SceneObject target, Vector3 degrees, float seconds) =>
        Tweens.To(target, static o => o.LocalRotation, static (o, value) => o.LocalRotation = value, Quaternion.Euler(degrees), seconds);

    public static Tween ScaleTo(this SceneObject target, float scale, float seconds) => target.ScaleTo(Vector3.One * scale, seconds);

    public static Tween ScaleTo(this SceneObject target, Vector3 scale, float seconds) =>
        Tweens.To(target, static o => o.LocalScale, static (o, value) => o.LocalScale = value, scale, seconds);

    /// <summary>Springs out and back like something elastic that was hit.</summary>
    /// <param name="target">To punch.</param>
    /// <param name="strength">The farthest that it gets beyond its own size.</param>
    /// <param name="seconds">Until it is at rest again.</param>
    /// <param name="vibrato">Swings in a second.</param>
    /// <param name="elasticity">How far it swings to the other side, from not at all (0) to as far (1).</param>
    public static Tween PunchScale(this SceneObject target, Vector3 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
        AboutScale(target, seconds, Swings.Punch(strength, Swings.Count(vibrato, seconds), elasticity));

    /// <param name="target">To shake.</param>
    /// <param name="strength">The farthest that it gets.</param>
    /// <param name="seconds">Until it is at rest again.</param>
    /// <param name="vibrato">Swings in a second.</param>
    /// <param name="randomness">The degrees by which each swing may miss the way back.</param>
    /// <param name="fadeOut">Weaker towards the end.</param>
    public static Tween ShakePosition(this SceneObject target, Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true) =>
        About(target, static o => o.LocalPosition, static (o, value) => o.LocalPosition = value, seconds,
            Swings.Shake(strength, Swings.Count(vibrato, seconds), randomness, fadeOut));

    /// <inheritdoc cref="ShakePosition"/>
    public static Tween ShakeScale(this SceneObject target, Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true) =>
        AboutScale(target, seconds, Swings.Shake(strength, Swings.Count(vibrato, seconds), randomness, fadeOut));

    /// <summary>Gets to a place in some leaps.</summary>
    public static Tween JumpTo(this SceneObject target, Vector3 place, float height, int jumps, float seconds) =>
        new OffsetTween<SceneObject>(target, static o => o.Position, static (o, value) => o.Position = value, place, seconds, Swings.Jump(height, jumps))
            .SetEase(Ease.Linear);

    private static Tween AboutScale(SceneObject target, float seconds, Func<float, Vector3> offset) =>
        About(target, static o => o.LocalScale, static (o, value) => o.LocalScale = value, seconds, offset);

    private static Tween About(
        SceneObject target, Func<SceneObject, Vector3> get, Action<SceneObject, Vector3> set, float seconds, Func<float, Vector3> offset) =>
        new OffsetTween<SceneObject>(target, get, set, Vector3.Zero, seconds, offset).SetRelative().SetEase(Ease.Linear);

    private static Tween Along(
        SceneObject target, Func<SceneObject, Vector3> get, Action<SceneObject, Vector3> set, IReadOnlyList<Vector3> points, float seconds, PathShape shape)
    {
        PointPath? path = null;
        return Tweens.To(target, get, set, points[^1], seconds, (from, _, t) =>
        {
            path ??= new PointPath([from, .. points], shape);
            return path.PointAt(Maths.Clamp01(t));
        });
    }
}
