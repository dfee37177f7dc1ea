/*
 * Gives UIOverlayWarehouse the level badge of UIOverlaySubLevelBadge, with nothing changed.
 */
using Client.Overlays.Elements;

namespace Client.Overlays.Labels;

public sealed class UIOverlaySubLevelWarehouse : UIOverlaySubLevelBadge<UIOverlayWarehouse>;
