/*
 * Shows one switch that mirrors EnableDayNightCycle of the current LightController. Create binds
 * the toggle to ToggleNight, so a change goes straight to the controller, and Show reads the value
 * back at each opening. The dialog keeps no setting of its own.
 */
using Client.Country;
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;

namespace Client.Options;

/// <summary>Offers only the switch for day and night.</summary>
public sealed class UIQualitySettingsDialog : UIDialog<UIQualitySettingsDialog>
{
    public Toggle DayNightToggle = null!;

    [Screen(ScreenOrder.Dialogs)]
    public static UIQualitySettingsDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, "Options/MAP", "Cog", width: 640);
        var toggle = SettingsDialogueScript.AddSwitch(frame.Content, "WeatherNight", "Options/DAY_AND_NIGHT").Switch.Toggle;
        var dialog = frame.Dress(new UIQualitySettingsDialog { DayNightToggle = toggle });
        toggle.Changed.Bind(dialog.ToggleNight);
        return dialog;
    }

    public override void Show(bool visualize = true)
    {
        base.Show(visualize);
        // Without a controller the comparison with null gives false, and the switch stands off.
        DayNightToggle.IsChecked = LightController.Current?.EnableDayNightCycle == true;
    }

    /// <summary>
    /// Without a controller the assignment is skipped.
    /// </summary>
    public void ToggleNight(bool on) => LightController.Current?.EnableDayNightCycle = on;

    [Preview("options-quality")] private static void ShowSample() => Sample.Screen<UIQualitySettingsDialog>().Show();
}
