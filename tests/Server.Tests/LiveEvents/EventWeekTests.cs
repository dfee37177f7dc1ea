/*
 * Plays the weekly event of the sample company from its first points to its tickets, through a
 * client and a server that are leapt and stepped in time. The fixture is itself the presenter of
 * live events: it puts itself into Presenters.LiveEvents before each test, and a delivered
 * leaderboard lands in _ranking. Score earns points, AskForOwnRow fetches the ranking, and
 * AskTwice sends the same request twice and measures what it has paid. World, Events and Played
 * are looked up at each use, because BeginAnew and a refused request bring a new world.
 */
using Simulation;
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;

namespace Server.Tests.LiveEvents;

public sealed class EventWeekTests : ILiveEventPresenter
{
    /// <summary>
    /// The week in which the sample company's clock stands; the tests reckon their leaps from its
    /// end.
    /// </summary>
    private static readonly EventWeek Week = EventWeek.At(SampleCompany.Now);

    private Duet _duet = null!;
    private List<EventLeaderboardEntry> _ranking = [];

    private static SandboxData World => HeadlessClient.World;
    private static PlayerEventsData Events => World.Player!.Events;
    private static EventParameters Rules => Parameters.Current.EventParameters;
    private static EventData Played => Events.Find(Week.EventID)!;

    [SetUp]
    public void Begin()
    {
        _duet = new();
        Presenters.LiveEvents = this;
        // Its event has begun with the login, and counts a moment later.
        _duet.Step(20);
    }

    [TearDown]
    public void End() => _duet.Dispose();

    void ILiveEventPresenter.LeaderboardReceived(int eventID, List<EventLeaderboardEntry> entries) => _ranking = entries;

    [Test]
    public void AWeekIsPlayedToItsEndAndTheNextOneBegins()
    {
        // League 3 stands at index 2 of EventLeagues, which is why the levels further down are
        // bounded by the entries 2 and 3.
        Assert.That((Events.Live, Played.LeagueInfo.ID), Is.EqualTo((Played, 3)));
        Score(Played.LeagueInfo.Targets[2].Points);
        // Asked twice, answered and paid once: a target that has been collected brings nothing
        // more.
        Assert.That(AskTwice(() => World.SendEvent.EventTargetCollect(Week.EventID, 0)),
            Is.EqualTo(("EventTargetCollect", Played.LeagueInfo.Targets[0].Tickets, 0)));

        // Stops 30 seconds before the end. At 200 ms a step, 145 steps take 29 of them, so the
        // ranking is asked for while the event still runs.
        _duet.Leap(Week.End - Timekeeper.CurrentPhysicsStamp - QelTimespan.FromSeconds(30));
        _duet.Step(145);
        var own = AskForOwnRow();
        var lastTarget = Played.LeagueInfo.Targets[^1].Points;
        Assert.That((_ranking.Count, own.Points), Is.EqualTo((50, Played.Points)));
        Assert.That(_ranking.Select(row => row.Points), Is.Ordered.Descending.And.All.InRange(0.099 * lastTarget, 1.5 * lastTarget));
        Assert.That(_ranking.Where(row => row != own).Select(row => row.Profile.CompanyName), Is.Unique.And.All.EndsWith(" [bot]"));
        Assert.That(
            _ranking.Where(row => row != own).Select(row => row.Profile.Level),
            Is.All.InRange(Rules.EventLeagues[2].MinimumLevel, Rules.EventLeagues[3].MinimumLevel - 1));

        // Two more seconds carry the time over the end, when the event is no longer live and the
        // tier of the last ranking can be collected.
        _duet.Step(10);
        Assert.That((Events.Live, Played.TierCollectable), Is.EqualTo(((EventData?)null, own.Tier)));
        // Tiers count from 1 and the list from 0, so tier 1 is found at index 0.
        var tierTickets = Rules.EventTiers[own.Tier - 1].Tickets;
        Assert.That(AskTwice(() => World.SendEvent.EventTierCollect(Week.EventID)), Is.EqualTo(("EventTierCollect EventLeaderboard", tierTickets, 0)));
        // Targets that were reached stay, also after the end.
        Assert.That(AskTwice(() => World.SendEvent.EventTargetCollect(Week.EventID, 2)),
            Is.EqualTo(("EventTargetCollect", Played.LeagueInfo.Targets[2].Tickets, 0)));
        Assert.That(_duet.FindDifferences(), Is.Empty);

        // The next event begins four hours after the end. The leap stops about a minute short of
        // it, where nothing may be live, and 300 steps make up that minute.
        _duet.Leap(QelTimespan.FromHours(4) - QelTimespan.FromMinutes(1));
        _duet.Step(1);
        Assert.That(Events.Live, Is.Null);
        _duet.Step(300);
        Assert.That((Events.Live?.Info.ID, Events.Live?.Info.IsLive()), Is.EqualTo((Week.EventID + 1, true)));
        Assert.That(_duet.FindDifferences(), Is.Empty);
        Assert.That(_duet.TakeComplaints(), Is.Empty);
    }

