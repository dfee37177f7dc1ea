/*
 * Switches the language and the way texts are shown, from the keys that FillLocalization lays out.
 * A language is chosen either by name through ChangeLanguage or by stepping through a fixed list
 * with CurrentStep, and both ways end in Speak, which sets it, reads the texts again and tells the
 * server. The labels and the selector row are filled in by that page, so it must be built before
 * the instance methods run.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Cheats;

// Languages, also those that the game has no texts in yet.
public sealed partial class CheatConsole
{
    /// <summary>
    /// CurrentStep is an index into this list, so the order here is the order in which the selector
    /// walks.
    /// </summary>
    private static readonly string[] LanguagesArray =
        ["English", "German", "Finnish", "French", "Italian", "Spanish", "Russian", "Japanese", "Korean", "Polish", "Portuguese", "Turkish"];

    public Label LanguageText = null!, currentLanguageText = null!, LastUpdateTranslationText = null!;
    public RowLayout LanguageScrollerLayoutGroup = null!;
    public SceneObject AlignmentImageTransform = null!;
    /// <summary>
    /// Begins at the first language; ValueStep is how many places one press of the selector moves.
    /// </summary>
    public int CurrentStep, ValueStep = 1;
    public LocalizationHelper.TranslationMode TranslationMode;

    /// <summary>The texts come from files, and these are read again.</summary>
    public static void DownloadTranslations() => Texts.Reload();

    public static void OpenTranslationSource() => SayWithoutEffect("the texts are the files in assets/texts");

    public static void PrintAllParametersTranslations() => LogNoTrace(string.Join('\n',
        "Parameters Localization: ",
        string.Join(", ", Texts.TermsOf(LocalizationHelper.CATEGORY).Select(static term => Texts.Translate(term))),
        "Language info",
        "SavedLanguage: " + Texts.SavedLanguage,
        "SysLanguage: " + Texts.DeviceLanguage));

    public void ChangeLanguage(string language)
    {
        Speak(language);
        // Read back from Texts rather than taken from the argument, so the label shows the
        // language that is really set.
        LanguageText.Text = "Language: " + Texts.Language;
    }

    public void ChangeLanguageCheat()
    {
        Speak(LanguagesArray[CurrentStep]);
        currentLanguageText.Text = Texts.Language;
    }

    public void IncreaseSelector() => StepSelector(ValueStep);
    public void DecreaseSelector() => StepSelector(-ValueStep);

    public void ChangeSelectorPosition()
    {
        // The row's alignment is the only state: the arrow's turn is derived from it, 180 degrees
        // for the upper position and 0 for the lower.
        var isUp = LanguageScrollerLayoutGroup.ChildAlignment == Alignment.UpperCenter;
        AlignmentImageTransform.LocalRotation = Quaternion.Euler(0, 0, isUp ? 0 : 180);
        LanguageScrollerLayoutGroup.ChildAlignment = isUp ? Alignment.LowerCenter : Alignment.UpperCenter;
    }

    public void SetTextModeNormal() => SetTextMode(LocalizationHelper.TranslationMode.Normal);
    public void SetTextModeKeys() => SetTextMode(LocalizationHelper.TranslationMode.Key);
    public void SetTextModeTextAndKeys() => SetTextMode(LocalizationHelper.TranslationMode.TextAndKey);

    /// <summary>Files have no stamp of a download.</summary>
    public void UpdateLastUpdateTranslationsText() => LastUpdateTranslationText.Text = "Last Update:\n<size=70%></size>";

    private static void Speak(string language)
    {
        // The order matters: the reload must find the new language already set, and the language
        // code for the server is read from Texts afterwards. Without a Sender the change stays on
        // this device.
        Texts.Language = language;
        Texts.Reload();
        Sender?.PlayerChangeLanguage(Texts.LanguageCode, language);
    }

    private void StepSelector(int step)
    {
        // Adding the length keeps the sum from going negative, as % would keep the sign. With 12
        // languages, a step of -1 from 0 gives (0 - 1 + 12) % 12 = 11, and +1 from 11 gives 24 -
        // 1, plus 1, % 12 = 0.
        CurrentStep = (CurrentStep + step + LanguagesArray.Length) % LanguagesArray.Length;
        ChangeLanguageCheat();
    }

    private void SetTextMode(LocalizationHelper.TranslationMode mode)
    {
        TranslationMode = mode;
        // The mode is stored before the reload. Modes other than Normal also log that the choice
        // changes nothing on the screen.
        Texts.Reload();
        if (mode != LocalizationHelper.TranslationMode.Normal) SayWithoutEffect("no text shows its key");
    }
}
