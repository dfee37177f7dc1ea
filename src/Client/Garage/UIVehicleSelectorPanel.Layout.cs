/*
 * Builds the shop around its carousel, and adds previews that open it on a certain kind of card.
 * The previews differ only in the route and the condition that they pass to ShowCard, which goes
 * to the first card that meets it.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Client.Garage;

public sealed partial class UIVehicleSelectorPanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIVehicleSelectorPanel Create(Spot parent)
    {
        var frame = Frame.Carousel(parent);
        var list = UILoopListViewVehicleSelector.Create(frame);
        var scroll = list.LoopListView.Scroll;
        // The viewport has to carry a RectMask, since Show switches it on or off for each showing.
        return frame.Dress(new UIVehicleSelectorPanel { LoopList = list, ScrollRect = scroll, Mask = scroll.Viewport!.Get<RectMask>()! });
    }

    [Preview("garage-shop")] private static void ShowOpenType() => ShowCard(route: null, static type => type.LevelInfos[0].UnlockPlayerLevel > 4);
    [Preview("garage-shop-premium")] private static void ShowPremiumType() => ShowCard(route: null, static type => type.IsPremium);

    [Preview("garage-shop-locked")]
    private static void ShowLockedType() => ShowCard(route: null, static type => !type.IsPremium && type.LevelInfos[0].UnlockPlayerLevel > 26);

    [Preview("garage-shop-route")]
    private static void ShowOwnedVehicle()
    {
        var company = Sample.Company();
        var idle = company.VehicleList.Find(static vehicle => vehicle.Route is null)!.TypeInfo;
        // Looks for a route that the idle vehicle's type can serve, and falls back on the first
        // one.
        ShowCard(company.Routes.Find(route => idle.CanTransport(route.TransportableInfo)) ?? company.Routes[0], type => type == idle);
    }

    private static void ShowCard(RouteData? route, Predicate<Parameters.VehicleInfo> isWanted)
    {
        var shop = Sample.Screen<UIVehicleSelectorPanel>();
        // Has to come before Show, whose callback searches the rows that this call has prepared.
        shop.LoopList.Set(route, setFilter: false, null, () => shop.Hide());
        shop.Show(1, () => shop.LoopList.MoveTo(shop.LoopList.DataSource.GetItemDataList().FindIndex(row => isWanted(row.Data))), null, useMask: true);
    }
}
