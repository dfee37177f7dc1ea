/*
 * Ties the position parent to seaport overlays, with its behaviour unchanged.
 */
namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentSeaport : UIOverlayPositionParent<UIOverlaySeaport>;
