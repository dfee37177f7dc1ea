/*
 * Turns an hour of the day into global shader values and into the angle and shadow strength of one
 * scene light. Init, the setter of the cycle, the time-lapse and the cheat set PlayerLocalTime and
 * then call Apply, which runs UpdateLights and AdjustShadows. Nothing here follows the clock by
 * itself, so the light stays at the last applied hour until one of these runs again. Two saved
 * preferences tell whether the cycle runs and whether its automatic start is used up.
 */
using Engine.Drawing;
using Engine.Logs;
using Engine.Running;
using Engine.Time;
using Simulation.Model;
using Simulation.Players;

namespace Client.Country;

/// <summary>
/// Lights the world by the hour on the player's clock: colours, windows, headlamps, and where shadows fall.
/// Before the company is three days old it's always day.
/// </summary>
public sealed class LightController : SceneSingleton<LightController>
{
    public const string LumOn = "LUM", WindowsLights = "WINDOWLIGHTS";
    public const string HeadLightKeyword = "_ZTestHeadlight", DestinationColorKeyword = "_DestinationColor",
        Amount = "_Amount", LuminosityColorKeyword = "_Luminosity";
    public const string CurrentShadowStrengthKey = "_CurrentShadowStrength", MinShadowAngleKey = "_MinShadowAngle", MaxShadowAngleKey = "_MaxShadowAngle";
    public const string DayNightCycle = "dayNightCycle", DayNightDoOnce = "enableDayNightOnce";

    private const float HoursOfDay = 24, LightPitch = 55;

    private static readonly int
        CurrentShadowStrength = Shading.IdOf(CurrentShadowStrengthKey),
        MaxShadowAnglePropertyInt = Shading.IdOf(MaxShadowAngleKey),
        MinShadowAnglePropertyInt = Shading.IdOf(MinShadowAngleKey),
        DestinationColor = Shading.IdOf(DestinationColorKeyword),
        LuminosityColor = Shading.IdOf(LuminosityColorKeyword),
        AmountPropertyInt = Shading.IdOf(Amount),
        ZTestHeadlight = Shading.IdOf(HeadLightKeyword);

    public Sun SceneLight = null!;

    /// <summary>Hours since midnight.</summary>
    public float PlayerLocalTime { get; set; } = 1;

    /// <summary>The cycle switches itself on once the company is this old.</summary>
    public int HoursToWait { get; set; } = 72;

    public Gradient DayTimeColorGradient { get; set; } = Daylight.Destination;
    public float ColorWeight { get; set; } = Daylight.Amount;
    public Gradient LuminosityGradient { get; set; } = Daylight.Luminosity;
    public int HeadlightStartTime { get; set; } = 18;
    public int HeadlightEndTime { get; set; } = 8;
    public float MinShadowStrength { get; set; } = 0.15f;
    public float MaxShadowStrength { get; set; } = 0.5f;
    public float MinShadowAngle { get; set; } = -1;
    public float MaxShadowAngle { get; set; } = 0.2f;

    /// <summary>Seconds that a whole day takes in a time-lapse.</summary>
    public float AnimationDuration { get; set; } = 10;

    /// <summary>The light while the cycle is off.</summary>
    public Vector3 OriginalRotation { get; set; } = new(LightPitch, 103, 0);
    public float OriginalShadowStrength { get; set; } = 0.5f;

    /// <summary>
    /// Setting it saves the choice and redraws at once from the real clock, so SceneLight must
    /// already be there. An hour set by the time-lapse or the cheat is overwritten.
    /// </summary>
    public bool EnableDayNightCycle
    {
        get => PrefsHelper.Get(DayNightCycle, false);
        set
        {
            PrefsHelper.Set(DayNightCycle, value);
            RefreshTimeOfDay();
            Apply();
        }
    }

    /// <summary>The change of day and night has switched itself on, or the player has chosen: it never does so again.</summary>
    public bool EnableDayNightOnce
    {
        get => PrefsHelper.Get(DayNightDoOnce, false);
        set => PrefsHelper.Set(DayNightDoOnce, value);
    }

    /// <summary>
    /// Joined by "or" because the night runs over midnight: 23 and 3 are night, while exactly 18
    /// and exactly 8 still count as day.
    /// </summary>
    private bool IsNight => PlayerLocalTime > HeadlightStartTime || PlayerLocalTime < HeadlightEndTime;

    /// <summary>When the world has been loaded.</summary>
    public void Init()
    {
        EnableOnceDayNight();
        RefreshTimeOfDay();
        Apply();
    }

