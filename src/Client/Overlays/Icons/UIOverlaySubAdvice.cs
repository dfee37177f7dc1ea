using Client.Cameras;
using Client.Overlays.Elements;
using Client.Routes.Tooltips;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>
/// Over a selected farm or factory: what the player can do there. Keys lead to the ingredients: to those that nobody brings if it
/// can't make what is wanted of it, else to all.
/// </summary>
public sealed class UIOverlaySubAdvice : UIOverlaySubElement<UIOverlayFacility>
{
    public Label Title = null!;

    /// <summary>Hidden; its copies stand beside it.</summary>
    public UIRouteStatusTooltipButton SourceTemplate = null!;

    private FacilityData Facility => Overlay.OverlayData.Data;

    public static UIOverlaySubAdvice Create(Spot above)
    {
        var card = Part.Column(above, "advice", 6, Alignment.MiddleCenter).Padded(12, 10).FittingWidth().FittingHeight();
        Part.Ground(card, "plate/card");
        return card.Object.Add(new UIOverlaySubAdvice
        {
            Title = TextStyle.CardName.Write(card, alignment: Alignment.MiddleCenter),
            SourceTemplate = UIRouteStatusTooltipButton.Create(card).Wide(290).Hidden(),
        });
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        IsVisible = Overlay.IsSelected && data.Type == ElementSourceType.Facility && !TutorialTrigger.IsActive;
        if (!IsVisible) return;

        var sources = FindMissing();
        var lacksSome = sources.Count > 0;
        if (!lacksSome) sources = FindAll();
        Title.Say(lacksSome ? "General/ROUTE_STATUS_SOURCE_MISSING" : sources.Count > 0 ? "Overlays/FETCH_MORE" : "Overlays/CLICK_GOODS");
        SourceTemplate.ShowEach(sources, UIRouteStatusTooltip.SuggestSource);
    }

    public override void SetVisibility(bool state)
    {
        var isNew = state && !Object.ActiveSelf;
        base.SetVisibility(state);
        if (!isNew) return;

        // it stands on what the factory shows below it
        UiLayout.Rebuild(Object.Parent!.Get<UiRect>()!);
        PlayerView.Current?.Visit(Get<UiRect>()!, FreeView.ForAdvice);
    }

    private List<RouteIngredientSource> FindAll() =>
    [
        .. Facility.Exports.SelectMany(static product => product.Requirements.Keys).Distinct()
            .Select(ingredient => new RouteIngredientSource(ingredient, TransportableUtility.FindSourceTarget(ingredient, Facility), Facility)),
    ];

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
