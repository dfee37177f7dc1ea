/*
 * Adds a building type and claim time to the creation data.
 */
namespace Simulation.Protocol.Payloads;

public sealed class CheckNewBuildingParam : DataChildNodeCreationParam
{
    public Timestamp ClaimedTimestamp;
    public required string Type;
}
