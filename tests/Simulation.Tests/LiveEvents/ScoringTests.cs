/*
 * Checks how events are scored, ranked and paid out. Deeds are turned into points on fresh
 * EventData, entries into ranks and tiers, and the messages of a server into tickets on the
 * client, where TwoEnds holds both sides and Deliver hands the messages over. The last test loads
 * saved events and follows which of them is to be displayed. Leagues and tiers count from 1, while
 * the lists that describe them count from 0.
 */
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Places;
using Simulation.Tests.Events;
using TargetType = Simulation.LiveEvents.EventObjectiveTransportInfo.TargetType;

namespace Simulation.Tests.LiveEvents;

public sealed class ScoringTests
{
    [Test]
    public void ADeedEarnsThePointsOfEveryObjectiveThatItFits()
    {
        using var world = new TestWorld();
        var info = new EventInfo(10001);
        // League 1 is the first entry of the list. The objectives overlap on purpose, and those
        // that leave out a type, length or category show what the default fits.
        info.Leagues[0] = new()
        {
            ObjectivesTransport = [new() { Resources = ["Iron"], Points = 5 }, new() { Type = TargetType.City, Resources = ["Iron"], Points = 2 }],
            ObjectivesCityUpgrade = [new() { LevelStart = 3, LevelEnd = 5, Points = 1 }, new() { LevelStart = 5, LevelEnd = 7, Points = 10 }],
            ObjectivesRequestComplete = [new() { Length = RequestCompleteHelper.Length.Any, Points = 1 }, new() { Points = 10 }],
            ObjectivesFacilityUpgrade = [new() { Level = 2, Points = 3 }],
            ObjectivesRoadUpgrade = [new() { Level = 3, Points = 4 }],
            ObjectivesVehicleUpgrade = [new() { Type = "Lorry", Level = 2, Points = 6 }],
        };
        var (sandbox, iron) = (world.Sandbox, TestWorld.Cargo("Iron"));

        // Both transport objectives fit a city: 3 x 5 + 3 x 2 = 21. A warehouse fits only the
        // first, which gives 15.
        Expect(21, data => data.ProgressTransport(sandbox, TargetType.City, iron, 3));
        Expect(15, data => data.ProgressTransport(sandbox, TargetType.Warehouse, iron, 3));
        Expect(1, data => data.ProgressCityUpgrade(sandbox, 3));
        // Both ends of a level range count, so level 5 lies in 3 to 5 and in 5 to 7 and earns 1 +
        // 10.
        Expect(11, data => data.ProgressCityUpgrade(sandbox, 5));
        // The objective without a length fits a small request but not a large one, so only the one
        // for any length is left below.
        Expect(11, data => data.ProgressRequestComplete(sandbox, RequestLength.Small));
        Expect(1, data => data.ProgressRequestComplete(sandbox, RequestLength.Large));
        Expect(3, data => data.ProgressFacilityUpgrade(sandbox, Parameters.FacilityUpgradeCategory.Factory, 2));
        Expect(0, data => data.ProgressFacilityUpgrade(sandbox, Parameters.FacilityUpgradeCategory.FarmOrMine, 2));
        Expect(4, data => data.ProgressRoadUpgrade(sandbox, 3));
        Expect(0, data => data.ProgressRoadUpgrade(sandbox, 4));
        Expect(6, data => data.ProgressVehicleUpgrade(sandbox, "Lorry", 2));
        Expect(0, data => data.ProgressVehicleUpgrade(sandbox, "Bus", 2));

        void Expect(int points, Action<EventData> deed)
        {
            // New data for each deed, so that no points carry over from the deed before.
            var data = EventData.Create(info, league: 1);
            deed(data);
            Assert.That(data.Points, Is.EqualTo(points));
        }
    }

    /// <summary>
    /// Equal points share a rank and the next rank skips ahead: 1 2 2 4. Of ten entries, 0.1, 0.3
    /// and 0.6 end the tiers 3, 2 and 1 after 1, 3 and 6 of them. Seven equal scores all stay in
    /// tier 3, and each rank after them drops one tier.
    /// </summary>
    [TestCase("100 90 90 80 70 60 50 40 30 20", "1 2 2 4 5 6 7 8 9 10", "3 2 2 1 1 1 0 0 0 0")]
    [TestCase("9 9 9 9 9 9 9 3 2 1", "1 1 1 1 1 1 1 8 9 10", "3 3 3 3 3 3 3 2 1 0")]
    [TestCase("0", "1", "3")]
    [TestCase("", "", "")]
    public void ATierTakesItsShareButSplitsNoRank(string points, string ranks, string tiers)
    {
        using var world = new TestWorld();
        Parameters.Current.EventParameters = new() { EventTiers = [new() { Portion = 0.6m }, new() { Portion = 0.3m }, new() { Portion = 0.1m }] };
        // Removing empty words turns the empty text into an empty list, which must pass without an
        // error.
        List<EventLeaderboardEntry> entries =
            [.. points.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word => new EventLeaderboardEntry(new("somebody"), int.Parse(word)))];

        EventLeaderboardEntry.PopulateRanksTiers(entries);

        Assert.That(string.Join(' ', entries.Select(entry => entry.Rank)), Is.EqualTo(ranks));
        Assert.That(string.Join(' ', entries.Select(entry => entry.Tier)), Is.EqualTo(tiers));
    }

    [Test]
    public void AnAnswerThatComesTwicePaysOnce()
    {
        using var ends = new TwoEnds();
        var (events, rules) = (ends.Client.Player!.Events, Parameters.Current.EventParameters);
        ends.Server.SendEvent.EventStart(10003, league: 2);
        ends.Server.SendEvent.EventEnd(10003, tier: 2);

        for (var i = 0; i < 2; i++)
        {
            ends.Server.SendEvent.EventTierCollect(10003);
            ends.Server.SendEvent.EventTargetCollect(10003, index: 1);
        }
        // The client never got a start for this event, so the message must change nothing and
        // raise no error.
        ends.Server.SendEvent.EventTierCollect(10004);
        ends.Deliver();

        // Tier 2 is the second entry of the tiers. Each reward counts once although both messages
        // came twice.
        Assert.That(events.Tickets, Is.EqualTo(rules.EventTiers[1].Tickets + events.All[0].LeagueInfo.Targets[1].Tickets));
        Assert.That(ends.TakeErrors(), Is.Empty);
    }

    [Test]
    public void SavedEventsAreFittedToTheGameAndTheOldestWithARewardIsShown()
    {
        using var ends = new TwoEnds();
        // As many points as the second target asks for. With only the first target marked as
        // collected, a reward is still open.
        var twoTargets = Parameters.Current.EventParameters.EventWithId(10002)!.Leagues[0].Targets[1].Points;
        var events = new PlayerEventsData(ends.Client.Player!, new()
        {
            Live = 10003,
            All = [new() { ID = 9, League = 1 }, new() { ID = 10002, League = 1, Points = twoTargets, TargetsCollected = [true] }, new() { ID = 10003, League = 1 }],
        });

        // Number 9 is no event of the game and is dropped, so the event 10002 moves to the front
        // of the list.
        Assert.That(events.All, Has.Count.EqualTo(2));
        // The save has one mark, and the list is filled up with false to the event's five targets.
        Assert.That(events.GetEventToDisplay()!.TargetsCollected, Is.EqualTo((bool[])[true, false, false, false, false]));
        events.CollectTarget(events.All[0], 1);
        // With the last open reward taken, the older event gives way to the live one.
        Assert.That(events.GetEventToDisplay(), Is.SameAs(events.Live));
    }
}
