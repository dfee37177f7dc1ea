using Client.Connection;
using Client.Performance;

namespace Client.Startup;

/// <summary>Starts the services that live as long as the program.</summary>
public static class GlobalInitializer
{
    /// <summary>Before anything else in the first scene.</summary>
    public static void Create()
    {
        RunTimeTracker.BeginSample($"{nameof(GlobalInitializer)}.{nameof(Create)}");
        MemoryOptimizer.Initialize();
        RunTimeTracker.EndSample();
    }

    /// <summary>Before the first frame.</summary>
    public static void Start()
    {
        RunTimeTracker.BeginSample($"{nameof(GlobalInitializer)}.{nameof(Start)}");
        IdentifierManager.Initialize();
        RunTimeTracker.EndSample();
    }
}
