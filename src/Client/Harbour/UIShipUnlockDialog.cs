/*
 * Lets the player unlock a ship type together with the earlier types it requires, for one price in
 * notes. SetContents lists those types, works out the price, draws the tree and binds the purchase
 * to the key, so it must run before the dialog shows. UnlockVehicles then pays, reports the unlock
 * and sends the events.
 */
using Client.Garage;
using Client.Hud;
using Client.Samples;
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Application;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Players;

namespace Client.Harbour;

public sealed class UIShipUnlockDialog : UnlockTreeDialog<UIShipUnlockDialog>
{
    [Screen(ScreenOrder.Messages)]
    public static UIShipUnlockDialog Create(Spot parent) => Create(parent, "LockOpenVariant", new UIShipUnlockDialog(), HUDFlags.ResourcesWithTokens);

    public static List<ShipInfo> ListRequiredUnlocks(UIShipInfo data) => PlayerData.Client!.IsPreviousTypeUnlockedList(data.Data);

    /// <summary>
    /// The main type is appended because the list holds only the others; each counts with its first
    /// level.
    /// </summary>
    public static int CalcPrice(ShipInfo main, List<ShipInfo> lockedShips) =>
        ShipInfo.GetUnlockPrice(lockedShips.Append(main).Select(static type => type.LevelInfos[0]));

    public static void SetSceneObject(UnlockCard element, ShipInfo ship)
    {
        var first = ship.LevelInfos[0];
        element.Show(ShipData.GetLevelSprite(1, ship), Term.Of(ship.GetLocalizedName), first.UnlockHardCurrencyCost, first.UnlockPlayerLevel);
    }

    public void SetContents(UIShipInfo data)
    {
        var required = ListRequiredUnlocks(data);
        var price = CalcPrice(data.Data, required);
        ShowTree(data.Data, required, SetSceneObject, Parameters.Current.ShipMultiUnlockDiscount);
        // The key captures the price that it displays, so that same amount is charged.
        IAPElement.SetElement(() => UnlockVehicles(price, required, data), price);
    }

    public void UnlockVehicles(int price, List<ShipInfo> ships, UIShipInfo mainShip)
    {
        var sandbox = SandboxData.Client!;
        // Payment comes first: if it fails, no event is sent and nothing is set pending.
        if (!sandbox.Player!.TryPayNotes(price, "")) return;

        AnalyticsManager.ShipUnlock(mainShip.Data.Type, 1, price);
        // Keeps the list's order and puts the main type last: A and B required for C are sent as
        // A, B, C.
        sandbox.SendEvent.ShipUnlockMulti([.. ships.Append(mainShip.Data).Select(static type => (type.Type, type.LevelInfos[0].Level))]);
        sandbox.SendEvent.SetLastUnlockedShipType(mainShip.Data.Type);
        SetPending();
        UIShipSelectorPanel.Current?.SetPending();
    }

    [Preview("harbour-unlock")]
    private static void ShowFarType()
    {
        var dialog = Sample.Screen<UIShipUnlockDialog>();
        dialog.SetContents(new(Parameters.Current.ShipInfos.Values.First(static type => type.LevelInfos[0].UnlockPlayerLevel > 35)));
        dialog.Show();
    }
}
