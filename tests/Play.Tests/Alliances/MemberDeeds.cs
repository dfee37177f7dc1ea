using Client.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Players;

namespace Play.Tests.Alliances;

/// <summary>Deeds that several tests let a member of an alliance do.</summary>
internal static class MemberDeeds
{
    private static PlayerAllianceProject Project => PlayerData.Client!.AllianceProject!;

    /// <summary>Gives tasks up until one for the office is offered: that one can be done at once.</summary>
    public static TaskData FindOfficeTask(this Pilot pilot)
    {
        for (var patience = 0; patience < 50 && !Project.Tasks.Exists(task => task.IsForOffice); patience++)
        {
            pilot.World.SendEvent.AllianceTaskSelect(Project.Tasks[0]);
            pilot.PlayUntil(() => Project.TaskInProgress is not null, 5);
            pilot.Owner.PayWithNotes(Parameters.Current.AllianceProject.TaskAbandonNotesCost);
            pilot.World.SendEvent.AllianceTaskAbandon();
            pilot.Play(0.5);
        }
        return Project.Tasks.First(task => task.IsForOffice);
    }

    /// <summary>On the page of the project.</summary>
    public static void TakeTask(this Pilot pilot, TaskData task)
    {
        pilot.Click(UIAlliancesPanel.Instance.ProjectView.TaskLoopGridView.ScrollTo(Project.Tasks.IndexOf(task))!);
        pilot.Click("Alliance/SELECT_TEXT");
    }

    /// <summary>From the page of the project to the office, where the cargo is bought for notes, and back.</summary>
    public static void FinishOfficeTask(this Pilot pilot)
    {
        pilot.Click("UIAlliancesPanel > CloseKey");
        var office = pilot.World.AllianceOffice!;
        pilot.Click(office);
        pilot.Click(office, "UIIAPElementOverlay");
        pilot.Click(office, "UIIAPElementOverlay");
        pilot.Click(office, "UIOverlaySubRequestAllianceOffice");
    }

    public static float WatchTopSpeed(this Pilot pilot)
    {
        var top = 0f;
        pilot.Hurry(TimeSpan.FromMinutes(2), () =>
        {
            top = MathF.Max(top, pilot.World.VehicleList.Max(vehicle => vehicle.Speed));
            return false;
        });
        return top;
    }
}
