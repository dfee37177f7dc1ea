/*
 * Offers the languages as choices: the shared base does the filtering and choosing, and this class
 * supplies the entries and the list.
 */
using Client.Interface.Lists;
using Client.Widgets;
using Simulation.Alliances;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

public sealed class UIAlliancesLanguageSelector : ChoiceSelector
{
    public RowList<ChoiceRow> LanguageLoopListView = null!;

    protected override RowList<ChoiceRow> Choices => LanguageLoopListView;
    protected override List<Parameters.IDTranslation> Entries => AllianceInfo.AllLanguagesTranslations;

    public void SetLanguage(Parameters.IDTranslation? language) => Choose(language);

    public static UIAlliancesLanguageSelector Create(Spot parent)
    {
        var selector = CreateSheet(parent, new UIAlliancesLanguageSelector(), "UI/LANGUAGE_BUTTON_TEXT", "Translate", isQuestion: true);
        // Has to be set before the list is shown or refreshed, since the base reaches it through
        // Choices.
        selector.LanguageLoopListView = selector.Furnish(ChoiceRow.Create<UILoopListItemAllianceLanguage>);
        return selector;
    }
}
