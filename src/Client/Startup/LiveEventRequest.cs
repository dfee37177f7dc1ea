using Simulation.Model;

namespace Client.Startup;

internal static class LiveEventRequest
{
    /// <summary>The loading doesn't wait for it: between two events the answer takes hours.</summary>
    [WorldReady(LoadStep.LiveEventRequest)]
    private static void Ask()
    {
        if (SandboxData.Client is { Player.Events.Live: null } sandbox) sandbox.SendEvent.RequestEvent();
    }
}