    /// <summary>
    /// Takes the hour with its minutes as a fraction, so 18:30 becomes 18.5. It draws nothing:
    /// Apply has to follow.
    /// </summary>
    public void RefreshTimeOfDay()
    {
        var now = Clock.LocalNow;
        PlayerLocalTime = now.Hour + now.Minute / 60f;
    }

    public void UpdateLights()
    {
        var isOn = EnableDayNightCycle;
        Shading.Switch(LumOn, isOn);
        Shading.Globals.Set(ZTestHeadlight, isOn && IsNight ? 2 : 1);
        // Switched only while the cycle runs; turning the cycle off leaves this keyword as it was.
        if (isOn) Shading.Switch(WindowsLights, IsNight);

        // The gradients are read by the share of the day that has passed: 18 hours give 0.75.
        var share = PlayerLocalTime / HoursOfDay;
        Shading.Globals.Set(LuminosityColor, LuminosityGradient.Evaluate(share));
        Shading.Globals.Set(AmountPropertyInt, ColorWeight);
        Shading.Globals.Set(DestinationColor, DayTimeColorGradient.Evaluate(share));
    }

    public void AdjustShadows()
    {
        if (!EnableDayNightCycle)
        {
            Cast(OriginalRotation, OriginalShadowStrength);
            return;
        }
        // The sine is 0 at midnight and 1 at noon. With the default limits it is cut to 0.5 from 4
        // to 20 o'clock, and to 0.15 close to midnight.
        var height = Math.Clamp(MathF.Sin(PlayerLocalTime * MathF.PI / 24), MinShadowStrength, MaxShadowStrength);
        // The pitch stays fixed while the heading turns from 180 degrees at hour 0 through about
        // 127 at noon to 0 at hour 24. At noon the strength is 0.15 + 0.35 * 0.5 = 0.325.
        Cast(new(LightPitch, MathF.Cos(PlayerLocalTime * MathF.PI / 48) * 180, 0), MinShadowStrength + (MaxShadowStrength - MinShadowStrength) * height);
        Shading.Globals.Set(MinShadowAnglePropertyInt, MinShadowAngle);
        Shading.Globals.Set(MaxShadowAnglePropertyInt, MaxShadowAngle);
    }

    /// <summary>Shows a whole day in a few seconds.</summary>
    public void DayCycleAnimation() => StartRoutine(AnimateDay());

    /// <summary>
    /// The hour holds until the clock is read again, as Init and the setter of the cycle do.
    /// </summary>
    public void AdjustTimeFromCheatConsole(float hours)
    {
        PlayerLocalTime = hours;
        Apply();
    }

    /// <summary>
    /// Clearing the second preference lets the next Init switch the cycle on again if the company
    /// is old enough.
    /// </summary>
    public void ResetDayCyclePrefs()
    {
        EnableDayNightCycle = false;
        EnableDayNightOnce = false;
    }

    private void EnableOnceDayNight()
    {
        if (EnableDayNightOnce || PlayerData.Client is not { } player) return;
        // Too young a company leaves both preferences untouched, so the next Init asks again.
        if (Timekeeper.CurrentPhysicsStamp < player.StartedStamp + QelTimespan.FromHours(HoursToWait)) return;
        EnableDayNightOnce = true;
        EnableDayNightCycle = true;
        Log.Line("Sandbox is old enough, Day and Night cycle is now enabled");
    }

    private IEnumerator<Wait?> AnimateDay()
    {
        for (var elapsed = 0f; elapsed < AnimationDuration; elapsed += Clock.Delta)
        {
            // With 10 seconds for a day, 2.5 seconds after the start it is 6 o'clock. The hour
            // comes from the time elapsed, not from a count of frames, so the speed doesn't depend
            // on the frame rate.
            PlayerLocalTime = Maths.Clamp01(elapsed / AnimationDuration) * HoursOfDay;
            Apply();
            yield return null;
        }
        PlayerLocalTime = HoursOfDay;
    }

    private void Apply()
    {
        UpdateLights();
        AdjustShadows();
    }

    /// <summary>
    /// Gives the strength to both the light and the shaders, which keeps the two equal.
    /// </summary>
    private void Cast(Vector3 angles, float strength)
    {
        SceneLight.Object.Rotation = Quaternion.Euler(angles);
        SceneLight.ShadowStrength = strength;
        Shading.Globals.Set(CurrentShadowStrength, strength);
    }
}
