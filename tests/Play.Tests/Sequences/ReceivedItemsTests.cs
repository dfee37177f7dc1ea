/*
 * Shows rewards in the received items dialog and checks that each is granted once, at its reveal,
 * through queueing, Escape, a cut link, a reload and a restart. The amounts of notes are powers of
 * two, so the sum tells exactly which rewards have arrived and whether one came twice. Show tells
 * the server the sum first and then opens the dialog.
 */
using Client.Interface.Dialogs;
using Client.Rewards;
using Simulation.Rewards;

namespace Play.Tests.Sequences;

public sealed class ReceivedItemsTests : PlayedTest
{
    private static UIReceivedItemsDialog Dialog => UIReceivedItemsDialog.Instance;

    /// <summary>The server gives its side of each from the event that caused it; here it is told by hand.</summary>
    [Test]
    public void EachRewardIsGrantedOnceAtItsRevealWhateverComesBetween()
    {
        var pilot = Start(company: 20);
        var notes = pilot.Owner.Notes;
        int Gained() => pilot.Owner.Notes - notes;

        Show(pilot, "First", 1, 2, 4, 8);
        Assert.That(Gained(), Is.EqualTo(8), "what finds no tile");
        pilot.PlayUntil(() => Gained() > 8);
        // The 8 came at once and the first revealed tile adds 1. Escape then brings 2 and 4 as
        // well, which makes 15.
        Assert.That(Gained(), Is.EqualTo(9));
        Show(pilot, "Second", 16);
        pilot.Press("Escape");
        pilot.PlayUntil(() => Dialog.AllowBackNavigation);
        // The second set was shown meanwhile, but must wait until the first is confirmed.
        Assert.That((Dialog.TitleText.Text, Gained()), Is.EqualTo(("First", 15)));

        pilot.Click("UIReceivedItemsDialog.OkButton");
        pilot.PlayUntil(() => Dialog.TitleText.Text == "Second" && !UIDialog.IsShowingDialog);
        Assert.That(Dialog.AllowBackNavigation, Is.False);

        // an early click on OK isn't lost
        pilot.Tap(pilot.Locate(Dialog.OkButton.Object));
        pilot.PlayUntil(() => !Dialog.IsVisible, 1);
        Assert.That(Gained(), Is.EqualTo(31));

        Show(pilot, "Cut", 32, 64);
        pilot.CutLink();
        pilot.MendLink();
        pilot.ClickThrough();
        Show(pilot, "Reloaded", 128, 256);
        Interruption.Reload(pilot);
        pilot.ClickThrough();
        // 31 so far, 96 from the cut set and 384 from the reloaded one make 511, the sum of the
        // powers from 1 to 256.
        Assert.That(Gained(), Is.EqualTo(511));

        var vehicles = pilot.World.VehicleList.Count;
        var lorry = new VehicleReward { Value = new() { Type = pilot.World.VehicleList[0].TypeInfo.Type, Level = 1, Amount = 1 } };
        // The lorry comes last, behind two rewards without notes, and the game quits 0.4 seconds
        // after the dialog opens.
        Dialog.SetData("Left", [new NotesReward(), new NotesReward(), lorry], null);
        Dialog.Show();
        pilot.Play(0.4);
        pilot.Quit();
        pilot.Open();
        Assert.That(pilot.World.VehicleList, Has.Count.EqualTo(vehicles + 1), "only this end can make a vehicle");
    }

    private static void Show(Pilot pilot, string title, params int[] notes)
    {
        pilot.World.SendEvent.AddNotes(notes.Sum());
        Dialog.SetData(title, [.. notes.Select(amount => new NotesReward { Value = amount })], null);
        Dialog.Show();
    }
}
