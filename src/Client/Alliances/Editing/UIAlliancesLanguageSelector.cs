using Client.Widgets;
using Simulation.Alliances;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

public sealed class UIAlliancesLanguageSelector : ChoiceSelector
{
    protected override List<Parameters.IDTranslation> Entries => AllianceInfo.AllLanguagesTranslations;

    public void SetLanguage(Parameters.IDTranslation? language) => Choose(language);

    public static UIAlliancesLanguageSelector Create(Spot parent) =>
        CreateSelector(parent, new UIAlliancesLanguageSelector(), "UI/LANGUAGE_BUTTON_TEXT", "Translate");
}
