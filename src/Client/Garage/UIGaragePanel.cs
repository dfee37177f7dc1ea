/*
 * Lists the player's vehicles and handles refuelling, garage growth and the way to the vehicle
 * shop. Show brings the rows up to date through FollowVehicles, which compares the number of
 * vehicles with the one last listed. RefuelAllDialog puts the vehicles of the current tab before
 * the shared slider panel; its key leads through RefuelBelow to RefuelVehicles, which pays, fills
 * the tanks and sends the events. Prepare initialises the list during loading, and hiding the
 * garage also closes the shop beside it.
 */
using Client.Hud;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.PanelKit;
using Client.Sounds;
using Client.Startup;
using Client.Widgets;
using Engine.Interface;
using Simulation;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>All the player's vehicles, with the keys that fill their tanks, make room for more and open the shop.</summary>
public sealed partial class UIGaragePanel : ManagerPanel<UIGaragePanel>
{
    /// <summary>
    /// Serves as both the slider's start and the percentage in the first subheader, so the two
    /// agree.
    /// </summary>
    private const int UsualRefuelPercent = 25;

    public UILoopListViewVehicleGrid LoopList = null!;
    public Button RefuelButton = null!;
    public Button UpgradeBtn = null!;
    public TabBar TabController = null!;

    /// <summary>
    /// The number of vehicles at the last FollowVehicles. It begins at 0, so the first call with
    /// any vehicles makes the rows.
    /// </summary>
    private int _listedCount;

    private static List<VehicleData> Vehicles => SandboxData.Client?.VehicleList ?? [];
    private static bool HasNewVehicle => Vehicles.Exists(static vehicle => vehicle.MarkedAsNew);
    /// <summary>
    /// A new list on each call, holding what the current tab lets through. A caller that keeps it
    /// isn't affected by a later change of tab.
    /// </summary>
    private List<VehicleData> ShownVehicles => Vehicles.FindAll(UILoopListViewVehicleGrid.GetFilterFunc(LoopList.Filter));

    public static int CountRefuelables(List<VehicleData> vehicles) => vehicles.Count(static vehicle => vehicle.HasLostEnoughFuelForRefuel());

    /// <summary>Those whose tank is at most so full.</summary>
    public static List<VehicleData> GetVehiclesWithFuel(List<VehicleData> vehicles, float fraction) =>
        vehicles.FindAll(vehicle => vehicle.Fuel / vehicle.LevelInfo.MaxFuel <= fraction);

