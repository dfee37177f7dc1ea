/*
 * Plays through the weekly event: how it opens, how points become tickets, how the ranking pays
 * and what the shop sells. TakePart puts a company into the event that is current, with enough
 * points for two targets, and the tests then claim, buy and skip time through the panel. Tickets
 * are the thread that runs through them: a test keeps the expected sum and compares it with
 * Owner.Events. Time is moved with Skip and Hurry, since the changes from one event to the next
 * depend on the clock.
 */
using Client.LiveEvents;
using Client.LiveEvents.Objectives;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Rewards;

namespace Play.Tests.LiveEvents;

public sealed class EventWeekTests : PlayedTest
{
    /// <summary>
    /// Fetched at each use and not kept, so that no panel from before a restart is held on to.
    /// </summary>
    private static UIEventPanel Panel => UIEventPanel.Instance;
    private static EventParameters Rules => EventParameters.Current;

    [Test]
    public void TheFirstEventBeginsWithTheLevelThatOpensIt()
    {
        var pilot = Start(7);
        var (events, league) = (pilot.Owner.Events, Rules.EventLeagues[0]);
        Assert.That((events.All.Count, pilot.CanSee("EventIcon")), Is.EqualTo((0, false)));

        // Just the missing experience is given: with 500 required and 120 earned it would be 380.
        // The company rises by one level, and that opens the event.
        new PlayerXpReward { Value = pilot.Owner.LevelInfo.Experience - pilot.Owner.Experience }.GiveRewardAsItem(pilot.World);
        pilot.Play(0.5);
        pilot.ClickThrough();
        pilot.Click("EventIcon");
        pilot.Sees(league.Localization);
        pilot.Sees("LiveEvents/OBJECTIVES");
    }

    [Test]
    public void WhatThePlayerLearnsDuringAnEventBringsPointsToo()
    {
        const string factories = "General/OBJECTIVE_TARGET_FACTORIES_TEXT";
        // The company starts one level below the one that allows factory upgrades, so the
        // factories' objective must be absent at first and appear with the level.
        var pilot = Start(Parameters.Current.FacilityUpgradeAvailableLevel - 1);
        pilot.Click("EventIcon");
        pilot.SeesNo(factories);
        pilot.Press("Escape");

        new PlayerXpReward { Value = pilot.Owner.LevelInfo.Experience - pilot.Owner.Experience }.GiveRewardAsItem(pilot.World);
        pilot.Play(0.5);
        pilot.ClickThrough();
        pilot.Click("EventIcon");
        pilot.Sees(factories);
    }

