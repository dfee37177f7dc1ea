/*
 * Presents a single reward with its icon on a golden stage, a title, a description and keys.
 * Create builds the parts once. SetData fills everything in one go, while SetDialogData and
 * SetButtons let a caller renew one half and leave the other as it is.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.PanelKit;

/// <summary>One thing that the player gets or has, on a stage.</summary>
public sealed class QelLibUIItemPanel : QelLibUIPanelBase
{
    public Label Description = null!;
    public Image Icon = null!;
    public Button CloseButton = null!;
    public Button CloseBackgroundButton = null!;

    public static QelLibUIItemPanel Create(Spot parent)
    {
        var panel = Create(parent, "Gift", new QelLibUIItemPanel());
        var frame = panel.Frame;
        (panel.CloseButton, panel.CloseBackgroundButton) = (frame.CloseKey!.Button, frame.Beside!);
        var stage = StagePicture.Create(Part.Box(frame.Content, "item").High(190)).Centered(280, 190);
        (stage.Tone, panel.Icon) = (Tone.Gold, stage.Picture);
        panel.Description = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleCenter);
        return panel;
    }

    /// <summary>
    /// Expects at least one entry in Rewards, since SetDialogData reads Rewards[0] for the icon; an
    /// empty list throws. Further entries are not shown here.
    /// </summary>
    public void SetData(QelLibUIRewardParam param)
    {
        SetDialogData(param);
        SetButtons(param);
    }

    /// <summary>Shows the first of the rewards.</summary>
    public void SetDialogData(QelLibUIRewardParam param)
    {
        Title.Say(param.Title);
        Description.Say(param.Description);
        (Icon.Sprite, PanelRect.Width) = (param.Rewards[0].GetIcon(), param.PanelWidth);
    }

    public void SetButtons(QelLibUIRewardParam param)
    {
        ReplaceButtons(param.Buttons);
        // True shows the close key, and the same flag opens the way out beside the panel.
        CloseButton.SetActive(param.IsHideCloseButtonActive);
        CloseBackgroundButton.Interactable = param.IsHideCloseButtonActive;
    }
}
