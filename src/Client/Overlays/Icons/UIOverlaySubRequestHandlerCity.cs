using Client.Overlays.Elements;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>Shell: the icons of what is ordered here.</summary>
public sealed class UIOverlaySubRequestHandlerCity : UIOverlaySubElement<UIOverlayCity>
{
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) { }
    public void RefreshRequests() { }
    public void SetRewardClaimInProgress(bool isActive) { }
    public Vector3 GetRequestWorldPosition(TransportableRequest request) => Vector3.Zero;
}
