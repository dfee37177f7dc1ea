namespace Engine.Interface;

/// <summary>The room that is left free at the four sides of a rectangle.</summary>
public readonly record struct Insets(float Left, float Right, float Top, float Bottom)
{
    public Insets(float all) : this(all, all, all, all) { }

    public float Along(Axis axis) => axis == Axis.Horizontal ? Left + Right : Top + Bottom;

    /// <summary>The side from which places are counted: left, or top.</summary>
    public float Before(Axis axis) => axis == Axis.Horizontal ? Left : Top;
}
