namespace Client.Services.Analytics;

/// <summary>Something to be counted, with its figures in the order in which they were added.</summary>
public sealed partial class AnalyticsEvent(string eventName)
{
    private readonly string _eventName = eventName;
    private readonly List<(string Name, IEventParameter Value)> _parameters = [];

    public static bool IsValidParamEventName(string name) => AnalyticsEventFirebase.IsValidParamEventName(name);

    /// <param name="paramName">Not checked here; one that repeats makes sending fail.</param>
    /// <param name="value">A bool, decimal, float, int, long or text. An enumerated value travels as its name.</param>
    public void Add(string paramName, object? value) => _parameters.Add((paramName, value switch
    {
        bool flag => new ParamBool(flag),
        decimal number => new ParamDecimal(number),
        float number => new ParamFloat(number),
        int number => new ParamInt(number),
        long number => new ParamLong(number),
        string or Enum or null => new ParamString(value?.ToString() ?? ""),
        _ => throw new ArgumentException($"A {value.GetType().Name} can't be counted", nameof(value)),
    }));

    public void Send(bool skipFirebase, bool toGamingServices)
    {
        // A name that repeats fails here, before any service has a part of the event.
        var values = _parameters.ToDictionary(parameter => parameter.Name, object? (parameter) => parameter.Value.GetValueObject());
        if (!skipFirebase) new AnalyticsEventFirebase(_eventName, _parameters).Send();
        if (toGamingServices) new AnalyticsEventGamingServices(_eventName, values).Send();
    }
}