    [Test]
    public void NothingIsBoughtBeyondItsLimit()
    {
        var notesOffer = Played.LeagueInfo.Shop.FindIndex(offer => offer.Item.Reward is NotesReward);
        Assert.That(AskTwice(() => World.SendEvent.EventShopPurchase(Week.EventID, notesOffer)),
            Is.EqualTo(("EventShopPurchase", -Played.LeagueInfo.Shop[notesOffer].TicketCost, 15)));

        // The first pair uses up purchases until only one is left. In the second pair both are
        // paid for in advance, one brings tickets, and the other's notes come back with AddNotes,
        // which leaves one price spent.
        AskTwice(BuyTickets);
        Assert.That(AskTwice(BuyTickets), Is.EqualTo(("EventTicketPurchase AddNotes", Rules.EventTicketPurchaseAmount, -Rules.EventTicketPurchasePrice)));

        // The client's word for the time doesn't shorten the wait.
        for (var i = 0; i <= Rules.EventTicketAdWatchLimit; i++)
        {
            // Two requests in each round pay once at most, because the cooldown passes only with
            // the leap below. The last round, with i equal to the limit, pays nothing although it
            // has waited.
            var (_, tickets, _) = AskTwice(() => World.SendEvent.EventTicketAdWatch(Week.EventID, default));
            Assert.That(tickets, Is.EqualTo(i < Rules.EventTicketAdWatchLimit ? Rules.EventTicketAdWatchAmount : 0));
            _duet.Leap(Rules.EventTicketAdWatchCooldown);
        }
        Assert.That(_duet.FindDifferences(), Is.Empty);

        // No points were scored here, so target 4 isn't reached. The server refuses it by sending
        // a new world, in which no target counts as collected.
        World.SendEvent.EventTargetCollect(Week.EventID, 4);
        _duet.WaitForNewWorld();
        Assert.That(Played.TargetsCollected, Has.None.True);

        static void BuyTickets()
        {
            // The client takes the notes from its own world first; the event alone tells the
            // server of the purchase.
            World.Player!.PayWithNotes(Rules.EventTicketPurchasePrice);
            World.SendEvent.EventTicketPurchase(Week.EventID);
        }
    }

    /// <summary>Who closes the game before the answer has paid, too.</summary>
    [TestCase(typeof(VehicleReward))]
    [TestCase(typeof(DecorationReward))]
    public void WhatIsBoughtComesThoughNobodyWaitsForIt(Type kind)
    {
        var offer = Played.LeagueInfo.Shop.FindIndex(offer => offer.Item.Reward.GetType() == kind);
        var (tickets, things) = (Events.Tickets, CountThings());

        World.SendEvent.EventShopPurchase(Week.EventID, offer);
        // No Deliver comes before this, so the answer isn't awaited. The reward must be found in
        // the world of the next login.
        _duet.BeginAnew();

        Assert.That((Events.Tickets, CountThings()), Is.EqualTo((tickets - Played.LeagueInfo.Shop[offer].TicketCost, things + 1)));

        // Adds both lists, so one more thing is counted whether the offer was a vehicle or a
        // decoration.
        static int CountThings() => World.VehicleList.Count + World.PlaceableBuildingList.Count;
    }

