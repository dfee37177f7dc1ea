/*
 * Answers a task selection with the chosen task's details and an end stamp, but no project number.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceProjectTaskSelectionResultParam : ParamBase
{
    public Timestamp EndStamp;
    public int RelatedProductRequiredAmount;
    public string? RelatedProductType;
    public Parameters.AllianceProjectTaskType Type;
    public int Variant;
}
