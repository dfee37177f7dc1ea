/*
 * Runs the event key of the HUD: icon, points bar, time and badge. Initialize stores the event and
 * the one after it, and the timer and the plain Refresh work from that pair until it is called
 * again. EventSummary works out progress, remaining time and badge text; this class draws them. A
 * derived icon can build itself through the generic Create and override ShowEvent and OnOpened.
 */
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Hud.Icons;

/// <summary>Leads to the week's event, and shows its points, its time and what waits there.</summary>
public class EventHUDIcon : RestrictedHUDIcon
{
    public float NormalAlpha = 1, NoneAlpha = 0.6f;
    public Slider ProgressBarFill = null!;
    public ParticleSystem ProgressAnimation = null!;
    public float AnimationDuration = 0.2f;
    public Ease AnimationEase = Ease.OutCirc;

    private EventData? _initializedEventData;
    private EventInfo? _initializedNextEventInfo;

    public override int AllowedLevel => EventSummary.UnlockLevel;
    public override string RestrictedName => Texts.Translate("General/EVENTS_TEXT");

    public static EventHUDIcon Create(Spot place) => Create(place, new EventHUDIcon());

    public void Initalize() => Initialize(PlayerData.Client?.Events.GetEventToDisplay());

    public void Initialize(EventData? data)
    {
        (_initializedEventData, _initializedNextEventInfo) = (data, EventParameters.Current.NextEvent());
        restrictedElement.Set(this);
        Refresh(data);
        // Stopped first, so that a repeated Initialize doesn't start a second routine beside the
        // old one.
        StopTimerUpdateRoutine();
        StartTimerUpdateRoutine();
        UpdateTimeToInit();
    }

    public override void Refresh() => Refresh(_initializedEventData);

    /// <summary>
    /// While restricted, only ShowEvent is denied the event; the badge and the bar still follow the
    /// data.
    /// </summary>
    public void Refresh(EventData? data)
    {
        ShowEvent(IsRestricted ? null : data);
        UpdateBadge(data);
        SetProgress(data?.Points ?? 0, data);
        restrictedElement.Refresh();
    }

    public void UpdateBadge(EventData? data) => Badge.Text = EventSummary.GetShowBadge(data, out var notification) ? notification : "";

    /// <summary>
    /// Without an event the list of targets is empty and, through Refresh, the points are 0.
    /// </summary>
    public void SetProgress(float points, EventData? data) => ProgressBarFill.Value = EventSummary.GetProgress(points, data?.LeagueInfo.Targets ?? []);

    public void RefreshPoints(int fromPoints, int toPoints, EventData data)
    {
        // rewards of the last event may still wait here while the next one runs
        if (data != _initializedEventData) return;

        ProgressAnimation.Emit(1);
        // The getter gives fromPoints whatever the bar shows, so the roll starts there. At its end
        // Refresh sets the bar from the stored event's own Points, which therefore have the last
        // word over toPoints.
        Tweens.To(this, _ => (float)fromPoints, (icon, points) => icon.SetProgress(points, data), toPoints, AnimationDuration)
            .SetEase(AnimationEase).OnComplete(Refresh);
    }

    public void UpdateTime(EventData? data, EventInfo? next)
    {
        var remaining = EventSummary.GetRemaining(data, next);
        // Dimmed only if there is neither an event nor a next one; one of them is enough for
        // NormalAlpha.
        canvasGroup.Alpha = data is null && next is null ? NoneAlpha : NormalAlpha;
        Timer.Write(remaining, Timestamp.EventDuration);
        // Hidden once no time remains, and for as long as the icon is restricted.
        Timer.SetActive(remaining.IsPositive && !IsRestricted);
    }

    public void UpdateTimeToInit() => UpdateTime(_initializedEventData, _initializedNextEventInfo);
    public override void UpdateTimerAction() => UpdateTimeToInit();

    public override void TapElement()
    {
        if (IsRestricted) return;

        EventSummary.Open();
        OnOpened();
        AnalyticsManager.EventPanelOpened();
    }

    /// <summary>
    /// Returns T, so a derived icon keeps its own type. The bar is added after the base Create
    /// because it goes on the icon's Key, and the sparks come last because they need the bar.
    /// </summary>
    protected static T Create<T>(Spot place, T icon) where T : EventHUDIcon
    {
        icon.IconType = IconNames.DefaultEventIcon;
        Create(place, icon, Tone.Purple, "General/EVENTS_TEXT", doHide: true);
        icon.ProgressBarFill = AddBar(icon.Key);
        icon.ProgressAnimation = Sparks.Create(icon.ProgressBarFill);
        return icon;
    }

    /// <summary>
    /// The inner assignment also stores the event's icon in IconType, in place of the default from
    /// Create.
    /// </summary>
    protected virtual void ShowEvent(EventData? data) => ShowIcon(IconType = EventUtilities.GetEventIconFromString(data?.Info.HUDIcon ?? ""));
    protected virtual void OnOpened() { }
}
