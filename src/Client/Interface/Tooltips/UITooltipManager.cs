/*
 * Opens, watches and closes the one tooltip on show. A target calls a static method, which finds
 * the current manager; a Set method checks the text, calls Open and then fills the view. Open
 * records the view, the target and whether a click or a resting mouse brought it, and OnFrame uses
 * this to decide when to close. A clicked tooltip lives as long as the selection stays on its
 * target or inside the view, a resting one as long as the mouse does. Closing goes through
 * TooltipTarget, which also clears the view.
 */
using Client.Sounds;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Vehicles;

namespace Client.Interface.Tooltips;

/// <summary>Holds the tooltips, of which one at most is open. Before the game's screens exist, asking for one does nothing.</summary>
public sealed partial class UITooltipManager : SceneSingleton<UITooltipManager>
{
    /// <summary>The size of a target without a rectangle.</summary>
    public static readonly Vector2 WorldTargetRectSize = new(20, 20);

    /// <summary>
    /// Used by targets that don't override their settings, and by Open when it gets null. It is one
    /// shared object, so a change reaches them all.
    /// </summary>
    public TooltipSettings DefaultSettings = new() { DynamicAnchoring = true };
    public UITooltip DefaultTooltip = null!;

    private UITooltipTarget? _tooltipTarget;
    /// <summary>
    /// Gives the plain view its text in a new language. Open sets it to null, so it must be
    /// assigned after Open; while it is null, a change of language closes the tooltip.
    /// </summary>
    private Func<string>? _translate;
    private string _language = "";
    /// <summary>
    /// True only while ShowByResting runs. It is a field because DoShow, which targets override,
    /// has no parameter to carry it to Open.
    /// </summary>
    private bool _opensByResting;

    /// <summary>The guided start holds the open tooltip.</summary>
    public static bool BlockHide { get; set; }

    /// <summary>The open one.</summary>
    public UITooltip? Tooltip
    {
        get;
        private set
        {
            // Opening the same view for another target stops here, so it isn't hidden and shown
            // again.
            if (field == value) return;
            field?.Hide();
            field = value;
        }
    }

    public bool HasTarget => _tooltipTarget is not null;

    /// <summary>It came by a click, and a step back closes it first.</summary>
    public bool IsOpenByClick => HasTarget && !IsResting;

    /// <summary>The open one came because the mouse rests on its target, and goes when it leaves.</summary>
    public bool IsResting { get; private set; }

    private UITooltipTarget? TooltipTarget
    {
        set
        {
            // The new target is stored before the old one's OnReset runs, so a handler that asks
            // IsOpenAt already gets the new answer. Setting the same target again doesn't call
            // OnReset.
            if (_tooltipTarget == value) return;
            var previous = _tooltipTarget;
            _tooltipTarget = value;
            previous?.ResetTarget();
            if (value is null) (Tooltip, IsResting) = (null, false);
        }
    }

    [Screen(ScreenOrder.Tooltips)]
    public static UITooltipManager Create(Spot parent)
    {
        // The views are made before the manager is added, because RegisterInstance looks for them
        // below its object to hide them.
        var area = Part.Box(parent, "tooltips").Filling();
        var manager = new UITooltipManager { DefaultTooltip = CreatePlainView(area) };
        manager.AddKinds(area);
        return area.Object.Add(manager);
    }

    internal static UITooltip CreatePlainView(Spot area)
    {
        var plain = UIPointedTooltip.Create(area, new UIPointedTooltip(), out var content);
        plain.TooltipText = AddText(content, TextStyle.Body);
        return plain;
    }

    public static void Show(UITooltipTarget target, TooltipSettings? settings, bool isWorld, Action? onTap, TooltipTextProvider? textProvider)
    {
        if (Current is not { } host || !textProvider.IsAlive()) return;
        // With UpdateText the provider is read from the target at every call, so one that is
        // exchanged later is followed. Otherwise the text is taken once, now.
        if (textProvider.UpdateText) host.Set(target, settings, isWorld, () => target.TextProvider?.ProvideText() ?? "", onTap);
        else host.Set(target, settings, isWorld, textProvider.ProvideText(), onTap);
    }

    public static void ShowConfirm(string text, UITooltipTarget target, bool isWorld, Action? onTap)
    {
        Key.PassOverDoubleClick();
        Current?.SetAndShowConfirm(target, isWorld, text, onTap);
    }

    public static void Hide()
    {
        // BlockHide stops only this way of closing. Open can still move on to another target or
        // view.
        if (!BlockHide) Current?.TooltipTarget = null;
    }

    public static bool IsOpenAt(UITooltipTarget target) => Current?._tooltipTarget == target;

    public void Set(UITooltipTarget target, TooltipSettings? settings, bool isWorld, string? text, Action? onTap)
    {
        // An empty text leaves whatever is open as it is.
        if (string.IsNullOrEmpty(text) || !Open(DefaultTooltip, target, settings, isWorld)) return;
        Fill(text, onTap);
        _translate = target.ProvideText;
    }

