using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Alliances.Projects;

/// <summary>A player's share in the project of one week. It stays in that week until he has collected what it has earned.</summary>
public sealed partial class PlayerAllianceProject
{
    public const int TierCount = 5;

    private bool _requestedSwitch;

    /// <summary>The project of a member in the running week.</summary>
    public PlayerAllianceProject(PlayerData player) =>
        (ID, AllianceProject) = (AllianceInfoManager.Of(player.IsClient).CurrentProject, player.Alliance!.Project);

    public PlayerAllianceProject(Serialized data)
    {
        (ID, ProjectPoints, AllianceProject) = (data.ID, data.ProjectPoints, new(data.AllianceProject));
        ChosenPlayerRewardNumber = data.ChosenPlayerRewardNumber;
        data.ChosenTierRewardNumbers?.CopyTo(ChosenTierRewardNumbers, 0);
        (Tasks, FiniteVariantPoolTasks) = (TaskData.ListFrom(data.Tasks), TaskData.ListFrom(data.FiniteVariantPoolTasks));
        TaskInProgress = data.TaskInProgress is { } task ? new(task) : null;
    }

    /// <summary>The week.</summary>
    public int ID { get; set; }

    /// <summary>The alliance's own record while the week lasts.</summary>
    public AllianceProjectData AllianceProject { get; set; }

    public int ProjectPoints { get; set; }

    /// <summary>Counted from 1; 0 for no choice.</summary>
    public int ChosenPlayerRewardNumber { get; set; }

    /// <inheritdoc cref="ChosenPlayerRewardNumber"/>
    public int[] ChosenTierRewardNumbers { get; } = new int[TierCount];

    /// <summary>On offer.</summary>
    public List<TaskData> Tasks { get; set; } = [];

    /// <summary>Those that were done of the kinds whose variants come only once a week.</summary>
    public List<TaskData> FiniteVariantPoolTasks { get; } = [];

    public TaskProgressData? TaskInProgress { get; set; }

    /// <summary>The client waits for the server's yes. What is done meanwhile counts, since the server counts already.</summary>
    public TaskProgressData? TaskAskedFor { get; set; }

    public Timestamp GetEnd => AllianceProjectData.GetProjectStart(ID + 1);
    public bool HasEnded => GetEnd <= Timekeeper.CurrentPhysicsStamp;
    public bool HasEarnedPersonalReward => ProjectPoints >= Parameters.Current.AllianceProject.PlayerPointLimit;
    public bool HasUncollectedRewards => HasEarnedPersonalReward || AllianceProject.TiersReached > 0;

    public Parameters.AllianceProjectRewardPlayerCycleInfo PlayerRewards =>
        Parameters.Current.AllianceProject.ProjectRewardPlayerCycles[AllianceProjectData.GetPlaceInSeason(ID)];

    /// <summary>The running project, by the wall clock.</summary>
    public static int CalculateCurrentProjectId() => AllianceProjectData.CountWholeWeeks(Timestamp.Now);

    /// <summary>Gives none on the server, which knows better what has become of the week.</summary>
    public static PlayerAllianceProject? Deserialize(Serialized? saved, bool isClient, AllianceData? alliance)
    {
        if (!isClient || saved is null) return null;

        var project = new PlayerAllianceProject(saved);
        if (alliance is not null && project.ID == AllianceInfoManager.Client.CurrentProject) project.AllianceProject = alliance.Project;
        return project;
    }

    /// <summary>True if the player's record is a new one, which wants tasks.</summary>
    public static bool JoinAlliance(PlayerData player)
    {
        if (player.AllianceProject is not { } project) return Renew(player);

        if (project.ID == AllianceInfoManager.Of(player.IsClient).CurrentProject) project.AllianceProject = player.Alliance!.Project;
        return false;
    }

    /// <inheritdoc cref="JoinAlliance"/>
    public static bool TrySwitchProject(PlayerData player)
    {
        if (player.AllianceProject is not { HasUncollectedRewards: true } project) return Renew(player);

        project.TaskInProgress = null;
        project.Tasks.Clear();
        return false;
    }

    /// <param name="player">Gets the rewards of the tiers, and a record of the running week.</param>
    /// <param name="personalReward">Is handed out by the screen that shows it.</param>
    /// <param name="tierRewards">The rewards that he has chosen, for each tier.</param>
    public static void CollectProjectRewards(
        PlayerData player, Parameters.PurchasedCurrencyConversion.CustomType? personalReward, List<Parameters.PlayerRewardType> tierRewards)
    {
        player.LogNoTrace("collects project rewards", personalReward, tierRewards);
        foreach (var (type, amount) in player.AllianceProject!.SumUpTierRewards(tierRewards)) Grant(player, type, amount);
        Renew(player);
    }

    public QelTimespan GetTimeLeft()
    {
        CheckProjectID();
        return GetEnd - Timekeeper.CurrentPhysicsStamp;
    }

    /// <summary>Asks the server, once, for the week that the wall clock is in.</summary>
    public void CheckProjectID()
    {
        if (_requestedSwitch || HasUncollectedRewards || Timekeeper.IsCatchingUp) return;
        var current = CalculateCurrentProjectId();
        if (ID >= current) return;

        Logger.LogWarningNoTrace("AllianceRequestProjectSwitch : ", ID, " CalculatedID :", current);
        _requestedSwitch = true;
        SandboxData.Client?.SendEvent.AllianceRequestProjectSwitch(current);
    }

    /// <summary>Adds up the choices for the tiers that were reached.</summary>
    public Dictionary<Parameters.PlayerRewardType, int> SumUpTierRewards(List<Parameters.PlayerRewardType> tierRewards)
    {
        Dictionary<Parameters.PlayerRewardType, int> totals = [];
        foreach (var (chosen, tier) in tierRewards.Take(AllianceProject.TiersReached).Zip(PlayerRewards.Tiers))
        {
            var reward = tier.RewardChoices.Find(choice => choice.Type == chosen) ?? tier.RewardChoices[0];
            totals[reward.Type] = totals.GetValueOrDefault(reward.Type) + reward.IntValue;
        }
        return totals;
    }

    private static bool Renew(PlayerData player)
    {
        player.AllianceProject = player.Alliance is null ? null : new(player);
        return player.AllianceProject is not null;
    }

    private static void Grant(PlayerData player, Parameters.PlayerRewardType type, int amount)
    {
        switch (type)
        {
            case Parameters.PlayerRewardType.Coins: player.Coins += amount; break;
            case Parameters.PlayerRewardType.CoinsByNoteValue: player.Coins += player.GetCoinsEquivalent(amount); break;
            case Parameters.PlayerRewardType.Fuel: player.Fuel += amount; break;
            case Parameters.PlayerRewardType.Notes: player.Notes += amount; break;
            case Parameters.PlayerRewardType.PlayerXP: player.Experience += amount; break;
            case Parameters.PlayerRewardType.PlayerXPPercentageByLevel: player.Experience += amount * player.LevelInfo.Experience / 100; break;
            case Parameters.PlayerRewardType.Token: player.AddToken(new(amount, PlayerToken.TokenType.Voyage), isPurchase: false); break;
            default: Logger.LogError("PlayerAllianceProject CollectProjectRewardsCommon unhandled reward type", type); break;
        }
    }
}
