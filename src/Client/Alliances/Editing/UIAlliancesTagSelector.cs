/*
 * Keeps a working choice of tags and hands it to TargetTagElement on confirmation. Mode decides
 * how many are needed and which view hears of it: the search view for Filter, the create-and-edit
 * view for Alliance. Clicks on the tag buttons come in through AddTag and RemoveTag, which redraw
 * the grid and reset the confirm key. Mode and TargetTagElement must be set before the sheet
 * opens.
 */
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Sounds;

namespace Client.Alliances.Editing;

/// <summary>Chooses tags. One too many takes the place of the oldest, and the choice is kept from one opening to the next.</summary>
public sealed class UIAlliancesTagSelector : AllianceSheet
{
    public enum Modes
    {
        /// <summary>Exactly as many as an alliance has.</summary>
        Alliance,

        /// <summary>One at least, for the search.</summary>
        Filter,
    }

    public Label SelectText = null!;
    public RowList<UIAlliancesTagButton> TagButtons = null!;
    public Key ConfirmButton = null!;

    /// <summary>
    /// Oldest first, which AddTag relies on. Opening the sheet doesn't fill it from the target.
    /// </summary>
    private readonly List<Parameters.IDLocalization> _selectedTags = [];

    [NotAuthored] public Modes Mode { get; set; }
    [NotAuthored] public UIAlliancesTagElement TargetTagElement { get; set; } = null!;

    private static Term UpToAll => Term.Of("Alliance/SELECT_UP_TO_PARAM_0", Rules.AllianceTagCount);

    public void AddTag(Parameters.IDLocalization tag)
    {
        // With a count of 3 and A, B, C chosen, adding D drops A and leaves B, C, D.
        if (_selectedTags.Count >= Rules.AllianceTagCount) _selectedTags.RemoveAt(0);
        _selectedTags.Add(tag);
        ShowChange();
    }

    public void RemoveTag(Parameters.IDLocalization tag)
    {
        if (_selectedTags.RemoveAll(chosen => chosen.ID == tag.ID) > 0) ShowChange();
    }

    public void UpdateConfirmButton()
    {
        // AddTag doesn't let the list outgrow the count, so for an alliance "at least" means
        // "exactly": with 3 wanted, 2 are refused and 3 pass, while the search is content with 1.
        if (_selectedTags.Count >= (Mode == Modes.Filter ? 1 : Rules.AllianceTagCount)) Offer(ConfirmButton, Confirm);
        else Refuse(ConfirmButton, Mode == Modes.Filter ? UpToAll : "Alliance/ALLIANCE_TAGS_ERROR_TOOLTIP_DESC");
    }

    public static UIAlliancesTagSelector Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesTagSelector(), "Alliance/ALLIANCE_TAGS_BUTTON_TEXT", "Tag");
        sheet.TagButtons = RowList<UIAlliancesTagButton>.CreateGrid(sheet, UIAlliancesTagButton.Create, columns: 4).High(462);
        sheet.SelectText = TextStyle.Heading.Write(sheet.Foot).Stretching();
        sheet.AddCancelKey();
        sheet.ConfirmButton = sheet.AddMainKey("Alliance/SELECT_TEXT");
        return sheet;
    }

    protected override void OnEnabled()
    {
        SelectText.Say(Mode == Modes.Filter ? UpToAll : Term.Of("Alliance/SELECT_PARAM_0", Rules.AllianceTagCount));
        TagButtons.Show(Rules.AllianceTags, ShowButton);
        UpdateConfirmButton();
    }

    private void ShowButton(UIAlliancesTagButton button, Parameters.IDLocalization tag) => button.SetItemData(tag, _selectedTags.Contains(tag));

    private void ShowChange()
    {
        // The refresh swaps the clicked button's action for its opposite, so the second half of a
        // double click would undo the first.
        Key.PassOverDoubleClick();
        TagButtons.Refresh();
        Play(UIAudioTypes.Tap);
        UpdateConfirmButton();
    }

    private void Confirm()
    {
        TargetTagElement.SetTagData(_selectedTags);
        CloseDialog();
        if (Mode == Modes.Filter) Panel.SearchView.UpdateButtons();
        else Panel.CreateEditView.UpdateConfirmButton(highlightFields: false);
    }
}
