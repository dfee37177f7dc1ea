/*
 * Carries out what the card's keys do: buy a vehicle, add an idle one to the route, or unlock the
 * type. BuyOrAddVehicle serves both the buy and the add key and chooses by whether the item has an
 * owned vehicle. Each deed sends its event to the simulation first and then brings sounds, panels
 * and the card up to date. After the last idle vehicle is gone, a short countdown holds back the
 * price key.
 */
using Client.Hud;
using Client.Routes;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Tutorial;
using Client.Widgets;
using Engine.Running;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Client.Garage;

// The deeds of its keys.
public sealed partial class UILoopListItemVehicleInfoItem
{
    private const int AddCooldownSeconds = 2;

    public void BuyOrAddVehicle()
    {
        // The driver check comes last and just for a route, so its offer can't come up for a card
        // that is out of focus or a route whose request is completed.
        if (!IsFocused || Item.Route?.Request is { IsCompleted: true } || HasRoute && !DriverOffer.HasDriverOrOffer()) return;

        VehicleData? bought = null;
        if (Item.OwnedVehicle is { } owned) Add(owned);
        else if ((bought = TryBuy()) is null) return;

        // The argument is null when an owned vehicle was added, and the new vehicle after a
        // purchase.
        OnVehicleAdded?.Invoke(bought);
        if (IsOwned || TypeInfo.ExcludeFromShop) Refresh();
        else SetAddOnCooldown();
        // This has to follow Refresh, which makes the add key usable again.
        if (TutorialTrigger.IsActive && Object.ActiveInHierarchy) StartRoutine(PauseAddButton());
        if (HasRoute) UIRouteCreatorPanel.Current?.RouteInfoElement.Refresh();
    }

    public void UnlockNextLevel()
    {
        var (first, sandbox) = (FirstLevel, SandboxData.Client!);
        // Payment is the last condition, so a card out of focus costs nothing.
        if (!IsFocused || !sandbox.Player!.TryPayNotes(first.UnlockHardCurrencyCost, "")) return;

        Key.PassOverUntilCalm();
        sandbox.SendEvent.SetLastUnlockedVehicleType(TypeInfo.Type);
        sandbox.SendEvent.VehicleUnlock(TypeInfo.Type, first.Level);
        AnalyticsManager.VehicleUnlock(TypeInfo.Type, first.Level, first.UnlockHardCurrencyCost);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.PurchaseUnlockLevel);
        UIVehicleUnlockDialog.Current?.SetPending();
        UIVehicleSelectorPanel.Current?.SetPending();
    }

    public override void ShowUnlockTree()
    {
        UIVehicleUnlockDialog.Instance.SetContents(Item);
        UIVehicleUnlockDialog.Instance.Show();
    }

    // Coins come in all the time.
    protected override void OnFrame() =>
        PurchaseButton.IsTooDear = Item is not null && PlayerData.Client?.Coins < FirstLevel.CostCoins;

    private void Add(VehicleData vehicle)
    {
        SandboxData.Client!.SendEvent.VehicleRouteChange(vehicle, Item.Route);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.PlaceVehicle);
        ModifyViewedIndexAfterAdd();
    }

    private void ModifyViewedIndexAfterAdd()
    {
        // The added vehicle drops out of the idle list at the next Refresh, so a view of the last
        // one must step back: of three, 2 becomes 1; of one, 0 becomes -1, which stands for none.
        // From an earlier place the same index then shows the next vehicle.
        if (Item.SubIndex == GetLastIndex(Item)) Item.SubIndex = Math.Max(-1, Item.SubIndex - 1);
    }

    private VehicleData? TryBuy()
    {
        if (!GarageUpgradeOffer.HasRoomOrOffer()) return null;
        if (SandboxData.Client!.SendEvent.VehiclePurchase(TypeInfo, "", Item.Route, IfStillShown(BuyOrAddVehicle)) is not { } vehicle) return null;

        AudioManager.Current?.PlayOneShot(UIAudioTypes.PurchaseVehicle);
        ResourceUIHandler.Current?.Refresh();
        return vehicle;
    }

    /// <summary>Where the last owned vehicle was added, the price key waits a moment: one click too many must not buy one.</summary>
    private void SetAddOnCooldown()
    {
        // While the flag is set, Refresh skips UpdateButtons, so the add key stays where the price
        // key would appear. The flag falls right after, and the key is disabled for the countdown
        // instead.
        _addOnCooldown = !GameInputManager.IgnoreAdditionalButtonsAbility && Object.ActiveInHierarchy;
        Refresh();
        if (!_addOnCooldown) return;

        _addOnCooldown = AddButton.Interactable = false;
        StartRoutine(CountDown());
    }

    private IEnumerator<Wait?> CountDown()
    {
        // Shows 2, then 1, a second apart; the Refresh at the end brings up the key that now fits.
        for (var seconds = AddCooldownSeconds; seconds > 0; seconds--)
        {
            AddButtonText.Text = QelTimespan.FromSeconds(seconds).ToStringLocalizedReadable();
            yield return Wait.Seconds(1);
        }
        Refresh();
    }

    private IEnumerator<Wait?> PauseAddButton()
    {
        AddButton.Interactable = false;
        yield return null;
        AddButton.Interactable = true;
    }
}
