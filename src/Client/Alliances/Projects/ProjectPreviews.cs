/*
 * Sets up sample data for the alliance's project, boosters, perks and donations, and opens the
 * screen that shows it. Each method marked as a preview first founds the sample alliance, directly
 * or through BeginWeek or OpenBonuses, because the screens read their data from it. BeginWeek puts
 * the player into a half-done project, and BeginTask then starts one of its tasks.
 */
using Client.Samples;
using Engine.Application;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Client.Alliances.Projects;

/// <summary>Previews of an alliance's work, and of the things that it spends its supplies on.</summary>
internal static class ProjectPreviews
{
    /// <summary>
    /// Read anew at each use. In the calls below, Sample.Screen is evaluated before the argument
    /// that uses Dialog, so the screen is there by the time Instance is read.
    /// </summary>
    private static UIAlliancesDialog Dialog => UIAlliancesDialog.Instance;

    [Preview("project-boosters")] private static void ShowBoosters() => OpenBonuses(static panel => panel.BoostersView);
    [Preview("project-perks")] private static void ShowPerks() => OpenBonuses(static panel => panel.PerksView);

    [Preview("project-tasks")]
    private static void ShowTasks()
    {
        // BeginTask picks from the tasks that BeginWeek creates, so the week has to come first.
        BeginTask(BeginWeek());
        Sample.Screen<UIAlliancesPanel>().ShowProjects();
    }

    [Preview("project-ended")]
    private static void ShowEnd()
    {
        // With an ID one below the current one, the project counts as that of an earlier week.
        BeginWeek().ID--;
        Sample.Screen<UIAlliancesPanel>().ShowProjects();
    }

    [Preview("project-rewards")]
    private static void ShowRewards()
    {
        // The choices are taken straight from the rules of the week: the second tier must offer at
        // least three rewards for index 2 to exist.
        var rewards = BeginWeek().PlayerRewards;
        Sample.Screen<UIAlliancesDialog>().Show(Dialog.ProjectRewards.SetData(new()
        {
            PersonalReward = rewards.RewardChoices[0].Value.BoosterType,
            TierRewards = [rewards.Tiers[0].RewardChoices[0].Type, rewards.Tiers[1].RewardChoices[2].Type],
            Tasks = [],
        }));
    }

    [Preview("project-donation")]
    private static void ShowDonation()
    {
        AlliancePreviews.Found();
        Sample.Screen<UIAlliancesDialog>().Show(Dialog.ResupplyAlliance);
    }

    [Preview("project-booster-start")]
    private static void ShowActivation()
    {
        var booster = AlliancePreviews.Found().Boosters.Road;
        Sample.Screen<UIAlliancesDialog>().Show(Dialog.BoosterActivation.SetData(booster, booster.GetLevelInfo(1)));
    }

    /// <summary>The sample company's alliance is in the middle of a project.</summary>
    public static PlayerAllianceProject BeginWeek()
    {
        // Has to come first, as the next line takes the project from the player's data without a
        // check.
        AlliancePreviews.Found();
        var (project, rules) = (PlayerData.Client!.AllianceProject!, Parameters.Current.AllianceProject);
        project.ID = PlayerAllianceProject.CalculateCurrentProjectId();
        // One task for each kind in the rules, in its last variant.
        project.Tasks = [.. rules.Tasks.Select(static kind => new TaskData { Type = kind.Type, Variant = kind.Variants[^1] })];
        // Tasks for the office are dropped afterwards, because IsForOffice is asked of the
        // finished task.
        project.Tasks.RemoveAll(static task => task.IsForOffice);
        (project.ProjectPoints, project.ChosenTierRewardNumbers[0]) = (rules.PlayerPointLimit * 2 / 5, 1);
        // The player now has two fifths of his point limit, for example 400 of 1000, and has
        // chosen the first reward of the first tier. Reward numbers count from 1.
        return project;
    }

    public static void BeginTask(PlayerAllianceProject project)
    {
        // Needs at least four tasks to be left after BeginWeek has removed those for the office.
        var running = project.Tasks[3];
        // Half done, rounded down (7 gives 3), with the full time limit still to run.
        project.TaskInProgress = new()
        {
            Type = running.Type,
            Variant = running.Variant,
            CurrentProgress = running.RequiredAmount / 2,
            EndStamp = Timekeeper.CurrentPhysicsStamp + running.Variant.Limit,
        };
    }

    /// <summary>
    /// The page is passed as a function because the panel that holds it is obtained here, after the
    /// alliance has been founded.
    /// </summary>
    private static void OpenBonuses(Func<UIAlliancesPanel, AlliancePage> page)
    {
        AlliancePreviews.Found();
        var panel = Sample.Screen<UIAlliancesPanel>();
        panel.Show();
        panel.OpenTab(page(panel));
        panel.ChangeMode(UIAlliancesPanel.Modes.AllianceBonuses);
    }
}