    [Test]
    public void AnEventEndsWhileItsRankingIsOpenAndTheNextBegins()
    {
        var pilot = Start(new PilotOptions
        {
            Company = 20,
            Arrange = world =>
            {
                // TakePart gives the points of the second target, so two rewards wait and the
                // badge reads 2.
                TakePart(world, tickets: 0);
                // a delivery would already give points in the next event
                foreach (var lorry in world.VehicleList.FindAll(static lorry => lorry.Route is not null)) lorry.ParkIntent();
            },
        });
        var (events, played) = (pilot.Owner.Events, pilot.Owner.Events.Live!);
        var targets = played.LeagueInfo.Targets;
        pilot.Click("EventIcon");
        Assert.That((played.IsSeen, Panel.SoloBadge.Text), Is.EqualTo((true, "2")));
        // The double click must not pay twice. Tickets started at zero, so the text has to show
        // exactly the first target's amount.
        pilot.DoubleClick(pilot.Locate(Panel.SoloView.RewardElements[0].RewardButton.Object));
        pilot.Play(1);
        Assert.That((Panel.EventTicketsText.Text, Panel.SoloBadge.Text), Is.EqualTo(($"{targets[0].Tickets}", "1")));
        Assert.That(Panel.SoloView.IsPending, Is.False);

        // a tier pays nothing while the event runs
        pilot.Click("LiveEvents/TAB_RANKING");
        pilot.Click("LiveEvents/FIND_ME");
        pilot.Sees("UIEventScoreItem > Widgets/YOU");
        // The player's own tier is clicked while the event still runs, and the ticket count below
        // must not move.
        pilot.Click(Panel.CompetitionView.TierItems.Find(static item => item.YouElement.Object.ActiveSelf)!);
        Assert.That(events.Tickets, Is.EqualTo(targets[0].Tickets));

        // A little over two hours carries the clock past the end of the event while the ranking
        // stays open.
        pilot.Skip(TimeSpan.FromHours(2.1));
        pilot.Sees("Event/EVENT_FINISHED_TEXT");
        pilot.Sees("General/TIME_ENDED_TEXT");
        var tier = Panel.CompetitionView.GetTierItem(played.TierCollectable);
        Assert.That((tier.Glow.Object.ActiveSelf, tier.YouElement.Object.ActiveSelf, Panel.CompetitionBadge.Text), Is.EqualTo((true, true, "!")));
        pilot.DoubleClick(pilot.Locate(tier.Object));
        pilot.Play(1);
        // Tiers are numbered from 1 and the list from 0, so tier 3 is found at index 2.
        var earned = targets[0].Tickets + Rules.EventTiers[tier.Tier - 1].Tickets;
        Assert.That((events.Tickets, Panel.CompetitionView.IsPending, Panel.CompetitionBadge.Text), Is.EqualTo((earned, false, "")));

        // the old event stays on show for as long as a target waits in it
        pilot.Click("LiveEvents/TAB_TARGETS");
        Assert.That(Panel.SoloView.NextEventText.Text, Does.StartWith("The next event starts in 3\u00A0h"));
        // Four hours pass the three that the text announces. The next event is now running, but
        // the old one remains on show because its second target hasn't been claimed.
        pilot.Skip(TimeSpan.FromHours(4));
        pilot.Sees("LiveEvents/NEXT_IS_RUNNING");
        pilot.Press("Escape");
        pilot.Click("EventIcon");
        // This is the last reward that was waiting, and claiming it frees the panel to show the
        // next event when it is opened again.
        pilot.Click(Panel.SoloView.RewardElements[1].RewardButton);
        pilot.Play(1);
        pilot.Sees("LiveEvents/NEXT_IS_OPEN");
        pilot.SeesNo("LiveEvents/NEXT_IS_RUNNING");
        pilot.Press("Escape");
        pilot.Click("EventIcon");
        pilot.Sees("LiveEvents/OBJECTIVES");
        // The following event has the next ID and starts from no points, so nothing was carried
        // over from the old one.
        Assert.That((Panel.DisplayedEvent!.Info.ID, Panel.SoloView.PlayerScoreText.Text), Is.EqualTo((played.Info.ID + 1, "0")));

        // an objective's cargo leads to the map
        pilot.Click(Panel.SoloView.Objectives.Rows.First(static tile => tile.TooltipTarget.GridData?.Any(IsWanted) == true));
        pilot.Click("UITooltipGridClickableElement");
        Assert.That(Panel.IsVisible, Is.False);
        pilot.Restart();
        // The sum after the restart is the first target, the tier and the second target, each
        // counted once.
        Assert.That(pilot.Owner.Events.Tickets, Is.EqualTo(earned + targets[1].Tickets));
    }

    [Test]
    public void TicketsAreBoughtWatchedForAndSpent()
    {
        // The 35 tickets are the base of the sum worked out further down.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => TakePart(world, tickets: 35) });
        var (events, shop, offer) = (pilot.Owner.Events, Panel.EventShopView, Panel.Dialog.ShopReward);
        var (notes, vehicles, offers) = (pilot.Owner.Notes, pilot.World.VehicleList.Count, events.Live!.LeagueInfo.Shop);
        pilot.Click("EventIcon");
        pilot.Click(Panel.HelpKey);
        pilot.Sees("Levels 14 to 21");
        pilot.Press("Escape");
        pilot.Click("LiveEvents/TAB_SHOP");

        for (var bundle = 0; bundle < Rules.EventTicketPurchaseLimit; bundle++)
        {
            pilot.Click(shop.PurchaseTickets.Card.Key);
            pilot.Click(offer.ConfirmKey);
            // In the second round, with bundle at 1, one price has been paid so far. The
            // comparison stands between the two clicks, so a purchase made by the first click
            // would show.
            Assert.That(pilot.Owner.Notes, Is.EqualTo(notes - bundle * Rules.EventTicketPurchasePrice), "the first click only asks");
            pilot.Click(offer.ConfirmKey);
        }
        Assert.That((shop.PurchaseTickets.Left.Text, shop.PurchaseTickets.Card.Key.Button.Interactable), Is.EqualTo(("0/3", false)));

        pilot.Click(shop.DailyTickets.Card.Key);
        pilot.Click(offer.VideoKey);
        pilot.Click("Services/CONSENT_AGREE");
        // The cooldown appears once the video has been rewarded, so it serves as the sign that the
        // tickets have arrived.
        pilot.PlayUntil(() => shop.DailyCooldown.IsActiveAndEnabled, mostSeconds: 15);
        var tickets = 35 + Rules.EventTicketPurchaseLimit * Rules.EventTicketPurchaseAmount + Rules.EventTicketAdWatchAmount;
        Assert.That(events.Tickets, Is.EqualTo(tickets));

        pilot.Click(GetKey(0));
        pilot.Click(offer.InfoButton);
        pilot.Sees("General/MAX_SPEED_TEXT");
        pilot.Click(offer.ConfirmKey);
        // One click has already asked for confirmation, and the double click then tries to buy
        // twice. Exactly one vehicle and one price are expected.
        pilot.DoubleClick(pilot.Locate(offer.ConfirmKey.Object));
        pilot.Play(1);
        Assert.That((events.Tickets, pilot.World.VehicleList.Count), Is.EqualTo((tickets - offers[0].TicketCost, vehicles + 1)));
        // The dialog has closed by itself, and a vehicle that has been bought can't be chosen
        // again.
        Assert.That((Panel.Dialog.IsVisible, GetKey(0).Button.Interactable), Is.EqualTo((false, false)));

        pilot.Click(GetKey(1));
        Assert.That(offer.ConfirmKey.Button.Interactable, Is.False, "too dear");
        pilot.Press("Escape");
        pilot.Click("LiveEvents/RESOURCES");
        pilot.Click(GetKey(7));
        pilot.Click(offer.ConfirmKey);
        pilot.Click(offer.ConfirmKey);
        // The purchase is recorded under the same index as the cell that was clicked.
        Assert.That(events.Live.ShopPurchased[7], Is.EqualTo(1));

        // After a little over four hours the daily tickets must be on offer for a video again.
        pilot.Skip(TimeSpan.FromHours(4.1));
        pilot.Sees("General/WATCH_AD_TEXT");
        pilot.Restart();

        // The cell is looked up anew at each call, so the key belongs to what the grid shows at
        // that moment, also after a change of tab.
        Key GetKey(int cell) => shop.ShopGrid.List.GetItem(cell)!.Get<UILoopGridItemEventReward>()!.Card.Key;
    }

