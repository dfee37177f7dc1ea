using Server.Rules.Places;
using Server.Society.Alliances;
using Server.Worlds;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Protocol.Payloads.Places;
using TaskType = Simulation.Configuration.Parameters.AllianceProjectTaskType;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules.Alliances;

/// <summary>A member's tasks, his office, and what he gets when a week is over. What is asked for twice is done once.</summary>
internal static class ProjectRules
{
    /// <summary>Lorries' share of a task may lag: one delivery in so many may have been made there and not yet here.</summary>
    private const int LagOfTraffic = 10;

    public static void BuildOffice(World world, DataChildFacilityCreationParam data)
    {
        var level = Parameters.Current.AllianceOfficeLevelInfos[0];
        if (world.Sandbox.AllianceOffice is not null) throw new RefusalException("there is an office already");
        Requirements.RequireLevel(world, level.UnlockPlayerLevel);
        BuildingRules.CheckNew(world, data);

        AllianceOfficeData.Create(world.Sandbox, data);
        world.Player.PayWithCoins(level.BuildCost);
    }

    /// <summary>Only for what the task lacks. If that has ended meanwhile, the client drops its request when it hears so.</summary>
    public static bool IsOfficeAsking(World world, RequestCreationParam data) =>
        world.Player is { Alliance: not null, AllianceProject.TaskInProgress: { IsForOffice: true } task }
        && data.Length == RequestLength.Large && data.Transportable == task.RelatedProductType
        && data.Count > 0 && data.Count <= task.RequiredAmount && world.Sandbox.AllianceOffice is { Requests: [] };

    public static bool TrySelect(World world, AllianceProjectTaskSelectionParam data)
    {
        if (MembershipRules.FindOwn(world, data.Alliance) is null || FindRunning(world) is not { TaskInProgress: null } project) return false;
        var task = project.Tasks.Find(offer => offer.Type == data.Type && offer.Variant.Level == data.Variant
            && offer.RelatedProductType == data.RelatedProductType);
        if (task is null || data.Project != project.ID) return false;

        var answer = new AllianceProjectTaskSelectionResultParam
        {
            Type = task.Type,
            Variant = task.Variant.Level,
            RelatedProductType = task.RelatedProductType,
            RelatedProductRequiredAmount = task.RelatedProductRequiredAmount,
            EndStamp = task.GetEnd(project),
        };
        world.Processor.BeginAllianceTask(answer);
        world.Sandbox.SendEvent.Send(Types.AllianceTaskSelect, answer);
        return true;
    }

    public static bool TryAbandon(World world, NoDataParam data)
    {
        var fee = Parameters.Current.AllianceProject.TaskAbandonNotesCost;
        if (FindRunning(world) is not { TaskInProgress: { } task } project) return world.TurnDown(fee);

        if (!task.IsExpired) world.Player.PayWithNotes(fee);
        world.Processor.EndAllianceTask(points: 0);
        OfferAnew(world, project);
        return true;
    }

    public static bool TryCollect(World world, NoDataParam data)
    {
        if (FindRunning(world) is not { TaskInProgress: { } task } project || world.Player.Alliance is not { } alliance) return false;
        if (task.RequiredAmount - task.CurrentProgress > GetLag(world, task)) throw new RefusalException("the task isn't done");

        var points = task.GetPoints(project);
        var value = task.Type == TaskType.PremiumTask ? points * Parameters.Current.AllianceLeaderboard.PremiumTaskWeight : points;
        if (task.Info.FiniteVariantPool) project.FiniteVariantPoolTasks.Add(task);
        world.Processor.EndAllianceTask(points);
        OfferAnew(world, project);
        world.Sandbox.SendEvent.Send(Types.AllianceTaskCollect, new AmountParam<int> { Amount = points });
        world.Society.Projects.Progress(alliance, world.ID, points, task.Variant.AllianceCurrencyReward, value);
        world.Society.Bots.Reward(alliance, world.ID);
        world.Society.SaveWith(world);
        return true;
    }

    /// <summary>The week is about to end, and the player hasn't pressed the key yet.</summary>
    public static void CollectFinished(World world)
    {
        if (FindRunning(world) is { TaskInProgress.IsComplete: true }) TryCollect(world, new());
    }

