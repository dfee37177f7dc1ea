using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Goals;

namespace Client.Jobs;

/// <summary>One thing that a job asks for.</summary>
public sealed class UIJobTaskElement : Component
{
    public Label TextLabel = null!;
    [Optional] public UIProgressElement? ProgressElement;

    /// <summary>A line of a job's card, with its count at the right.</summary>
    public static UIJobTaskElement Create(Spot parent)
    {
        var row = Part.Row(parent, "task", 12).High(34);
        var text = TextStyle.Sentence.Write(row).Wide(0).Stretching();
        return row.Object.Add(new UIJobTaskElement { TextLabel = text, ProgressElement = UIProgressElement.CreateTag(row) });
    }

    /// <summary>The words alone, in up to two short lines.</summary>
    public static UIJobTaskElement CreateHeadline(Spot parent)
    {
        var text = TextStyle.Figure.WriteLines(parent, alignment: Alignment.MiddleLeft);
        text.Overflow = Overflow.Ellipsis;
        text.FontSize = 17;
        return text.Object.Add(new UIJobTaskElement { TextLabel = text });
    }

    public void Set(GoalSystem.Task task, bool jobHidden, bool hideProgress)
    {
        TextLabel.Say(jobHidden ? "???" : Term.Of(task.GetDescription));
        ProgressElement?.Set(task.Count, task.Requirement, UIProgressElement.ShortFromThousands);
        ProgressElement?.SetActive(!hideProgress);
        Object.SetActive(true);
    }
}
