/*
 * Checks when an ad pays its reward and when it pays nothing, through the ticket key, a panel's
 * key, the contract key and AdManager.Watch itself. Every test answers the targeting question
 * beforehand through Consent, so that the first request leads to a film and not to that question.
 * Two tests put an UnreliableAds into OutsideServices.Ads and decide themselves what becomes of a
 * load; the others let the films run. ContractRerollUseAd lives in the shared Parameters.Current,
 * so it is put back after each test.
 */
using Client.Jobs;
using Client.LiveEvents;
using Client.PanelKit;
using Client.Services.Ads;
using Client.Services.Platform;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Rewards;

namespace Play.Tests.Services;

public sealed class AdTests : PlayedTest
{
    private const string Film = "Services/FILM_TITLE";

    [TearDown]
    public void RestoreRule() => Parameters.Current.ContractRerollUseAd = false;

    [Test]
    public void TheTicketKeyWaitsForAVideoAndOneThatFailsPaysNothing()
    {
        var ads = new UnreliableAds();
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Consent, Prepare = () => OutsideServices.Ads = ads });
        var (events, panel) = (pilot.Owner.Events, UIEventPanel.Instance);
        var (key, tickets) = (panel.Dialog.ShopReward.VideoKey, events.Tickets);
        pilot.Click("EventIcon");
        pilot.Click("LiveEvents/TAB_SHOP");
        pilot.Click(panel.EventShopView.DailyTickets.Card.Key);
        Tell(AdEvent.LoadFailed);
        // The game has asked the service to reload by itself after a failure, which is why Loads
        // is still 1 further down.
        Assert.That((key.IsPending, ads.Film.ReloadsAfterFailure), Is.EqualTo((true, true)));

        Tell(AdEvent.Loaded);
        pilot.Click(key);
        Tell(AdEvent.OpenFailed);
        // A film that failed to open stays loaded, so the next click can show it without a second
        // Load.
        Assert.That((ads.Film.PlacementName, ads.Film.Loads, events.Tickets), Is.EqualTo(("EventTickets", 1, tickets)));

        // Closed early, it is used up, and a click before the next one has come leads nowhere.
        pilot.Click(key);
        Tell(AdEvent.Closed, AdEvent.LoadFailed);
        pilot.Click(key);
        pilot.Expect("ShowRewarded without a rewarded ad available");
        // Closing used up the first film and brought the second Load. That one failed, so the
        // click after it found nothing to show.
        Assert.That((ads.Film.Loads, events.Tickets), Is.EqualTo((2, tickets)));

        Tell(AdEvent.Loaded);
        pilot.Click(key);
        Tell(AdEvent.RewardEarned, AdEvent.RewardEarned, AdEvent.Closed);
        pilot.Expect("GiveRewardLogs no reward");
        // The reward is reported twice for one showing, yet the amount is added once.
        Assert.That(events.Tickets, Is.EqualTo(tickets + EventParameters.Current.EventTicketAdWatchAmount));

        void Tell(params AdEvent[] happenings)
        {
            ads.Film.Tell(happenings);
            // Ad.Tell returns when its thread has raised all the events; the second played here
            // gives the game time to act on them.
            pilot.Play(1);
        }
    }

    [Test]
    public void WithoutAnAdServiceOnlyASubscriberIsPaid([Values] bool isSubscriber)
    {
        var ads = new UnreliableAds(starts: false);
        var pilot = Start(new PilotOptions { Company = 6, Arrange = Arrange, Prepare = () => OutsideServices.Ads = ads });
        var rewards = 0;

        // No time passes between the two requests, so a subscriber is paid for one of them, not
        // for both.
        AdManager.Watch(RewardedPlacement.Fuel, () => rewards++);
        AdManager.Watch(RewardedPlacement.Fuel, () => rewards++);
        pilot.Play(1);

        if (!isSubscriber) pilot.Expect("ShowRewarded without a rewarded ad available");
        Assert.That((rewards, pilot.Owner.RewardedAdCompletedCounter, ads.Film.Loads), Is.EqualTo((isSubscriber ? 1 : 0, 0, 0)));

        // the key of a panel, clicked twice before the server has answered
        var key = QelLibUIParamButtons.GetUIButton_Ads(() => rewards++, null, RewardedPlacement.Fuel, UniversalButtonType.None);
        key.OnButtonClick!();
        key.OnButtonClick();
        pilot.Play(1);
        if (!isSubscriber) pilot.Expect("ShowRewarded without a rewarded ad available");
        // The two clicks on the key add one reward to the one from before: 1 + 1 = 2.
        Assert.That(rewards, Is.EqualTo(isSubscriber ? 2 : 0));

        void Arrange(SandboxData world)
        {
            Consent(world);
            var end = Timekeeper.CurrentPhysicsStamp + QelTimespan.FromDays(3);
            if (isSubscriber) world.Player!.Subscriptions.Add(new(Parameters.Current.FindProduct("subscription_no_ads")!, end));
        }
    }

    [Test]
    public void AFilmThatWasAskedForOnADeadLinkNeverStartsLater([Values] bool isNoticed)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Consent });
        var rewards = 0;
        // A cut link and a muted one are both dead. The muted one is cut later, just before
        // mending, so both cases recover in the same way.
        if (isNoticed) pilot.CutLink();
        else pilot.MuteLink();

        AdManager.Watch(RewardedPlacement.Fuel, () => rewards++);
        pilot.Play(2);
        AdManager.Watch(RewardedPlacement.Fuel, () => rewards++);
        pilot.Play(2);
        pilot.Sees("Options/OFFLINE");
        pilot.Press("Escape");
        if (!isNoticed) pilot.CutLink();
        pilot.MendLink();
        pilot.Play(15);

        // Fifteen seconds are longer than a film. One that had started late would still be on
        // screen or would have raised the rewards to 1.
        Assert.That((pilot.CanSee(Film), rewards), Is.EqualTo((false, 0)));
        AdManager.Watch(RewardedPlacement.Fuel, () => rewards++);
        pilot.Sees(Film);
        pilot.Play(11);
        Assert.That(rewards, Is.EqualTo(1));
    }

    [Test]
    public void AnInterstitialIsShortAndPromisesNothing()
    {
        var pilot = Start(new PilotOptions { Company = 6, Arrange = Consent });
        OutsideServices.Ads = new FilmService();
        var controller = AdManager.GetController();
        // No time has been played since the service was put in place, so it can't have finished a
        // load.
        Assert.That(controller.InterstitialShow(InterstitialPlacement.PlayerLevelUp), Is.False, "none is loaded yet");
        pilot.Play(1);

        Assert.That(controller.InterstitialShow(InterstitialPlacement.PlayerLevelUp));
        // Still running after 4 seconds and gone after 6, while the tests allow 11 for a rewarded
        // film.
        pilot.Play(4);
        Assert.That((pilot.CanSee(Film), pilot.CanSee("Services/FILM_REWARD_HINT")), Is.EqualTo((true, false)));

        pilot.Play(2);
        Assert.That((pilot.CanSee(Film), pilot.Owner.RewardedAdCompletedCounter), Is.EqualTo((false, 0)));
        Assert.That(controller.InterstitialIsAvailable(InterstitialPlacement.DefaultInterstitial), "the next one is ready");
    }

    [Test]
    public void AContractIsExchangedForAFilmWhereTheRulesSaySo()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Consent });
        Parameters.Current.ContractRerollUseAd = true;
        pilot.Click("ContractIcon");
        pilot.Click("ContractsTab");
        var (slot, key) = (pilot.World.ContractSlots[0], UIJobsContractsPanel.Instance.ContractsView.Cards[0].RerollButton);
        var offer = slot.IgContract!.ID;

        pilot.Click(key);
        pilot.Sees(Film);
        // Leaving the film early must keep the offer; the second showing runs to its end and
        // replaces it.
        pilot.Press("Escape");
        Assert.That(slot.IgContract!.ID, Is.EqualTo(offer));

        pilot.Click(key);
        pilot.Play(11);
        Assert.That(slot.IgContract!.ID, Is.Not.EqualTo(offer));
        Assert.That((key.IsPending, key.Button.Interactable), Is.EqualTo((false, true)));

        // The server goes by its own rules, which ask for coins, so the ends are not compared.
        pilot.Quit();
    }

    private static void Consent(SandboxData world) => world.Player!.AdTargetingAnswered = true;
}
