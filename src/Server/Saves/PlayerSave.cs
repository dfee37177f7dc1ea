using Simulation.Protocol;

namespace Server.Saves;

/// <summary>A company and its world, with what the server alone must know of them.</summary>
public sealed class PlayerSave : PlayerSandboxSerialized
{
    /// <summary>The installation that owns it, in a form that tells nobody.</summary>
    public string Installation = "";

    /// <summary>The version of the game that wrote it.</summary>
    public int Version;

    /// <summary>The moment that the world has reached, by the wall clock.</summary>
    public Timestamp Saved;

    /// <summary>The average length of this world's steps while it catches up.</summary>
    public double StepSeconds;

    /// <summary>When the player went away; none if he was there.</summary>
    public long? CoinsWhenLeft;
}
