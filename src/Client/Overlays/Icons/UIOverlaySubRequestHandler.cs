/*
 * Keeps a place's bubbles in step with its requests. UpdateRequests binds them through one kept
 * delegate, and RefreshRequests also redraws them.
 */
using Client.Overlays.Elements;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>A bubble for each request of a place.</summary>
public abstract class UIOverlaySubRequestHandler<TElement, TIcon> : CargoIconHandler<TElement, TIcon>
    where TElement : UIOverlayElementBase
    where TIcon : UIOverlaySubRequest
{
    protected virtual string? TutorialKey => null;

    /// <summary>
    /// Made on first use and kept, so that repeated binding creates no new delegates.
    /// </summary>
    private Action<TIcon, TransportableRequest> BindIcon => field ??= CreateBinding();

    public void UpdateRequests()
    {
        Bind(Overlay.FacilityNode!.Requests, BindIcon);
        if (TutorialKey is { } key) OfferToTutorial(key);
    }

    public void RefreshRequests()
    {
        // Binding comes first, so that the redraw already works on the current requests.
        UpdateRequests();
        RefreshIcons();
    }

    protected override void UpdateIcons() => UpdateRequests();

    private Action<TIcon, TransportableRequest> CreateBinding()
    {
        Func<bool> isSelected = IsPlaceSelected;
        return (icon, request) => icon.SetData(request, Overlay.FacilityNode!, isSelected);
    }
}
