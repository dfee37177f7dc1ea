/*
 * Carries the choice of one alliance project task: its project, type and variant, with an optional
 * related product.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceProjectTaskSelectionParam : AllianceParam
{
    public int Project;
    public int RelatedProductRequiredAmount;
    public string? RelatedProductType;
    public Parameters.AllianceProjectTaskType Type;
    public int Variant;
}
