/*
 * Adds a claim time and required building type to the inherited placing.
 */
namespace Simulation.Protocol.Payloads.Places;

public sealed class CheckNewBuildingParam : DataChildNodeCreationParam
{
    public Timestamp ClaimedTimestamp;
    public required string Type;
}
