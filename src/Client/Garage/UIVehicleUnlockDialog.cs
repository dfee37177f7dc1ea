/*
 * Offers a vehicle type together with the still locked types before it, for one sum in notes.
 * SetContents gathers the locked types, prices them with the wanted one, fills the cards through
 * SetSceneObject and gives the same price and list to UnlockVehicles as the purchase action.
 * UnlockVehicles pays first, then sends the unlock events and leaves the dialog and the selector
 * panel pending.
 */
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Vehicles;

namespace Client.Garage;

public sealed class UIVehicleUnlockDialog : UnlockTreeDialog<UIVehicleUnlockDialog>
{
    [Screen(ScreenOrder.Messages)]
    public static UIVehicleUnlockDialog Create(Spot parent) => Create(parent, "LockOpenVariant", new UIVehicleUnlockDialog());

    public static List<Parameters.VehicleInfo> ListRequiredUnlocks(UIVehicleInfo data) => PlayerData.Client!.IsPreviousTypeUnlockedList(data.Data);

    /// <summary>
    /// The wanted type is appended here, so lockedVehicles must not hold it already, or it would be
    /// counted twice. Each type enters with its first level only.
    /// </summary>
    public static int CalcPrice(Parameters.VehicleInfo main, List<Parameters.VehicleInfo> lockedVehicles) =>
        Parameters.VehicleInfo.GetUnlockPrice(lockedVehicles.Append(main).Select(static type => type.LevelInfos[0]));

    public static void SetSceneObject(UnlockCard element, Parameters.VehicleInfo vehicle)
    {
        var first = vehicle.LevelInfos[0];
        var name = Term.Of(() => vehicle.GetLocalizedName());
        element.Show(VehicleData.GetLevelSprite(1, vehicle, ""), name, first.UnlockHardCurrencyCost, first.UnlockPlayerLevel);
    }

    public void SetContents(UIVehicleInfo data)
    {
        var required = ListRequiredUnlocks(data);
        var price = CalcPrice(data.Data, required);
        ShowTree(data.Data, required, SetSceneObject, Parameters.Current.VehicleOffer.MultiUnlockDiscount);
        // The action keeps this price and list, so what is charged is what was shown when the
        // contents were set.
        IAPElement.SetElement(() => UnlockVehicles(price, required, data), price);
    }

    public void UnlockVehicles(int price, List<Parameters.VehicleInfo> vehicles, UIVehicleInfo mainVehicle)
    {
        var sandbox = SandboxData.Client!;
        // Nothing is sent unless the payment succeeds.
        if (!sandbox.Player!.TryPayNotes(price, "")) return;

        // The wanted type goes last, after the ones it depends on.
        sandbox.SendEvent.VehicleUnlockMulti([.. vehicles.Append(mainVehicle.Data).Select(static type => (type.Type, type.LevelInfos[0].Level))]);
        sandbox.SendEvent.SetLastUnlockedVehicleType(mainVehicle.Data.Type);
        SetPending();
        UIVehicleSelectorPanel.Current?.SetPending();
    }

    [Preview("garage-unlock")]
    private static void ShowFarType()
    {
        var dialog = Sample.Screen<UIVehicleUnlockDialog>(level: 8);
        var types = Parameters.Current.VehicleInfos.Values.Where(static type => type is { IsPremium: false, ExcludeFromShop: false });
        // Needs a player level above 18 while the sample company is at 8, so the type is still
        // locked.
        dialog.SetContents(new(types.First(static type => type.LevelInfos[0].UnlockPlayerLevel > 18)));
        dialog.Show();
    }
}
