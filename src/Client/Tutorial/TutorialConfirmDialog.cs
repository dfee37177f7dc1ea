/*
 * Puts a question with two answers and reports the choice through callbacks. Create builds the
 * frame and binds both keys; SetData then stores the callbacks and writes the terms, and Show
 * makes the frame visible. Either key goes through Answer, which hides the frame before it runs
 * the chosen callback. One dialog serves for question after question, so SetData replaces what the
 * last one left.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tutorial;

/// <summary>A question of the guided start. It stays out of the screens' way back, which a module may have blocked.</summary>
public sealed class TutorialConfirmDialog : Component
{
    public SceneObject Parent = null!;
    public Label HeaderTextObject = null!, ContentTextObject = null!, SubContentTextObject = null!;
    public Key ButtonConfirm = null!, ButtonDecline = null!;
    public Label ButtonConfirmTextObject = null!, ButtonDeclineTextObject = null!;

    private Action? _onConfirm, _onDecline;

    /// <summary>Runs once, when it hides.</summary>
    [NotAuthored] public Action? OnEndCallback { get; set; }

    public static TutorialConfirmDialog Create(Spot parent)
    {
        var frame = Frame.Question(parent, null, "School");
        // One of the two keys must answer it.
        frame.CloseKey!.Hidden();
        frame.Beside!.Enabled = false;
        var dialog = new TutorialConfirmDialog { Parent = frame.Object, HeaderTextObject = frame.Title };
        Part.Gap(frame.Content);
        dialog.ContentTextObject = (TextStyle.Body with { Size = 26 }).WriteLines(frame.Content, alignment: Alignment.MiddleCenter);
        dialog.SubContentTextObject = TextStyle.Body.WriteLines(frame.Content, alignment: Alignment.MiddleCenter);
        Part.Gap(frame.Content);
        dialog.ButtonDecline = frame.AddKey(Tone.Orange).Calling(dialog.OnButtonDecline);
        dialog.ButtonConfirm = frame.AddMainKey().Calling(dialog.OnButtonConfirm);
        (dialog.ButtonConfirmTextObject, dialog.ButtonDeclineTextObject) = (dialog.ButtonConfirm.Caption, dialog.ButtonDecline.Caption);
        return frame.Holder.Add(dialog);
    }

    public void SetData(Action? onConfirm, Action? onDecline, TutorialConfirmDialogKeys keys)
    {
        (_onConfirm, _onDecline) = (onConfirm, onDecline);
        Write(HeaderTextObject, keys.HeaderKey);
        Write(ContentTextObject, keys.ContentKey);
        Write(SubContentTextObject, keys.SubContentKey);
        Write(ButtonConfirmTextObject, keys.ButtonAcceptKey);
        Write(ButtonDeclineTextObject, keys.ButtonDeclineKey);
    }

    public void Show() => Parent.SetActive(true);

    /// <summary>
    /// The fields are emptied before the listener runs, so a listener that puts a new question with
    /// SetData keeps its new callbacks. A second Hide finds no listener left to run.
    /// </summary>
    public void Hide()
    {
        (var listener, OnEndCallback, _onConfirm, _onDecline) = (OnEndCallback, null, null, null);
        Parent.SetActive(false);
        listener?.Invoke();
    }

    public void OnButtonConfirm() => Answer(_onConfirm);
    public void OnButtonDecline() => Answer(_onDecline);

    /// <summary>
    /// Sets the visibility both ways, because a label hidden for want of a term must come back for
    /// the next question.
    /// </summary>
    private static void Write(Label label, string? term)
    {
        label.SetActive(!string.IsNullOrEmpty(term));
        if (!string.IsNullOrEmpty(term)) label.Say(term);
    }

    private void Answer(Action? action)
    {
        // The action came in as an argument, so it outlives the fields that Hide empties.
        // OnEndCallback runs first, then the answer.
        Hide();
        action?.Invoke();
    }
}
