/*
 * Lets the player choose a whole number on a slider and answer with one of up to three keys.
 * SetData stores format, anchors and actions and sets the slider; Show then applies the anchors.
 * Each slider change goes through Refresh to UpdateNumber, which writes the number and calls
 * OnSliderValueUpdate. A click goes through Answer, which uses up the actions of this content but
 * does not close the panel: that is left to the action.
 */
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.PanelKit;

/// <summary>Asks for an amount. Each content takes one answer.</summary>
public sealed partial class QelLibUISliderPanel : UIDialog
{
    public UiRect ContentParent = null!;
    public Label Title = null!, Header = null!, SubHeader = null!;
    public Image Icon = null!;
    public Button ButtonLeft = null!, ButtonMiddle = null!, ButtonRight = null!;
    public Label ButtonLeftText = null!, ButtonMiddleText = null!, ButtonRightText = null!;
    public Label SliderValueText = null!, MinText = null!, MaxText = null!;
    public Image SliderHandle = null!;
    public Slider Slider = null!;

    // The distance of the value over the handle: while that is held, and otherwise.
    [Authored] private int _numberOffset = 60;
    [Authored] private Vector2 _numberZeroing = new(0, 5);

    /// <summary>
    /// Kept from SetData until OnShowStart, which moves the panel.
    /// </summary>
    private Vector2 _anchorMin = new(0.5f, 0.5f), _anchorMax = new(0.5f, 0.5f);
    /// <summary>
    /// Null means that the key is hidden or that this content has already been answered.
    /// </summary>
    private Action? _buttonLeftAction, _buttonMiddleAction, _buttonRightAction;
    private int _sliderDisplayDivision = 1;
    private string _sliderValueFormat = "";

    /// <summary>Set it after the content; it is dropped when the panel closes.</summary>
    [NotAuthored] public Action? OnSliderValueUpdate { get; set; }

    /// <summary>
    /// The slider holds a float; WholeNumbers keeps it on whole steps, so the cast loses nothing.
    /// This is the raw value, before the division made for display.
    /// </summary>
    public int GetCurrentValue => (int)Slider.Value;

    public void SetData(QelLibUISliderParam param)
    {
        (_sliderValueFormat, _sliderDisplayDivision) = (param.SliderValueFormat, param.SliderDisplayDivision);
        (_anchorMin, _anchorMax) = (param.PanelAnchorMin, param.PanelAnchorMax);
        Title.Say(param.TitleKey);
        // Say runs before its result's SetActive argument is worked out, so the length is that of
        // the new text.
        Header.Say(param.HeaderKey).SetActive(Header.Text.Length > 0);
        SubHeader.Say(param.SubHeaderKey).SetActive(SubHeader.Text.Length > 0);
        Icon.SetActive(param.Icon is not null);
        // Without an icon the old sprite stays, unseen, as the line above has hidden the picture.
        Icon.Sprite = param.Icon ?? Icon.Sprite;
        _buttonLeftAction = ButtonSetter(ButtonLeft, ButtonLeftText, param.SimpleButtonLeft);
        _buttonMiddleAction = ButtonSetter(ButtonMiddle, ButtonMiddleText, param.SimpleButtonMiddle);
        _buttonRightAction = ButtonSetter(ButtonRight, ButtonRightText, param.SimpleButtonRight);

        Slider.WholeNumbers = true;
        // Removing first keeps a single subscription, however often the panel is filled. Otherwise
        // each filling would add one more update per change.
        Slider.ValueChanged.Remove(OnValueChanged);
        Slider.ValueChanged.Add(OnValueChanged);
        (Slider.Max, Slider.Min, Slider.Value) = (param.SliderMax, param.SliderMin, param.SliderDefValue);
        SliderHandle.Sprite = param.SliderPaddleIcon ?? PlainHandle;
        // Format runs inside the term, so the limits follow the culture in force when the text is
        // made.
        MinText.Say(Term.Of(() => Format(param.SliderMin)));
        MaxText.Say(Term.Of(() => Format(param.SliderMax)));
        // A new format or divisor alters the text even if the slider's value is the same, so the
        // number is written without waiting for a change.
        Refresh();
    }

    /// <summary>
    /// Sets the HUD before the panel starts to show.
    /// </summary>
    public void Show(HUDFlags hudFlags, HUDDisplayInfo.State hudState)
    {
        (GameUIState.VisibleUI, GameUIState.HUDPosition) = (hudFlags, hudState);
        Show();
    }

    public override void Hide(bool visualize = true)
    {
        base.Hide(visualize);
        OnSliderValueUpdate = null;
    }

    public void Refresh() => UpdateNumber(GetCurrentValue);

    public void NumberOffsetUp() => SliderValueText.Rect.AnchoredPosition = new(0, _numberOffset);
    public void NumberOffsetReset() => SliderValueText.Rect.AnchoredPosition = _numberZeroing;

    protected override void OnShowStart(bool visualize)
    {
        (ContentParent.AnchorMin, ContentParent.AnchorMax) = (_anchorMin, _anchorMax);
        base.OnShowStart(visualize);
    }

    /// <summary>
    /// Returns the action to keep for the key, or null after hiding it when the content has no
    /// record for it.
    /// </summary>
    private static Action? ButtonSetter(Button button, Label text, QelLibUISimpleButtonParam? record)
    {
        button.SetActive(record is not null);
        if (record is null) return null;

        text.Say(record.ButtonText);
        // Green is set first each time, so that a record without an animator does not inherit the
        // tone of the previous content.
        record.Paint(button.Get<Key>()!, Tone.Green);
        return record.OnButtonClick;
    }

    private void OnValueChanged(float value) => Refresh();
    private void OnButtonLeftClick() => Answer(_buttonLeftAction);
    private void OnButtonMiddleClick() => Answer(_buttonMiddleAction);
    private void OnButtonRightClick() => Answer(_buttonRightAction);

    private void Answer(Action? action)
    {
        // Cleared before the call for two reasons: a second click finds nothing to run, and an
        // action that fills the panel anew keeps the actions it has just set. Clearing afterwards
        // would wipe those.
        _buttonLeftAction = _buttonMiddleAction = _buttonRightAction = null;
        action?.Invoke();
    }

    private void UpdateNumber(int value)
    {
        SliderValueText.Text = Format(value);
        OnSliderValueUpdate?.Invoke();
    }

    /// <summary>
    /// The cast comes before the division, which would otherwise drop the fraction: 150 with a
    /// divisor of 100 gives 1.5 and not 1. The player's culture then decides the decimal sign.
    /// </summary>
    private string Format(int value) => ((float)value / _sliderDisplayDivision).ToString(_sliderValueFormat, LocalizationHelper.LanguageCulture);
}
