/*
 * Adds two required types, the container's and its target's, to creation data.
 */
namespace Simulation.Protocol.Payloads;

public sealed class EntityContainerCreationParam : DataChildEntityCreationParam
{
    public required string TargetType;
    public required string Type;
}
