using Simulation.Protocol;

namespace Server.Saves;

/// <summary>A company and its world, with what the server alone must know of them.</summary>
public sealed class PlayerSave : PlayerSandboxSerialized
{
    /// <summary>Whose it is, in a form that tells nobody.</summary>
    public string Installation = "";

    /// <summary>By the wall clock.</summary>
    public Timestamp Saved;
}
