/*
 * Takes the company dialog through its two uses, the renaming of a grown company and the first
 * naming of a new one. The tests act through the pilot, but read the dialog's state, such as the
 * confirm key's tone and the previewed logo, from its single instance. Enter and Type differ only
 * in the closing Enter key, which matters where a name must be judged without it. Payment is
 * checked by comparing the owner's notes before and after.
 */
using Client.Companies;
using Client.Samples;
using Client.Widgets;
using Simulation.Configuration;

namespace Play.Tests.Companies;

public sealed class CompanyDialogTests : PlayedTest
{
    private static UICompanyInformationDialog Dialog => UICompanyInformationDialog.Instance;

    [Test]
    public void ARefusedNameSaysWhyAndAPremiumShapeIsPaidWithTheSecondClick()
    {
        var pilot = Start(company: 20);
        // The count stays at 1 to the end although the dialog is hidden twice, so the callback is
        // spent with the first hiding.
        var (notes, closed) = (pilot.Owner.Notes, 0);
        Dialog.OnHideCallback = () => closed++;
        pilot.Click(GrownCompany.Name);
        pilot.Click(Dialog.ConfirmButton);
        Assert.That((Dialog.IsVisible, Dialog.ConfirmButton.Tone), Is.EqualTo((true, Tone.Grey)), "nothing has changed");
        // Rolls until a sign with a price turns up, at most 20 times; the assertion below fails if
        // luck brings none.
        for (var roll = 0; roll < 20 && RolledSign.Price.Amount == 0; roll++) pilot.Click("Company/RANDOM");
        Assert.That(RolledSign.Price.Amount, Is.Positive, "a surprise may be one to buy");
        Enter(pilot, " ");
        Assert.That(Dialog.ConfirmButton.Tone, Is.EqualTo(Tone.Grey), "no name is none to confirm, with any logo");
        pilot.Click(Dialog.CancelButton);
        Assert.That(closed, Is.EqualTo(1));

        pilot.Click(GrownCompany.Name);
        Enter(pilot, "Q");
        pilot.Sees($"A name needs at least {Parameters.Current.CompanyNameMinLenght} letters.");
        Enter(pilot, "Shit Haulage");
        pilot.Sees("Company/NAME_REFUSED");
        // whoever stops typing needs no key to learn that the name is good
        Type(pilot, "Blue Harbour");
        pilot.Play(1);
        Assert.That(Dialog.ConfirmButton.Tone, Is.Not.EqualTo(Tone.Grey));
        // Each click goes to the neighbour of the row now in the middle, so the row is read again
        // every time: three steps lead from the first shape to the fourth.
        for (var i = 0; i < 3; i++) pilot.Click(Dialog.BackgroundView.GetItem(Dialog.BackgroundView.NearestRow + 1)!);
        var shape = Dialog.PreviewElement.LogoData.Background!;
        Assert.That(shape.Price.Amount, Is.Positive, "the fourth shape is one to buy");

        pilot.Click(Dialog.ConfirmButton);
        // The first click on a priced choice must leave the notes alone; only the second one pays
        // and closes the dialog.
        Assert.That(pilot.Owner.Notes, Is.EqualTo(notes));
        pilot.Click(Dialog.ConfirmButton);
        Assert.That((Dialog.IsVisible, closed), Is.EqualTo((false, 1)));
        pilot.Sees("Blue Harbour");
        pilot.Restart();
        Assert.That(pilot.Owner.CompanyLogo.Background!.ID, Is.EqualTo(shape.ID));
        // The bill is the fixed cost from the parameters plus the shape's price. Nothing is added
        // for the sign rolled before the cancelling, as the notes were counted before that first
        // visit.
        Assert.That(notes - pilot.Owner.Notes, Is.EqualTo(Parameters.Current.NameGeneratorRerollCostHC + shape.Price.Amount));
    }

    [Test]
    public void ANewCompanyIsAskedForItsNameOnceAndPaysNothing()
    {
        var pilot = Start(new PilotOptions { DisableTutorial = true, KeepsWelcome = true });
        var notes = pilot.Owner.Notes;
        pilot.Click("Company/RANDOM");
        // The roll must move the list along with the preview: both have to point at the very same
        // entry of the parameters.
        Assert.That(RolledSign, Is.SameAs(Parameters.Current.CompanyLogo.Illustrations[Dialog.IllustrationView.NearestRow]));
        Enter(pilot, " ");
        Assert.That(Dialog.ConfirmButton.Tone, Is.EqualTo(Tone.Grey), "no name is none to confirm");
        pilot.Press("Escape");
        // Leaving without a name settles nothing, so the dialog has to be open again after the
        // restart for the typing below.
        pilot.Restart();
        Type(pilot, "First Freight");
        // the click that ends the typing isn't lost
        var next = Dialog.IllustrationView.NearestRow + 1;
        pilot.Click(Dialog.IllustrationView.GetItem(next)!);
        pilot.Play(0.5);
        Assert.That(Dialog.IllustrationView.NearestRow, Is.EqualTo(next));
        pilot.Click(Dialog.ConfirmButton);

        pilot.Restart();
        // Some time passes first, so that a dialog that opens late would still be caught.
        pilot.Play(2);
        pilot.SeesNo("Company/TITLE");
        Assert.That((pilot.Owner.CompanyName, pilot.Owner.Notes), Is.EqualTo(("First Freight", notes)));
    }

    private static Parameters.CompanyLogoInfo.Illustration RolledSign => Dialog.PreviewElement.LogoData.Illustration!;

    private static void Enter(Pilot pilot, string name)
    {
        Type(pilot, name);
        pilot.Press("Enter");
    }

    private static void Type(Pilot pilot, string name)
    {
        pilot.Click(Dialog.NameInputField);
        // Selecting everything makes the typed name replace the old one instead of being added to
        // it.
        pilot.Press("Control+A");
        pilot.Type(name);
    }
}
