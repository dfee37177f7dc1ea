/*
 * Switches the profile in a running game and returns once a different world has loaded.
 */
using Client.Startup;
using Simulation;
using Simulation.Model;

namespace Play.Tests.Sequences;

internal static class Interruption
{
    /// <summary>As when the server has replaced the player's world.</summary>
    public static void Reload(Pilot pilot)
    {
        var before = pilot.World;
        pilot.Play(0.2);
        Presenters.Account.ProfileSwitched();
        // The state may still say Loaded for the old world, so the world itself must differ too.
        pilot.PlayUntil(() => SandboxData.Client is { } world && world != before && GameLoader.State == GameLoader.LoadingState.Loaded, mostSeconds: 600);
        pilot.Play(0.2);
    }
}
