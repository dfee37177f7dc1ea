/*
 * Takes ID, position and rotation from its bases and adds two types.
 */
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Protocol.Payloads.Harbour;

public sealed class EntityContainerCreationParam : DataChildEntityCreationParam
{
    public required string TargetType;
    public required string Type;
}
