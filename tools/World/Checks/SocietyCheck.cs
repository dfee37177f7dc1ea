/*
 * Checks the settings of alliances, their projects, roles, supplies and perks, and of the chat,
 * for gaps and contradictions. Run calls one method for each subject; they share only the
 * configuration and the finding, and change neither the settings nor each other's results, so
 * their order decides just the order of the complaints. Want files them under social.json, and
 * Rise serves where numbers must climb.
 */
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;
using Simulation.Alliances.Projects;
using Simulation.Chat;
using Simulation.Configuration;
using static Simulation.Configuration.Parameters.PlayerRewardType;

namespace World.Checks;

/// <summary>Alliances and the chat have all that their screens and the server count on.</summary>
public sealed class SocietyCheck(Parameters configuration, Finding finding)
{
    private const int MostChoices = 3;

    /// <summary>
    /// The reward types that a tier may pay. CheckProject tests the tiers against this list and
    /// also prints it in its complaint, so a type added here changes both.
    /// </summary>
    private static readonly Parameters.PlayerRewardType[] TierRewards = [Coins, CoinsByNoteValue, Fuel, Notes, PlayerXP,
        PlayerXPPercentageByLevel, Token];

    public void Run()
    {
        CheckProject();
        CheckTasks();
        CheckRoles();
        CheckSupplies();
        CheckBoostersAndPerks();
        CheckChoices();
        CheckChat();
    }

    /// <summary>
    /// Pairs each number with its successor and wants it to be smaller. Equal neighbours fail, as
    /// in 10, 20, 20, while an empty list or a single number passes.
    /// </summary>
    private static bool Rise(IEnumerable<int> numbers) => numbers.Zip(numbers.Skip(1)).All(pair => pair.First < pair.Second);

    private void Want(bool isTrue, string what) => finding.Want(isTrue, "social.json", what);

    private void CheckProject()
    {
        const int tiers = PlayerAllianceProject.TierCount;
        var project = configuration.AllianceProject;
        var cycles = project.ProjectRewardPlayerCycles;
        // One list of rewards for each tier of each cycle. The rewards of the cycles themselves
        // aren't in it; below, only their number is checked.
        var choices = cycles.SelectMany(cycle => cycle.Tiers).Select(tier => tier.RewardChoices).ToList();
        // The list pattern also fails when there are no scales, so an empty list is reported here,
        // though the TrueForAll tests below would let it pass.
        Want(project.Scales is [{ MemberRequirement: <= 1 }, ..], "the first of AllianceProject.Scales must be open to one member");
        Want(project.Scales.TrueForAll(scale => Rise(scale.Tiers.Select(tier => tier.PointRequirement))),
            "each tier of a project takes more points than the one before");
        // Scales, rewards and player cycles are separate lists that describe the same tiers, so
        // all three must have TierCount entries. Changing that constant means changing the three
        // in the settings too.
        Want(
            project.Scales.TrueForAll(scale => scale.Tiers.Count == tiers) && project.ProjectRewards.Count == tiers
                && cycles.TrueForAll(cycle => cycle.Tiers.Count == tiers),
            "a project has five tiers everywhere");
        Want(cycles.Count == AllianceProjectData.ProjectsPerSeason, "each week of a season needs its rewards");
        Want(
            cycles.Select(cycle => cycle.RewardChoices.Count).Concat(choices.Select(choice => choice.Count))
                .All(count => count is >= 1 and <= MostChoices),
            "the player chooses between three rewards at most, and has one at least");
        Want(choices.SelectMany(choice => choice).All(reward => TierRewards.Contains(reward.Type)),
            $"a tier can pay only {string.Join(", ", TierRewards)}");
        // Types must not repeat within one tier: Coins, Fuel, Coins has two distinct types but
        // three rewards, and fails. The same type may return in another tier.
        Want(choices.TrueForAll(choice => choice.DistinctBy(reward => reward.Type).Count() == choice.Count),
            "a tier's rewards are told apart by their types");
    }

    private void CheckTasks()
    {
        var kinds = configuration.AllianceProject.Tasks;
        // Comparing the sorted types with the values of the enum finds a missing kind as well as
        // one that is entered twice, which a mere test for presence would miss.
        Want(kinds.Select(kind => kind.Type).Order().SequenceEqual(Enum.GetValues<Parameters.AllianceProjectTaskType>()),
            "each kind of task needs one entry in AllianceProject.Tasks");
        Want(
            kinds.TrueForAll(kind => kind.Variants.Count > 0 && kind.Variants.TrueForAll(variant => variant is { Limit.IsPositive: true, ProgressRequiredToComplete: > 0 })),
            "each kind of task needs variants, each with a time and something to do");
        Want(configuration.AllianceGeneral.ProjectTaskCount > 0, "a member must be offered a task");
    }

