/*
 * Upgrades one vehicle or those of its type, and unlocks levels and types for notes. SetData fills
 * the sheet and the buttons; FindNextStep picks the step on offer, and UpdateButtons shows the key
 * that belongs to it. OfferSingle and OfferAll describe an upgrade by its target, cost, vehicles
 * and action, and DoUpgrade takes the payment before it runs that action. Both actions go through
 * Raise and then refresh the dialog.
 */
using Client.Garage;
using Client.Interface.Controls;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Views.Vehicles;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Client.EntityDialogs;

/// <summary>Upgrades one vehicle or all of its type, and unlocks early what the player's level doesn't allow yet.</summary>
public sealed partial class UIDataDialogVehicle : BatchUpgradeDialog<Vehicle, Parameters.VehicleLevelInfo>
{
    public VehicleSheet Sheet = null!;

    /// <summary>Premium types are upgraded for notes.</summary>
    public UIIAPElement UpgradeButton2 = null!;

    /// <summary>While the type before this one is locked.</summary>
    public PricedButton LockedButton = null!;

    public override bool BlockDeselectIfVisible => false;
    public override ref GameState GameState => ref LeaveRoomForRoute();

    public Parameters.VehicleInfo TypeInfo => Data.TypeInfo;
    public override List<Parameters.VehicleLevelInfo> TypeLevels => TypeInfo.LevelInfos;
    /// <summary>
    /// Premium types skip the unlock check and need only a next level; for other types that next
    /// level must itself be unlocked.
    /// </summary>
    public bool CanUpgrade => NextLevelInfo is { } next && (TypeInfo.IsPremium || TypeInfo.IsUnlocked(Player, next.Level));
    /// <summary>
    /// This tests the current level, not the next. FindNextStep asks CanUpgrade first, so by the
    /// time it gets here the next level is known to be locked.
    /// </summary>
    public bool CanUnlockNextLevel => NextLevelInfo is not null && TypeInfo.IsUnlocked(Player, CurrentLevelInfo.Level);

    protected override int Level => Data.Level;
    /// <summary>
    /// This is one above the lowest level in the fleet, capped at the number of levels. Vehicles at
    /// levels 2, 4 and 5 give 3; in a type with 5 levels, a fleet that is all at 5 gives 5.
    /// </summary>
    protected override int LowestTarget => GetMinUnlockedLevelOfType(TypeInfo);
    protected override int HighestTarget => GetMaxUnlockedLevelOfType(TypeInfo);

    private VehicleData Data => DialogData.Data;

    /// <summary>All that the player has of this type.</summary>
    private IEnumerable<VehicleData> Fleet => GetFleet(TypeInfo);

    public override void SetData(IOverlayData? data)
    {
        base.SetData(data);
        if (data is null)
        {
            Logger.LogError("SET EMPTY CONTENTS!! ");
            return;
        }

        Sheet.SetDataInfo(Data);
        foreach (var (field, name, read, write) in Sheet.Lines)
            ShowAttribute(field, name, write(read(Data.LevelInfo)), (TypeLevels, Data.LevelInfo), read, write);
        UpdateUpgradeAllElements();
        UpdateFonts();
    }

    /// <summary>The lowest that all of a type can be raised to.</summary>
    public int GetMinUnlockedLevelOfType(Parameters.VehicleInfo typeInfo, bool getfromOwnedVehicles = true) => getfromOwnedVehicles
        ? Math.Min(typeInfo.LevelInfos.Count, GetFleet(typeInfo).Select(vehicle => vehicle.Level + 1).DefaultIfEmpty(1).Min())
        : 1;

    /// <summary>
    /// Premium types count all their levels as unlocked. Other types use the player's record, where
    /// a missing entry counts as 0. FindHighestTarget gets that number along with the player level
    /// that each level asks for.
    /// </summary>
    public static int GetMaxUnlockedLevelOfType(Parameters.VehicleInfo typeInfo)
    {
        var unlocked = typeInfo.IsPremium ? typeInfo.LevelInfos.Count : Player.VehicleUnlocks.GetValueOrDefault(typeInfo.Type);
        return FindHighestTarget(typeInfo.LevelInfos, unlocked, level => level.UnlockPlayerLevel);
    }

