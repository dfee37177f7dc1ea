/*
 * Runs the player's part in an alliance, one step at a time. TendAlliance has an office built
 * first, then joins an alliance, then works on the project or collects an ended one, and turns to
 * the supplies only when that yields null. A step returns the seconds it takes, or null when it
 * has nothing to do. Joining needs more than one call, because the search is answered through an
 * event: one call asks, and a later one chooses from what the answer left in _alliancesFound.
 */
using Client.Samples;
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Places;
using TaskType = Simulation.Configuration.Parameters.AllianceProjectTaskType;

namespace Player;

/// <summary>The office, the week's project, and what the alliance's supplies buy.</summary>
public sealed partial class Manager
{
    /// <summary>Tasks that come about while the company is run as always.</summary>
    private static readonly TaskType[] HandyTasks = [TaskType.SmallCityRequests, TaskType.MediumCityRequests, TaskType.AllianceOfficeRequest];

    /// <summary>
    /// Null until a search is answered and again after joining. A list in which no alliance has
    /// room leads to a new search.
    /// </summary>
    private List<AllianceInfo>? _alliancesFound;

    private double? TendAlliance()
    {
        if (World.AllianceOffice is null) return BuildOffice();
        if (Owner.Alliance is not { } alliance) return JoinAlliance();
        return (Owner.AllianceProject is { } project ? project.HasEnded ? CollectProject(project) : WorkOn(project) : null) ?? UseSupplies(alliance);
    }

    private double? BuildOffice()
    {
        var office = Parameters.Current.AllianceOfficeLevelInfos[0];
        // The office may cost at most half of the coins: at 1,000 it waits until there are 2,000.
        if (_level < office.UnlockPlayerLevel || office.BuildCost > Owner.Coins / 2) return null;
        var rules = Parameters.Current.AllianceOfficePlacementCollision;
        // Nothing is paid until a place is found.
        if (Surveyor.FindRoadside(rules, place => Vector3.Distance(place, World.Cities[0].Position)) is not { } roadside) return null;

        Owner.PayWithCoins(office.BuildCost);
        AllianceOfficeData.HandlePlace(roadside, office.BuildCost, roadside.WorldPosition, Quaternion.Identity);
        diary.Spend(office.BuildCost, "office");
        return 14;
    }

    private double JoinAlliance()
    {
        if (_alliancesFound?.Where(found => found.MembersCount < found.MembersCountMax).MaxBy(found => found.MembersCount) is { } largest)
        {
            World.SendEvent.AllianceJoin(largest);
            diary.Say($"joins {largest.Name}");
            _alliancesFound = null;
            return 10;
        }
        // Subscribing before the search is sent means that even an immediate answer is heard. The
        // handler removes itself, so it takes one answer only.
        AllianceEventHandling.SearchResultReceived += Remember;
        World.SendEvent.AllianceSearch(enlistmentMode: AllianceEnlistmentMode.Open);
        return 20;

        void Remember(List<AllianceInfo> all, List<AllianceInfo> suggested)
        {
            AllianceEventHandling.SearchResultReceived -= Remember;
            _alliancesFound = all;
        }
    }

    private double? WorkOn(PlayerAllianceProject project)
    {
        // The order of the cases matters: a task that is both complete and expired is collected,
        // not abandoned.
        switch (project.TaskInProgress)
        {
            case { IsComplete: true } done:
                World.SendEvent.AllianceTaskCollect();
                diary.Count(done.IsForOffice ? "tasks for the office" : "other tasks");
                return 5;
            case { IsExpired: true }:
                World.SendEvent.AllianceTaskAbandon();
                diary.Count("tasks expired");
                return 5;
            // No new task is begun once the personal reward is earned. Rate puts handy tasks
            // first, the most points ahead; the others count negatively, so of 30 and 50 points
            // the 30 wins.
            case null when !project.HasEarnedPersonalReward && project.Tasks.MaxBy(Rate) is { } task:
                World.SendEvent.AllianceTaskSelect(task);
                diary.Say($"takes on the task {task.Type}, {task.RequiredAmount} {task.RelatedProductType}");
                return 8;
            default: return null;
        }

        // The smallest of the others is the likeliest to be done in time.
        static int Rate(TaskData task) => HandyTasks.Contains(task.Type) ? task.Variant.Points : -task.Variant.Points;
    }

