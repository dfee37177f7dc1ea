/*
 * Makes a key that needs two taps. Key and tooltip both call Tap: the first call shows the
 * question, and a second one while it is visible hides it and raises Confirmed. OnFrame hides the
 * question once the selection leaves the key.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Gallery;

/// <summary>Asks once more before it acts. A press on its tooltip confirms as well, one anywhere else forgets the first.</summary>
public sealed class TwoTapKey : Component
{
    public Key Key = null!;
    public Tooltip Question = null!;

    public Signal Confirmed { get; } = new();

    public static TwoTapKey Create(Spot parent, Tone tone, string text, string sign, string question)
    {
        var key = Key.Create(parent, tone, text, sign);
        var made = new TwoTapKey { Key = key, Question = Tooltip.Create(key, question) };
        made.Question.At(Alignment.UpperCenter, 0, -78, 10, 10);
        made.Question.Object.SetActive(false);
        made.Question.Object.Add<Button>().Clicked.Bind(made.Tap);
        key.Clicked.Bind(made.Tap);
        key.Object.Add(made);
        return made;
    }

    protected override void OnFrame()
    {
        if (Question.Object.ActiveSelf && !IsSelected()) Question.Object.SetActive(false);
    }

    private void Tap()
    {
        // Read before the switch below, since the question's visibility is the only memory of the
        // first tap.
        var isSure = Question.Object.ActiveSelf;
        Question.Object.SetActive(!isSure);
        if (isSure) Confirmed.Raise();
    }

    private bool IsSelected()
    {
        // Walks up from the selected object, so the tooltip under the key counts as well; with
        // nothing selected the answer is false.
        for (var at = Selection.Current; at is not null; at = at.Parent)
            if (at == Object) return true;
        return false;
    }
}
