using Client.Services.Platform;

namespace Client.Services.Analytics;

/// <summary>An event in the form of the app-events service. It is lost while that isn't ready.</summary>
public sealed class AnalyticsEventFacebook(string name, float? valueToSum = null)
{
    private readonly Dictionary<string, object?> _parameters = [];

    public AnalyticsEventFacebook(string name, Dictionary<string, object?> parameters) : this(name) => _parameters = parameters;

    public void Add(string paramName, object? value) => _parameters.Add(paramName, value);

    public void Send()
    {
        if (OutsideServices.AppEvents.IsInitialized) OutsideServices.AppEvents.LogAppEvent(name, valueToSum, _parameters);
    }
}
