using Client.Connection;
using Client.Flows;

namespace Client.Options;

/// <summary>A deed that only the server can do must not look done when it never got there.</summary>
internal static class ServerErrand
{
    /// <summary>Without a connection the player is told so.</summary>
    public static bool CanGo()
    {
        if (SimulatorClientProtocol.Instance is { State: ConnectionState.Go }) return true;

        SayOffline();
        return false;
    }

    public static void SayOffline() => UIManager.GenericDialog.Show("General/CONNECTION_PROBLEM_TITLE", "Options/OFFLINE");
}
