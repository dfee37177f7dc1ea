/*
 * Shows a vehicle in the garage's grid with its name, destination, cargo and a sign for parked or
 * on the road. SetItemData chooses between the card and the empty plate and fills the status
 * before the base class adds level and fuel. The status is filled again every second, because the
 * base refresh doesn't cover it. Selecting a cell shows a driving vehicle on the map and opens its
 * menu, and deselecting clears both.
 */
using Client.Cameras;
using Client.Country;
using Client.Overlays;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>A cell of the garage.</summary>
public sealed partial class UILoopListItemVehicleItemExtended : UILoopListItemVehicleBase
{
    private static readonly Vector2 BesideTheGarage = new(0.1f, 0);

    public Label NameText = null!;

    /// <summary>Where it delivers, and what: a fleet of one type would look all the same.</summary>
    public Label GoalText = null!;

    public Image Cargo = null!;
    public StagePicture Stage = null!;
    public Image StatusKnob = null!, StatusImage = null!;
    public SceneObject NewIcon = null!, NormalParentGo = null!, EmptyParentGo = null!;
    public Sprite OnRouteSprite = new("sign/RoadVariant"), ParkedSprite = new("sign/Parking");

    public override void SetItemData(UIVehicleData item, int index)
    {
        EmptyParentGo.SetActive(item.Data is null);
        NormalParentGo.SetActive(item.Data is not null);
        NewIcon.SetActive(item.Data is { MarkedAsNew: true });
        // An empty row skips this; the old texts stay on the hidden card.
        if (item.Data is { } vehicle) ShowStatus(vehicle);
        base.SetItemData(item, index);
    }

    public override void Select(bool visualize)
    {
        // An empty cell registers without visualizing and at once asks for the selection to be
        // cleared, so no menu opens for it.
        Register(visualize && Data?.Data is not null);
        if (Data?.Data is not { } vehicle)
        {
            DoClearSelection?.Invoke();
            return;
        }

        // A parked vehicle has no route to show, but its menu still opens.
        if (vehicle.Route is not null) ShowOnMap(vehicle);
        UIOverlayManager.Current?.HideDialog();
        DoContextMenu?.Invoke(Data, this);
    }

    public override void Deselect(bool visualize)
    {
        Unregister(visualize);
        // Unregistering comes first, so a cell that was never bound still gives up the back key
        // before it leaves the map alone.
        if (Data is null) return;

        RemoveContextMenu?.Invoke();
        CameraScript.Current?.StopFollowVehicle();
        UIOverlayManager.Current?.ClearSelection();
        NodeIndicatorController.Current?.HideIndicators();
        RoadHighlightController.Current?.DeleteRouteHighlight();
    }

    protected override void UpdateFonts()
    {
        base.UpdateFonts();
        LocalizationHelper.UpdateLanguageFont(NameText);
        LocalizationHelper.UpdateLanguageFont(GoalText);
    }

    protected override void OnSecond()
    {
        // The panel is asked just while its refuel key is off, so that the key can come on once
        // fuel has been used; a key that is on needs no check.
        if (UIGaragePanel.Current is { RefuelButton.Interactable: false } garage) garage.UpdateButtons();
        // A vehicle whose order is full comes home by itself.
        if (Data?.Data is { } vehicle) ShowStatus(vehicle);
        base.OnSecond();
    }

    private static void ShowOnMap(VehicleData vehicle)
    {
        // A vehicle without a view still gets its route marked, but the camera stays where it is.
        if (vehicle.ClientScript is { } view) CameraScript.Current?.StartFollowVehicle(view.Object, BesideTheGarage);
        UIOverlayManager.Current?.SelectRoute(vehicle, playSound: false);
    }

    private void ShowStatus(VehicleData vehicle)
    {
        var isParked = vehicle.Route is null;
        NameText.Text = vehicle.GetLocalizedNameBase();
        // A parked vehicle has no route, so the null falls through to the text for being in the
        // garage.
        GoalText.Text = vehicle.Route?.Destination.GetLocalizedName() ?? Texts.Translate("UI/GARAGE_TAB_TEXT_IN_GARAGE");
        // The sprite is null for a parked vehicle, which is why the image is hidden in the next
        // step.
        Cargo.Sprite = vehicle.Route?.TransportableInfo.GetObjectInfo()?.IconAndBackgroundSprite;
        Cargo.SetActive(!isParked);
        StatusImage.Sprite = isParked ? ParkedSprite : OnRouteSprite;
        StatusKnob.Sprite = new(isParked ? "knob/navy" : "knob/blue");
        Stage.Tone = isParked ? Tone.Gold : Tone.Blue;
    }
}
