using Simulation.Model;
using Simulation.Players;

namespace Simulation.Events;

/// <summary>What the player does, as the goals count it.</summary>
public partial class SandboxEventProcessor
{
    public static void TrackPlayerLevelReached(SandboxData sandbox, int level) { }
    public static void TrackResourcesReached(PlayerData player, string currency, long amount) { }
    public static void TrackSpendOrGain(PlayerData player, string currency, int change) { }
}
