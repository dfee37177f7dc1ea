/*
 * Drives the cards of the vehicle shop. Set prepares a showing: it stores the callbacks, hands
 * route and filter to DataSource, and only then refreshes, so that the cards are built from the
 * new settings. The other methods move the carousel to a card, chosen by the route, by a cargo or
 * by name.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>The carousel of the vehicle shop.</summary>
public sealed class UILoopListViewVehicleSelector
    : Carousel<UILoopListDataVehicleInfo, Parameters.VehicleInfo, UIVehicleInfo, UILoopListItemVehicleInfoItem>
{
    /// <summary>With the vehicle that was bought; none when an owned one was added to the route.</summary>
    [NotAuthored] public Action<VehicleData?>? OnChangedAction { get; set; }
    public override UILoopListDataVehicleInfo DataSource { get; } = new();

    public static UILoopListViewVehicleSelector Create(Frame frame)
    {
        var list = new UILoopListViewVehicleSelector();
        list.Build(frame, spot => Name(UILoopListItemVehicleInfoItem.Create(spot), LoopListTemplateName.VehicleItemShopTemplate));
        return list;
    }

    public static Parameters.VehicleInfo? ResolveType(string? value) => Parameters.Current.VehicleInfos.GetValueOrDefault(value ?? "");

    public void Set(RouteData? route, bool setFilter, Action<VehicleData?>? onChanged, Action? onHide)
    {
        (OnChangedAction, OnHideAction) = (onChanged, onHide);
        DataSource.SetRoute(route);
        DataSource.SetFilter(setFilter);
        Refresh();
    }

    public override ListItem? OnGetItemByIndex(RecyclingList listView, int index)
    {
        var item = base.OnGetItemByIndex(listView, index);
        // Assigned on each pass, so a reused card doesn't keep the callback of an earlier showing.
        item?.Get<UILoopListItemVehicleInfoItem>()!.OnVehicleAdded = OnChangedAction;
        return item;
    }

    public int ResolveIndex(Parameters.VehicleInfo vehicleInfo) => DataSource.FindIndex(vehicleInfo);
    /// <summary>
    /// Without a suggestion for the route it goes to the first card.
    /// </summary>
    public void SetFocusedCard() => MoveTo(VehicleHelper.GetSuggestedVehicle(DataSource.Route) is { } type ? ResolveIndex(type) : 0);

    /// <summary>Of those that can carry that, the one with the largest load that the player can pay now; otherwise the cheapest.</summary>
    public void FocusCarrierOf(Parameters.TransportableInfo cargo)
    {
        var player = PlayerData.Client!;
        var carriers = DataSource.GetItemDataList().Select(row => row.Data).Where(IsForSale).Select(type => type.LevelInfos[0]).ToList();
        // Take carriers for 300, 450 and 900 coins with loads of 10, 20 and 50. A player with 500
        // coins gets the second, and one with 100 coins the first, as the cheapest. With no
        // carrier for sale, best is null and the first card is shown.
        var best = carriers.Where(type => player.CouldPayCoins(type.CostCoins)).MaxBy(type => type.MaxCargoCount) ?? carriers.MinBy(type => type.CostCoins);
        MoveTo(best is null ? 0 : ResolveIndex(best.BaseInfo));

        bool IsForSale(Parameters.VehicleInfo type) => type.CanTransport(cargo) && !type.IsPremium && type.IsUnlocked(player, 1);
    }

    public void ShowCardByName(string value)
    {
        // An unknown name leaves the carousel where it is.
        if (ResolveType(value) is { } type) MoveTo(ResolveIndex(type));
    }
}
