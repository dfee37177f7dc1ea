/*
 * Holds the ID of the picked entry and marks the rows by it. A subclass calls Furnish while it
 * builds its sheet and returns the resulting list from Choices. Choose changes the pick, typing
 * only changes which rows are shown, and Confirm writes the pick to TargetInputField, which has to
 * be set before then.
 */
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
    public Key ConfirmButton = null!;

    private string? _selectedID;

    [NotAuthored] public ChoiceField TargetInputField { get; set; } = null!;

    protected abstract RowList<ChoiceRow> Choices { get; }

    /// <summary>In the language of this moment.</summary>
    protected abstract List<Parameters.IDTranslation> Entries { get; }

    /// <summary>
    /// An empty or blank filter matches each entry, since it is trimmed to nothing; " ar " finds
    /// "Arabic".
    /// </summary>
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

    /// <returns>The list.</returns>
    protected RowList<ChoiceRow> Furnish(Func<Spot, ChoiceRow> createRow)
    {
        Filter = Field.Create(this, "Alliance/SEARCH").High(48);
        Filter.TextChanged.Bind(FilterList);
        var list = RowList<ChoiceRow>.Create(this, createRow).SayingWhenEmpty("Alliance/NO_SUCH_ENTRY").High(430);
        AddCancelKey();
        ConfirmButton = AddMainKey("Alliance/SELECT_TEXT");
        return list;
    }

    protected void Choose(Parameters.IDTranslation? entry)
    {
        Key.PassOverDoubleClick();
        // Set before the refresh, because ShowRow compares against it to mark the row; null takes
        // the choice away.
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

    private void ShowRow(ChoiceRow row, Parameters.IDTranslation entry) => row.SetItemData(entry, entry.ID == _selectedID);

    private void Confirm(string id)
    {
        // The name is looked up by ID whenever the term is evaluated, so it follows the language;
        // First throws if the ID has left Entries.
        TargetInputField.Show(id, Term.Of(() => Entries.First(entry => entry.ID == id).Translation));
        CloseDialog();
        if (Panel.CreateEditView.IsActiveAndEnabled) Panel.CreateEditView.UpdateConfirmButton(highlightFields: false);
        else Panel.SearchView.UpdateButtons();
    }
}
