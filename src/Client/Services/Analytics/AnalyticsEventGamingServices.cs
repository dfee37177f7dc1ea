using Client.Services.Platform;

namespace Client.Services.Analytics;

/// <summary>An event in the form of the second analytics service. It waits until that is ready.</summary>
public sealed class AnalyticsEventGamingServices(string name, Dictionary<string, object?>? parameters = null)
{
    private readonly Dictionary<string, object?> _parameters = parameters ?? [];

    public void Add(string paramName, object? value)
    {
        if (value is decimal) Logger.LogWarningNoTrace("Add trying to add unsupported parameter type decimal");
        _parameters.Add(paramName, value);
    }

    public void Send() => GamingServicesManager.RunInitialized(() => OutsideServices.SecondAnalytics.LogEvent(name, _parameters));
}