    /// <summary>The boosters take turns; of each tier he takes the notes.</summary>
    private double? CollectProject(PlayerAllianceProject project)
    {
        if (!project.HasUncollectedRewards) return null;

        if (project.HasEarnedPersonalReward)
        {
            // The numbers count from 1, and the project's ID moves them on: with three choices,
            // the IDs 6, 7 and 8 give 1, 2 and 3.
            project.ChosenPlayerRewardNumber = 1 + project.ID % project.PlayerRewards.RewardChoices.Count;
            World.SendEvent.AllianceProjectRewardChoose(tierNumber: 0, project.ChosenPlayerRewardNumber);
        }
        // Only tiers that the alliance has reached are chosen from. Number 0 stands for the
        // personal reward in the event, so the tier at index 0 is sent as 1.
        var tiers = project.PlayerRewards.Tiers.Take(project.AllianceProject.TiersReached).ToList();
        for (var tier = 0; tier < tiers.Count; tier++)
        {
            project.ChosenTierRewardNumbers[tier] = 1;
            World.SendEvent.AllianceProjectRewardChoose(tier + 1, 1);
        }
        // Turns the number back into an index. A number of 0 would give -1, for which
        // ElementAtOrDefault returns null, and no booster is handed out.
        var booster = project.PlayerRewards.RewardChoices.ElementAtOrDefault(project.ChosenPlayerRewardNumber - 1);
        booster?.GiveRewardAsItem(World);
        // The first choice of each tier has to match the number 1 sent above; change both
        // together.
        World.SendEvent.AllianceProjectRewardsCollect(booster?.Value.BoosterType, tiers.ConvertAll(tier => tier.RewardChoices[0].Type));
        diary.Count("projects collected");
        return 15;
    }

    /// <summary>Lasting things come first; half of the supplies are left for them.</summary>
    private double? UseSupplies(AllianceData alliance)
    {
        // A member without this permission spends nothing.
        if (!alliance.Members[Owner.ID].Holds(Parameters.Current.AlliancePermissions.UseSupplies)) return null;
        return UpgradeBooster(alliance) ?? UpgradePerk(alliance) ?? StartBooster(alliance);
    }

    private double? UpgradeBooster(AllianceData alliance)
    {
        // The lowest level goes first, and among equals the order of ListWantedBoosters decides.
        // If that one can't be paid for, no other is tried, so the supplies gather for it.
        var booster = ListWantedBoosters(alliance).Where(booster => booster.Level < booster.LevelCap && !booster.IsActive).MinBy(booster => booster.Level);
        if (booster?.GetLevelInfo(booster.Level + 1) is not { } next || !alliance.CanPay(next.PriceUpgrade)) return null;

        World.SendEvent.AllianceBoosterUpgrade(booster, next);
        diary.Count("levels of alliance boosters");
        return 6;
    }

    private double? UpgradePerk(AllianceData alliance)
    {
        // The member cap is left out, and the lowest of the other unlocked perks goes first, which
        // keeps them level.
        var perk = alliance.Perks
            .Where(perk => perk != alliance.Perks.MemberCap && perk.PerkBaseInfo.UnlockLevel <= alliance.LevelInfo.Level && perk.Level < perk.LevelCap)
            .MinBy(perk => perk.Level);
        if (perk?.GetLevelInfo(perk.Level + 1) is not { } next || !alliance.CanPay(next.Price)) return null;

        World.SendEvent.AlliancePerkUpgrade(perk, next);
        diary.Count("levels of perks");
        return 6;
    }

    private double? StartBooster(AllianceData alliance)
    {
        var booster = ListWantedBoosters(alliance).FirstOrDefault(booster => booster is { Level: > 0, IsActive: false });
        if (!HasTimeForBooster || booster?.BoosterLevelInfo is not { } level) return null;

        // Rounded up so that the notebooks cover the price: 250 notes at 100 a notebook take 3.
        // The cast keeps the division from dropping the fraction first.
        var notebooks = (int)Math.Ceiling((double)level.PriceActivationNotesValue / Parameters.Current.AllianceCurrencyNotebook.NotesValue);
        // Three notebooks are spent only from a stock of at least six.
        if (notebooks > alliance.Currencies.Notebooks / 2) return null;

        World.SendEvent.AllianceBoosterActivate(booster, level, new(notebooks, 0, 0));
        diary.Count("alliance boosters started");
        return 8;
    }

    /// <summary>
    /// The order is a ranking, as StartBooster takes the first that is ready.
    /// </summary>
    private static IEnumerable<IAllianceBooster> ListWantedBoosters(AllianceData alliance) =>
        new IAllianceBooster[] { alliance.Boosters.ExtraDrivers, alliance.Boosters.Road, alliance.Boosters.CityRequestRewards }
            .Where(booster => booster.BoosterBaseInfo.UnlockLevel <= alliance.LevelInfo.Level);
}
