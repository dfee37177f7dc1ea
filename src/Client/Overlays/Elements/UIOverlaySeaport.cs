using Client.Views.Harbour;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlaySeaport : UIOverlayElement<Seaport>
{
    public Vector3 OverlayOffset = new(0, 8, 0);

    public override Vector3 WorldPosition => OverlayData.WorldPosition + OverlayOffset;
    public override string Name => OverlayData.Data.GetLocalizedName();
    public override int Level => OverlayData.Data.Level;

    protected override bool HidesWithoutContext => true;

    public override bool HasContext() => IsSelected || base.HasContext();
    public override void SetVisibilityActive(bool isActive) => UpdateSubElements(isActive);
    public override void DoHighlight() => KeepColors(HasContext());
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.Seaport;
}
