/*
 * Lays children out in a row or column, with Direction naming the axis along which they follow
 * each other. GetWish merges the children's wishes into the one this layout reports, and Arrange
 * later divides the actual size by the same figures. Each axis is handled alone: along the line
 * the children share the room, across it each is sized for itself.
 */
namespace Engine.Interface;

/// <summary>Children one after the other.</summary>
public abstract class LineLayout : LayoutGroup
{
    /// <summary>Between two children. Below zero they overlap.</summary>
    public float Spacing
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Changed();
        }
    }

    /// <summary>Children are as high as the row, or as wide as the column.</summary>
    public bool StretchesAcross
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Changed();
        }
    }

    protected abstract Axis Direction { get; }

    public override SizeWish GetWish(Axis axis)
    {
        float min = 0, preferred = 0, flexible = 0;
        foreach (var child in Children)
        {
            var wish = child.GetWish(axis);
            if (axis == Direction) (min, preferred, flexible) = (min + wish.Min, preferred + wish.Preferred, flexible + wish.Flexible);
            else (min, preferred, flexible) = (MathF.Max(min, wish.Min), MathF.Max(preferred, wish.Preferred), MathF.Max(flexible, wish.Flexible));
        }
        // Flexible is a weight, not a length, so padding and gaps enlarge only the other two.
        var extra = Padding.Along(axis) + (axis == Direction ? Gaps : 0);
        return new(min + extra, preferred + extra, flexible);
    }

    /// <summary>
    /// Three children with a spacing of 10 have gaps of 20; one child or none has 0.
    /// </summary>
    private float Gaps => MathF.Max(0, Children.Length - 1) * Spacing;

    protected override void Arrange(Axis axis)
    {
        if (axis == Direction) ArrangeAlong(axis);
        else ArrangeAcross(axis);
    }

    private void ArrangeAlong(Axis axis)
    {
        var room = Rect.Size.Along(axis);
        var wish = GetWish(axis);
        // The share of the way from minimum to preferred that all children get alike: wishes of
        // 100 to 200 in a room of 150 give 0.5, so a child of 20 to 60 becomes 40. Without such a
        // span, 1 avoids dividing by zero.
        var granted = wish.Preferred > wish.Min ? Maths.Clamp01((room - wish.Min) / (wish.Preferred - wish.Min)) : 1;
        var surplus = MathF.Max(0, room - wish.Preferred);
        // Flexible children use up the surplus, so the line begins right after the padding;
        // otherwise it is aligned as a block.
        var place = wish.Flexible > 0 ? Padding.Before(axis) : GetStartOffset(axis, MathF.Min(room, wish.Preferred) - Padding.Along(axis));
        foreach (var child in Children)
        {
            var own = child.GetWish(axis);
            var size = own.Min + (own.Preferred - own.Min) * granted;
            // A surplus of 90 between weights 1 and 2 is split into 30 and 60.
            if (own.Flexible > 0) size += surplus * own.Flexible / wish.Flexible;
            Place(child, axis, place, size);
            place += size + Spacing;
        }
    }

    private void ArrangeAcross(Axis axis)
    {
        var room = Rect.Size.Along(axis) - Padding.Along(axis);
        foreach (var child in Children)
        {
            var wish = child.GetWish(axis);
            // Unstretched, a flexible child fills the room but keeps its minimum, others stop at
            // their preferred size. The inner Max keeps Clamp from throwing when preferred is
            // below the minimum.
            var size = StretchesAcross ? MathF.Max(0, room)
                : wish.Flexible > 0 ? MathF.Max(wish.Min, room)
                : Math.Clamp(room, wish.Min, MathF.Max(wish.Min, wish.Preferred));
            Place(child, axis, GetStartOffset(axis, size), size);
        }
    }
}
