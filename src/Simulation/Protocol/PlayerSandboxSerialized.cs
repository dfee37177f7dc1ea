using Simulation.Model;
using Simulation.Players;

namespace Simulation.Protocol;

/// <summary>Everything that is saved of one player.</summary>
public class PlayerSandboxSerialized
{
    public PlayerData.Serialized? Player;
    public SandboxData.Serialized? Sandbox;

    /// <summary>Shares lists with the living world: write it out at once and don't keep it.</summary>
    public static PlayerSandboxSerialized FromSandbox(SandboxData sandbox) => new()
    {
        Player = sandbox.Player is null ? null : new(sandbox.Player),
        Sandbox = new(sandbox),
    };
}
