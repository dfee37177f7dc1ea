using Client.Tutorial;
using Client.Tutorial.Modules;
using Client.Widgets;
using Engine.Scenes;

namespace Client.PanelKit;

/// <summary>Lets somebody say one line from a lower corner, outside the guided start.</summary>
public sealed class QelLibUITutorialBoxDialog : Component
{
    public TutorialDialog LeftDialog = null!;
    public TutorialDialog RightDialog = null!;

    public static QelLibUITutorialBoxDialog Create(Spot parent)
    {
        var both = Part.Box(parent, "speakers").Filling();
        return both.Object.Add(new QelLibUITutorialBoxDialog
        {
            LeftDialog = TutorialDialog.Create(both, isRight: false),
            RightDialog = TutorialDialog.Create(both, isRight: true),
        });
    }

    /// <summary>Shows words that wait for a click.</summary>
    public void ShowLeft(QelLibUITutorialBoxDialogParam param) =>
        LeftDialog.ShowQelLibDialog(param.Text, param.Character, param.CharacterPosition, new Dialog.DialogSettings { RequireInput = true }, new());

    /// <summary>Shows words that stay until they are hidden.</summary>
    public void ShowRight(QelLibUITutorialBoxDialogParam param) =>
        RightDialog.ShowQelLibDialog(param.Text, param.Character, param.CharacterPosition, new Dialog.DialogSettings(), new(IsRight: true));

    /// <summary>Stands in for a click on words that wait for one.</summary>
    /// <returns>Whether there are any.</returns>
    public bool GoOn()
    {
        if (Array.Find([LeftDialog, RightDialog], static speaker => speaker.IsAwaitingClick) is not { } speaker) return false;

        speaker.DialogTap();
        return true;
    }

    public void Hide()
    {
        LeftDialog.EndDialogue();
        RightDialog.EndDialogue();
    }
}
