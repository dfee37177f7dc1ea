using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Buttons;

/// <summary>A green key over a place whose work is done. It makes way while something else is selected.</summary>
public abstract class UIOverlaySubFinishKey<T> : UIOverlaySubElement<T> where T : UIOverlayElementBase
{
    public Key Key = null!;
    public Label CompleteText = null!;

    private UIOverlayElementVisibilityData? _data;

    public abstract bool IsComplete { get; }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        _data = data;
        IsVisible = ContextActive = IsComplete;
    }

    public override void UpdateVisibility(bool hasContext) =>
        SetVisibility(IsVisible && (_data?.Type == ElementSourceType.Undefined || Overlay.IsSelected));
}
