/*
 * Shows a repaired vehicle beside the better one it can be traded for, and carries out the trade.
 * SetOffer keeps the offer in a field and fills the sheet from it; Refresh, a language change and
 * DoUpgrade read that field again, so an offer has to be set before the button is used. The trade
 * is paid in notes and sent as two events, a removal and a creation.
 */
using Client.Interface.Controls;
using Client.Interface.Navigation;
using Client.Sounds;
using Client.Views.Vehicles;
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Client.EntityDialogs;

/// <summary>Offers a new vehicle for one that was made from a wreck, and compares the two.</summary>
public sealed partial class UIDataDialogUpgradeBrokenVehicle : UIDataDialog<Vehicle>
{
    public VehicleSheet Sheet = null!;
    public Image UpgradedVehicleIcon = null!;
    public UIIAPElement UpgradeButton2 = null!;

    private RepairedVehicleUIVehicleData? _repairedVehicleUIVehicleData;

    public override bool BlockDeselectIfVisible => false;
    public override ref GameState GameState => ref LeaveRoomForRoute();

    public override void SetOffer(RepairedVehicleUIVehicleData? data)
    {
        // A null offer is only logged: the field and the display keep the offer they had.
        if (data is null)
        {
            Logger.LogError("null data!");
            return;
        }

        _repairedVehicleUIVehicleData = data;
        var (repaired, better) = (data.RepairedVehicleData, data.UpgradeToVehicleData);
        Sheet.SetDataInfo(repaired);
        UpgradedVehicleIcon.Sprite = VehicleData.GetLevelSprite(1, better.TypeInfo, "");
        foreach (var (field, name, read, write) in Sheet.Lines)
        {
            var (now, then) = (read(repaired.LevelInfo), read(better.LevelInfo));
            // of the four, only a longer loading is worse
            var isBetter = field == Sheet.UnloadTimeField ? then < now : then > now;
            field.Set(LocalizationHelper.FormatAttribute(name, write(now)), GetNextText(false, write(then), 1), now != then, isBetter);
            field.DeltaText.Color = isBetter ? TextStyle.Gain.Color : TextStyle.Caption.Color;
        }
        UpgradeButton2.SetAction(DoUpgrade);
        UpgradeButton2.UpdateCost(data.BrokenVehicleConfiguration.UpgradeHardCurrencyCost);
        UpdateFonts();
    }

    public override void Refresh() => SetOffer(_repairedVehicleUIVehicleData);
    public void DoUpgrade()
    {
        var offer = _repairedVehicleUIVehicleData!;
        var (repaired, better) = (offer.RepairedVehicleData, offer.UpgradeToVehicleData);
        // The garage beside it stays usable, and may have sold it.
        if (!repaired.Sandbox.VehicleList.Contains(repaired))
        {
            Hide();
            return;
        }
        // Payment comes after the check that the vehicle is still there and before any effect, so
        // a refusal leaves the vehicle, the dialog and both callbacks untouched.
        if (!PlayerData.Client!.TryPayNotes(offer.BrokenVehicleConfiguration.UpgradeHardCurrencyCost, "")) return;

        Action1?.Invoke();
        AudioManager.Current?.PlayOneShot(UIAudioTypes.UpgradeVehicle);
        var send = repaired.Sandbox.SendEvent;
        send.VehicleRemove(repaired);
        send.VehicleCreate(better.TypeInfo.Type, better.Variant, 1);
        Hide();
        Action2?.Invoke();
    }

    protected override void OnLanguageChanged()
    {
        // The language may change before an offer is set, and Refresh would then log an error.
        if (_repairedVehicleUIVehicleData is not null) Refresh();
    }
}
