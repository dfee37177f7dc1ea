/*
 * Shows one applicant as a company row that can open to reveal his letter. Create builds the row
 * once, SetItemData fills it, and HandleItemState switches between the closed and the open look.
 */
using Client.Interface.ContextMenus;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;

namespace Client.Alliances.Members;

/// <summary>An applicant in the list. When he is chosen, his row opens to his letter.</summary>
public sealed class UILoopListItemAllianceApplication : Component
{
    private const float OpenHeight = 178;

    public CompanyRow Row = null!;
    public SceneObject MessageObject = null!;
    public Label MessageText = null!;
    public Button SelectButton = null!;

    public void SetItemData(AllianceApplicationData application, Action onSelect)
    {
        Row.ShowProfile(application.Profile, "");
        MessageText.Text = application.Letter;
        UIContextMenuBase.ActionToButton(SelectButton, onSelect);
    }

    /// <summary>
    /// Sets plate, letter and height for both states, so that a row that showed a chosen applicant
    /// before is fully reset for the next one.
    /// </summary>
    public void HandleItemState(bool isSelected)
    {
        Row.Paper.Sprite = new(isSelected ? "plate/chosen" : "plate/card");
        MessageObject.SetActive(isSelected);
        Get<UiRect>()!.SetSize(Axis.Vertical, isSelected ? OpenHeight : CompanyRow.Height);
    }

    public static UILoopListItemAllianceApplication Create(Spot parent)
    {
        var row = CompanyRow.Create(parent);
        // The usual content is pinned to the top strip of CompanyRow.Height. Without this it would
        // spread over the taller row when that opens.
        row.Extra.Rect.Parent!.Across(Edge.Top, 0, CompanyRow.Height, 12, 20);
        Part.Picture(row.Extra, "solid/Trophy/gold").Sized(32, 32);
        // The letter starts right below that strip, so it lies in the room that the row gains when
        // it grows to OpenHeight.
        var letter = Part.Plate(row, "field").Filling(14, 14, CompanyRow.Height, 14).Hidden();
        return row.Object.Add(new UILoopListItemAllianceApplication
        {
            Row = row,
            MessageObject = letter.Object,
            MessageText = TextStyle.Body.WriteLines(letter).ForPlayerText().Filling(14, 14, 6, 6),
            SelectButton = row.Clickable(growth: 0),
        });
    }
}