    public void DoUpgrade()
    {
        // The offer is read once, so the price paid and the vehicles raised belong together. An
        // empty offer stops before any payment.
        var offer = CurrentUpgradeData;
        if (!CanUpgrade || offer.Count == 0) return;

        // Only the coin payment is handed DoUpgrade to call again, wrapped in WhileStillShown. If
        // either payment returns false, the upgrade action isn't run here.
        var isPaid = TypeInfo.IsPremium ? Player.TryPayNotes((int)offer.Cost, "") : Player.TryPayCoins(offer.Cost, WhileStillShown(DoUpgrade));
        if (isPaid) offer.UpgradeAction!(offer);
    }

    public void UnlockNextLevel()
    {
        if (!CanUnlockNextLevel || NextLevelInfo is not { } next) return;

        if (Player.TryPayNotes(next.UnlockHardCurrencyCost, "")) SendUnlock(next);
        UnlockLevelElement.ResetElement();
    }

    public void UnlockVehicle()
    {
        // Unlocking a type means unlocking its first level, so both the price and the event come
        // from entry 0.
        var first = TypeLevels[0];
        if (!Player.TryPayNotes(first.UnlockHardCurrencyCost, "")) return;

        Data.Sandbox.SendEvent.SetLastUnlockedVehicleType(TypeInfo.Type);
        SendUnlock(first);
        UIVehicleUnlockDialog.Current?.SetPending();
        UIVehicleSelectorPanel.Current?.SetPending();
    }

    public void ShowUnlockTree()
    {
        UIVehicleUnlockDialog.Instance.SetContents(new UIVehicleInfo(TypeInfo));
        UIVehicleUnlockDialog.Instance.Show();
    }

    /// <summary>
    /// At the top level the cost is set to 0 without reading UpgradeCost. The count is still 1, so
    /// DoUpgrade's test for an empty offer doesn't catch this case; that is left to CanUpgrade.
    /// </summary>
    protected override UpgradeData OfferSingle() => new(Level + 1, Data.LevelInfo.NextLevel is null ? 0 : Data.UpgradeCost, 1, UpgradeSingle, [Data.ID]);

    protected override UpgradeData OfferAll(int target)
    {
        // Vehicles at or above the target are left out and add nothing to the price. With target 4
        // and vehicles at levels 2, 3, 4 and 6, the offer covers the first two.
        var vehicles = Fleet.Where(vehicle => vehicle.Level < target).ToList();
        // Each cost is widened to long before it is added, so the total for a large fleet isn't
        // held to the range of an int.
        var cost = vehicles.Sum(vehicle => (long)vehicle.UpgradeCostToLevel(target));
        return new(target, cost, vehicles.Count, UpgradeAll, vehicles.ConvertAll(vehicle => vehicle.ID));
    }

    protected override (string Headline, string Count) Describe(UpgradeData offer) => (
        string.Format(LocalizedTerms.General.VEHICLE_DIALOG_UPGRADE_ALL_TARGET_PARAM_0, Data.GetLocalizedNameBase()),
        string.Format(LocalizedTerms.General.AFFECTED_VEHICLES_PARAMS_0, offer.Count));

    protected override void UpdateButtons()
    {
        // Step, offer and next level are read together at the start, so that the keys below agree
        // with each other. Each key tests for its own step, and Wait belongs to none of them.
        var (step, offer, next) = (FindNextStep(), CurrentUpgradeData, NextLevelInfo);
        ShowUpgradeOffer(step == NextStep.Upgrade, offer);
        UpgradeButton2.SetAction(DoUpgrade);
        UpgradeButton2.UpdateCost(offer.Cost, step == NextStep.UpgradeForNotes);

        var isLevelOffered = step == NextStep.UnlockLevel;
        // A level is offered only when there is a next one, so next can't be null in that case.
        // Otherwise the price is that of the first level, which is what UnlockVehicle charges.
        var notes = (isLevelOffered ? next! : TypeLevels[0]).UnlockHardCurrencyCost;
        ShowUnlock(
            isLevelOffered || step == NextStep.UnlockType,
            isLevelOffered ? UnlockNextLevel : UnlockVehicle,
            next is null ? null : new(isLevelOffered ? offer.Cost : 0, next.UnlockPlayerLevel, notes));
        LevelElement.SetActive(next is not null && !CanUpgrade && DialogContext == Context.Normal);
        MaxReachedButton.SetActive(step == NextStep.None);

        LockedButton.SetActive(step == NextStep.UnlockPreviousType);
        if (!Player.IsPreviousTypeUnlocked(TypeInfo, out var previous))
            LockedButton.SetText(string.Format(LocalizedTerms.General.UNLOCK_PARAM_0, previous.GetLocalizedName()));

        // An empty fleet also counts as being at the top. The key needs at least two vehicles of
        // the type, one of them below the top level.
        var areAllAtTop = Fleet.All(vehicle => vehicle.LevelInfo.NextLevel is null);
        ViewUpgradeAllButton.SetActive(TypeInfo.IsUnlocked(Player, 1) && IsSingle && !areAllAtTop && Fleet.Count() > 1);
    }

