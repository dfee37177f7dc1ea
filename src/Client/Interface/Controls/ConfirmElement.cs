/*
 * Asks for confirmation on a key by splitting its clicks: the first goes to OnFirstTap, which
 * asks, and a click after that goes to Confirm. SetElement supplies the action and the question's
 * term, which TooltipText translates on each read.
 */
using Client.Interface.Tooltips;
using Client.Sounds;
using Client.Widgets;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Interface.Controls;

/// <summary>A key for what can't be undone: it wants two clicks.</summary>
public class ConfirmElement : TwoClickTarget
{
    /// <summary>The term of the question.</summary>
    public string LocalizationKey { get; set; } = "";

    public override string TooltipText => LocalizationKey.Length > 0 ? Texts.Translate(LocalizationKey) : "";

    public static ConfirmElement Create(Spot parent, Tone tone, Term? text, string sign = "") =>
        Attach(Key.Create(parent, tone, text, sign).Button, new ConfirmElement());

    /// <summary>Without an action it is hidden.</summary>
    public void SetElement(Action? elementTapped, string localizationKey, bool isWorld = false)
    {
        (LocalizationKey, IsWorld) = (localizationKey, isWorld);
        Toggle(elementTapped is not null);
        Bind(elementTapped);
    }

    public override void OnElementTap()
    {
        if (FirstTapDone) Confirm();
        else OnFirstTap();
    }

    /// <summary>
    /// An override replaces the sound as well as the question, so it has to call Ask itself, as
    /// ConfirmElementSell does.
    /// </summary>
    protected virtual void OnFirstTap()
    {
        AudioManager.Current?.PlayOneShot(UIAudioTypes.ToggleOn);
        Ask(IsWorld);
    }

    protected virtual void UpdateFonts() { }

    /// <summary>
    /// Fonts are set on enabling too, not just when the language changes.
    /// </summary>
    protected override void OnEnabled() => UpdateFonts();
    protected override void OnLanguageChanged() => UpdateFonts();
}
