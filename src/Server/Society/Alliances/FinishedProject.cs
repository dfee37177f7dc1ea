using Simulation.Alliances.Projects;

namespace Server.Society.Alliances;

/// <summary>How far an alliance got in a week whose end a member hasn't seen.</summary>
public sealed class FinishedProject
{
    public int Week;
    public AllianceProjectData.Serialized Project = new();
}
