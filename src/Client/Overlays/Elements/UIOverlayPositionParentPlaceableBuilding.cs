/*
 * Ties the position parent to decoration overlays, with its behaviour unchanged.
 */
namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentPlaceableBuilding : UIOverlayPositionParent<UIOverlayPlaceableBuilding>;
