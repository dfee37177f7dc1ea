using Client.Interface.ContextMenus;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>Offers all that can be done with one vehicle of the garage or of a route.</summary>
public sealed class UIVehicleContextMenu : UIContextMenuBase
{
    public Button UpgradeButton = null!, RefuelButton = null!, ParkButton = null!;
    public ConfirmElementSell SellConfirm = null!;

    private UIVehicleData? _data;
    private VehicleData? _vehicle;

    /// <param name="parent">As large as the screen.</param>
    /// <param name="side">Above a card, left of a cell.</param>
    public static UIVehicleContextMenu Create(Spot parent, UIPivot side)
    {
        var menu = Create(parent, new UIVehicleContextMenu(), side);
        menu.UpgradeButton = menu.AddKey(Tone.Green, "General/UPGRADE_TEXT", "ArrowUpBold").Button;
        menu.RefuelButton = menu.AddKey(Tone.Blue, "Tooltips/REFUEL", "GasStation").ExplainingRefuel().Button;
        menu.ParkButton = menu.AddKey(Tone.Blue, "Tooltips/PARK", "Garage").Button;
        var parking = menu.ParkButton.Object.Add(new TutorialEntityComponent { Key = "Parking" });
        menu.Object.Add(new UIContextMenuParent { ParkingElementEntity = parking });
        // beside the menu the question hides no key, also where the menu stands at the lower edge of the picture
        menu.SellConfirm = AsKey(ConfirmElementSell.Create(menu.Content));
        (menu.SellConfirm.OverrideSettings, menu.SellConfirm.Settings.Pivot) = (true, UIPivot.Left);
        return menu;
    }

    /// <summary>Serves a cell of a list. Only the garage sells.</summary>
    public void SetData(
        UIVehicleData uiData, bool garageContext, Component listItem, Action? onSell, Action? onRefuel, Action? onPark, Action? onUpgrade)
    {
        SetData(uiData.Data!, listItem.Get<UiRect>()!, garageContext ? onSell : null, onRefuel, onPark, onUpgrade);
        ParkButton.SetActive(uiData.Route is not null);
        _data = uiData;
    }

    /// <summary>Serves a card of a route, for the vehicle that it shows.</summary>
    public void SetData(VehicleData vehicle, UiRect targetRect, Action? onSell, Action? onRefuel, Action? onPark, Action? onUpgrade)
    {
        (_data, _vehicle, Target) = (null, vehicle, targetRect);
        Object.ToFront();
        UpdateRefuelKey();
        RefuelPrice.ShowOn(RefuelButton.Get<Key>()!, "Tooltips/REFUEL");
        ParkButton.SetActive(true);
        ActionToButton(ParkButton, onPark);
        SellConfirm.SetElement(onSell, vehicle.RefundValue);
        ActionToButton(RefuelButton, onRefuel);
        ActionToButton(UpgradeButton, onUpgrade);
        UpgradeButton.Get<Key>()!.Caption.Say(RepairedVehicleUIVehicleData.IsOnOfferFor(vehicle) ? "EntityDialogs/TRADE_IN" : "General/UPGRADE_TEXT");
    }

    /// <summary>Comes back after a dialog that it led to, if it is about a cell.</summary>
    public void ResumeShow()
    {
        if (_data is not null) Show();
    }

    public void HideAndClear()
    {
        if (IsIgnoreHideAndClear) return;
        (_data, _vehicle, Target) = (null, null, null);
        Hide();
    }

    // The tank empties while the menu is open, and one click fills it.
    protected override void OnFrame()
    {
        UpdateRefuelKey();
        RefuelPrice.RefreshOn(RefuelButton.Get<Key>()!);
    }

    private void UpdateRefuelKey() => RefuelButton.SwitchRefuel(_vehicle?.HasLostEnoughFuelForRefuel() == true);
}
