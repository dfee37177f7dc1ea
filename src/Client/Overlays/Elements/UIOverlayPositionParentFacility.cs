/*
 * Position parent for facilities that also takes part in zoom-only visibility passes.
 */
namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentFacility : UIOverlayPositionParent<UIOverlayFacility>
{
    public override bool AllowContinuousUpdate => true;
}
