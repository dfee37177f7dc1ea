using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Sounds;

namespace Client.Alliances.Editing;

/// <summary>Chooses one from a list that a typed word narrows. The choice outlasts the filter, and the closing.</summary>
public abstract class ChoiceSelector : AllianceSheet
{
    public TextField Filter = null!;
    public RowList<ChoiceRow> Choices = null!;
    public Key ConfirmButton = null!;

    private string? _selectedID;

    [NotAuthored] public ChoiceField TargetInputField { get; set; } = null!;

    /// <summary>In the language of this moment.</summary>
    protected abstract List<Parameters.IDTranslation> Entries { get; }

    public void FilterList(string filter)
    {
        var matches = Entries.Where(entry => entry.Translation.Contains(filter.Trim(), StringComparison.OrdinalIgnoreCase));
        Choices.Show(matches, ShowRow, fromStart: true);
    }

    public void UpdateConfirmButton()
    {
        if (_selectedID is { } id) Offer(ConfirmButton, () => Confirm(id));
        else Refuse(ConfirmButton);
    }

    protected static T CreateSelector<T>(Spot parent, T selector, Term title, string sign) where T : ChoiceSelector
    {
        CreateSheet(parent, selector, title, sign, isQuestion: true);
        selector.Filter = Field.Create(selector, "Alliance/SEARCH").High(48);
        selector.Filter.TextChanged.Bind(selector.FilterList);
        selector.Choices = RowList<ChoiceRow>.Create(selector, ChoiceRow.Create).SayingWhenEmpty("Alliance/NO_SUCH_ENTRY").High(430);
        selector.AddCancelKey();
        selector.ConfirmButton = selector.AddMainKey("Alliance/SELECT_TEXT");
        return selector;
    }

    protected void Choose(Parameters.IDTranslation? entry)
    {
        _selectedID = entry?.ID;
        Choices.Refresh();
        Play(UIAudioTypes.Tap);
        UpdateConfirmButton();
    }

    protected override void OnEnabled()
    {
        FilterList(Filter.Text);
        UpdateConfirmButton();
    }

    protected override void OnLanguageChanged() => Filter.Text = "";

    private void ShowRow(ChoiceRow row, Parameters.IDTranslation entry)
    {
        var isSelected = entry.ID == _selectedID;
        row.SetItemData(entry, isSelected, () => Choose(isSelected ? null : entry));
    }

    private void Confirm(string id)
    {
        TargetInputField.Show(id, Term.Of(() => Entries.First(entry => entry.ID == id).Translation));
        CloseDialog();
        if (Panel.CreateEditView.IsActiveAndEnabled) Panel.CreateEditView.UpdateConfirmButton(highlightFields: false);
        else Panel.SearchView.UpdateButtons();
    }
}