    /// <summary>For somebody who was away when his week ended. His alliance's share was counted without him.</summary>
    public static void CreditFinished(World world)
    {
        if (world.Player.AllianceProject is { TaskInProgress: { IsComplete: true } task } project)
            world.Processor.EndAllianceTask(task.GetPoints(project));
    }

    public static bool TryChooseReward(World world, IDIndexParam data)
    {
        if (world.Player.AllianceProject is not { } project || data.ID < 0 || data.ID > project.PlayerRewards.Tiers.Count) return false;
        var choices = data.ID == 0 ? project.PlayerRewards.RewardChoices.Count : project.PlayerRewards.Tiers[data.ID - 1].RewardChoices.Count;
        if (data.Index < 1 || data.Index > choices) return false;

        if (data.ID == 0) project.ChosenPlayerRewardNumber = data.Index;
        else project.ChosenTierRewardNumbers[data.ID - 1] = data.Index;
        return true;
    }

    /// <summary>The player has got his personal booster already: he is asked what to do with it before he collects.</summary>
    public static bool TryCollectRewards(World world, ProjectRewardsCollectionParam data)
    {
        ReachClientsWeek(world);
        if (world.Player.AllianceProject is not { HasUncollectedRewards: true } project || project.ID >= world.Society.Projects.Week)
            return false;

        var isOffered = project.PlayerRewards.RewardChoices.Exists(choice => choice.Value.BoosterType == data.PersonalReward);
        var answer = new ProjectRewardsCollectionResultParam
        {
            PersonalReward = project.HasEarnedPersonalReward && isOffered ? data.PersonalReward : null,
            TierRewards = [.. data.TierRewards.Take(project.AllianceProject.TiersReached)],
            Tasks = Projects.Offer(world),
        };
        world.Processor.CollectProjectRewards(answer);
        world.Sandbox.SendEvent.Send(Types.AllianceProjectRewardsCollect, answer);
        return true;
    }

    /// <summary>The switch goes to everybody, if it is time. A record that was set back only gets the right number again.</summary>
    public static void SwitchWeek(World world, IDParam<int> data)
    {
        ReachClientsWeek(world);
        var week = world.Society.Projects.Week;
        if (world.Player.AllianceProject is not { HasUncollectedRewards: false } project || project.ID >= week) return;

        project.ID = week;
        world.Sandbox.AllianceOffice?.ClearAllianceOfficeRequest();
        world.Sandbox.SendEvent.Send(Types.AllianceProjectForceSwitch, new AmountParam<int> { Amount = week });
    }

    /// <summary>His clock may be a little ahead.</summary>
    private static void ReachClientsWeek(World world)
    {
        var projects = world.Society.Projects;
        var end = AllianceProjectData.GetProjectStart(projects.Week + 1);
        if (Timestamp.Now + World.Tolerance >= end) projects.Reach(end > Timestamp.Now ? end : Timestamp.Now);
    }

    private static PlayerAllianceProject? FindRunning(World world) =>
        world.Player.AllianceProject is { } project && project.ID >= world.Society.Projects.Week ? project : null;

    /// <summary>Before the end of the task is told, for only that has the screen look at them.</summary>
    private static void OfferAnew(World world, PlayerAllianceProject project)
    {
        project.Tasks = TaskData.ListFrom(TaskOffers.Draw(world));
        world.Sandbox.SendEvent.AllianceProjectTasksGenerated(project.Tasks);
    }

    /// <summary>Counts what may have arrived in the player's world and is still on its way in this one.</summary>
    private static int GetLag(World world, TaskProgressData task)
    {
        var working = world.Sandbox.VehicleList.FindAll(vehicle => vehicle.Route is not null);
        return task.Type switch
        {
            TaskType.Contracts or TaskType.PremiumTask => 0,
            TaskType.GlobalDeliveries =>
                world.Sandbox.ShipList.Count(ship => ship.Voyage is { IsStarted: true, IsCompleted: false } voyage
                    && voyage.GetRemainingTime(ship) <= World.Tolerance),
            TaskType.AllianceOfficeRequest =>
                working.Where(vehicle => vehicle.Route!.Destination == world.Sandbox.AllianceOffice)
                    .Sum(vehicle => vehicle.LevelInfo.MaxCargoCount),
            _ => Math.Min(working.Count, 1 + task.RequiredAmount / LagOfTraffic),
        };
    }
}
