/*
 * Ties the position parent to bus stop overlays, with its behaviour unchanged.
 */
namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentBusStop : UIOverlayPositionParent<UIOverlayBusStop>;
