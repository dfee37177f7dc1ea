using Client.Cameras;
using Client.Flows;
using Client.Overlays.Elements;
using Client.Routes;
using Client.Sequences;
using Client.Tutorial;

namespace Client.Overlays.Icons;

/// <summary>The common part of clicks on all kinds of cargo icons.</summary>
internal static class IconClicks
{
    public static bool IsMapDragged => CameraScript.Current is { IsDragging: true };

    /// <summary>The click ends a drag of the map, or something is being placed.</summary>
    public static bool IsIgnored => IsMapDragged && !TutorialTrigger.IsActive || UIManager.IsPlacementActive;

    /// <summary>Any open screen but the route creator is closed, and that is all the click does. The welcome back stays.</summary>
    public static bool ClosesScreen() => ReturnExperienceHandler.IsActive || BackButtonManager.AllowTransitionOrEscape(typeof(UIRouteCreatorPanel));

    /// <summary>Starts a route; for a cargo that the country doesn't know yet, it offers the factories.</summary>
    public static void SelectOrOfferFactories(UIOverlayElementBase overlay, UIOverlaySubTransportable icon)
    {
        if (icon.Facility.Sandbox.DoesSandboxContainTransportable(icon.Data)) UIOverlayManager.Instance.TransportableSelected(overlay, icon);
        else UIOverlayManager.OfferFactories(icon.Data);
    }
}
