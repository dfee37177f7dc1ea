/*
 * Shows a type of vehicle at one level: star and name in the head, then load, fuel, speed and
 * loading time, and its cargo at the bottom. Create builds the rows with empty figures, and
 * SetData fills them, so the same tooltip can serve one type after another. The cargo appears as
 * icons or, where there are none, as a text.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Garage;

/// <summary>A type of vehicle at a level: its figures, and what it carries.</summary>
public sealed class UIVehicleTooltip : UIPointedTooltip
{
    public Label LevelText = null!, ResourceText = null!;
    public PictureRow Resources = null!;
    public Label CapacityValueText = null!, MaximumSpeedValueText = null!, FuelEfficiencyValueText = null!, LoadSpeedValueText = null!;
    public SceneObject PerkParent = null!;

    public static UIVehicleTooltip Create(Spot area)
    {
        var view = Create(area, new UIVehicleTooltip(), out var column);
        var head = Part.Row(column, "head", 8, Alignment.MiddleCenter);
        view.LevelText = LevelMark.Star(head, 40).Number;
        view.TooltipText = TextStyle.Heading.Write(head);
        view.CapacityValueText = AddFigure(column, "Weight", Tone.Orange);
        view.FuelEfficiencyValueText = AddFigure(column, "GasStation", Tone.Red);
        view.MaximumSpeedValueText = AddFigure(column, "Speedometer", Tone.Blue);
        view.LoadSpeedValueText = AddFigure(column, "TimerSand", Tone.Purple);
        // The text of this row is fixed, so the field keeps the row around the label, for SetData
        // to switch on or off as a whole.
        view.PerkParent = AddFigure(column, "LightningBolt", Tone.Gold).Say("Routes/NO_SPEED_LIMIT").Object.Parent!;
        view.ResourceText = UITooltipManager.AddText(column, TextStyle.Small);
        view.Resources = PictureRow.Create(column, 40).Wide(300).High(44);
        Part.Ground(view.Resources, "plate/field");
        return view;
    }

    public void SetData(Parameters.VehicleInfo? vehicleInfo, int level)
    {
        // Without a type the earlier contents stay as they are.
        if (vehicleInfo is null)
        {
            Logger.LogError("Vehicle info is null");
            return;
        }

        LevelText.Text = LocalizationHelper.FormatInt(level);
        Write(vehicleInfo.GetLocalizedName());
        var icons = VehicleFigures.GetCargoIcons(vehicleInfo);
        Resources.Show(icons);
        Resources.SetActive(icons.Count > 0);
        WriteOrHide(ResourceText, icons.Count > 0 ? "" : vehicleInfo.GetLocalizedCargoInfo());
        // Levels count from 1 and the list from 0. Of 3 entries, level 2 takes entry 1, level 0 is
        // held at entry 0 and level 9 at entry 2, while the star shows the level as given. The
        // type needs at least one entry, as Clamp throws when its upper bound is below the lower
        // one.
        ShowFigures(vehicleInfo.LevelInfos[Math.Clamp(level - 1, 0, vehicleInfo.LevelInfos.Count - 1)]);
        PerkParent.SetActive(vehicleInfo.IgnoreSpeedLimit);
    }

    private static Label AddFigure(Spot column, string sign, Tone tone)
    {
        var row = Part.Row(column, "figure", 8).High(24);
        Part.Sign(row, sign).Sized(24, 24).Tinted(Palette.Of(tone));
        return TextStyle.Body.Write(row);
    }

    private void ShowFigures(Parameters.VehicleLevelInfo level)
    {
        CapacityValueText.Text = Texts.Attribute("General/CAPACITY_TEXT", LocalizationHelper.Format(level.MaxCargoCount));
        MaximumSpeedValueText.Text = Texts.Attribute("General/MAX_SPEED_TEXT", Term.Of("Utility/KM_PER_HOUR_PARAM_0", level.Speed).Text);
        // The size of the tank is read as seconds of driving, so 3600 is shown as a time of one
        // hour.
        FuelEfficiencyValueText.Text = Texts.Attribute("General/VEHICLE_FUEL_TEXT",
            QelTimespan.FromSeconds(level.MaxFuel).ToStringLocalizedReadableShortPartial());
        LoadSpeedValueText.Text = Texts.Attribute("General/LOADING_TEXT", level.LoadUnload.ToStringLocalizedReadableLongWithFraction());
    }
}