    private void CheckRoles()
    {
        // Listed from the lowest to the highest, because Rise compares neighbours in just this
        // order.
        Parameters.AllianceRoleInfo[] roles = [configuration.AllianceRoleMember, configuration.AllianceRoleManager,
            configuration.AllianceRoleDirector, configuration.AllianceRoleCEO];
        var permissions = configuration.AlliancePermissions;
        Want(Rise(roles.Select(role => role.Rank)), "the ranks must rise from member to head");
        // A role is looked up by its text, so a misspelt MinimumRole is found here.
        Want(permissions.Dictionary.Values.All(permission => AllianceRole.LookupTable.ContainsKey($"{permission.MinimumRole}")),
            "each permission needs a role");
        // Wants exactly the head's role; it isn't enough that the role exists, as for the other
        // permissions.
        Want(permissions.AdjustSettings.MinimumRole.Value == AllianceRole.CEOValue,
            "AdjustSettings is the head's alone: anybody else would be shown the form for founding");
    }

    private void CheckSupplies()
    {
        Parameters.AllianceCurrencyInfo[] currencies = [configuration.AllianceCurrencyNotebook, configuration.AllianceCurrencyPhone,
            configuration.AllianceCurrencyLaptop];
        Want(currencies.All(currency => currency is { NotesValue: > 0, MaxPurchase: > 0, MaxAmount: > 0 }),
            "each of an alliance's supplies needs a worth and limits");
        Want(configuration.AllianceLevels.Count > 0 && configuration.AllianceOfficeLevelInfos.Count > 0,
            "alliances and their office need levels");
    }

    private void CheckBoostersAndPerks()
    {
        var (boosters, perks) = (configuration.AllianceBoosters, configuration.AlliancePerks);
        // The lists of boosters and perks are named by hand, so a new kind goes unchecked until it
        // is added here. Their level types differ, but IReadOnlyList is covariant and lets them
        // stand together under the common base type.
        IReadOnlyList<AllianceBoosterLevelInfo>[] boosterLevels =
        [
            boosters.CityRequestGeneration.LevelInfos, boosters.CityRequestRewards.LevelInfos, boosters.ExtraDrivers.LevelInfos,
            boosters.FuelDiscount.LevelInfos, boosters.Road.LevelInfos,
        ];
        IReadOnlyList<AlliancePerkLevelInfo>[] perkLevels =
        [
            perks.BusStop.LevelInfos, perks.Facility.LevelInfos, perks.GasStation.LevelInfos, perks.MemberCap.LevelInfos, perks.Road.LevelInfos,
            perks.Truck.LevelInfos, perks.Warehouse.LevelInfos,
        ];
        // Only the percentages that lower a price; the refund perks raise a sum and don't belong
        // here.
        decimal[] reductions =
        [
            .. perks.BusStop.LevelInfos.Select(level => level.RelocationCost),
            .. perks.Facility.LevelInfos.Select(level => level.RelocationCost),
            .. perks.GasStation.LevelInfos.Select(level => level.RelocationCost),
            .. perks.Warehouse.LevelInfos.Select(level => level.RelocationCost),
            .. perks.Road.LevelInfos.Select(level => level.UpgradeCost), .. perks.Truck.LevelInfos.Select(level => level.UpgradeCost),
        ];
        Want(boosterLevels.All(levels => levels.Count > 0) && perkLevels.All(levels => levels.Count > 0),
            "each booster and each perk needs levels");
        // 0 is allowed and takes nothing off; -100 makes the thing free. The sign matters to
        // RoundTripCheck, which adds the percentage to 1: -10 gives a factor of 0.9, but 10 would
        // give 1.1.
        Want(reductions.All(percent => percent is <= 0 and >= -100), "what a perk takes off a price is a negative percentage");
    }

    private void CheckChoices()
    {
        var logo = configuration.AllianceLogo;
        // Exists is false for an empty list, so this also reports a list without any parts. One
        // free part in each of the four lets a logo be put together without paying.
        Want(
            logo.BackgroundColors.Exists(part => part.Price.Amount == 0) && logo.ForegroundColors.Exists(part => part.Price.Amount == 0)
                && logo.Frames.Exists(part => part.Price.Amount == 0) && logo.Illustrations.Exists(part => part.Price.Amount == 0),
            "each list of AllianceLogo needs a part without a price");
        // AllianceTagCount may be as large as the list of tags, but no larger, or the choice
        // couldn't be filled.
        Want(configuration.AllianceTagCount > 0 && configuration.AllianceTagCount <= configuration.AllianceTags.Count,
            "there must be AllianceTagCount tags to choose");
        Want(configuration.Regions.Count > 0 && configuration.International.ID != ""
            && configuration.Other.ID != "", "Regions, International and Other are needed");
        Want(configuration is { AllianceSearchAllCountMax: > 0, AllianceSearchSuggestionsCountMax: > 0 },
            "a search must be allowed to find and to suggest something");
    }

    private void CheckChat()
    {
        Want(configuration.Languages.Exists(language => language is { ID: ChatManager.DefaultChannel, IsGeneral: true }),
            "the language en needs a channel");
        // Goes through the public fields by reflection, so a new setting is checked without a
        // change here. The pattern accepts only an int above 0 or a positive QelTimespan; a field
        // of another type, such as a float or a string, is reported whatever its value.
        foreach (var member in typeof(Parameters.ChatParameters).GetFields())
            Want(member.GetValue(configuration.Chat) is > 0 or QelTimespan { IsPositive: true }, $"Chat.{member.Name} must be above 0");
    }
}
