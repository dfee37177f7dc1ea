/*
 * Shows a facility's level by the badge's own rules.
 */
using Client.Overlays.Elements;

namespace Client.Overlays.Labels;

public sealed class UIOverlaySubLevelFacility : UIOverlaySubLevelBadge<UIOverlayFacility>;
