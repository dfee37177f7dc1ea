/*
 * Sets up the carousel of ship cards and chooses the card it opens on. Set hands over the seaport
 * before the filter and redraws last, so that the rows are chosen by the new seaport.
 * SetFocusedCard searches the data source's list, so it belongs after Set.
 */
using Client.Garage;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;

namespace Client.Harbour;

/// <summary>The carousel of the ship shop.</summary>
public sealed class UILoopListViewShipSelector
    : Carousel<UILoopListDataShipInfo, ShipInfo, UIShipInfo, UILoopListItemShipInfoItem>
{
    [NotAuthored] public Action? OnPurchase { get; set; }
    public override UILoopListDataShipInfo DataSource { get; } = new();

    public static UILoopListViewShipSelector Create(Frame frame)
    {
        var list = new UILoopListViewShipSelector();
        list.Build(frame, spot => Name(UILoopListItemShipInfoItem.Create(spot), LoopListTemplateName.ShipItemShopTemplate));
        return list;
    }

    public void Set(SeaportData? seaport, bool setFilter, Action? onPurchase, Action? onClose)
    {
        (OnPurchase, OnHideAction) = (onPurchase, onClose);
        DataSource.SetSeaport(seaport);
        DataSource.SetFilter(setFilter);
        Refresh();
    }

    public override ListItem? OnGetItemByIndex(RecyclingList listView, int index)
    {
        var item = base.OnGetItemByIndex(listView, index);
        // Assigned whenever a card is asked for, so that one made under an earlier call of Set
        // doesn't keep the old callback.
        item?.Get<UILoopListItemShipInfoItem>()!.OnPurchase = OnPurchase;
        return item;
    }

    public List<UILoopListItemShipInfoItem> GetShipListInfoItems() => GetVehicleListInfoItems();

    /// <summary>The first type that the player doesn't own, or else the one that was unlocked last.</summary>
    public void SetFocusedCard()
    {
        var sandbox = SandboxData.Client!;
        var index = DataSource.GetItemDataList().FindIndex(row => !sandbox.ShipList.Exists(ship => ship.TypeInfo.Type == row.Data.Type));
        if (index < 0 && Parameters.Current.ShipInfos.TryGetValue(sandbox.Player!.LastUnlockedShipType ?? "", out var unlocked))
        {
            index = DataSource.FindIndex(unlocked);
            sandbox.SendEvent.SetLastUnlockedShipType("");
        }
        // Both searches give -1 when nothing matches, for instance when the filter has left out
        // the unlocked type; the carousel then opens on the first card.
        MoveTo(Math.Max(0, index));
    }
}