    /// <summary>
    /// The first test that fits wins, so their order matters. Take a coin type at level 3: if level
    /// 4 is unlocked the result is Upgrade, and if only level 3 is, it is UnlockLevel. Only when
    /// the current level is locked too do the tests for the previous type and the type itself
    /// count.
    /// </summary>
    private NextStep FindNextStep()
    {
        if (NextLevelInfo is null) return NextStep.None;
        // An upgrade is allowed but the offer holds no vehicles, so no key is shown for it.
        if (CanUpgrade && CurrentUpgradeData.Count == 0) return NextStep.Wait;
        if (CanUpgrade) return TypeInfo.IsPremium ? NextStep.UpgradeForNotes : NextStep.Upgrade;
        if (CanUnlockNextLevel) return NextStep.UnlockLevel;
        if (!Player.IsPreviousTypeUnlocked(TypeInfo, out _)) return IsSingle ? NextStep.UnlockPreviousType : NextStep.Wait;
        // A type whose first level is already unlocked, or that is kept out of the shop, can't be
        // unlocked as a type here.
        return TypeInfo.IsUnlocked(Player, 1) || TypeInfo.ExcludeFromShop ? NextStep.Wait : NextStep.UnlockType;
    }

    private IEnumerable<VehicleData> GetFleet(Parameters.VehicleInfo type) =>
        Data.Sandbox.VehicleList.Where(vehicle => vehicle.TypeInfo.Type == type.Type);

    private void UpgradeSingle(UpgradeData offer)
    {
        Raise(offer, UIAudioTypes.UpgradeVehicle);
        Refresh();
        Action1?.Invoke();
    }

    private void UpgradeAll(UpgradeData offer)
    {
        Raise(offer, UIAudioTypes.MassUpgradeVehicle);
        if (offer.Level == TypeLevels.Count) ShowUpgradeDetails();
        // The target moves on before Refresh, so that the refreshed page offers the following
        // level: after raising the fleet to 3, the target becomes 4.
        UpgradeTargetLevel = offer.Level + 1;
        Refresh();
        Action2?.Invoke();
    }

    private void Raise(UpgradeData offer, UIAudioTypes sound)
    {
        // The payment has already been taken in DoUpgrade. The currency is chosen by the same
        // premium test as there, so the two must change together.
        VehicleData.UpgradeVehicles(offer.IDs, offer.Level, TypeInfo.Type, new Price(offer.Cost, TypeInfo.IsPremium ? Currency.Notes : Currency.Coins));
        ShowUpgrade(offer.Level);
        AudioManager.Current?.PlayOneShot(sound);
    }

    /// <summary>
    /// Both unlock paths end here once their notes are paid, so this method must not charge again.
    /// It marks the unlock element as pending before the event is sent.
    /// </summary>
    private void SendUnlock(Parameters.VehicleLevelInfo level)
    {
        UnlockLevelElement.IsPending = true;
        Data.Sandbox.SendEvent.VehicleUnlock(TypeInfo.Type, level.Level);
        AnalyticsManager.VehicleUnlock(TypeInfo.Type, level.Level, level.UnlockHardCurrencyCost);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.PurchaseUnlockLevel);
    }

    /// <summary>The one thing that can be done now. The keys for all of them share a place.</summary>
    private enum NextStep { None, Wait, Upgrade, UpgradeForNotes, UnlockLevel, UnlockType, UnlockPreviousType }
}
