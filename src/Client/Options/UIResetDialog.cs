/*
 * Dresses the shared phrase dialog for a reset: it supplies the phrase, the texts and what Send
 * passes to the server.
 */
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Running;
using Simulation.Events;

namespace Client.Options;

/// <summary>Asks the server to begin the company anew. Its answer loads the new world.</summary>
public sealed class UIResetDialog : PhraseDialog<UIResetDialog>
{
    public const string RESET_TEXT = "confirmfreshstart";

    protected override string Phrase => RESET_TEXT;

    [Screen(ScreenOrder.Dialogs)]
    public static UIResetDialog Create(Spot parent) => Create(parent, new(), "Options/RESET", "Restart", "Options/RESET_DESC");

    /// <summary>
    /// Passes the text as typed, not RESET_TEXT. The support form uses the same event for its own
    /// text.
    /// </summary>
    protected override void Send(SandboxEventSender sender) => sender.PlayerResetOrEnableCheats(messageField.Text);

    [Preview("options-reset")] private static void ShowSample() => Sample.Screen<UIResetDialog>().Show();
}
