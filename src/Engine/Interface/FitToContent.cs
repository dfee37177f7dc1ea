/*
 * Sets its rectangle to the preferred size of its content, separately for each axis; the two
 * switches and enabling only report changed content, and Settle does the resizing.
 */
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Makes its rectangle as large as its content wants it.</summary>
public sealed class FitToContent : Component
{
    public bool FitsWidth
    {
        get;
        set
        {
            // Setting the same value again asks for no new layout.
            if (field == value) return;
            field = value;
            UiLayout.ContentChanged();
        }
    }

    public bool FitsHeight
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            UiLayout.ContentChanged();
        }
    }

    /// <summary>Beyond this the content has to give way.</summary>
    public float MaxHeight { get; set; } = float.MaxValue;

    internal void Settle(Axis axis)
    {
        if (!(axis == Axis.Horizontal ? FitsWidth : FitsHeight) || Object.Placement is not UiRect rect) return;
        var wanted = rect.GetWish(axis).Preferred;
        // Only height is capped: a wish of 500 with MaxHeight 300 gives 300, while width takes its
        // wish whole.
        rect.SetSize(axis, axis == Axis.Vertical ? MathF.Min(wanted, MaxHeight) : wanted);
    }

    protected internal override void OnEnabled() => UiLayout.ContentChanged();
}
