/*
 * Plays the in-game display through a pilot that clicks, hovers and reads the screen, then
 * compares what is shown with the player's own data. Each test starts a pilot of its own, either a
 * beginner or a company of level 21, and reaches the display through the static Hud shortcut, so a
 * pilot must be started before Hud is read. The tests cover keys that are still locked, the
 * purchase of a vehicle offer, a second jobs element with its countdown, and a purchase that the
 * notes do not cover.
 */
using Client.Flows;
using Client.Hud;
using Client.Hud.Counters;
using Client.Hud.Offers;
using Client.Interface.Navigation;
using Client.Jobs;
using Client.Spare;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Localization;

namespace Play.Tests.Hud;

public sealed class HudTests : PlayedTest
{
    private static ResourceUIHandler Hud => ResourceUIHandler.Instance;
    private static string FromLevel2 => Term.Of("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", 2).Text;

    [Test]
    public void ABeginnerIsToldWhenKeysOpen()
    {
        var pilot = Start(new PilotOptions { DisableTutorial = true });
        foreach (var absent in (string[])["EventIcon", "AllianceIcon", "ChatIcon", "LeaderboardsHUDElement", "ToggleButton"]) pilot.SeesNo(absent);

        pilot.Click("ContractIcon");
        pilot.Sees(Term.Of("General/FEATURE_NOT_AVAILABLE_AT_LEVEL_PARAMS01", "Jobs", Parameters.Current.PlayerGoalsUnlockLevel).Text);
        pilot.Click("Hud/SHOP");
        pilot.Sees(FromLevel2);
        // BUILD and Escape clear the tooltip of the previous click first. Without that, and the
        // check that it is gone, the old text would satisfy the next Sees even if this key did
        // nothing.
        foreach (var more in (HUDDisplayInfo[])[Hud.ResourcesCoins, Hud.ResourcesNotes, Hud.ResourcesFuel])
        {
            pilot.Click("Hud/BUILD");
            pilot.Press("Escape");
            pilot.SeesNo(FromLevel2);
            pilot.Click(more.CustomButton!);
            pilot.Sees(FromLevel2);
            // The key looks grey but still takes the click, since the tooltip has to come from
            // somewhere.
            Assert.That(more.CustomButton!.Get<Key>()!.Tone, Is.EqualTo(Tone.Grey));
        }
        // An empty back stack shows that none of the refused clicks left a panel open.
        Assert.That(BackButtonManager.Instance.Top, Is.Null);
        UIManager.Instance.DoMissingHardCurrency();
        pilot.Sees("General/NOT_ENOUGH_HC_DESC");
        pilot.SeesNo("General/ENTER_SHOP_TEXT");
        pilot.Click("General/OK_TEXT");

        pilot.Hover("GarageIcon");
        pilot.Sees(new GarageElementTextProvider().ProvideText());
        pilot.Hover("RoutesIcon");
        pilot.Sees(new RoutesElementTextProvider().ProvideText());

        // the garage pushes its key aside, and that key closes it again
        var place = pilot.Locate("GarageIcon");
        pilot.Click("GarageIcon");
        pilot.SeesNo("BuildIcon");
        Assert.That((Hud.GarageIcon.Key.IsChosen, pilot.Locate("GarageIcon").X < place.X), Is.EqualTo((true, true)));
        pilot.Click("GarageIcon");
        pilot.Sees("BuildIcon");
        Assert.That((BackButtonManager.Instance.Top, pilot.Locate("GarageIcon")), Is.EqualTo(((IBackButtonHandler?)null, place)));
    }

    [Test]
    public void TheOfferForVehiclesIsBoughtAndTheCountersFollow()
    {
        var pilot = Start(company: 21);
        Assert.That(UIOfferElement.AreVehicleOffersAvailable(out var offer));
        // The expected balance is worked out before the purchase and takes off one price only, so
        // a double click that paid twice would fail the comparison further down.
        var notes = pilot.Owner.Notes - offer!.GetCostDiscountedHC();
        pilot.Click("ToggleButton");

        pilot.Click("UIOfferElement");
        pilot.Click("PurchaseIAPElement");
        pilot.DoubleClick(pilot.Locate("PurchaseIAPElement"));
        pilot.Play(1);
        Assert.That(offer.RelatedVehicles.Select(static vehicle => vehicle.Level), Is.All.EqualTo(offer.TargetLevel));
        Assert.That((pilot.Owner.Notes, Hud.HardCurrency.TargetLabel.Text), Is.EqualTo((notes, LocalizationHelper.FormatInt(notes))));
        pilot.SeesNo("UIOfferElement");

        pilot.Restart();
        pilot.Sees("JobsProgressElement");
    }

    [Test]
    public void ASecondKeyForJobsCountsDownAContractAndOpensThem()
    {
        var pilot = Start(company: 21);
        var element = UIJobsContractsHUDElement.Create(Part.Box(Hud, "place").Centered(80, 80));
        element.Init();
        pilot.Play(1);
        Assert.That(element.TagParent.Text, Is.EqualTo(Hud.ContractIcon.Badge.Text));

        var left = QelTimespan.FromSeconds(50);
        // The lambda captures the variable, not its value. When left drops from 50 to 20 seconds
        // below, the element can only show 20 by asking the delegate again, not by counting down
        // from 50.
        element.SetContractProgress(left, () => left, ContractUtility.State.OnGoing, notifyCount: 0);
        left = QelTimespan.FromSeconds(20);
        pilot.Play(1.1f);
        pilot.Sees(left.ToStringLocalizedReadableShortPartial());

        // Single throws unless exactly one key remains besides the tooltip's toggle, so another
        // key added to the element breaks this line.
        pilot.Click(element.Object.GetBelow<Key>().Single(key => key != element.TipElement.ToggleButton));
        Assert.That(BackButtonManager.Instance.Top, Is.SameAs(UIJobsContractsPanel.Instance));
    }

    [Test]
    public void TooFewNotesFlashAndBuyNothing()
    {
        var pilot = Start(new PilotOptions { Company = 21, Arrange = static world => world.Player!.Notes = 3 });
        var rest = Hud.NotesWarning.Object.LocalPosition;
        pilot.Click("UIOfferElement");
        pilot.Click("PurchaseIAPElement");
        pilot.Tap(pilot.Locate("PurchaseIAPElement"));
        pilot.PlayUntil(static () => Hud.NotesWarning.WarningBackground.IsActiveAndEnabled, mostSeconds: 1);
        pilot.Play(0.1f);
        // The warning is started again while the first one has run for only a moment. The position
        // must still end at rest, so a restart may not take a shifted position as its starting
        // point.
        Hud.NotesWarning.ActivateWarning();
        pilot.Sees("General/NOT_ENOUGH_HC_TITLE");
        pilot.Play(1);

        Assert.That((Hud.NotesWarning.Object.LocalPosition, pilot.Owner.Notes), Is.EqualTo((rest, 3)));
        Assert.That(UIOfferElement.AreVehicleOffersAvailable(out _));
    }
}
