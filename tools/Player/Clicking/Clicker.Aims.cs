/*
 * Lets the automatic player go after its aims through the same buttons that a person would use.
 * Each deed first looks at the game's data and returns false without a click if nothing is due;
 * otherwise it clicks its way through, waits or checks with Await and Note until the data shows
 * the result, and returns true. TakeRewards tries the sources in a fixed order and stops at the
 * first success, and PursueJobs likewise stops at the first open job for which something could be
 * done. What should happen once a day is held back by the day fields, which are compared with the
 * diary's day.
 */
using Client.Alliances.Search;
using Client.Jobs;
using Client.LiveEvents;
using Client.Placement.Products;
using Client.Samples;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Goals;
using Simulation.LiveEvents;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Player.Clicking;

// Jobs, daily gifts, contracts, the weekly event and an alliance.
public sealed partial class Clicker
{
    /// <summary>
    /// The days of the last visit. In _dayOfEvent, 0 also means that the event has never been
    /// looked at.
    /// </summary>
    private int _dayOfGifts, _dayOfOffers, _dayOfEvent;

    /// <summary>One runs below the first league too, but its key is locked there.</summary>
    private EventData? ShownEvent => Owner.Events.GetLeague() < 1 ? null : Owner.Events.GetEventToDisplay();

    /// <summary>
    /// The tier is tried only if there was neither a target to take nor a daily look to make.
    /// </summary>
    private bool TakeRewards() => Earn(Source.Jobs, ClaimJobs) || Earn(Source.Gifts, TakeDailyGifts) || Earn(Source.Contracts, TendContracts)
        || Earn(Source.Events, () => TakePartInEvent() || ClaimEventTier());

    /// <summary>The panel shows the first level whose reward is still there.</summary>
    private bool ClaimJobs()
    {
        // If the jobs of level 3 are still open, a finished level 4 has to wait, because the
        // lowest unclaimed level alone decides.
        var (level, jobs) = Owner.LevelGoals.OrderBy(entry => entry.Key).First(entry => !entry.Value.RewardCollected);
        if (!jobs.CanCollectReward || _level < Tally.OpensAt(Feature.Jobs)) return false;

        pilot.Click("ContractIcon");
        pilot.Click("JobsTab");
        pilot.Click("RewardElement");
        pilot.Click(GiftDeeds.TakeIt);
        // The question comes up for some rewards only, and left open it would stand in the way of
        // the next clicks.
        if (GiftDeeds.IsAskedWhenToUse) pilot.Click(GiftDeeds.UseNow);
        Note(Feature.Jobs, () => jobs.RewardCollected);
        diary.Aims.FinishJobs(level);
        diary.Say($"claims the jobs of level {level}");
        return true;
    }

    /// <summary>Does for the jobs what running the company wouldn't bring about by itself.</summary>
    private bool PursueJobs() => Dispatcher.OpenJobs.Any(job => job switch
    {
        GoalSystem.BuyVehicle { Type: { } type } => Buy(Parameters.Current.VehicleInfos[type]),
        GoalSystem.Place { Type: Buildables.BusStop } => BuildAtRoadside(new BusStopBuildProduct(), Parameters.Current.BusStopPlacementCollision),
        GoalSystem.Place { Type: Buildables.GasStation } =>
            BuildAtRoadside(new GasStationBuildProduct(), Parameters.Current.GasStationPlacementCollision),
        GoalSystem.Upgrade { Type: Buildables.Facility } => UpgradeFactory(),
        GoalSystem.UpgradeRoad road => UpgradeRoad(road.Target),
        GoalSystem.BuildRoad road =>
            World.Cities.Find(city => city.CommonType == road.Target.Item1) is { Area.Unlocked: true } town && BuildRoadTo(town),
        _ => false,
    });

    private bool TakeDailyGifts()
    {
        if (_level < Tally.OpensAt(Feature.DailyGifts) || _dayOfGifts == diary.Day) return false;

        // Noted before the clicks, so one day brings one visit, whatever it yields.
        _dayOfGifts = diary.Day;
        // The day of the month, kept from before the clicks so that the check means the same gift
        // even if the date changes meanwhile. The list counts from 0: on the 9th it's Rewards[8].
        var today = Owner.GetCurrentDateTimeOffset().Day;
        pilot.Click("DailyRewardsHUDElement");
        pilot.TakeDailyGifts(keeps: false);
        Note(Feature.DailyGifts, () => Owner.CalendarRewards.Rewards[today - 1].Claimed && Owner.ConsecutiveRewards.AreAvailableClaimed());
        diary.Say("takes the daily gifts");
        return true;
    }

    /// <summary>Offers come when the page is looked at.</summary>
    private bool TendContracts()
    {
        var slots = World.ContractSlots.FindAll(slot => !slot.IsLocked(_level));
        // Due is an offer that isn't accepted yet, or an accepted contract that is finished. One
        // that is still running needs nothing.
        var due = slots.Find(slot => slot.IgContract is { } contract && (!contract.IsAccepted || contract.IsFinished()));
        // An empty slot is worth one visit a day; without the day, it would open the page again
        // and again.
        var looksForOffers = _dayOfOffers != diary.Day && slots.Exists(slot => slot.IgContract is null);
        if (due is null && !looksForOffers) return false;

        pilot.Click("ContractIcon");
        pilot.Click("ContractsTab");
        // With nothing due, opening the page was the whole purpose. Otherwise one slot is dealt
        // with, and the others wait for later calls.
        if (due is null) _dayOfOffers = diary.Day;
        else if (due.IgContract!.IsAccepted) CloseContract(due);
        else AcceptContract(due);
        return true;
    }

