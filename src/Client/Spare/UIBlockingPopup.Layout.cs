/*
 * Builds the popup on a question frame, taking away its close key and the use of what lies beside
 * it, then hands title and description to the dialog.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;

namespace Client.Spare;

public sealed partial class UIBlockingPopup
{
    public static UIBlockingPopup Create(Spot parent)
    {
        var frame = Frame.Question(parent, null, "TimerSand");
        frame.CloseKey!.Hidden();
        frame.Beside!.Interactable = false;
        return frame.Dress(new UIBlockingPopup
        {
            Title = frame.Title,
            Description = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleCenter),
        });
    }
}
