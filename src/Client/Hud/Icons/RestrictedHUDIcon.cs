/*
 * Gives level-locked HUD keys their common build, look and timer loop, while subclasses supply the
 * refresh, the tap and the writing of the time. Create comes first, since it sets the lock, the
 * time plate and, through Dress, the key that Init then paints. The loop calls UpdateTimerAction
 * until StopTimerUpdateRoutine ends it.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Hud.Icons;

/// <summary>A large key for something that opens at a level and runs against the clock.</summary>
public abstract class RestrictedHUDIcon : HUDButton, IRestrictedUIElement
{
    public UILevelRestrictedElement restrictedElement = null!;
    public IconNames IconType = IconNames.AllianceHUDIcon;
    public TimePlate Timer = null!;
    public float updateFrequency = 1;

    private Routine? _timeUpdateRoutine;

    /// <summary>
    /// Without player data the comparison is with null and yields false, so the key doesn't count
    /// as restricted.
    /// </summary>
    public virtual bool IsRestricted => PlayerData.Client?.LevelInfo.Level < AllowedLevel;
    public virtual int AllowedLevel => 0;
    public virtual string RestrictedName => "";

    public abstract void Refresh();
    public abstract void TapElement();
    public abstract void UpdateTimerAction();

    public override void Init()
    {
        ShowIcon(IconType);
        LoadLook();
    }

    public void SetBadgeActive(bool isActive) => Badge.Text = isActive ? Texts.Translate("Utility/NOTIFY_CHARACTER") : "";

    public void StartTimerUpdateRoutine()
    {
        // Repeated calls while the routine runs change nothing, so the time is never updated by
        // two loops at once.
        if (_timeUpdateRoutine is not { IsRunning: true }) _timeUpdateRoutine = StartRoutine(KeepTime());
    }

    public void StopTimerUpdateRoutine() => _timeUpdateRoutine?.Stop();

    /// <summary>Adds a bar. The sign moves up to make room.</summary>
    internal static Slider AddBar(Key key)
    {
        key.Sign.Free().At(Alignment.UpperCenter, 0, 6);
        return Bar.Create(key.Content, Tone.Green).Across(Edge.Bottom, 10, 11, 11, 11).Free();
    }

    /// <summary>Adds a key that fills its place, with its time hanging below.</summary>
    protected static T Create<T>(Spot place, T icon, Tone tone, Term name, bool doHide) where T : RestrictedHUDIcon
    {
        var key = Key.CreateSquare(place, tone, "").Filling().WithName(name);
        icon.restrictedElement = UILevelRestrictedElement.Create(key, doHide: doHide);
        icon.Timer = TimePlate.Create(key);
        return Dress(key, icon, icon.TapElement);
    }

    protected override void OnLanguageChanged() => UpdateTimerAction();

    private IEnumerator<Wait?> KeepTime()
    {
        while (true)
        {
            // The wait comes first, so a caller that needs the time at once must write it itself.
            // The value is a pause in seconds: 2 means every two seconds.
            yield return Wait.Seconds(updateFrequency);
            UpdateTimerAction();
        }
    }
}
