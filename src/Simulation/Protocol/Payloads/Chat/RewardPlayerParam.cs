/*
 * Describes a reward by type and content, both texts; sender and source may be null.
 */
namespace Simulation.Protocol.Payloads.Chat;

public sealed class RewardPlayerParam : ParamBase
{
    public bool ConsumedByServer;
    public required string Content;
    public string? FromPlayerID;
    public string? Source;
    public required string Type;
}
