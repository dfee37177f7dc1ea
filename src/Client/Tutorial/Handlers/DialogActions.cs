/*
 * Shows the lines of a dialog component in a character box, as a label or as a question with two
 * answers. CreateCallBack picks one action by the ID in the settings and hands it the whole
 * dialog. Lines are text keys; the labels and questions use the first, while the character boxes
 * take a list. The question about reminders goes on through TutorialExecutionManager, either to
 * the next step or past it.
 */
using Client.Services.Notifications;
using Client.Tutorial.Modules;
using Engine.Logs;
using Simulation.Model;

namespace Client.Tutorial.Handlers;

/// <summary>Says the words of a step. Only the question about reminders ends its step by itself.</summary>
public sealed class DialogActions : TActionsBase
{
    private const string Yes = "General/YES_TEXT", No = "General/NO_TEXT";

    private static TutorialDialogManager Guide => TutorialDialogManager.Instance;

    public override void CreateCallBack(object? component, List<Action> actions)
    {
        // A null or empty ID fails the pattern, so such a dialog adds no action.
        if (component is Dialog { Settings.ActionID.Length: > 0 } dialog) actions.Add(GetActionByType(dialog.Settings.ActionID, dialog));
    }

    [TActionCallBack] public void LeftSide(Dialog dialog) => Speak(dialog, dialog.Datas, isRight: false);
    [TActionCallBack] public void RightSide(Dialog dialog) => Speak(dialog, dialog.Datas, isRight: true);
    [TActionCallBack] public void LabelDialogTop(Dialog dialog) => Guide.SetActiveLabelDialog(true, GetFirstLine(dialog), isTop: true);
    [TActionCallBack] public void LabelDialogBottom(Dialog dialog) => Guide.SetActiveLabelDialog(true, GetFirstLine(dialog), isTop: false);
    [TActionCallBack] public void LabelDialog(Dialog dialog) => LabelDialogTop(dialog);

    /// <summary>
    /// Both answers only write to the log, so neither of them moves the tutorial on.
    /// </summary>
    [TActionCallBack]
    public void ConfirmDialog(Dialog dialog) => Guide.SetActiveConfirmDialog(
        true, static () => Log.Line("Confirm"), static () => Log.Line("Decline"), new(null, GetFirstLine(dialog), null, Yes, No));

    /// <summary>The first line is the question. The step after this one is for those who want reminders.</summary>
    [TActionCallBack]
    public void Notification_LeftSide_ConfirmDialog(Dialog dialog)
    {
        // The first line is read before the list is sliced, so an empty dialog fails with the
        // clear message of GetFirstLine. With a single line the slice is empty and Speak shows no
        // box.
        var question = new TutorialConfirmDialogKeys("UI/SETTINGS_NOTIFICATIONS_TEXT", GetFirstLine(dialog), null, Yes, No);
        Speak(dialog, dialog.Datas[1..], isRight: false);
        Guide.SetActiveConfirmDialog(true, InvokeAndroidNativeWindow(), Decline, question);

        static void Decline()
        {
            SandboxData.Client!.SendEvent.NotificationSetting(false);
            PassOverNextStep();
        }
    }

    internal static void PassOverNextStep()
    {
        // The counter moves before NextState is called: with StateID at 4, NextState starts from
        // 5, and one step is left out.
        TutorialExecutionManager.StateID++;
        TutorialExecutionManager.NextState();
    }

    /// <summary>The system has the last word on reminders.</summary>
    private static Action InvokeAndroidNativeWindow() =>
        static () => NotificationManager.AndroidRequestAuthorization(TutorialExecutionManager.NextState, PassOverNextStep);

    /// <summary>
    /// Throws for an empty list and for a first line without a key; later lines are not checked.
    /// </summary>
    private static string GetFirstLine(Dialog dialog) =>
        dialog.Datas is [{ Key: { } key }, ..] ? key : throw new ArgumentException($"{dialog.Settings.ActionID} has no line");

    private static void Speak(Dialog dialog, List<Dialog.DialogData> lines, bool isRight)
    {
        if (lines.Count == 0) return;

        // The three lists run in parallel, one place for each line, so a missing key becomes an
        // empty text and is not dropped.
        Guide.GetDialogCharacterBox(isRight ? TutorialDialogManager.Right : TutorialDialogManager.Left).ShowDialog(
            lines.ConvertAll(line => line.Key ?? ""), lines.ConvertAll(line => line.Character), lines.ConvertAll(line => line.Position),
            dialog.Settings, new(isRight, dialog.Settings.Width));
    }
}
