using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Alliances.Projects;

/// <summary>Something that a member can do for the week's project.</summary>
public partial class TaskData
{
    public int RelatedProductRequiredAmount;

    /// <summary>The cargo that the office wants; none for other kinds.</summary>
    public string? RelatedProductType;

    public Parameters.AllianceProjectTaskType Type;
    public Parameters.AllianceProjectTaskVariantInfo Variant = null!;

    public TaskData() { }

    public TaskData(Serialized data)
    {
        Type = (Parameters.AllianceProjectTaskType)data.Type;
        (RelatedProductType, RelatedProductRequiredAmount) = (data.RelatedProductType, data.RelatedProductAmount);
        Variant = Parameters.FindLevel(Info.Variants, data.Variant);
    }

    public Parameters.AllianceProjectTaskInfo Info => Parameters.Current.AllianceProject.Tasks.First(kind => kind.Type == Type);
    public bool IsForOffice => Type == Parameters.AllianceProjectTaskType.AllianceOfficeRequest;
    public int RequiredAmount => IsForOffice ? RelatedProductRequiredAmount : Variant.ProgressRequiredToComplete;

    public static List<TaskData> ListFrom(List<Serialized>? tasks) => tasks?.ConvertAll(task => new TaskData(task)) ?? [];
    public static List<Serialized> Serialize(List<TaskData> tasks) => tasks.ConvertAll(task => new Serialized(task));

    public TaskProgressData Begin(PlayerAllianceProject project) => new()
    {
        Type = Type,
        Variant = Variant,
        RelatedProductType = RelatedProductType,
        RelatedProductRequiredAmount = RelatedProductRequiredAmount,
        EndStamp = GetEnd(project),
    };

    /// <summary>When it runs out if it is taken now. That is no later than the week, after which nothing counts.</summary>
    public Timestamp GetEnd(PlayerAllianceProject project)
    {
        var end = Timekeeper.CurrentPhysicsStamp + Variant.Limit;
        return end < project.GetEnd ? end : project.GetEnd;
    }

    /// <summary>No more than the player may still earn in this week.</summary>
    public int GetPoints(PlayerAllianceProject project) =>
        Math.Max(0, Math.Min(Variant.Points, Parameters.Current.AllianceProject.PlayerPointLimit - project.ProjectPoints));
}
