/*
 * Keeps a ticked state, shows it by the opacity of the tick, and answers the pointer with the
 * opacity and size of the box. A click runs Toggle, which goes through IsChecked: that stores the
 * value, raises OnStateChanged and then redraws the tick. Init brings the picture in line with the
 * fields without raising the signal.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;

namespace Client.Interface.Controls;

/// <summary>A box with a tick that fades.</summary>
public sealed class ToggleUI : ReactingButton
{
    public Image background = null!, checkmark = null!;
    public UiGroup checkmarkGroup = null!;
    public bool isChecked = true, useFade = true;
    public Ease fadeEaseType = Ease.Linear;
    public float fadeDuration = 0.3f;
    public bool useAlphaEffect;
    public bool useScaleEffect;

    /// <summary>
    /// Replaces the base values: a press dims to 0.8 and shrinks to 95 percent. maxScale stays at
    /// one, so hovering doesn't enlarge the box.
    /// </summary>
    public ToggleUI() => (highlightedAlpha, minScale) = (0.8f, new(0.95f, 0.95f));

    /// <summary>Tells whether it is ticked; but whether it works, when that is set.</summary>
    public Signal<bool> OnStateChanged { get; } = new();

    [NotAuthored]
    public bool IsChecked
    {
        get => isChecked;
        set
        {
            // Stored before the signal, so listeners read the new state. The tick is drawn last
            // from the field, so it is right even if a listener sets IsChecked again. Writing the
            // same value raises the signal too.
            isChecked = value;
            OnStateChanged.Raise(value);
            ShowTick(useFade);
        }
    }

    [NotAuthored] public bool IsInteractable { get => isInteractable; set => SetInteractable(value); }

    public static ToggleUI Create(Spot parent, bool isChecked = false)
    {
        var box = Part.Plate(parent, "input").Sized(40, 40).Named("tick box");
        var tick = Part.Sign(box, "CheckBold").Inset(4).Tinted(Palette.Of(Tone.Green));
        // Sets the field and not the property, so the starting state raises no signal and starts
        // no fade.
        var toggle = new ToggleUI { background = box, checkmark = tick, checkmarkGroup = tick.Object.Add<UiGroup>(), isChecked = isChecked };
        (toggle.useAlphaEffect, toggle.useScaleEffect, toggle.fadeDuration) = (true, true, 0.12f);
        toggle.OnClick.Bind(toggle.Toggle);
        box.Object.Add<PressSound>();
        return Wear(box.Object.Add<Button>(), toggle);
    }

    public void Toggle() => IsChecked = !isChecked;

    public override void Init()
    {
        // With a part missing, the error is logged and the rest is skipped, base.Init included.
        if (!IsAssigned(background, "Background") || !IsAssigned(checkmark, "Checkmark") || !IsAssigned(checkmarkGroup, "CheckmarkGroup")) return;
        AssetManager.Instance.Graphic.ButtonDesigns.LoadToggleDesign(background, checkmark);
        Show(isInteractable ? defaultAlpha : disabledAlpha, defaultScale);
        base.Init();
        ShowTick(fades: false);
    }

    public override void SetInteractable(bool interactable)
    {
        base.SetInteractable(interactable);
        if (useAlphaEffect) background.FadeTo(interactable ? defaultAlpha : disabledAlpha, FadeSeconds);
        OnStateChanged.Raise(interactable);
    }

    /// <summary>
    /// Does nothing unless an effect is switched on; both are off by default, and Create turns them
    /// on.
    /// </summary>
    protected override void Show(float alpha, Vector2 scale)
    {
        if (useAlphaEffect) background.FadeTo(alpha, FadeSeconds);
        if (useScaleEffect) background.Object.ScaleTo(new Vector3(scale.X, scale.Y, 1), FadeSeconds);
    }

    private void ShowTick(bool fades)
    {
        // A fade that still runs would pull against the new one, as when two clicks come within
        // the 0.12 seconds that Create sets.
        Tweens.Kill(checkmarkGroup);
        if (fades) checkmarkGroup.FadeTo(isChecked ? 1 : 0, fadeDuration).SetEase(fadeEaseType);
        else checkmarkGroup.Alpha = isChecked ? 1 : 0;
    }
}
