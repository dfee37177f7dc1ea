using Client.Tutorial;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;

namespace Client.Interface.Tooltips;

/// <summary>The thing that a tooltip points at. It opens one when it is pressed, held, or when the mouse rests on it.</summary>
public class UITooltipTarget : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    public const float RestSeconds = 0.4f;

    /// <summary>The target stands in the world, not on the screen.</summary>
    public bool IsWorld;

    public bool OverrideSettings;
    public UITooltipManager.TooltipSettings Settings = new();

    /// <summary>Runs when the tooltip closes or goes to another target.</summary>
    public Action? OnReset;

    private bool _isPressing, _isShown, _waitsForRest;
    private float _showTimer, _restedSeconds;

    // Where the mouse lay still when this came under it, until it moves.
    private Vector2? _cameTo;

    public UITooltipManager.TooltipSettings CurrentSettings => OverrideSettings ? Settings : UITooltipManager.Current?.DefaultSettings ?? Settings;
    public bool InstantShow => CurrentSettings.ShowTimer <= 0;

    [Optional]
    public TooltipTextProvider? TextProvider
    {
        get => field ??= Get<TooltipTextProvider>();
        set;
    }

    /// <summary>The mouse is over it, and hasn't pressed since it came.</summary>
    internal bool IsRestedOn { get; private set; }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (e.Button != PointerButton.Primary || CurrentClick.IsTooEarly(e.Position)) return;
        if (InstantShow) DoShow();
        else (_isPressing, _showTimer) = (true, CurrentSettings.ShowTimer);
    }

    public virtual void OnPointerUp(PointerEvent e) => (_isPressing, _isShown) = (false, false);

    public void OnPointerEnter(PointerEvent e)
    {
        IsRestedOn = _waitsForRest = !e.IsTouch;
        _restedSeconds = 0;
        _cameTo = e.Delta == Vector2.Zero ? e.Position : null;
    }

    public void OnPointerExit(PointerEvent e) => IsRestedOn = false;

    public virtual void DoShow()
    {
        if (!TutorialTrigger.IsActive) ExternalShow();
    }

    /// <summary>Also during the guided start.</summary>
    public void ExternalShow() => UITooltipManager.Show(this, CurrentSettings, IsWorld, null, TextProvider);

    public void ResetTarget() => OnReset?.Invoke();

    internal virtual string ProvideText() => TextProvider?.ProvideText() ?? "";

    protected override void OnFrame()
    {
        if (_isPressing && !_isShown) CountPress();
        if (IsRestedOn) CountRest();
    }

    protected override void OnDisabled() => (_isPressing, _isShown, IsRestedOn) = (false, false, false);

    private void CountPress()
    {
        _showTimer -= Clock.UnscaledDelta;
        if (_showTimer > 0) return;
        _isShown = true;
        DoShow();
    }

    private void CountRest()
    {
        if (Pointer.IsPressed(PointerButton.Primary)) IsRestedOn = _waitsForRest = false;
        // A dialog that opens under the mouse is to be read, not explained.
        if (_cameTo == Pointer.Position) return;

        _restedSeconds = Pointer.IsHeld(PointerButton.Primary) || _cameTo is not null ? 0 : _restedSeconds + Clock.UnscaledDelta;
        _cameTo = null;
        if (!_waitsForRest || _restedSeconds < RestSeconds || UITooltipManager.Current is not { } host) return;
        if (host.IsOpenByClick || TutorialTrigger.IsActive || IsTyping() || !IsNearestToMouse()) return;
        _waitsForRest = false;
        host.ShowByResting(this);
    }

    private static bool IsTyping() => Selection.Current?.Get<TextField>() is not null;

    /// <summary>Only the innermost of several targets inside each other speaks.</summary>
    private bool IsNearestToMouse() =>
        Pointer.RaycastAll(Pointer.Position) is [var topmost, ..] && Pointer.FindHandler<UITooltipTarget>(topmost.Object) == Object;
}
