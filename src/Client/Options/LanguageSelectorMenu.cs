/*
 * Fills the prepared rows with the sorted languages at each opening and passes a chosen one on to
 * the texts and the server. Rows are matched to languages by the name that Texts.GetName gives,
 * while their captions show a translation that can change with the language.
 */
using Client.Interface.Dialogs;
using Client.Localization;
using Client.Sounds;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Sounds;

namespace Client.Options;

/// <summary>The languages that the game speaks. A click changes every text at once, and the list stays open.</summary>
public sealed partial class LanguageSelectorMenu : UIDialog
{
    /// <summary>Languages beyond these aren't offered.</summary>
    public LanguageSelectorElement[] LanguageElements = [];

    public override void Show(bool visualize = true)
    {
        // Filled before the base shows the dialog, so that it doesn't appear with old rows.
        FillRows();
        base.Show(visualize);
    }

    public void SetLanguage(string language)
    {
        // Must come first: the update of the marks reads Texts.Language back, and the event reads
        // Texts.LanguageCode.
        Texts.Language = language;
        UpdateSelectedLanguageElement();
        if (Parameters.Current.AllowLanguageHotLoad) Texts.Reload();
        SandboxData.Client?.SendEvent.PlayerChangeLanguage(Texts.LanguageCode, language);
    }

    public void UpdateSelectedLanguageElement(string language)
    {
        foreach (var element in LanguageElements) element.SetSelected(language);
    }

    public void UpdateSelectedLanguageElement()
    {
        UpdateSelectedLanguageElement(Texts.Language);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.MenuSwipeLeft);
    }

    /// <summary>The rows keep their places, so that the one under the pointer stays the chosen one.</summary>
    protected override void OnLanguageChanged()
    {
        if (!IsVisible) return;

        // Only captions are rewritten, found by name and not by position. A language without a row
        // finds null and is skipped.
        foreach (var language in GetLanguages())
            Array.Find(LanguageElements, element => element.Language == Texts.GetName(language.ID))?.LanguageName.Text = language.Translation;
    }

    /// <summary>
    /// Ordinal order compares character codes, not the rules of a culture, so equal captions sort
    /// alike on every machine.
    /// </summary>
    private static List<Parameters.IDTranslation> GetLanguages() =>
    [
        .. Parameters.Current.Languages.Where(static language => language.IsTranslation)
            .Select(static language => language.GetIDTranslation())
            .OrderBy(static language => language.Translation, StringComparer.Ordinal),
    ];

    private void FillRows()
    {
        var languages = GetLanguages();
        foreach (var (i, element) in LanguageElements.Index())
        {
            // With 9 languages and 12 rows, rows 0 to 8 are filled and 9 to 11 hidden.
            if (i >= languages.Count)
            {
                element.Hide();
                continue;
            }
            element.Set(Texts.GetName(languages[i].ID), languages[i].Translation, SetLanguage);
            element.SetSelected(Texts.Language);
            element.Show();
        }
    }
}
