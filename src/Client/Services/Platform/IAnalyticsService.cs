namespace Client.Services.Platform;

/// <summary>Takes what the game counts. It may be called from any thread.</summary>
public interface IAnalyticsService
{
    /// <summary>Tells, on any thread, whether the service can be used.</summary>
    void Start(Action<DependencyStatus> finished);

    void LogEvent(string name, IEnumerable<KeyValuePair<string, object?>> parameters);

    /// <summary>No value clears the property.</summary>
    void SetUserProperty(string name, string? value);

    void SetUserId(string id);

    /// <summary>Forgets whoever played until now.</summary>
    void ResetData();
}
