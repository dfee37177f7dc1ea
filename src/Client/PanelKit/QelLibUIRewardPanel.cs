/*
 * Shows any number of rewards as tiles in a row, over a description and keys. Create builds one
 * tile, and SetDialogData gets further ones by index from a helper, keeping them in ImageLabels
 * for later contents. SetData fills tiles and keys together, while SetDialogData and SetButtons
 * each renew one half.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.PanelKit;

/// <summary>Some rewards side by side, each with its amount.</summary>
public sealed class QelLibUIRewardPanel : QelLibUIPanelBase
{
    public Label Description = null!;

    /// <summary>The first tile; the others are copies of it.</summary>
    public QelLibUIImageLabel ImageLabel = null!;
    public SceneObject ImageHolder = null!;
    public Button CloseBackgroundButton = null!;

    public List<QelLibUIImageLabel> ImageLabels { get; } = [];

    public static QelLibUIRewardPanel Create(Spot parent)
    {
        var panel = Create(parent, "Gift", new QelLibUIRewardPanel());
        var frame = panel.Frame;
        frame.Window!.HeadTone = Tone.Gold;
        // The close key stays out of sight here, which leaves a click beside the panel as the way
        // out without an answer.
        frame.CloseKey!.Hidden();
        panel.CloseBackgroundButton = frame.Beside!;
        panel.ImageHolder = Part.Row(frame.Content, "rewards", 14, Alignment.MiddleCenter).High(178).Object;
        var tile = RewardTile.Create(panel.ImageHolder);
        // many of them move closer together
        var room = tile.Object.GetOrAdd<LayoutElement>();
        (room.MinWidth, room.PreferredWidth, room.PreferredHeight) = (60, 190, 178);
        // a booster is a short sentence
        (tile.Amount.Wraps, tile.Amount.FontSize) = (true, TextStyle.CardName.Size);
        panel.ImageLabel = tile.Object.Add(new QelLibUIImageLabel { Image = tile.Stage.Picture, Label = tile.Amount });
        panel.Description = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleCenter);
        return panel;
    }

    public void SetData(QelLibUIRewardParam param)
    {
        SetDialogData(param);
        SetButtons(param);
    }

    public void SetDialogData(QelLibUIRewardParam param)
    {
        Title.Say(param.Title);
        SayIfAny(Description, param.Description);
        var isNew = false;
        // Runs over the longer of rewards and tiles, so that tiles left from a fuller content are
        // hidden. With 2 rewards and 5 tiles it makes 5 rounds, filling 2 and hiding 3. The floor
        // of 1 matters when both are 0: index 0 still gets its round and the first tile is hidden.
        for (var index = 0; index < Math.Max(1, Math.Max(param.Rewards.Count, ImageLabels.Count)); index++)
        {
            var label = SceneObjectHelper.CreateOrGetObject(ImageLabels, ImageLabel, index, ref isNew);
            if (index < param.Rewards.Count) label.Set(param.Rewards[index]);
            else label.Hide();
        }
        PanelRect.Width = param.PanelWidth;
    }

    public void SetButtons(QelLibUIRewardParam param)
    {
        ReplaceButtons(param.Buttons);
        // False forces an answer through one of the keys.
        CloseBackgroundButton.Interactable = param.IsHideCloseButtonActive;
    }
}
