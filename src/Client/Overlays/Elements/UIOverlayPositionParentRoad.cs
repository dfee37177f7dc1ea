/*
 * Ties the position parent to road overlays, with its behaviour unchanged.
 */
namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentRoad : UIOverlayPositionParent<UIOverlayRoad>;
