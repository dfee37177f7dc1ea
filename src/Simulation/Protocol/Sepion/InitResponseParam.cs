namespace Simulation.Protocol.Sepion;

/// <summary>Where to play and under which name, or why not.</summary>
public sealed class InitResponseParam : ParamBase
{
    /// <summary>A sentence for the player to read; empty when all is well.</summary>
    public string? error;

    /// <summary>The client is too old.</summary>
    public bool force_update;

    /// <summary>The player's.</summary>
    public string? id;

    /// <summary>The player's world was last saved by a newer game.</summary>
    public bool no_downgrade;

    /// <summary>Another hub to ask instead.</summary>
    public HostInfo? redirect;

    public ConnectionInfo? server;
}
