/*
 * Fills a list of task offers one at a time: the public Draw picks a kind by weight, and the
 * private one makes a task of it or gives null. A kind that gives null leaves the draw, so the
 * loop ends once enough offers are there or the dice find no kind to pick. The offers so far are
 * handed along, so that each new one keeps clear of their variants.
 */
using Server.Worlds;
using Simulation.Alliances.Projects;
using Simulation.Configuration;

namespace Server.Society.Alliances;

/// <summary>Draws the tasks from which a member may choose.</summary>
internal static class TaskOffers
{
    public static List<TaskData.Serialized> Draw(World world)
    {
        List<TaskData> offers = [];
        List<Parameters.AllianceProjectTaskInfo> kinds = [.. Parameters.Current.AllianceProject.Tasks];
        while (offers.Count < Parameters.Current.AllianceGeneral.ProjectTaskCount
            && Dice.Shared.Weighted(kinds.ConvertAll(kind => (float)kind.ProbabilityWeight)) is >= 0 and var index)
        {
            if (Draw(world, kinds[index], offers) is { } task) offers.Add(task);
            else kinds.RemoveAt(index);
        }
        return TaskData.Serialize(offers);
    }

    /// <summary>Gives none if no further task of the kind can be offered.</summary>
    private static TaskData? Draw(World world, Parameters.AllianceProjectTaskInfo kind, List<TaskData> offers)
    {
        if (offers.Count(offer => offer.Type == kind.Type) >= kind.MaxSimultaneousOccurrences) return null;
        if (kind.Type == Parameters.AllianceProjectTaskType.GlobalDeliveries && world.Sandbox.ShipList.Count == 0) return null;

        // The tasks of a project that is still running bar their variants too; one that has ended
        // bars none.
        var done = world.Player.AllianceProject is { HasEnded: false } project ? project.FiniteVariantPoolTasks : [];
        var variants = kind.Variants.Except(offers.Concat(done).Select(taken => taken.Variant)).ToList();
        if (variants.Count == 0) return null;

        var task = new TaskData { Type = kind.Type, Variant = variants[Dice.Shared.Range(0, variants.Count)] };
        if (!task.IsForOffice) return task;
        // The count drawn is for one step of progress: 40 with 3 steps required makes 120.
        if (world.Sandbox.AllianceOffice is null || world.Requests.DrawForOffice() is not var (cargo, count)) return null;

        (task.RelatedProductType, task.RelatedProductRequiredAmount) = (cargo, count * task.Variant.ProgressRequiredToComplete);
        return task;
    }
}
