/*
 * Taps a dialog's text field while the dialog is still opening, to show that the field still takes
 * the typing, that the first Escape leaves just the field, and that the second closes the dialog.
 */
using Client.Flows;
using Client.Options;

namespace Play.Tests.Screens;

public sealed class EscapeTests : PlayedTest
{
    [Test]
    public void AFieldThatWasClickedWhileItsDialogOpenedTakesTextAndLetsGoOfEscape()
    {
        var pilot = Start(company: 5);
        var dialog = UIDeleteDialog.Instance;
        // Shown at once so that the field can be located; the tap below needs that place before
        // the opening has ended.
        dialog.InstantShow();
        var field = pilot.Locate(dialog.messageField.Object);
        dialog.InstantHide();
        dialog.Show();
        pilot.PlayUntil(() => dialog.IsVisible);
        pilot.Tap(field);
        Assert.That(dialog.messageField.IsInteractable, Is.False, "it is still opening");
        pilot.Play(1);
        pilot.Type("no");
        Assert.That(dialog.messageField.Text, Is.EqualTo("no"));

        pilot.Press("Escape");
        Assert.That(BackButtonManager.Instance.Top, Is.SameAs(dialog), "that only left the field");
        pilot.Press("Escape");
        Assert.That(BackButtonManager.Instance.Top, Is.Null);
    }
}
