/*
 * Shows a gas station's level by the badge's own rules.
 */
using Client.Overlays.Elements;

namespace Client.Overlays.Labels;

public sealed class UIOverlaySubLevelGasStation : UIOverlaySubLevelBadge<UIOverlayGasStation>;