    [Test]
    public void ASubscriberNeedsNoVideoAndPointsRiseWhileHeLooksOn()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = TakePartAsPennilessSubscriber });
        var (events, played) = (pilot.Owner.Events, pilot.Owner.Events.Live!);
        var (shop, offer) = (Panel.EventShopView, Panel.Dialog.ShopReward);
        pilot.Click("EventIcon");
        var (points, shown) = (played.Points, Panel.SoloView.PlayerScoreText.Text);
        // Points come from the company's own running, so time is hurried until they rise, for at
        // most half an hour. The text was noted beforehand and must differ afterwards without the
        // panel being reopened.
        pilot.Hurry(TimeSpan.FromMinutes(30), until: () => played.Points > points);
        Assert.That(Panel.SoloView.PlayerScoreText.Text, Is.Not.EqualTo(shown));

        pilot.Click("LiveEvents/TAB_SHOP");
        pilot.Click(shop.DailyTickets.Card.Key);
        pilot.Click("General/GET_NOW");
        // The subscriber gets the tickets of a video without watching one. He started with none,
        // so the amount stands alone.
        Assert.That((events.Tickets, Panel.Dialog.IsVisible), Is.EqualTo((Rules.EventTicketAdWatchAmount, false)));

        pilot.Click(shop.PurchaseTickets.Card.Key);
        pilot.Click(offer.ConfirmKey);
        pilot.Click(offer.ConfirmKey);
        // With no notes the confirmed purchase must come to nothing, and the key must not be left
        // waiting for an answer.
        Assert.That((played.TicketsPurchased, offer.ConfirmKey.IsPending), Is.EqualTo((0, false)), "the notes are lacking");
    }

    private static void TakePartAsPennilessSubscriber(SandboxData world)
    {
        TakePart(world, tickets: 0);
        world.Player!.Notes = 0;
        // Three days keep the subscription alive through the whole test, which hurries half an
        // hour at most.
        var end = Timekeeper.CurrentPhysicsStamp + QelTimespan.FromDays(3);
        world.Player.Subscriptions.Add(new(Parameters.Current.FindProduct("subscription_no_ads")!, end));
    }

    private static bool IsWanted(UIEventObjectiveTooltip.GridData cell) => cell.GridState == UIEventObjectiveTooltip.GridData.State.Normal;

    /// <summary>
    /// Starts the event that belongs to the present moment in the company's own league. Points are
    /// set to those of Targets[1], which puts the first two targets within reach, and tickets are
    /// replaced, not added to. The event must exist in the configuration.
    /// </summary>
    private static void TakePart(SandboxData world, int tickets)
    {
        var events = world.Player!.Events;
        var data = events.Start(Rules.EventWithId(EventWeek.At(Timekeeper.CurrentPhysicsStamp).EventID)!, events.GetLeague())!;
        (data.Points, events.Tickets) = (data.LeagueInfo.Targets[1].Points, tickets);
    }
}
