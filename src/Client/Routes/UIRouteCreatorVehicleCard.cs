/*
 * Shows one vehicle as a card in the route creator, with a front of figures, a back of details, a
 * fuel gauge and three keys. SetData fills it and chooses the keys by whether the panel displays a
 * running route; SetActions then hands it the delegates, and the IsInteractable setter turns both
 * into live or dead keys. The card shares the panel's state: its route, its suggested type and the
 * one flip sequence. After a vehicle is added or parked, the panel's list and route head are
 * refreshed, while OnFrame keeps only the fuel up to date.
 */
using Client.Flows;
using Client.Garage;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>One vehicle in the route creator. What a click, a hold and a drop do is the tray's business.</summary>
public sealed partial class UIRouteCreatorVehicleCard : Component
{
    /// <summary>All that turns over.</summary>
    public UiRect ContentParent = null!;

    public Image Paper = null!;
    public SceneObject FrontTransform = null!, BackTransform = null!;
    public StagePicture Stage = null!;
    public Label LevelText = null!, NameText = null!, BackNameText = null!, CargoText = null!;
    public Image CargoImage = null!;
    public Sprite CargoSprite = new("sign/Weight"), PassengerSprite = new("sign/AccountGroup");
    public FuelBar Fuel = null!;
    public VehicleBack Back = null!;
    public Key AmountKey = null!, SendKey = null!, OptionsKey = null!;

    /// <summary>
    /// Fuel in whole seconds as last written to the gauge. OnFrame compares against it to skip
    /// frames in which the text would not change.
    /// </summary>
    private int _shownSeconds;

    /// <summary>
    /// A null action is a rule, not a gap: the setter of IsInteractable kills the key that belongs
    /// to it. Change the four through SetActions, which runs that setter afterwards.
    /// </summary>
    public Action? DoubleTapAction { get; private set; }
    public Action? DropAction { get; private set; }
    public Action? HoldAction { get; private set; }
    public Action? TapAction { get; private set; }

    [NotAuthored] public RecyclingList? ParentLoopList { get; set; }

    public VehicleData? DisplayedVehicle { get; private set; }

    /// <summary>The idle vehicles of its type, the best one last.</summary>
    public List<VehicleData> AvailableVehicles { get; private set; } = [];

    public SceneObject AmountObject => AmountKey.Object;

    /// <summary>
    /// The setter reads the actions at the moment of the call, so it has to run again whenever they
    /// change, even with the same value. The initial true goes straight to the backing field and
    /// doesn't run the setter, which would meet keys that are still null.
    /// </summary>
    [NotAuthored]
    public bool IsInteractable
    {
        get;
        set
        {
            field = value;
            SendKey.Button.Interactable = value && DropAction is not null;
            AmountKey.Button.Interactable = value && HoldAction is not null;
            // in a lesson it only counts
            AmountKey.ShowSign(HoldAction is null ? "" : "ChevronUp");
            OptionsKey.Button.Interactable = value && TapAction is not null;
        }
    } = true;

    private static UIRouteCreatorPanel Panel => UIRouteCreatorPanel.Instance;

    /// <summary>
    /// Fills a card that may have shown another vehicle before. The actions aren't touched here, so
    /// until SetActions is called the keys follow those already held.
    /// </summary>
    public void SetData(VehicleData data)
    {
        (DisplayedVehicle, IsInteractable) = (data, true);
        // A reused card may have been left on its back.
        ShowFace(isFront: true);
        SetCardContents(data.TypeInfo, data.LevelInfo, data.Variant);
        ShowFuel(data);
        ShowSuggestion();

        var isDriving = Panel.DisplayRoute;
        AmountKey.SetActive(!isDriving);
        SendKey.SetActive(!isDriving);
        OptionsKey.SetActive(isDriving);
        // A vehicle on the road has no count and no send key, so the idle ones are not looked up.
        if (isDriving) return;

        // With three idle vehicles of the type the key counts 3 and the other offers to send; with
        // none it counts 0 and says that all are sent.
        AvailableVehicles = UIRouteCreatorPanel.GetIdleVehicles(data.TypeInfo);
        AmountKey.Text = Texts.Format("Utility/TIMES_VALUE_PARAM_0", AvailableVehicles.Count);
        SendKey.Caption.Say(AvailableVehicles.Count > 0 ? "Routes/SEND" : "Routes/ALL_SENT");
        SendKey.ShowSign(AvailableVehicles.Count > 0 ? "ArrowUpBold" : "");
    }

    /// <summary>It was sent a moment ago, and keeps its place among the others for now.</summary>
    public void ShowSent()
    {
        // Without arguments this clears all four actions, which leaves the three keys dead and
        // takes the chevron off the amount key.
        SetActions();
        SendKey.Caption.Say("General/ON_ROUTE_TEXT");
        SendKey.ShowSign("");
    }

