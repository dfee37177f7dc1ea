using Client.Connection;

namespace Client.Startup;

/// <summary>Starts the services that live as long as the program.</summary>
public static class GlobalInitializer
{
    /// <summary>Before the first frame.</summary>
    public static void Start()
    {
        RunTimeTracker.BeginSample($"{nameof(GlobalInitializer)}.{nameof(Start)}");
        IdentifierManager.Initialize();
        RunTimeTracker.EndSample();
    }
}
