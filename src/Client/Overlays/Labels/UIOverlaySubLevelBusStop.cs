/*
 * Shows a bus stop's level by the badge's own rules.
 */
using Client.Overlays.Elements;

namespace Client.Overlays.Labels;

public sealed class UIOverlaySubLevelBusStop : UIOverlaySubLevelBadge<UIOverlayBusStop>;
