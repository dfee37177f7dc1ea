/*
 * Checks that repeated clicks neither pay out nor charge twice while a request is still open. Each
 * test prepares a project, opens the panel, repeats the same clicks three times and then compares
 * the player's inventory or notes with what was noted before the first click.
 */
using Client.Alliances;
using Client.Alliances.Projects;
using Client.PanelKit;
using Client.Samples;
using Client.Tests.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Players;

namespace Client.Tests.Alliances;

/// <summary>While no answer comes, the player may click as often as he likes.</summary>
public sealed class SilentServerTests : WidgetTest
{
    private static UIAlliancesProject View => UIAlliancesPanel.Instance.ProjectView;
    private static PlayerData Player => PlayerData.Client!;

    [Test]
    public void TheBoosterOfAWeekIsGivenOnce()
    {
        var project = ProjectPreviews.BeginWeek();
        project.ID--;
        project.ProjectPoints = Parameters.Current.AllianceProject.PlayerPointLimit;
        Array.Fill(project.ChosenTierRewardNumbers, 1);
        Open();
        var kept = Player.InventoryItems.Count;

        // The choice alternates between 0, 1 and 0, so neither a repeated nor a different choice
        // may add a second item.
        for (var i = 0; i < 3; i++)
        {
            View.ConfirmPersonalReward(i % 2);
            View.ProjectEndButton.Button.Click();
            Host.Run(1);
            var question = QelLibUIManager.Instance.ItemPanel;
            // The question is answered only if it is shown, because a later round need not bring
            // it up again.
            if (question.IsVisible) question.Buttons[0].Get<Button>()!.Click();
            Host.Run(1);
        }

        Assert.That(Player.InventoryItems, Has.Count.EqualTo(kept + 1));
    }

    [Test]
    public void ATaskIsPaidForOnceWhenItIsGivenUpAndNeverWhenItIsDone()
    {
        var project = ProjectPreviews.BeginWeek();
        ProjectPreviews.BeginTask(project);
        Open();
        var (notes, fee) = (Player.Notes, Parameters.Current.AllianceProject.TaskAbandonNotesCost);

        View.ActiveAbandonButton.Button.Click();
        var missing = project.TaskInProgress!.RequiredAmount - project.TaskInProgress.CurrentProgress;
        // The task is completed between the click and the confirmation, so the fee must depend on
        // the progress at the moment of confirming.
        project.TaskInProgress.CurrentProgress += missing;
        Confirm();
        Assert.That(Player.Notes, Is.EqualTo(notes), "the last lorry has arrived during the question");

        // Taking the same amount off again makes the task unfinished, and now giving it up costs
        // the fee, but once for three rounds.
        project.TaskInProgress.CurrentProgress -= missing;
        for (var i = 0; i < 3; i++)
        {
            View.RefreshTasks();
            View.ActiveAbandonButton.Button.Click();
            Confirm();
        }
        Assert.That(Player.Notes, Is.EqualTo(notes - fee));
    }

    private static void Confirm() => UIAlliancesPanel.Instance.ContextMenu.RedButton.Button.Click();

    private void Open()
    {
        Sample.Screen<UIAlliancesPanel>().ShowProjects();
        Host.Run(1);
    }
}
