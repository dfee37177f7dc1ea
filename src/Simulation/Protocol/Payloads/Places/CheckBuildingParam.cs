namespace Simulation.Protocol.Payloads.Places;

/// <summary>The player has seen that more of a kind can be built.</summary>
public sealed class CheckBuildingParam : DataChildNodeCreationParam
{
    public Timestamp ClaimedTimestamp;
    public int CurrentLimit;
    public int ObjectCount;

    /// <summary>Only for warehouses.</summary>
    public string? WarehouseID;
}
