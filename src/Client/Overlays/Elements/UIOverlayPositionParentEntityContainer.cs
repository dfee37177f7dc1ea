/*
 * Ties the position parent to entity container overlays, with its behaviour unchanged.
 */
namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentEntityContainer : UIOverlayPositionParent<UIOverlayEntityContainer>;