    [Test]
    public void WhoWasAwayFindsTheEndAndAfterAYearHisTickets()
    {
        Score(Played.LeagueInfo.Targets[1].Points);
        // Copied now, because Played will mean a new event with the same number after the year.
        var (points, tickets, targets) = (Played.Points, Events.Tickets, Played.LeagueInfo.Targets.ConvertAll(target => target.Tickets));

        // He comes back between two events, a week after his own has ended.
        _duet.BeginAnew(away: Week.End - SampleCompany.Now + QelTimespan.FromDaysHours(7, 1));
        Assert.That((Events.Live, Played.Points, Played.TierCollectable), Is.EqualTo(((EventData?)null, points, AskForOwnRow().Tier)));
        Assert.That(Events.All[^1], Is.SameAs(Played));
        // He returned 7 days and 1 hour after the end of his week. Three hours more make 7 days
        // and 4 hours, when the event after the missed one begins: hence EventID + 2.
        _duet.Leap(QelTimespan.FromHours(3));
        _duet.Step(10);
        Assert.That(Events.Live?.Info.ID, Is.EqualTo(Week.EventID + 2));

        // The number of his event has come round again.
        var owed = Rules.EventTiers[Played.TierCollectable - 1].Tickets + targets[0] + targets[1];
        // 51 weeks on top of the two that have passed make 53 since his own event, and its number
        // is live again, with no points.
        _duet.BeginAnew(away: QelTimespan.FromDays(51 * 7));
        Assert.That((Events.Live?.Info.ID, Events.Live?.Points, Events.All.Count), Is.EqualTo((Week.EventID, 0, 1)));
        // Last week's event of the sample company has waited too, and so has the last one that he began.
        Assert.That(Events.Tickets - tickets, Is.EqualTo(owed + Rules.EventTiers[1].Tickets + targets[0] + Rules.EventTiers[0].Tickets));
        Assert.That(_duet.FindDifferences(), Is.Empty);
        Assert.That(_duet.TakeComplaints(), Is.Empty);
    }

    /// <summary>A town asks for just enough of something that earns points, and gets it at once.</summary>
    private void Score(int points)
    {
        var (town, objective) = (World.Cities[0], Played.LeagueInfo.ObjectivesTransport[^1]);
        var cargo = Parameters.Current.TransportableInfos[objective.Resources[0]];
        // Asks for one piece more than the division gives, to cover the remainder: 100 points at
        // 30 each make 3 + 1 = 4 pieces, worth 120.
        World.SendEvent.CityRequestCreation(town, cargo, RequestLength.Small, points / objective.Points + 1);
        _duet.Deliver();
        // The town has its request only after the Deliver above, and the points count on both ends
        // only after the one below.
        Assert.That(town.TryPurchaseRequestInstantComplete(town.Requests[0]));
        _duet.Deliver();
    }

    private EventLeaderboardEntry AskForOwnRow()
    {
        World.SendEvent.EventLeaderboard(Week.EventID);
        _duet.Deliver();
        // Deliver has replaced _ranking through the presenter by now. Single throws unless the
        // player has exactly one row.
        return _ranking.Single(row => row.Profile.ID == PlayerData.Client!.ID);
    }

    /// <returns>The answers, and what has become of tickets and notes.</returns>
    private (string Answers, int Tickets, int Notes) AskTwice(Action ask)
    {
        var (tickets, notes) = (Events.Tickets, World.Player!.Notes);
        ask();
        ask();
        // The parts are evaluated from left to right, so Deliver brings the answers before the
        // differences are taken.
        return (_duet.Deliver(), Events.Tickets - tickets, World.Player.Notes - notes);
    }
}
