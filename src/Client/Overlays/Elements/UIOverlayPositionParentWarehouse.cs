/*
 * Ties the generic position parent to warehouse overlays and adds no behaviour.
 */
namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentWarehouse : UIOverlayPositionParent<UIOverlayWarehouse>;
