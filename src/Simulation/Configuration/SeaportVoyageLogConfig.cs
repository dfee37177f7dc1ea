namespace Simulation.Configuration;

/// <summary>How many messages a captain writes, and where.</summary>
public class SeaportVoyageLogConfig
{
    /// <summary>Kilometres.</summary>
    public int NearHomeArea;

    /// <summary>Into how many parts the voyage is split to place the messages.</summary>
    public int DurationSplitGeneration;

    public int MessageAmount;
    public RangeValue NearHomeMessagesRange = new();
    public RangeValue RandomVoyageMessagesRange = new();
    public RangeValue ReturnNearHomeMessagesRange = new();
    public RangeValue ReturnRandomVoyageMessagesRange = new();
}
