namespace Client.Services.Analytics;

/// <summary>Something to be counted, with its figures.</summary>
public sealed class AnalyticsEvent(string eventName)
{
    public string EventName { get; } = eventName;

    public void Add(string paramName, float value) { }
    public void Send(bool skipFirebase, bool toGamingServices) { }
}
