using Client.Overlays.Elements;

namespace Client.Overlays.Labels;

/// <summary>The level of any kind of thing, for as long as its overlay shows anything.</summary>
public sealed class UIOverlaySubLevel : UIOverlaySubLevelBadge<UIOverlayElementBase>
{
    protected override bool IsShownAnyway(bool hasContext) => hasContext;
}