    public void Set(UITooltipTarget target, TooltipSettings? settings, bool isWorld, Func<string>? textFunction, Action? onTap)
    {
        // The function is called once before Open, so an empty result opens nothing, and then in
        // each frame through UpdateTextFunc. Open clears that field, which is why it is set last.
        if (textFunction?.Invoke() is not { Length: > 0 } text || !Open(DefaultTooltip, target, settings, isWorld)) return;
        Fill(text, onTap);
        _translate = DefaultTooltip.UpdateTextFunc = textFunction;
    }

    public void SetAndShowConfirm(UITooltipTarget target, bool isWorld, string text, Action? onTap)
    {
        if (!Open(DefaultTooltip, target, target.CurrentSettings, isWorld, isSilent: true, mayFlip: !isWorld)) return;
        Fill(text, onTap);
        // For other targets no translation is known, and the question closes when the language
        // changes.
        if (target is TwoClickTarget asking) _translate = () => asking.TooltipText;
    }

    /// <summary>Lets a target show its tooltip as a resting mouse does: silently, and with nothing to click.</summary>
    internal void ShowByResting(UITooltipTarget target)
    {
        _opensByResting = true;
        try { target.DoShow(); }
        finally { _opensByResting = false; }
    }

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        BlockHide = false;
        foreach (var view in Object.GetBelow<UITooltip>()) view.Hide();
        // The event is static and would keep a removed manager alive and called, so
        // UnregisterInstance must take the handler off again.
        RouteData.HandleRouteFinalized += HandleRouteFinalized;
    }

    protected override void UnregisterInstance()
    {
        base.UnregisterInstance();
        RouteData.HandleRouteFinalized -= HandleRouteFinalized;
        BlockHide = false;
    }

    protected override void OnFrame()
    {
        if (!HasTarget) return;
        // During the guided start a clicked tooltip outlives the loss of its selection, but a
        // resting one still closes when the mouse leaves.
        if (IsResting ? HasRestEnded() : !KeepsSelection() && !TutorialTrigger.IsActive) Hide();
        else if (_language != Texts.Language) Translate();
    }

    /// <summary>Begins every kind of tooltip. The content comes afterwards: a view forgets its texts when it appears.</summary>
    /// <returns>False when it stays closed.</returns>
    private bool Open(UITooltip view, UITooltipTarget target, TooltipSettings? settings, bool isWorld, bool isSilent = false, bool mayFlip = true)
    {
        // Refused before anything changes, so the tooltip that was open stays.
        if (_opensByResting && view.HasKeys) return false;

        settings ??= DefaultSettings;
        // Must come before TooltipTarget is set below, or each target would look like the one
        // already open and no sound would play.
        if (target != _tooltipTarget && !isSilent && !_opensByResting) AudioManager.Current?.PlayOneShot(settings.ShowClip);
        (Tooltip, view.Target) = (view, target.Object);
        TooltipTarget = target;
        if (!view.Object.ActiveSelf) view.Show();
        // KeepsSelection needs this, or OnFrame would close the tooltip again. A resting mouse
        // leaves the selection where it is.
        if (!_opensByResting) Selection.Set(target.Object);
        (IsResting, _translate, _language) = (_opensByResting, null, Texts.Language);

        (view.Offset, view.ScreenAnchor, view.Pivot) = (settings.Offset, settings.ScreenAnchor, settings.Pivot);
        (view.ClampToScreen, view.DynamicAnchoring) = (settings.ClampToScreen, settings.DynamicAnchoring && mayFlip);
        (view.ParentTransform, view.IsWorld) = (Get<UiRect>()!, isWorld);
        (view.UpdateTextFunc, view.OnTap) = (null, null);
        // A resting tooltip lets hits through, so it can't take the mouse from its own target.
        view.Interactable = !IsResting;
        return true;
    }

    private void Fill(string text, Action? onTap)
    {
        DefaultTooltip.Write(text);
        DefaultTooltip.OnTap = onTap;
        // Narrows what Open has set: without an onTap the plain view lets clicks through to what
        // lies beneath.
        DefaultTooltip.Interactable = onTap is not null && !IsResting;
    }

    private bool HasRestEnded() => _tooltipTarget is not { IsActiveAndEnabled: true, IsRestedOn: true };

    /// <summary>
    /// Tooltip isn't null here, as Open sets it before the target and both are cleared together. No
    /// selection at all counts as lost.
    /// </summary>
    private bool KeepsSelection() =>
        Selection.Current is { } selected && (selected == Tooltip!.Target || selected.GetAbove<UITooltip>() == Tooltip);

    /// <summary>A view has lost its words with the language. One that can't get them anew had better go.</summary>
    private void Translate()
    {
        // Noted first, so each change is handled once, even if BlockHide then keeps the tooltip
        // open.
        _language = Texts.Language;
        if (_translate?.Invoke() is { Length: > 0 } text) DefaultTooltip.Write(text);
        else Hide();
    }
}
