/*
 * Overlay placed 8 units above a decoration. It is switched off as a whole unless it is selected
 * or a part has context, and DoHighlight uses the same test for the colours.
 */
using Client.Views.Buildings;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

/// <summary>Over a decoration.</summary>
public sealed class UIOverlayPlaceableBuilding : UIOverlayElement<PlaceableBuilding>
{
    public Vector3 OverlayOffset = new(0, 8, 0);

    public override Vector3 WorldPosition => OverlayData.WorldPosition + OverlayOffset;
    public override string Name => OverlayData.Data.GetLocalizedName();

    protected override bool HidesWithoutContext => true;

    /// <summary>
    /// A collision highlight gives no context here, unlike in UIOverlayPlace.
    /// </summary>
    public override bool HasContext() => IsSelected || base.HasContext();
    public override void DoHighlight() => KeepColors(HasContext());
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.PlaceableBuilding;
}
