/*
 * Holds the row of a town's order bubbles and can put it away while rewards are claimed.
 * SetRewardClaimInProgress sets a flag that makes UpdateVisibility ignore ordinary updates until
 * the claim ends.
 */
using System.Globalization;
using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Places;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubRequestHandlerCity : UIOverlaySubRequestHandler<UIOverlayCity, UIOverlaySubRequestCity>
{
    public UIOverlaySubRequestCity RequestCityTemplate = null!;

    private bool _rewardsClaimInProgress;

    protected override UIOverlaySubRequestCity Template => RequestCityTemplate;
    /// <summary>
    /// The invariant culture keeps the key the same in every language.
    /// </summary>
    protected override string TutorialKey => field ??= Overlay.FacilityNode!.ID.ToString(CultureInfo.InvariantCulture);

    public static UIOverlaySubRequestHandlerCity Create(Spot parent) =>
        CreateRow(parent, new UIOverlaySubRequestHandlerCity { RequestCityTemplate = BuildTemplate(UIOverlaySubRequestCity.Create) }, "requests");

    public override void UpdateVisibility(bool hasContext)
    {
        if (!_rewardsClaimInProgress) base.UpdateVisibility(hasContext);
    }

    /// <summary>False makes way for the rewards that rise over the town, until true brings the bubbles back.</summary>
    public void SetRewardClaimInProgress(bool isActive)
    {
        IsVisible = isActive;
        // Calls the base directly, because the override above does nothing while the flag is set,
        // and it still is when true brings the row back. The flag changes last.
        base.UpdateVisibility(isActive);
        _rewardsClaimInProgress = !isActive;
    }

    /// <summary>Zero when no bubble shows the request.</summary>
    public Vector3 GetTransportableRequestWorldPosition(TransportableRequest request) =>
        Icons.Find(icon => icon.IsBound && icon.CurrentTransportableData == request)?.Object.Position ?? Vector3.Zero;
}
