using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Sizes set by hand, for the layout above. They win over what the object's other components want; -1 leaves it to them.</summary>
public sealed class LayoutElement : Component, IWishesSize
{
    public float MinWidth { get; set => Set(ref field, value); } = -1;
    public float MinHeight { get; set => Set(ref field, value); } = -1;
    public float PreferredWidth { get; set => Set(ref field, value); } = -1;
    public float PreferredHeight { get; set => Set(ref field, value); } = -1;

    /// <summary>Its share of the room that is left over in a row.</summary>
    public float FlexibleWidth { get; set => Set(ref field, value); } = -1;
    public float FlexibleHeight { get; set => Set(ref field, value); } = -1;

    /// <summary>The layout above leaves it where it is, and takes no room for it.</summary>
    public bool IsFree
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            UiLayout.ContentChanged();
        }
    }

    public SizeWish GetWish(Axis axis) => axis == Axis.Horizontal
        ? new(MinWidth, PreferredWidth, FlexibleWidth)
        : new(MinHeight, PreferredHeight, FlexibleHeight);

    private static void Set(ref float field, float value)
    {
        if (field == value) return;
        field = value;
        UiLayout.ContentChanged();
    }
}