    /// <summary>One unit of fuel fills one tank.</summary>
    /// <returns>Whether the player had enough for all.</returns>
    public static bool RefuelVehicles(List<VehicleData> vehicles)
    {
        // One payment covers all: if it fails for five vehicles, not even one tank is filled.
        if (SandboxData.Client is not { Player: { } player } sandbox || !player.TryPayFuel(vehicles.Count)) return false;

        foreach (var vehicle in vehicles)
        {
            vehicle.Fuel = vehicle.LevelInfo.MaxFuel;
            Presenters.Entities.OverlayChanged(vehicle, visibility: true);
        }
        // The tanks are already full here on the client; the event carries the IDs of those that
        // were filled.
        sandbox.SendEvent.RefuelAllIntent(vehicles.Select(static vehicle => vehicle.ID));
        sandbox.SendEvent.GoalInvokeTaskAction(GoalSystem.HardCoded.Actions.RefuelAllVehicles);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.VehicleRefuel);
        Current?.UpdateButtons();
        return true;
    }

    public static void OnGarageUpgradeClick()
    {
        if (PlayerData.Client?.GarageLevelInfo is not { NextLevel: not null } garage) return;

        // presents and bundles may have brought more vehicles than there are spaces
        var taken = Math.Max(garage.Capacity, SandboxData.Client!.VehicleList.Count);
        // With 10 spaces but 12 vehicles, taken is 12. If the level found has 15 spaces, the text
        // promises 3, the spaces that will really be free, not 5.
        var next = GarageUpgrade.GetLevelWithRoom(taken);
        var gain = Term.Of("General/GARAGE_UPGRADE_SELF_PARAM_0", next.Capacity - taken);
        GarageUpgrade.ShowPanel(next, GarageUpgrade.GetPrice(garage, next), "General/GARAGE_UPGRADE_TITLE", gain, null);
    }

    public void Init() => LoopList.Init();

    public override void Show(bool visualize = true)
    {
        // A call during a dialog or a running animation is dropped, not kept for later.
        if (IsShowingDialog || Tweener!.IsTweening) return;

        base.Show(visualize);
        UITooltipManager.Hide();
        // Another tab's filter could hide the new vehicles. As with a click, the tab and the list
        // are each told.
        if (HasNewVehicle)
        {
            TabController.Choose(0);
            LoopList.OnAllClicked();
        }
        FollowVehicles();
        // Comes last, because FollowVehicles may have made the rows anew.
        LoopList.ResetPosition();
    }

    public override void Hide(bool visualize = true)
    {
        if (!IsVisible || Tweener!.IsTweening) return;

        base.Hide(visualize);
        // The marks go only on closing, so they stay visible throughout the visit.
        ClearNewTags();
    }

    public override void InstantHide(bool visualize = true)
    {
        base.InstantHide(visualize);
        UIOverlayManager.Current?.HideDialog();
    }

    /// <summary>
    /// Counts only the vehicles of the current tab, so the key can be off in one tab and on in
    /// another.
    /// </summary>
    public void UpdateButtons() => RefuelButton.SwitchRefuel(CountRefuelables(ShownVehicles) > 0);

    /// <summary>Vehicles came or went, or one has filled its tank. Only the first makes the rows anew, which closes the menu.</summary>
    public void FollowVehicles()
    {
        if (_listedCount != Vehicles.Count) LoopList.Refresh();
        _listedCount = Vehicles.Count;
        LoopList.UpdateGarageCount();
        UpdateButtons();
    }

    public void ClearNewTags()
    {
        if (HasNewVehicle)
        {
            SandboxData.Client!.SendEvent.VehicleMarkNewClear();
            LoopList.LoopListView.Redraw();
        }
        // The badge is updated even when there was no mark to clear.
        ResourceUIHandler.Current?.UpdateGarageBadge();
    }

    /// <summary>Asks how empty a tank must be to be filled.</summary>
    public void RefuelAllDialog()
    {
        LoopList.ClearSelection();
        // The choice of vehicles is fixed when the question opens, but their fuel is read afresh
        // at each count.
        var (vehicles, panel) = (ShownVehicles, QelLibUIManager.Instance.SliderPanel);
        panel.SetData(new()
        {
            TitleKey = "General/REFUEL_MULTIPLE_TITLE",
            SubHeaderKey = DescribeRefuel(UsualRefuelPercent / 100f),
            SimpleButtonLeft = QelLibUIParamButtons.GetUIButton_Text("", () => RefuelBelow(panel, vehicles), UniversalButtonType.Purple),
            SliderMin = 1,
            SliderMax = (int)MathF.Round(Parameters.Current.AllowRefuelAfter * 100),
            SliderDefValue = UsualRefuelPercent,
            SliderValueFormat = "P0",
            SliderDisplayDivision = 100,
            PanelAnchorMin = new(0.3f, 0.5f),
            PanelAnchorMax = new(0.3f, 0.5f),
            SliderPaddleIcon = ObjectParams.Current.GetButtonSliderPaddle(UniversalButtonType.Purple),
        });
        panel.OnSliderValueUpdate = () =>
        {
            AudioManager.Current?.BufferAudioEvent("Tap", pitch: panel.GetCurrentValue / 100f, eventsPerSec: 20);
            ShowRefuelOffer(panel, vehicles);
        };
        // Called once by hand, so that key, price and subheader are right before the slider is
        // first moved.
        panel.OnSliderValueUpdate();
        // tanks run down while the player thinks
        var counting = Repeat(() => ShowRefuelOffer(panel, vehicles), first: 1, every: 1);
        panel.OnHide += _ =>
        {
            // Without this the count would go on each second behind a closed panel and keep
            // switching its key.
            counting.Cancel();
            // the panel is everybody's, and nobody else switches its key on
            panel.ButtonLeft.Interactable = true;
        };
        panel.Show(HUDFlags.Resources, HUDDisplayInfo.State.ShownAlt);
    }

    /// <summary>Opens with its shop.</summary>
    /// <param name="cargo">What the vehicle is to carry.</param>
    /// <param name="type">The vehicle that is meant, if there is a certain one.</param>
    public void ShowShop(Parameters.TransportableInfo? cargo = null, string? type = null)
    {
        OnShow += _ => ShowSelector(cargo, type);
        Show();
    }

    public void ShowSelector() => ShowSelector(cargo: null, type: null);

    /// <summary>The shop stands beside the garage, and doesn't outlast it.</summary>
    protected override void OnHideStart()
    {
        base.OnHideStart();
        if (UIVehicleSelectorPanel.Current is { IsVisible: true } shop) shop.Hide();
    }

    [WorldReady(LoadStep.Garage)]
    private static void Prepare() => Current?.Init();

    private static Term DescribeRefuel(float fraction) => Term.Of("General/REFUEL_MULTIPLE_TEXT_PARAM_0", LocalizationHelper.FormatPercent(fraction));

    private void ShowSelector(Parameters.TransportableInfo? cargo, string? type)
    {
        var shop = UIVehicleSelectorPanel.Instance;
        // A shop that is already open stays as it is, whatever cargo or type is asked for.
        if (shop.IsVisible) return;

        LoopList.ClearSelection();
        shop.LoopList.Set(route: null, setFilter: false, LoopList.OnListModified, () => shop.Hide());
        // The shop gets the share of the width that the side room leaves: with a room of 200 in a
        // width of 1000, that is 0.8.
        shop.Show(1 - Frame.SideRoom / Get<UiRect>()!.Width, Focus, onHide: null, useMask: true);

        void Focus()
        {
            // Cargo decides first which card comes to the front. A given type is applied after it
            // and so has the last word.
            if (cargo is not null) shop.LoopList.FocusCarrierOf(cargo);
            else shop.LoopList.SetFocusedCard();
            if (type is not null) shop.LoopList.ShowCardByName(type);
        }
    }

    private static void ShowRefuelOffer(QelLibUISliderPanel panel, List<VehicleData> vehicles)
    {
        // The slider counts in percent: 25 becomes 0.25, which takes in a tank with 20 of 80 but
        // not one with 21. Three such vehicles cost three units of fuel.
        var fraction = panel.GetCurrentValue / 100f;
        var count = GetVehiclesWithFuel(vehicles, fraction).Count;
        panel.ButtonLeft.Interactable = count > 0;
        panel.ButtonLeftText.Say(count > 0
            ? Term.Of("General/REFUEL_ALL_DIALOG_BUTTONTEXT_PARAMS_0", LocalizationHelper.GetPriceWithIcon(Price.NewFuelPrice(count)))
            : Term.Of("General/REFUEL_MULTIPLE_NO_VEHICLES_PARAM_0", LocalizationHelper.FormatPercent(fraction)));
        panel.SubHeader.Say(DescribeRefuel(fraction));
    }

    private static void RefuelBelow(QelLibUISliderPanel panel, List<VehicleData> vehicles)
    {
        AudioManager.Current?.PlayOneShot(UIAudioTypes.VehicleRefuel);
        // Chosen again at the click, since tanks may have sunk below the limit after the last
        // count. The payment follows this list.
        RefuelVehicles(GetVehiclesWithFuel(vehicles, panel.GetCurrentValue / 100f));
        panel.Hide();
    }
}
