using Client.Overlays.Elements;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>Shell: the icons of what is ordered here.</summary>
public sealed class UIOverlaySubRequestHandlerEntityContainer : UIOverlaySubElement<UIOverlayEntityContainer>
{
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) { }
    public void RefreshRequests() { }
}
