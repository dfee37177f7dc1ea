/*
 * Describes a new container by two type names, which start empty rather than null.
 */
namespace Simulation.Protocol;

public class EntityContainerCreationParam : DataChildEntityCreationParam
{
    public string TargetType = "";
    public string Type = "";
}
