/*
 * Walks a canvas's object tree depth first and hands enabled graphics and particle systems to the
 * Meet methods of a derived class. Visit carries three things downwards: the pose, the rectangle
 * and a Branch with clip, alpha and hit rules. TryEnter adjusts the Branch for each object before
 * anything on it is met. The Branch is passed by value, so a change reaches the object and its
 * descendants but not its siblings.
 */
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.Interface.Quads;

/// <summary>Goes through all that a canvas shows, from back to front: an object before its children, a child before the next one.</summary>
internal abstract class CanvasWalk
{
    protected static readonly Rect Everywhere = Rect.FromEdges(-1e9f, -1e9f, 1e9f, 1e9f);

    /// <summary>The state that an object hands down to those below.</summary>
    protected readonly record struct Branch(Rect Clip, float Alpha = 1, bool BlocksHits = true, bool HasReceiver = false);

    protected void Walk(UiCanvas canvas, in Branch branch)
    {
        var root = canvas.Object;
        var rect = (root.Placement as UiRect)?.GetRect(Vector2.Zero) ?? default;
        // In a world canvas poses are relative to the canvas object itself, so callers must
        // convert rays or apply its matrix; otherwise the root's own position and scale are
        // already included.
        var pose = canvas.IsWorld ? Pose.Scaled(Vector3.Zero, 1) : Pose.Scaled(root.LocalPosition, root.LocalScale.X);
        Visit(root, pose, rect, branch);
    }

    protected abstract void Meet(Graphic graphic, in Pose pose, Rect rect, in Branch branch);

    protected virtual void Meet(ParticleSystem particles, in Pose pose, in Branch branch) { }

    /// <summary>A chance to end a branch that is of no interest.</summary>
    protected virtual bool Accepts(SceneObject at) => true;

    private void Visit(SceneObject at, in Pose pose, Rect rect, Branch branch)
    {
        // Asked before any component is read, so a refusal also skips the children.
        if (!Accepts(at)) return;
        var components = at.Components;
        var hasGraphics = false;
        // Two passes, because a group or mask listed after a graphic on the same object must still
        // affect it.
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is Graphic or ParticleSystem) hasGraphics = true;
            else if (!TryEnter(components[i], pose, rect, ref branch)) return;
        }
        if (hasGraphics)
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is Graphic { Enabled: true } graphic) Meet(graphic, pose, rect, branch);
                else if (components[i] is ParticleSystem { Enabled: true } particles) Meet(particles, pose, branch);
            }

        var children = at.Children;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (!child.ActiveSelf) continue;
            // The child's position depends on this whole rectangle, its own rectangle only on the
            // size. A child without a UiRect gets an empty one, which its descendants then build
            // on.
            if (child.Placement is UiRect own) Visit(child, pose.Of(child, own.GetPosition(rect)), own.GetRect(rect.Size), branch);
            else Visit(child, pose.Of(child, child.LocalPosition), default, branch);
        }
    }

    /// <summary>False when nothing of the branch is shown.</summary>
    private static bool TryEnter(Component component, in Pose pose, Rect rect, ref Branch branch)
    {
        switch (component)
        {
            case UiGroup { Enabled: true } group:
                // Alphas multiply, so 0.5 inside 0.5 gives 0.25; once a group lets hits through,
                // no group below can block them again.
                branch = branch with { Alpha = branch.Alpha * group.Alpha, BlocksHits = branch.BlocksHits && group.BlocksHits };
                break;
            case RectMask { Enabled: true }:
                branch = branch with { Clip = branch.Clip.Within(QuadWriter.GetBounds(rect, pose.Origin, pose.X, pose.Y)) };
                break;
            case UiCanvas canvas:
                // Replaced rather than combined: a nested canvas needs an enabled receiver of its
                // own, whatever the outer one has. A disabled canvas ends the branch, whereas a
                // disabled group or mask merely has no effect.
                branch = branch with { HasReceiver = canvas.Object.Get<HitReceiver>() is { Enabled: true } };
                return canvas.Enabled;
        }
        return true;
    }
}
