using Client.Startup;
using Engine.Running;
using Simulation.Players;

namespace Client.Services.Platform;

/// <summary>Starts the second analytics service, once the player is known.</summary>
public static class GamingServicesManager
{
    private static ReadinessQueue _runnables = new(nameof(GamingServicesManager));
    private static bool _initializing;

    static GamingServicesManager() => Statics.AtEnd(static () => (_runnables, _initializing) = (new(nameof(GamingServicesManager)), false));

    /// <summary>At once if the service is ready, else when it becomes so.</summary>
    public static void RunInitialized(Action action) => _runnables.Run(action);

    /// <summary>Only the first call does anything. A service that has failed counts as ready too.</summary>
    public static IEnumerator<Wait?> InitializationRoutine(string playerID)
    {
        if (_initializing) yield break;

        _initializing = true;
        var start = new TaskCompletionSource();
        OutsideServices.SecondAnalytics.SetUserId(playerID);
        OutsideServices.SecondAnalytics.Start(_ => start.TrySetResult());
        while (!start.Task.IsCompleted) yield return null;
        _runnables.Open();
    }

    [WorldReady(LoadStep.PlayerServices, order: 1)]
    private static IEnumerator<Wait?> StartForPlayer() => InitializationRoutine(PlayerData.Client!.ID);
}
