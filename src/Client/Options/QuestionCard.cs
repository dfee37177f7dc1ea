/*
 * Shows one question with a row of boxes and keeps at most one answer. Every change of a box runs
 * OnBoxChanged, which finds the new tick, clears the former one and then raises Changed for the
 * owner.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Scenes;

namespace Client.Options;

/// <summary>A question with boxes, of which one can be ticked.</summary>
public sealed class QuestionCard : Component
{
    /// <summary>How the question and its answers are called in the message, whatever the player's language.</summary>
    public string Topic = "";
    public string[] Answers = [];
    public List<ToggleUI> Boxes = [];

    /// <summary>
    /// Index into both Boxes and Answers, which Create fills in the same order; -1 means no answer.
    /// </summary>
    private int _ticked = -1;

    public Signal Changed { get; } = new();
    public string? Answer => _ticked < 0 ? null : Answers[_ticked];

    public static QuestionCard Create(Spot parent, string topic, params string[] answers)
    {
        var column = Part.Column(parent, "question", 10).Padded(18, 14).StretchingChildren();
        Part.Ground(column, "plate/card");
        TextStyle.Heading.Write(column, $"Options/ASK_{topic}").High(32);
        var card = column.Object.Add(new QuestionCard { Topic = topic, Answers = answers });
        var line = Part.Row(column, "answers", 10).High(58);
        foreach (var answer in answers)
        {
            var field = Part.Row(line, "answer", 10).Padded(10, 0).Sized(0, 58).Stretching();
            Part.Ground(field, "plate/fact");
            var box = ToggleUI.Create(field);
            TextStyle.Tab.Write(field, $"Options/ASK_{topic}_{answer}").Stretching().TakesHits = true;
            field.Clickable(box.Toggle, growth: 0);
            box.OnStateChanged.Bind(card.OnBoxChanged);
            card.Boxes.Add(box);
        }
        return card;
    }

    private void OnBoxChanged()
    {
        var before = _ticked;
        // Looks for a tick other than the known one. With box 0 ticked and box 2 clicked, before
        // is 0 and fresh is 2. If the player clears box 0 instead, nothing is fresh and the second
        // search gives -1.
        var fresh = Boxes.FindIndex(box => box.IsChecked && Boxes.IndexOf(box) != before);
        _ticked = fresh >= 0 ? fresh : Boxes.FindIndex(static box => box.IsChecked);

        // Runs after _ticked has moved on: should clearing the box call this method again, it
        // finds box 2 as the known answer and leaves it.
        if (fresh >= 0 && before >= 0) Untick(before);
        Changed.Raise();
    }

    private void Untick(int box)
    {
        if (Boxes[box].IsChecked) Boxes[box].IsChecked = false;
    }
}
