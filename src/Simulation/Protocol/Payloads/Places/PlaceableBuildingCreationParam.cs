namespace Simulation.Protocol.Payloads.Places;

public sealed class PlaceableBuildingCreationParam : DataChildNodeCreationParam
{
    public Timestamp ClaimedTimestamp;
    public bool IsChecked;

    /// <summary>Bought in the shop: it waits in the store until the player places it.</summary>
    public bool IsDecoration;

    public bool IsReward;
    public required string Type;
}
