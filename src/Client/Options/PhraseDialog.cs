/*
 * Guards a deed behind a typed phrase. A derived dialog gives the phrase and the message to send,
 * and Create builds the question around it. The red key sends only when the text matches and the
 * server can be reached.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Simulation.Events;
using Simulation.Model;

namespace Client.Options;

/// <summary>Asks for a phrase before something that can't be undone.</summary>
public abstract class PhraseDialog<T> : UIDialog<T> where T : PhraseDialog<T>
{
    public TextField messageField = null!;

    protected abstract string Phrase { get; }

    public override void Show(bool visualize = true)
    {
        base.Show(visualize);
        // Emptied at each opening, so a phrase typed earlier can't confirm the deed again.
        messageField.Text = "";
    }

    /// <summary>
    /// An exact comparison: case and spaces count.
    /// </summary>
    public bool CheckMessage() => messageField.Text == Phrase;

    public void OnButtonClicked()
    {
        // The connection is checked last because CanGo shows a message when it fails; a wrong
        // phrase stays silent.
        if (CheckMessage() && SandboxData.Client is { } world && ServerErrand.CanGo()) Send(world.SendEvent);
    }

    protected static T Create(Spot parent, T dialog, Term deed, string sign, Term warning)
    {
        var frame = Frame.Question(parent, deed, sign, width: 720);
        TextStyle.Sentence.WriteLines(frame.Content, warning, Alignment.MiddleCenter);
        TextStyle.Caption.Write(frame.Content, "Options/TYPE_PHRASE", Alignment.LowerCenter).High(30);
        TextStyle.Large.Write(frame.Content, alignment: Alignment.MiddleCenter).Text = dialog.Phrase;
        dialog.messageField = Field.Create(frame.Content).High(52);
        // Room for slips while typing: a phrase of 6 characters allows 12.
        dialog.messageField.CharacterLimit = 2 * dialog.Phrase.Length;
        frame.AddKey(Tone.Blue, "Options/KEEP").Calling(dialog.Close);
        frame.AddKey(Tone.Red, deed).Named("ConfirmKey").Calling(dialog.OnButtonClicked);
        return frame.Dress(dialog);
    }

    protected abstract void Send(SandboxEventSender sender);
}
