/*
 * Checks what the alliance dialogs show for a project: how many tiers are ticked for a number of
 * points, and the sentence of a running task. Both tests put prepared data into a screen from
 * Sample and read the result back from the widgets.
 */
using Client.Alliances;
using Client.Alliances.Projects;
using Client.Samples;
using Client.Tests.Widgets;
using Simulation.Alliances;
using Simulation.Configuration;

namespace Client.Tests.Alliances;

public sealed class ProjectWordsTests : WidgetTest
{
    [TestCase(599, 0)]
    [TestCase(600, 1)]
    [TestCase(4200, 4)]
    [TestCase(5000, 5)]
    public void EachTierThatAnyAllianceHasReachedIsTicked(int points, int ticks)
    {
        // The scale is picked by its last tier, which needs 5000 points, so that the numbers in
        // the cases fit its tiers.
        var alliance = new AllianceInfo(AlliancePreviews.Found())
        {
            ProjectPoints = points,
            ProjectScale = Parameters.Current.AllianceProject.Scales.Find(static scale => scale.Tiers[^1].PointRequirement == 5000),
        };

        Sample.Screen<UIAlliancesDialog>().ShowDetails(alliance);

        var track = UIAlliancesDialog.Instance.AlliancesDetails.ProjectTrack;
        Assert.That(track.Milestones.Count(static milestone => milestone.Knot.Sign.Sprite!.Name.Contains("Check")), Is.EqualTo(ticks));
        // The bar gives each milestone an equal share, so its value times their count, cut to a
        // whole number, is the number of full shares. The 0.001 keeps a product such as 3.9999
        // from being cut to 3.
        Assert.That((int)(track.Bar.Value * track.Milestones.Count + 0.001f), Is.EqualTo(ticks));
    }

    [Test]
    public void ARunningTaskSaysWhatIsToBeDone()
    {
        var project = ProjectPreviews.BeginWeek();
        var task = Parameters.Current.AllianceProject.Tasks.Find(static kind => kind.Type == Parameters.AllianceProjectTaskType.AllianceOfficeRequest)!;
        project.TaskInProgress = new()
        {
            Type = task.Type,
            Variant = task.Variants[^1],
            RelatedProductType = "Clay",
            RelatedProductRequiredAmount = 1320,
            CurrentProgress = 20,
            EndStamp = project.GetEnd,
        };

        Sample.Screen<UIAlliancesPanel>().ShowProjects();
        Host.Run(1);

        Assert.That(UIAlliancesPanel.Instance.ProjectView.ActiveTask.Sentence.Text, Is.EqualTo("Bring clay to the alliance office: 20/1\u00A0320"));
    }
}
