using Client.Connection;
using Client.Performance;
using Client.Services.Notifications;
using Client.Services.Platform;
using Simulation.Players;

namespace Client.Startup;

/// <summary>Starts the services that live as long as the program.</summary>
public static class GlobalInitializer
{
    /// <summary>Before anything else in the first scene.</summary>
    public static void Create()
    {
        RunTimeTracker.BeginSample($"{nameof(GlobalInitializer)}.{nameof(Create)}");
        MemoryOptimizer.Initialize();
        if (OutsideServices.FrameTimes.Start() is not 0 and var error) Logger.LogError("Android Performance Tuner start error", error);
        FirebaseManager.Initialize();
        FacebookManager.Initialize();
        RunTimeTracker.EndSample();
    }

    /// <summary>Before the first frame.</summary>
    public static void Start()
    {
        RunTimeTracker.BeginSample($"{nameof(GlobalInitializer)}.{nameof(Start)}");
        IdentifierManager.Initialize();
        SignInWithAppleManager.Initialize();
        DeepLinkManager.Initialize();
        NotificationManager.Initialize();
        RunTimeTracker.EndSample();
    }
}
