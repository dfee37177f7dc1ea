using Client.Connection;
using Client.Widgets;
using Engine.Interface;

namespace Client.Interface.Dialogs;

/// <summary>The question before quitting. It has a window of its own, so that it never takes the place of a message that waits for its answer.</summary>
public sealed class UIExitDialog : UIDialog<UIExitDialog>
{
    public Label Message = null!;

    private string _shown = "";

    /// <summary>What becomes of the company. This may change while the player still thinks about it.</summary>
    private static string Outlook =>
        ClientConnectionManager.Instance is { IsAhead: true } ? "General/EXIT_GAME_UNSENT"
        : LocalServer.IsUnsaved ? "General/EXIT_GAME_UNSAVED"
        : "General/EXIT_GAME_MSG";

    public static UIExitDialog Create(Spot parent)
    {
        var frame = Frame.Question(parent, "General/EXIT_GAME_TITLE", "DoorOpen");
        var dialog = frame.Dress(new UIExitDialog());
        var message = Part.Row(frame.Content, "message", 24, Alignment.MiddleCenter).Padded(12, 0);
        Part.Picture(message, "thing/amy-greeting").Wide(180).High(180);
        dialog.Message = TextStyle.Sentence.WriteLines(message, "General/EXIT_GAME_MSG", Alignment.MiddleLeft).Wide(0).Stretching();
        frame.AddCancelKey().Calling(dialog.Close);
        frame.AddMainKey("General/OK_TEXT").Calling(MainThreadUtils.StopOrQuit);
        return dialog;
    }

    protected override void OnShowStart(bool visualize)
    {
        ClientConnectionManager.Instance?.AskWhatHasArrived();
        Say(Outlook);
        base.OnShowStart(visualize);
    }

    protected override void OnFrame()
    {
        if (IsVisible && Outlook is var outlook && outlook != _shown) Say(outlook);
    }

    private void Say(string outlook) => Message.Say(_shown = outlook);
}