    /// <summary>A gold edge, if there are others to choose from.</summary>
    public void ShowSuggestion()
    {
        var isSuggested = !Panel.DisplayRoute && Panel.ViewList.Count > 1 && DisplayedVehicle?.TypeInfo == Panel.SuggestedType;
        Paper.Sprite = new(isSuggested ? "plate/chosen" : "plate/card");
    }

    /// <summary>
    /// Tuple assignment runs from left to right, so IsInteractable must stay last: its setter has
    /// to see the new actions.
    /// </summary>
    public void SetActions(Action? drop = null, Action? hold = null, Action? tap = null, Action? doubleTap = null) =>
        (DropAction, HoldAction, TapAction, DoubleTapAction, IsInteractable) = (drop, hold, tap, doubleTap, true);

    public void SetCardContents(Parameters.VehicleInfo vehicle, Parameters.VehicleLevelInfo levelInfo, string variant)
    {
        Stage.Show(VehicleData.GetLevelSprite(levelInfo.Level, vehicle, variant), vehicle.IsPremium ? Tone.Purple : Tone.Blue);
        LevelText.Text = LocalizationHelper.FormatInt(levelInfo.Level);
        NameText.Text = BackNameText.Text = vehicle.GetLocalizedName(variant);
        CargoImage.Sprite = VehicleFigures.CarriesPeople(vehicle) ? PassengerSprite : CargoSprite;
        CargoText.Text = LocalizationHelper.FormatInt(levelInfo.MaxCargoCount);
        Back.Show(vehicle, levelInfo);
    }

    /// <summary>
    /// The sequence is kept on the panel, so while one card turns, a flip of any other is ignored
    /// too.
    /// </summary>
    public void Flip()
    {
        var panel = Panel;
        if (panel.CardFlipSequence is { IsActive: true }) return;

        // The card narrows to no width, swaps its faces while nothing can be seen, and widens
        // again. A duration of 0.4 gives 0.2 for each half.
        var half = panel.CardFlipDuration / 2;
        panel.CardFlipSequence = Tweens.Sequence()
            .Append(ContentParent.Object.ScaleTo(new Vector3(0, 1, 1), half))
            .AppendCallback(() => ShowFace(isFront: !FrontTransform.ActiveSelf))
            .Append(ContentParent.Object.ScaleTo(Vector3.One, half))
            .SetEase(panel.CardFlipEase)
            .OnComplete(() => panel.CardFlipSequence = null);
    }

    public void AddVehicle()
    {
        // Needs an open route and a vehicle that is on none; otherwise the drop does nothing.
        if (Panel.Route is not { } route || DisplayedVehicle is not { Route: null } vehicle) return;
        if (!DriverOffer.HasDriverOrOffer()) return;

        SandboxData.Client!.SendEvent.VehicleRouteChange(vehicle, route);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.PlaceVehicle);
        RefreshPanel();
    }

    public void ParkVehicle() => UIManager.ParkVehicle(DisplayedVehicle, RefreshPanel);

    /// <summary>Tanks run down while their vehicles drive.</summary>
    protected override void OnFrame()
    {
        // Only a change of the rounded second redraws: 90.4 and 89.6 both count as 90, 89.4 is the
        // first to show 89.
        if (DisplayedVehicle is { Route: not null } vehicle && (int)MathF.Round(vehicle.Fuel) != _shownSeconds) ShowFuel(vehicle);
    }

    private static void RefreshPanel()
    {
        Panel.UpdateLoopListItems();
        Panel.RouteInfoElement.Refresh();
    }

    /// <summary>Not just a time, which would look like that of the trip. The seconds count only in the last minute.</summary>
    private static string DescribeFuel(VehicleData vehicle)
    {
        const int minute = 60;
        var seconds = (int)MathF.Round(vehicle.Fuel);
        if (seconds < 1) return VehicleFigures.GetFuelText(vehicle);

        // Up to 60 the seconds are told as they are. Above that they are rounded to whole minutes,
        // but to no fewer than two: 61 gives 120 seconds and 200 gives 180, so the text never
        // falls to one minute while more than 60 seconds are left.
        var time = QelTimespan.FromSeconds(seconds <= minute ? seconds : Math.Max(2, Maths.RoundToInt((float)seconds / minute)) * minute);
        return Term.Of("Routes/FUEL_FOR_PARAM_0", time.ToStringLocalizedReadableShortPartial()).Text;
    }

    private void ShowFuel(VehicleData vehicle)
    {
        _shownSeconds = (int)MathF.Round(vehicle.Fuel);
        Fuel.Show(vehicle.GetRelativeFuel(), DescribeFuel(vehicle));
    }

    private void ShowFace(bool isFront)
    {
        FrontTransform.SetActive(isFront);
        BackTransform.SetActive(!isFront);
    }
}
