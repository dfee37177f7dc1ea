using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Running;
using Simulation.Events;

namespace Client.Options;

/// <summary>Asks the server to delete the company. Only when it confirms does the game forget the player and quit.</summary>
public sealed class UIDeleteDialog : PhraseDialog<UIDeleteDialog>
{
    public const string DELETE_TEXT = "confirmwipeaccount";

    protected override string Phrase => DELETE_TEXT;

    [Screen(ScreenOrder.Dialogs)]
    public static UIDeleteDialog Create(Spot parent) => Create(parent, new(), "Options/DELETE", "TrashCan", "Options/DELETE_DESC");

    protected override void Send(SandboxEventSender sender) => sender.DeletePlayer("Client");

    [Preview("options-delete")] private static void ShowSample() => Sample.Screen<UIDeleteDialog>().Show();
}
