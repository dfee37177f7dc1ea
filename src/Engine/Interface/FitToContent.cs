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

    internal void Settle(Axis axis)
    {
        if (!(axis == Axis.Horizontal ? FitsWidth : FitsHeight) || Object.Placement is not UiRect rect) return;
        rect.SetSize(axis, rect.GetWish(axis).Preferred);
    }

    protected internal override void OnEnabled() => UiLayout.ContentChanged();
}
