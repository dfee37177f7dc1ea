/*
 * Gives a seaport its label and sub-elements, floating above the building. CheckVisibility
 * remembers whether nothing is selected, and HasContext later reads that memory, since it gets no
 * selection data itself.
 */
using Client.Views.Harbour;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlaySeaport : UIOverlayElement<Seaport>
{
    public Vector3 OverlayOffset = new(0, 8, 0);

    private bool _isNothingSelected;

    /// <summary>
    /// Lifts the anchor along Y: a port at (10, 0, 5) gets its label at (10, 8, 5).
    /// </summary>
    public override Vector3 WorldPosition => OverlayData.WorldPosition + OverlayOffset;
    public override string Name => OverlayData.Data.GetLocalizedName();
    public override int Level => OverlayData.Data.Level;

    protected override bool HidesWithoutContext => true;

    /// <summary>A click opens its panel and selects nothing, so its label is read from near, like that of a factory.</summary>
    public override bool HasContext() => IsSelected || _isNothingSelected || base.HasContext();

    public override void CheckVisibility(UIOverlayElementVisibilityData data)
    {
        base.CheckVisibility(data);
        _isNothingSelected = data.Type == ElementSourceType.Undefined;
    }

    /// <summary>
    /// Forwards the state to the sub-elements without calling the base.
    /// </summary>
    public override void SetVisibilityActive(bool isActive) => UpdateSubElements(isActive);
    /// <summary>
    /// Uses IsSelected, not HasContext, which is also true while nothing is selected and would then
    /// keep the port coloured.
    /// </summary>
    public override void DoHighlight() => KeepColors(IsSelected);
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.Seaport;
}
