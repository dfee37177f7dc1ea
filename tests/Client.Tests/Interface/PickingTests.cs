/*
 * Checks what the interface does once a cargo has been picked: whether a dialog about a missing
 * road appears, what the route panel says about the destination, and which icons the indicators
 * point at. Each test opens an OpenInterface and then takes its facilities from
 * SandboxData.Client. The first two pick through UIManager, while the third calls the
 * IndicatorManager functions directly and lays out icons of its own, which the nested Icons class
 * gathers.
 */
using Client.Flows;
using Client.Overlays.Elements;
using Client.Overlays.Icons;
using Client.Overlays.Indicators;
using Client.Routes;
using Client.Views.Buildings;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Places;
using static Client.Overlays.Indicators.IndicatorManager;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Tests.Interface;

public class PickingTests
{
    [Test]
    public void TwoPicksWithoutARoadOfferOneUnlessTheGuidedStartForbidsIt()
    {
        using var game = new OpenInterface();
        var (manager, world) = (UIManager.Instance, SandboxData.Client!);
        // A facility with a cargo to offer but no road, so that its pairing with the city has no
        // way between the two ends.
        var farm = world.FacilityList.First(facility => facility.Exports.Count > 0 && facility.RoadConnections.Count == 0);
        // Set once before the loop, not in each round. The first round expects the offer to stay
        // away and the second expects it, so the flag has to last for one held-back offer and then
        // be off again.
        manager.IsIgnoreRoadMissingDialog = true;
        foreach (var isOffered in (bool[])[false, true])
        {
            manager.SupplySelected(farm.Exports[0], farm);
            manager.DemandSelected(farm.Exports[0], farm);
            game.Settle();
            Assert.That(UIManager.GenericDialog.IsVisible, Is.False, "no route leads from a place to itself");

            // The supply is not picked again, so the city is paired with the farm chosen at the
            // top of the round.
            manager.DemandSelected(farm.Exports[0], world.Cities[0]);
            game.Settle();
            Assert.That(UIManager.GenericDialog.IsVisible, Is.EqualTo(isOffered));
        }
    }

    [Test]
    public void TheHeadAsksWhereToOnlyIfSomebodyWantsTheCargo()
    {
        using var game = new OpenInterface();
        var world = SandboxData.Client!;
        var farm = world.FacilityList.First(facility => facility.Exports.Exists(cargo => RouteEnds.FindDestinations(cargo, null).Count == 0));
        var cargo = farm.Exports.Find(cargo => RouteEnds.FindDestinations(cargo, null).Count == 0)!;
        var answer = UIRouteCreatorPanel.Instance.RouteInfoElement.Destination;
        UIManager.Instance.SupplySelected(cargo, farm);
        Assert.That((answer.NameText.Text, answer.Glow.Object.ActiveSelf), Is.EqualTo((Texts.Translate("Routes/NO_TAKER"), false)));

        // The request gives the cargo a taker. The same supply is then picked again, so that the
        // text and the glow are worked out anew.
        world.Cities[0].CreateRequest(cargo, RequestLength.Small, 5);
        UIManager.Instance.SupplySelected(cargo, farm);
        Assert.That((answer.NameText.Text, answer.Glow.Object.ActiveSelf), Is.EqualTo((Texts.Translate("UI/ROUTE_INFO_PANEL_SELECT_DESTINATION"), true)));
    }

    /// <summary>
    /// The styles stand in the order in which the targets must be found. The Route row expects
    /// none, so its checks over all pointing elements have nothing to compare.
    /// </summary>
    [TestCase(ElementSourceType.Request, new[] { Style.Export })]
    [TestCase(ElementSourceType.Facility, new[] { Style.Export, Style.Ingredient })]
    [TestCase(ElementSourceType.Export, new[] { Style.Export, Style.Ingredient, Style.Ingredient })]
    [TestCase(ElementSourceType.Route, new Style[0])]
    public void IndicatorsPointAtWhatAnswersThePick(ElementSourceType picked, Style[] styles)
    {
        using var game = new OpenInterface();
        var farm = SandboxData.Client!.FacilityList.First(facility => facility.Exports.Count > 0);
        // Far to the right of the middle, so that the icons lie off the screen and the indicators
        // have to stop within its rightmost fifth.
        var icons = Part.Box(Canvases.For(ScreenOrder.Overlays), "icons").At(Alignment.MiddleCenter, 3000, 0).Object.Add<Icons>();
        UIOverlaySubExportFacility.Create(icons).SetData(farm.Exports[0], farm, null, false, null);
        UIOverlaySubIngredient.Create(icons).SetData(farm.Exports[0], farm, null, false, null);
        // Has to follow the creation of both icons, because it takes a snapshot of the children
        // that exist at this moment.
        icons.Take();
        var indicators = Engine.Scenes.Stage.FindFirst<IndicatorManager>()!;
        DoUpdateTargets(picked, farm.Exports[0]);

        var found = FindIcons(farm, icons, farm.Exports[0], picked);
        // Six targets, of which five may be shown at once. The Request source is used whatever was
        // picked, since it yields an icon even in the Route row.
        indicators.PointAt([.. Enumerable.Repeat(FindIcons(farm, icons, farm.Exports[0], ElementSourceType.Request)[0], 6)]);
        Assert.That(Pointing(), Has.Count.EqualTo(5));
        game.Settle();
        var heights = Pointing().Select(element => element.Get<UiRect>()!.LocalPosition.Y).Order().ToList();
        // Sorted heights are compared with their upper neighbours: five elements give four gaps,
        // and the smallest must be 84 or more.
        Assert.That(heights.Zip(heights.Skip(1), (low, high) => high - low), Has.All.AtLeast(84), "none covers another");
        indicators.PointAt(found);

        Assert.That(found.Select(target => target.Style), Is.EqualTo(styles));
        Assert.That(Pointing().Select(element => element.Priority), Is.EqualTo(styles.Select(indicators.GetPriority)));
        Assert.That(Pointing().Select(element => element.Object.Position.X), Has.All.InRange(Screen.Size.X * 0.8f, Screen.Size.X));

        foreach (var icon in icons.OverlaySubElements.OfType<UIOverlaySubTransportable>()) icon.ClearData();
        Assert.That(FindIcons(farm, icons, farm.Exports[0], picked), Is.Empty, "an emptied icon stands for nothing");

        // Looks the elements up anew on each call and leaves out those whose icon is not active,
        // so that hidden ones are not counted.
        List<IndicatorElement> Pointing() => indicators.Object.GetBelow<IndicatorElement>().FindAll(element => element.IconImage.Object.ActiveInHierarchy);
    }

    private sealed class Icons : UIOverlayElement<Facility>
    {
        public void Take() => OverlaySubElements = [.. Object.GetBelow<UIOverlaySubElementBase>()];
    }
}
