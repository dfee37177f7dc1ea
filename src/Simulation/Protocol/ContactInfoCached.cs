namespace Simulation.Protocol;

/// <summary>Where the player played last, to go there again without asking the hub.</summary>
public sealed class ContactInfoCached
{
    public HostIPPort Contact = new();

    /// <summary>When the hub gave it.</summary>
    public Timestamp Updated;

    /// <summary>The version of the simulation that the client spoke then.</summary>
    public int Version;
}
