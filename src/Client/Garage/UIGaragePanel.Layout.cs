/*
 * Builds the garage screen from a side frame: the vehicle list, its tabs and the keys for
 * refuelling, more room and buying. Create stores the parts in the panel's fields and ties each
 * key to a method of the panel. The previews open the screen, or its refuel question, with sample
 * data.
 */
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Garage;

public sealed partial class UIGaragePanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIGaragePanel Create(Spot parent)
    {
        var frame = Frame.Side(parent, "Garage/TITLE", "Garage");
        var garage = frame.Dress(new UIGaragePanel { LoopList = UILoopListViewVehicleGrid.Create(frame), TabController = frame.AddTabs() });
        // the most visited of all screens has a door of its own
        (garage.CustomSounds, garage.ShowClip, garage.HideClip) = (true, UIAudioTypes.OpenVar1, UIAudioTypes.CloseVar1);
        // Has to stay the first tab, since Show chooses index 0 to reveal new vehicles.
        garage.AddTab("Garage/TAB_ALL", "ViewGrid").Bind(garage.LoopList.OnAllClicked);
        garage.AddTab("Garage/TAB_EN_ROUTE", "TruckFast").Bind(garage.LoopList.OnEnRouteClicked);
        garage.AddTab("UI/GARAGE_TAB_TEXT_IN_GARAGE", "Garage").Bind(garage.LoopList.OnInGarageClicked);

        garage.RefuelButton = frame.AddKey(Tone.Blue, "Garage/REFUEL", "GasStation").ExplainingRefuel().Calling(garage.RefuelAllDialog).Button;
        garage.UpgradeBtn = frame.AddKey(Tone.Blue, "Garage/MORE_ROOM", "ArrowExpandAll").Stretching(1.25f).Calling(OnGarageUpgradeClick).Button;
        frame.AddKey(Tone.Green, "General/BUY_TEXT", "PlusThick").Stretching(1.1f).Named("BuyKey").Calling(garage.ShowSelector);
        return garage;
    }

    [Preview("garage")] private static void ShowGrown() => Sample.Screen<UIGaragePanel>().Show();
    [Preview("garage-small")] private static void ShowSmall() => Sample.Screen<UIGaragePanel>(level: 2).Show();

    [Preview("garage-all-full")]
    private static void ShowNothingToRefuel()
    {
        // A full tank gives a fraction of 1, above the usual 25 percent, so the question opens
        // with its key off.
        foreach (var vehicle in Sample.Company().VehicleList) vehicle.Fuel = vehicle.LevelInfo.MaxFuel;
        // what is seen is the question; the garage that asks it stays shut
        Sample.Screen<QelLibUISliderPanel>();
        Instance.RefuelAllDialog();
    }

    [Preview("garage-menu")]
    private static void ShowMenu()
    {
        Sample.Company().VehicleList[0].MarkedAsNew = true;
        var garage = Sample.Screen<UIGaragePanel>();
        garage.OnShow += _ => garage.LoopList.SelectIndex(3);
        garage.Show();
    }

    private Signal AddTab(Term text, string sign)
    {
        // The count before adding is the new tab's index: 0, 1, 2. It is read outside the lambda,
        // which runs later, when the count would be 3 for each tab.
        var place = TabController.Tabs.Count;
        return TabController.Add(text, sign, () => TabController.Choose(place)).Clicked;
    }
}
