/*
 * Builds the message dialog inside a question frame and wires its keys. Create lays out a picture
 * on the left, a column with the description and a content line, and the cancel, normal and price
 * keys. The texts and actions come later from the Show overloads, which also hide the parts that a
 * message doesn't use.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Players;

namespace Client.Interface.Dialogs;

public sealed partial class UIDynamicDialog
{
    private const float UsualWidth = 640, WidthForThreeKeys = 860;

    /// <summary>
    /// Found through ParentSceneObject at each access, so it works only once Dress has set that.
    /// </summary>
    private UiRect Window => Frame.Window!.Get<UiRect>()!;

    public static UIDynamicDialog Create(Spot parent)
    {
        var frame = Frame.Question(parent, null, "Message", UsualWidth);
        var dialog = frame.Dress(new UIDynamicDialog { Title = frame.Title, CloseButton = frame.CloseKey!.Button, BackgroundButton = frame.Beside! });
        // Has to follow Dress, which writes GameUIState for this kind of frame. Hide and
        // InstantHide put this copy back after each showing.
        dialog._defaultGameState = dialog.GameUIState;

        var message = Part.Row(frame.Content, "message", 24, Alignment.MiddleCenter).Padded(12, 0);
        var left = Part.Box(message, "picture").Wide(160).High(160);
        Part.Picture(left, "rays").Centered(230, 230).Tinted(Palette.Of(Tone.Blue).WithAlpha(0.45f));
        (dialog.LeftLayout, dialog.ContextImage) = (left.Object, Part.Picture(left, "thing/coin").Filling());
        var words = Part.Column(message, "words", 14, Alignment.MiddleCenter).StretchingChildren().Wide(0).Stretching();
        dialog.Description = TextStyle.Sentence.WriteLines(words);
        dialog.AddContentLine(words);

        dialog.CancelButton = frame.AddCancelKey().Calling(dialog.Close).Button;
        // Bound once for the dialog's life; each message swaps only the action that
        // OnButtonClicked invokes.
        var normal = frame.AddMainKey(Ok).Calling(dialog.OnButtonClicked);
        (dialog.NormalButton, dialog.NormalButtonText) = (normal.Button, normal.Caption);
        dialog.IAPElement = UIIAPElement.Create(frame.Foot, Currency.Notes).AskingBelow().Sized(260, 56);
        return dialog;
    }

    /// <summary>
    /// SetContent switches the text and the icon box separately, so either can show without the
    /// other.
    /// </summary>
    private void AddContentLine(Spot words)
    {
        var line = Part.Row(words, "content line", 14, Alignment.MiddleCenter);
        var icon = Part.Box(line, "icon").Wide(110).High(110);
        ContentIconParent = icon.Object;
        ContentIconBackground = Part.Panel(icon, "stage/gold").Filling();
        ContentIcon = Part.Picture(icon, "thing/coin").Inset(6);
        ContentText = TextStyle.CardName.WriteLines(line, alignment: Alignment.MiddleLeft);
    }
}
