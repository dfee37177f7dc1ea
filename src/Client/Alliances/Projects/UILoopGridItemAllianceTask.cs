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
    public Label TimeText = null!, PointsText = null!;
    public Button SelectButton = null!;

    [NotAuthored] public TaskData? TaskData { get; private set; }

    public static UILoopGridItemAllianceTask Create(Spot parent)
    {
        var paper = Part.Plate(parent, "card").Sized(201, 226);
        return paper.Object.Add(new UILoopGridItemAllianceTask
        {
            Stage = StagePicture.Create(paper, Tone.Teal, zoom: 0.72f).Across(Edge.Top, 6, 138, 6, 6),
            PointsText = Amount.Create(paper, TextStyle.Heading, "solid/Star/gold").Across(Edge.Bottom, 38, 40, 8, 8).Value,
            TimeText = Amount.Create(paper, TextStyle.Caption, "solid/ClockOutline/gold").Across(Edge.Bottom, 8, 30, 8, 8).Value,
            SelectButton = paper.Clickable(),
        });
    }

    public void SetItemData(TaskData task, Action onSelect)
    {
        if (PlayerData.Client?.AllianceProject is not { } project) return;

        TaskData = task;
        Stage.Show(task.GetSprite(), task.GetTone());
        PointsText.Text = $"{task.GetPoints(project)}";
        QuickUpdateTimeText(project.GetTimeLeft());
        UIContextMenuBase.ActionToButton(SelectButton, onSelect);
    }

    public void QuickUpdateTimeText(QelTimespan projectTimeRemaining)
    {
        if (TaskData is not { Variant.Limit: var limit }) return;

        TimeText.Text = QelTimespan.Clamp(projectTimeRemaining, QelTimespan.Zero, limit).ToStringLocalizedReadableShortPartial();
    }
}
