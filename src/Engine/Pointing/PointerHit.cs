using Engine.Scenes;

namespace Engine.Pointing;

/// <summary>The thing that lies under a point of the screen.</summary>
/// <param name="Object">None over empty space.</param>
/// <param name="Point">In the world; on a screen canvas that is the pixel itself.</param>
/// <param name="Distance">Along the view, 0 on a screen canvas. Everything in one plane has the same.</param>
public readonly record struct PointerHit(SceneObject? Object, Vector3 Point, float Distance = 0)
{
    public int Layer => Object?.Layer ?? 0;

    /// <summary>And not on a screen canvas.</summary>
    public bool IsInWorld => Object is null || Distance > 0;
}
