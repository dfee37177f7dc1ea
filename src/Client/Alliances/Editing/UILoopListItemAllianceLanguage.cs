/*
 * Ties each look of a language row to the opposite click: a chosen row clears the language with
 * null, another sets its Entry.
 */
namespace Client.Alliances.Editing;

public sealed class UILoopListItemAllianceLanguage : ChoiceRow
{
    private static UIAlliancesLanguageSelector Selector => UIAlliancesDialog.Instance.LanguageSelector;

    public override void Select() => Show(isSelected: true, UnselectLocation);
    public override void Unselect() => Show(isSelected: false, SelectLanguage);
    public void SelectLanguage() => Selector.SetLanguage(Entry);
    public void UnselectLocation() => Selector.SetLanguage(null);
}