    private void AcceptContract(InGameContractSlot slot)
    {
        pilot.Click(UIJobsContractsPanel.Instance.ContractsView.Cards[slot.Index].AcceptButton);
        // The click only sends the request, so the slot has to leave its pending state before the
        // contract counts as accepted.
        Await(() => slot is { IsPending: false, IgContract.IsAccepted: true });
        diary.Say($"accepts the contract {slot.IgContract!.Contract!.Name}");
    }

    private void CloseContract(InGameContractSlot slot)
    {
        // All this is read before the click, since closing takes the contract out of its slot and
        // changes the coins.
        var (contract, card) = (slot.IgContract!, UIJobsContractsPanel.Instance.ContractsView.Cards[slot.Index]);
        var (hasStars, coins) = (contract.AnyCompleted(), Owner.Coins);
        // Comes before the click too, while stars and remaining time are still those of the
        // finished contract.
        diary.Aims.FinishContract(contract);
        diary.Say($"closes the contract {contract.Contract!.Name} with {contract.CompletedRewardCount()} stars");
        // Without a single star the card offers another button, and no coins are to be expected,
        // so the check below is left out as well.
        pilot.Click(hasStars ? card.ClaimButton : card.UnableToClaimButton);
        pilot.ClickThrough();
        Await(() => !slot.IsPending && slot.IgContract != contract);
        if (hasStars) Note(Feature.Contracts, () => Owner.Coins > coins);
    }

    /// <summary>A look once a day, and whenever a target is reached.</summary>
    private bool TakePartInEvent()
    {
        if (ShownEvent is not { } played) return false;

        // -1 stands for none, because 0 is the first target.
        var target = Enumerable.Range(0, played.LeagueInfo.Targets.Count).FirstOrDefault(played.IsTargetCollectable, -1);
        if (target < 0 && _dayOfEvent == diary.Day) return false;

        // Has to be read before the next line overwrites the day. A target that is ready on the
        // first look isn't lost: the next call finds it and gets past the daily limit.
        var isFirstLook = _dayOfEvent == 0;
        _dayOfEvent = diary.Day;
        pilot.Click("EventIcon");
        // The first time it is Mira's turn.
        if (target < 0 || isFirstLook) return true;

        // The exact sum is worked out in advance: 30 tickets and a target worth 5 must give 35.
        var tickets = Owner.Events.Tickets + played.LeagueInfo.Targets[target].Tickets;
        pilot.Click("LiveEvents/TAB_TARGETS");
        pilot.Click(UIEventPanel.Instance.SoloView.RewardElements[target].RewardButton);
        Note(Feature.Event, () => Owner.Events.Tickets == tickets);
        diary.Aims.ReachTarget(played, target);
        return true;
    }

    /// <summary>The place in the ranking pays when the week is over, and the next event isn't shown before that.</summary>
    private bool ClaimEventTier()
    {
        // A tier of 0 means that there is nothing to collect.
        if (ShownEvent is not { TierCollectable: > 0 } played) return false;

        var tickets = Owner.Events.Tickets;
        pilot.Click("EventIcon");
        pilot.Click("LiveEvents/TAB_RANKING");
        pilot.Click(UIEventPanel.Instance.CompetitionView.GetTierItem(played.TierCollectable));
        Note(Feature.Event, () => Owner.Events.Tickets > tickets);
        diary.Say("claims its place in the event");
        return true;
    }

    private bool JoinAlliance()
    {
        if (_level < Tally.OpensAt(Feature.Alliance) || AllianceData.Client is not null) return false;
        // The office comes first. This call only builds it, and a later one joins.
        if (World.AllianceOffice is null) return BuildOffice();

        pilot.Click("AllianceIcon");
        pilot.Click("Alliance/TAB_SEARCH");
        // Null passes a row over. At level 10, an alliance that asks for level 12 is passed over,
        // and so is one with all its places taken.
        pilot.ClickIn<UILoopListItemAlliance>(row => TakesAnybody(row.AllianceInfo) ? row.SelectButton : null);
        pilot.Click("JoinButton");
        Note(Feature.Alliance, () => AllianceData.Client is not null);
        diary.Say($"joins {AllianceData.Client!.Name}");
        return true;

        bool TakesAnybody(AllianceInfo? alliance) => alliance?.EnlistmentMode == AllianceEnlistmentMode.Open
            && alliance.MembersCount < alliance.MembersCountMax && alliance.EnlistmentLevelRequirement <= _level;
    }

    private bool BuildOffice()
    {
        var (office, home) = (new AllianceOfficeBuildProduct(), World.Cities[0].Position);
        var price = office.GetCardCost();
        // Too little money isn't a failure: nothing has been clicked yet, and a later call tries
        // again.
        if (!CanPay(price)) return false;

        // The score is the distance to the first town, so the office comes as near to it as the
        // ground allows.
        var ground = Surveyor.FindGround(Parameters.Current.AllianceOfficePlacementCollision, place => Vector3.Distance(place, home));
        Place(office, ground ?? throw pilot.Fail("There is no ground for the office"));
        // The payment is noted only when the office really stands in the world.
        Await(() => World.AllianceOffice is not null);
        Pay(price, "office", "builds the office");
        return true;
    }
}
