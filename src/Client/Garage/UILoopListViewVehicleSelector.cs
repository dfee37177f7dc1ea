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
        item?.Get<UILoopListItemVehicleInfoItem>()!.OnVehicleAdded = OnChangedAction;
        return item;
    }

    public int ResolveIndex(Parameters.VehicleInfo vehicleInfo) => DataSource.FindIndex(vehicleInfo);
    public void SetFocusedCard() => MoveTo(VehicleHelper.GetSuggestedVehicle(DataSource.Route) is { } type ? ResolveIndex(type) : 0);

    /// <summary>The suggested type if it can carry that; otherwise the newest one for coins that can.</summary>
    public void FocusCarrierOf(Parameters.TransportableInfo cargo)
    {
        var type = VehicleHelper.GetSuggestedVehicle(DataSource.Route);
        if (type?.CanTransport(cargo) != true) type = DataSource.GetItemDataList().FindLast(row => IsForSale(row.Data))?.Data ?? type;
        MoveTo(type is null ? 0 : ResolveIndex(type));

        bool IsForSale(Parameters.VehicleInfo other) => other.CanTransport(cargo) && !other.IsPremium && other.IsUnlocked(PlayerData.Client!, 1);
    }

    public void ShowCardByName(string value)
    {
        if (ResolveType(value) is { } type) MoveTo(ResolveIndex(type));
    }
}
