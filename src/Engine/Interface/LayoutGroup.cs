using System.Runtime.InteropServices;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>
/// Places the active children of its rectangle. It does so when its size, its children or their wishes have changed,
/// so a child that is moved meanwhile, by a tween or a finger, stays where it was put.
/// </summary>
public abstract class LayoutGroup : Component, IWishesSize
{
    private readonly List<UiRect> _children = [];
    private long _childrenStamp = -1;
    private ulong _lastWidths, _lastHeights;

    public Insets Padding
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Changed();
        }
    }

    /// <summary>Where the children stand when there's more room than they take.</summary>
    public Alignment ChildAlignment
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Changed();
        }
    }

    public UiRect Rect => Object.Get<UiRect>() ?? throw new InvalidOperationException($"{Object} has a layout but no rectangle");

    /// <summary>Those that take part.</summary>
    protected ReadOnlySpan<UiRect> Children
    {
        get
        {
            if (_childrenStamp != UiLayout.ContentStamp) CollectChildren();
            return CollectionsMarshal.AsSpan(_children);
        }
    }

    public abstract SizeWish GetWish(Axis axis);

    /// <summary>Gives the children their places and sizes along one axis. All widths of a canvas come before its heights.</summary>
    protected abstract void Arrange(Axis axis);

    internal void Settle(Axis axis)
    {
        ref var last = ref axis == Axis.Horizontal ? ref _lastWidths : ref _lastHeights;
        var inputs = GetInputs(axis);
        if (inputs == last) return;
        last = inputs;
        Arrange(axis);
    }

    /// <summary>Where a block of this length begins, counted from the left or from the top, so that it's aligned.</summary>
    protected float GetStartOffset(Axis axis, float length)
    {
        var free = Rect.Size.Along(axis) - Padding.Along(axis) - length;
        return Padding.Before(axis) + free * ChildAlignment.Share(axis);
    }

    /// <param name="child">A part that is fastened to the upper left corner.</param>
    /// <param name="axis">The other axis stays as it is.</param>
    /// <param name="position">Counted from the left or from the top.</param>
    /// <param name="size">Along this axis.</param>
    protected static void Place(UiRect child, Axis axis, float position, float size) =>
        child.SetInset(axis == Axis.Horizontal ? Edge.Left : Edge.Top, position, size);

    /// <summary>A setting is another one: place everything anew.</summary>
    protected void Changed()
    {
        (_lastWidths, _lastHeights) = (0, 0);
        UiLayout.ContentChanged();
    }

    private void CollectChildren()
    {
        _childrenStamp = UiLayout.ContentStamp;
        _children.Clear();
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++)
        {
            if (!children[i].ActiveSelf || children[i].Placement is not UiRect child) continue;
            if (children[i].Get<LayoutElement>() is { IsFree: true, Enabled: true }) continue;
            _children.Add(child);
        }
    }

    /// <summary>One number for all that the places depend on. Never 0.</summary>
    private ulong GetInputs(Axis axis)
    {
        var size = Rect.Size;
        var inputs = Mix(Mix(1, size.X), axis == Axis.Horizontal ? 0 : size.Y);
        foreach (var child in Children)
        {
            var wish = child.GetWish(axis);
            inputs = Mix(Mix(Mix(inputs, wish.Min), wish.Preferred), wish.Flexible);
            inputs = (inputs ^ (uint)child.Id) * 0x9E3779B97F4A7C15;
        }
        return inputs | 1;

        static ulong Mix(ulong so, float value) => ulong.RotateLeft((so ^ BitConverter.SingleToUInt32Bits(value)) * 0x9E3779B97F4A7C15, 29);
    }
}
