using Simulation.Model;

namespace Simulation.Events;

/// <summary>What changes the player's own record.</summary>
public partial class SandboxEventProcessor
{
    /// <summary>Only on the player's side; the server charges by its own figures.</summary>
    public static void ConvertPlayerNotesToCoins(SandboxData sandbox, long coins)
    {
        if (!sandbox.IsClient || sandbox.Player is not { } player) return;
        player.Notes -= player.GetNotesEquivalent(coins);
        player.Coins += coins;
    }
}
