/*
 * Lets the player choose how many vehicles to refuel and keeps its own sorted list of them.
 * SetContents must run before the dialog is of use: it sorts, sets the slider's maximum and then
 * its preferred value. From then on the slider holds the choice, and RefuelButtonAction takes that
 * many vehicles from the front of the list.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>Fills as many tanks of a list of vehicles as the player chooses, the emptiest first.</summary>
public sealed partial class UIRefuelDialog : UIDialog<UIRefuelDialog>
{
    public Label ContentText = null!, VehiclesNumber = null!, MinText = null!, MaxText = null!;
    public Button Button = null!;
    public Label ButtonText = null!;
    public Slider Slider = null!;

    /// <summary>The distance of the number over the handle, while that is held.</summary>
    public int NumberOffset = 12;

    private readonly Vector2 _numberZeroing = new(0, 5);
    private List<VehicleData> _vehicles = [];

    private int Chosen => (int)Slider.Value;

    /// <summary>More missing fuel first, then the larger tank, then the higher level.</summary>
    public static int Compare(VehicleData? b, VehicleData? a) =>
        a is null || b is null ? (b is null).CompareTo(a is null) : GetNeed(a).CompareTo(GetNeed(b));

    public void SetContents(List<VehicleData> list)
    {
        // A copy, so that sorting leaves the caller's list in its order.
        _vehicles = [.. list];
        SortList();
        // Comes before PrefButtonAction, which may read the maximum that is set here.
        ShowMax(UIGaragePanel.CountRefuelables(_vehicles));
        PrefButtonAction();
        ShowChosen();
    }

    public void Refresh()
    {
        UpdateMax();
        ShowChosen();
    }

    public void UpdateMax()
    {
        var count = UIGaragePanel.CountRefuelables(_vehicles);
        // While the count is unchanged, the slider and the texts are left alone.
        if (count != (int)Slider.Max) ShowMax(count);
    }

    /// <summary>
    /// Compare takes its parameters in reverse, which puts the greatest need first and nulls last.
    /// </summary>
    public void SortList() => _vehicles.Sort(Compare);
    /// <summary>
    /// One unit of the player's fuel counts for one vehicle. With infinite fuel, or without a
    /// player, the slider's maximum is used.
    /// </summary>
    public int GetMaxVehiclesByFuel() => PlayerData.Client is { HasInfiniteFuel: false } player ? player.Fuel : (int)Slider.Max;
    public void PrefButtonAction() => Slider.Value = GetMaxVehiclesByFuel();
    public void NumberOffsetUp() => VehiclesNumber.Rect.AnchoredPosition = new(0, NumberOffset);
    public void NumberOffsetReset() => VehiclesNumber.Rect.AnchoredPosition = _numberZeroing;
    public void UpdateNumber(int n) => VehiclesNumber.Text = LocalizationHelper.FormatInt(n);

    public void UpdateButton(int n)
    {
        ButtonText.Say(Term.Of("General/REFUEL_ALL_DIALOG_BUTTONTEXT_PARAMS_0", n));
        Button.Interactable = Slider.Value > 0;
    }

    public void RefuelButtonAction()
    {
        // Fuel may have changed since the last sorting, and the slice must hold the emptiest
        // tanks. The dialog closes only if the refuelling reports success.
        SortList();
        if (UIGaragePanel.RefuelVehicles(_vehicles[..Chosen])) Hide();
    }

    /// <summary>
    /// Tuples compare part by part: 80 missing goes before 30, and where both miss 50, a tank of
    /// 200 goes before one of 100.
    /// </summary>
    private static (float Missing, int Tank, int Level) GetNeed(VehicleData vehicle) =>
        (vehicle.LevelInfo.MaxFuel - vehicle.Fuel, vehicle.LevelInfo.MaxFuel, vehicle.Level);

    private void ShowMax(int count)
    {
        (Slider.Max, MaxText.Text) = (count, LocalizationHelper.FormatInt(count));
        // The setting is a share, so 0.25 is shown as 25.
        ContentText.Say(Term.Of("General/REFUEL_ALL_DIALOG_DESC_PARAMS_01", count, (int)(Parameters.Current.AllowRefuelAfter * 100)));
    }

    private void ShowChosen()
    {
        UpdateNumber(Chosen);
        UpdateButton(Chosen);
    }
}
