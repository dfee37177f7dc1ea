namespace Client.Services.Platform;

/// <summary>Counts the few events by which advertising is judged.</summary>
public interface IAppEventsService : IAdvertiserSettings
{
    bool IsInitialized { get; }

    void Initialize(Action complete);
    void ActivateApp();
    void LogAppEvent(string name, float? valueToSum, IEnumerable<KeyValuePair<string, object?>> parameters);
}
