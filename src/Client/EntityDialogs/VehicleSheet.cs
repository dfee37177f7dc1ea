/*
 * Builds and fills what the dialogs of a vehicle have in common. Create puts the controls on a
 * given plaque and returns the component, which sits on the object of the stage. SetDataInfo then
 * fills in name, level, picture, marks and cargo, and can be called again for another vehicle. The
 * four value lines are left to the caller, who gets field, name, reader and writer of each from
 * Lines.
 */
using Client.Garage;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Vehicles;
using static Simulation.Localization.LocalizedTerms;
using Level = Simulation.Configuration.Parameters.VehicleLevelInfo;

namespace Client.EntityDialogs;

/// <summary>The common part of both dialogs of a vehicle: name, picture, four lines and cargo.</summary>
public sealed class VehicleSheet : Component
{
    /// <summary>
    /// Create sets these controls; a sheet made in another way has none.
    /// </summary>
    public Label VehicleNameText = null!, CurrentLevel = null!;
    public StagePicture VehicleIcon = null!;
    public SceneObject ParkedIcon = null!, GlowParentGo = null!, SpeedLimitPerkParent = null!;
    public UpgradeableDataField SpeedField = null!, CargoCapacityField = null!, FuelCapacityField = null!, UnloadTimeField = null!;
    public VehicleCardCargo Cargos = null!;
    public UIWarehouseTooltipTarget CargoTooltipTarget = null!;

    /// <summary>
    /// Read it after Create, since each line takes its field at that moment. The list is built anew
    /// at every read. Read and Write of a line must agree on the unit: fuel passes seconds, loading
    /// passes milliseconds.
    /// </summary>
    public IEnumerable<Line> Lines =>
    [
        new(SpeedField, General.MAX_SPEED_TEXT, level => level.Speed, speed => string.Format(Utility.KM_PER_HOUR_PARAM_0, speed)),
        new(CargoCapacityField, General.CAPACITY_TEXT, level => level.MaxCargoCount, count => LocalizationHelper.FormatLong(count)),
        new(FuelCapacityField, General.VEHICLE_FUEL_TEXT, level => level.MaxFuel, WriteSeconds),
        new(UnloadTimeField, General.LOADING_TEXT, level => level.LoadUnload.Milliseconds, WriteMilliseconds),
    ];

    public static VehicleSheet Create(PlaqueLayout layout)
    {
        var stage = layout.Stage;
        var glow = Part.Picture(stage, "rays").Inset(10).Tinted(Palette.Sunshine.WithAlpha(0.5f));
        // The rays take the place of the picture among its siblings, which moves the picture one
        // further, so they lie right behind it.
        glow.Object.SiblingIndex = stage.Picture.Object.SiblingIndex;
        var cargo = layout.AddLowerRow();
        TextStyle.CardName.Write(cargo, "General/CARGO_TEXT");
        cargo.Object.Add<Touchable>();
        // The initializer runs from top to bottom, and each AddLine adds to the layout as it runs.
        // Changing the order of the four lines here changes it on the plaque, too.
        return stage.Object.Add(new VehicleSheet
        {
            VehicleNameText = layout.Frame.Title,
            CurrentLevel = layout.Star.Number,
            VehicleIcon = stage,
            GlowParentGo = glow.Object,
            ParkedIcon = Marker.Create(stage, Tone.Navy, "Parking").At(Alignment.UpperRight, 12, 12, 44, 44).Object,
            SpeedLimitPerkParent = Ribbon.Create(stage, Tone.Orange, "EntityDialogs/NO_SPEED_LIMIT").At(Alignment.LowerLeft, -6, 10).Object,
            SpeedField = layout.AddLine("Speedometer", Tone.Blue),
            CargoCapacityField = layout.AddLine("Weight", Tone.Orange),
            FuelCapacityField = layout.AddLine("GasStation", Tone.Red),
            UnloadTimeField = layout.AddLine("TimerSand", Tone.Purple),
            Cargos = VehicleCardCargo.Create(cargo, 44).High(44).Stretching(),
            CargoTooltipTarget = cargo.Object.Add<UIWarehouseTooltipTarget>(),
        });
    }

    /// <summary>All but the lines: each dialog compares them with something else.</summary>
    public void SetDataInfo(VehicleData vehicle)
    {
        // A vehicle without a route counts as parked.
        var (type, isParked) = (vehicle.TypeInfo, vehicle.Route is null);
        // Premium goes before parked: a parked premium vehicle gets purple, not gold, and only the
        // parking mark tells that it's idle.
        VehicleIcon.Show(vehicle.GetSprite(), type.IsPremium ? Tone.Purple : isParked ? Tone.Gold : Tone.Blue);
        (VehicleNameText.Text, CurrentLevel.Text) = (vehicle.GetLocalizedName(), LocalizationHelper.FormatInt(vehicle.Level));
        GlowParentGo.SetActive(type.IsPremium);
        ParkedIcon.SetActive(isParked);
        SpeedLimitPerkParent.SetActive(type.IgnoreSpeedLimit);
        SetCargoInfo(vehicle);
    }

    /// <summary>
    /// Takes whole seconds, whereas the method below takes milliseconds and keeps a fraction, so
    /// 1500 stands for one and a half seconds there. Mixing them up would be wrong by a factor of
    /// 1000.
    /// </summary>
    private static string WriteSeconds(long seconds) => QelTimespan.FromSeconds(seconds).ToStringLocalizedReadableShortPartial();
    private static string WriteMilliseconds(long time) => new QelTimespan(time).ToStringLocalizedReadableLongWithFraction();

    private void SetCargoInfo(VehicleData vehicle)
    {
        var type = vehicle.TypeInfo;
        var pictures = VehicleFigures.GetCargoIcons(type);
        Cargos.SetCargoObjects(pictures);
        // Row and tooltip get the same pictures. The provider is made anew for each vehicle,
        // because the description depends on its variant.
        CargoTooltipTarget.DataProvider = new()
        {
            Title = General.CARGO_TEXT,
            Description = type.GetLocalizedCargoInfo(vehicle.Variant),
            Data = [.. pictures],
            Constraint = GridConstraint.Columns,
        };
    }

    /// <param name="Field">Where it stands.</param>
    /// <param name="Name">The name of the value.</param>
    /// <param name="Read">The value of a level.</param>
    /// <param name="Write">A value as it's to be read.</param>
    public readonly record struct Line(UpgradeableDataField Field, string Name, Func<Level, long> Read, Func<long, string> Write);
}
