/*
 * Shows one offered task as a card that can be clicked. Create builds the card, SetItemData fills
 * it for a task, and QuickUpdateTimeText rewrites the time alone, so that the project page can
 * call it every second without redrawing the rest.
 */
using Client.Interface.ContextMenus;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances.Projects;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Alliances.Projects;

/// <summary>A task that the player may take.</summary>
public sealed class UILoopGridItemAllianceTask : Component
{
    public StagePicture Stage = null!;
    public Label NameText = null!, DescriptionText = null!, TimeText = null!, PointsText = null!;
    public Button SelectButton = null!;

    /// <summary>
    /// Null until SetItemData has run with a project present; until then QuickUpdateTimeText does
    /// nothing.
    /// </summary>
    [NotAuthored] public TaskData? TaskData { get; private set; }

    public static UILoopGridItemAllianceTask Create(Spot parent)
    {
        // Shared left margin of the texts and figures. It keeps them clear of the picture, which
        // ends at 6 + 152 = 158.
        const float wordsLeft = 172;
        var paper = Part.Plate(parent, "card").Sized(419, 228);
        var figures = Part.Row(paper, "figures", 16).Across(Edge.Bottom, 12, 40, wordsLeft, 12);
        return paper.Object.Add(new UILoopGridItemAllianceTask
        {
            Stage = StagePicture.Create(paper, Tone.Teal, zoom: 0.72f).Along(Edge.Left, 6, 152, 6, 6),
            NameText = TextStyle.Value.WriteLines(paper, alignment: Alignment.MiddleLeft).Across(Edge.Top, 10, 58, wordsLeft, 12),
            DescriptionText = TextStyle.Body.WriteLines(paper).Tinted(Palette.SoftInk).Filling(wordsLeft, 12, 68, 52),
            PointsText = Amount.Create(figures, TextStyle.Value, "solid/Star/gold").Value,
            TimeText = Amount.Create(figures, TextStyle.Caption, "solid/ClockOutline/gold").Value,
            SelectButton = paper.Clickable(growth: 0.015f),
        });
    }

    public void SetItemData(TaskData task, Action onSelect)
    {
        // Points and time depend on the project, so without one the card is left as it was.
        if (PlayerData.Client?.AllianceProject is not { } project) return;

        // Must precede QuickUpdateTimeText, which reads the time limit from it.
        TaskData = task;
        Stage.Show(task.GetSprite(), task.GetTone());
        (NameText.Text, DescriptionText.Text) = (Texts.Translate(task.Info.NameKey), task.Describe());
        PointsText.Text = $"{task.GetPoints(project)}";
        QuickUpdateTimeText(project.GetTimeLeft());
        UIContextMenuBase.ActionToButton(SelectButton, onSelect);
    }

    public void QuickUpdateTimeText(QelTimespan projectTimeRemaining)
    {
        if (TaskData is not { Variant.Limit: var limit }) return;

        // The player has the task's limit or what is left of the project, whichever is shorter: a
        // 24-hour task shows 5 hours when the project ends in 5, and zero once it is over.
        TimeText.Text = QelTimespan.Clamp(projectTimeRemaining, QelTimespan.Zero, limit).ToStringLocalizedReadableShortPartial();
    }
}
