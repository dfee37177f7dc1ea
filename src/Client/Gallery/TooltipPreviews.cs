/*
 * Opens one tooltip for each preview, without the screen it belongs to. Each method makes a
 * tooltip target, hands it to Place, which sets up the tooltip manager and hangs the target on a
 * tile, and then asks it to show itself. The data must be set before that last call.
 */
using Client.Garage;
using Client.Interface.Tooltips;
using Client.LiveEvents.Objectives;
using Client.Samples;
using Client.Shopping.Subscriptions;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Configuration;
using Simulation.Shopping;
using static Client.LiveEvents.Objectives.UIEventObjectiveTooltip;

namespace Client.Gallery;

internal static class TooltipPreviews
{
    private static Sprite[] Cargo => [new("thing/milk"), new("thing/apples"), new("thing/eggs"), new("thing/cotton"), new("thing/honey")];

    [Preview("tooltip-vehicle")]
    private static void ShowVehicle()
    {
        var target = Place(new UIVehicleTooltipTarget { Level = 3 });
        // Picks the last type that does not carry the cargo "Universal"; Last throws if there is
        // none.
        target.VehicleInfo = Parameters.Current.VehicleInfos.Values.Last(static type => !type.CargoResources.Contains("Universal"));
        target.DoShow();
    }

    [Preview("tooltip-cargo")]
    private static void ShowCargo() =>
        Place(new UIWarehouseTooltipTarget { DataProvider = new() { Title = "Barn", Description = "It keeps what farms make.", Data = Cargo } }).DoShow();

    /// <summary>
    /// The states repeat over the five sprites as 0, 1, 2, 0, 1, so the grid shows each of these
    /// three at least once.
    /// </summary>
    [Preview("tooltip-objective")]
    private static void ShowObjective() => Place(new UIEventObjectiveTooltipTarget
    {
        Title = "Bring food to the towns",
        GridData = [.. Cargo.Select(static (sprite, i) => new GridData { GridSprite = sprite, GridState = (GridData.State)(i % 3) })],
        LineData = [new() { LineSprite = new("solid/Star/gold"), LineText = "2 points for each" }],
    }).ShowTooltip();

    [Preview("tooltip-subscription")]
    private static void ShowSubscription()
    {
        var target = Place(new UISubscriptionTooltipTarget());
        target.DataProvider = new(Parameters.Current.InAppProducts.First(static product => product.ID == SubscriptionIDs.Drivers));
        target.DoShow();
    }

    /// <summary>
    /// The manager is set up before the target joins the scene. Returns the same target with its
    /// own type, so that callers can go on setting its properties.
    /// </summary>
    private static T Place<T>(T target) where T : UITooltipTarget
    {
        Sample.Screen<UITooltipManager>();
        return Tile.Create(Canvases.For(ScreenOrder.Dialogs)).At(Alignment.MiddleCenter, 0, 200).Object.Add(target);
    }
}
