using Client.Cameras;
using Client.Overlays.Elements;
using Client.Routes.Tooltips;
using Client.Tutorial;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>Over a selected factory that can't make what is wanted of it: a key for each ingredient that nobody brings.</summary>
public sealed class UIOverlaySubMissingIngredients : UIOverlaySubElement<UIOverlayFacility>
{
    /// <summary>The part of the picture that the counters leave free.</summary>
    private static readonly Rect Room = Rect.FromEdges(0.01f, 0.01f, 0.99f, 0.86f);

    /// <summary>Hidden; its copies stand beside it.</summary>
    public UIRouteStatusTooltipButton SourceTemplate = null!;

    private FacilityData Facility => Overlay.OverlayData.Data;

    public static UIOverlaySubMissingIngredients Create(Spot above)
    {
        var card = Part.Column(above, "missing ingredients", 6, Alignment.MiddleCenter).Padded(12, 10).FittingWidth().FittingHeight();
        Part.Ground(card, "plate/card");
        TextStyle.CardName.Write(card, "General/ROUTE_STATUS_SOURCE_MISSING", Alignment.MiddleCenter);
        return card.Object.Add(new UIOverlaySubMissingIngredients { SourceTemplate = UIRouteStatusTooltipButton.Create(card).Wide(290).Hidden() });
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        var isPicked = Overlay.IsSelected && data.Type == ElementSourceType.Facility && !TutorialTrigger.IsActive;
        List<RouteIngredientSource> missing = isPicked ? FindMissing() : [];
        IsVisible = missing.Count > 0;
        if (IsVisible) SourceTemplate.ShowEach(missing, UIRouteStatusTooltip.SuggestSource);
    }

    public override void SetVisibility(bool state)
    {
        var isNew = state && !Object.ActiveSelf;
        base.SetVisibility(state);
        if (!isNew) return;

        // it stands on what the factory shows below it
        UiLayout.Rebuild(Object.Parent!.Get<UiRect>()!);
        CameraScript.Current?.BringIntoView(Get<UiRect>()!, Room);
    }

    /// <summary>Finds the ingredients that are missing for the towns' orders; without an order, for the first product.</summary>
    private List<RouteIngredientSource> FindMissing()
    {
        var routes = Facility.Sandbox.GetActiveRoutes();
        var ordered = Facility.Exports.FindAll(IsOrdered);
        return
        [
            .. (ordered.Count > 0 ? ordered : Facility.Exports.Take(1)).SelectMany(FindMissingFor).DistinctBy(static missing => missing.Transportable),
        ];

        IEnumerable<RouteIngredientSource> FindMissingFor(Parameters.TransportableInfo product)
        {
            TransportableUtility.CanSupplyTransportable(Facility, product, routes, out var missing);
            return missing;
        }
    }

    private bool IsOrdered(Parameters.TransportableInfo product) =>
        Facility.Sandbox.Cities.Exists(city => city.Requests.Exists(request => request.TransportableInfo == product && !request.IsCompleted));
}
