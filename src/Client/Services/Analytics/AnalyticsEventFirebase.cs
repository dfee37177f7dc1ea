/*
 * Collects an event's parameters and logs them through FirebaseManager.RunInitialized, which also
 * carries user properties. An event is either built up with Add or made at once from the
 * parameters of an AnalyticsEvent. The static checks stand apart from sending and only log a
 * warning.
 */
using System.Text.RegularExpressions;
using Client.Services.Platform;

namespace Client.Services.Analytics;

/// <summary>An event in the form of the main analytics service. It waits until that is ready. The checks warn and stop nothing.</summary>
public sealed partial class AnalyticsEventFirebase(string eventName)
{
    /// <summary>
    /// All four limits are inclusive: a value of 100 characters passes and one of 101 warns.
    /// </summary>
    private const int LongestName = 40, LongestValue = 100, LongestPropertyName = 24, LongestProperty = 36;

    private readonly List<KeyValuePair<string, object?>> _parameters = [];

    /// <summary>
    /// Takes the converted form of the values, so an int arrives as a long and a decimal as a
    /// double, in the order of the list.
    /// </summary>
    public AnalyticsEventFirebase(string eventName, List<(string Name, AnalyticsEvent.IEventParameter Value)> parameters) : this(eventName) =>
        _parameters = parameters.ConvertAll(parameter => parameter.Value.GetFirebaseParameter(parameter.Name));

    [GeneratedRegex("^[a-zA-Z][a-zA-Z0-9_]*$")]
    private static partial Regex ParamEventNameCheckRegex { get; }

    /// <summary>
    /// An empty name fails because the pattern asks for a leading letter; "level_2" passes and
    /// "2_level" does not.
    /// </summary>
    public static bool IsValidParamEventName(string name) => name.Length <= LongestName && ParamEventNameCheckRegex.IsMatch(name);

    public static void CheckParamEventName(string name)
    {
        if (!IsValidParamEventName(name)) Warn("name", name);
    }

    public static void CheckParamValue(string? value)
    {
        if (value is { Length: > LongestValue }) Warn("value", value);
    }

    /// <summary>No value clears the property.</summary>
    public static void SetUserProperty(string name, string? property)
    {
        // Property names share the pattern but have the shorter limit of 24, so
        // IsValidParamEventName can't be used here.
        if (name.Length > LongestPropertyName || !ParamEventNameCheckRegex.IsMatch(name)) Warn("SetUserProperty name", name);
        if (property is { Length: > LongestProperty }) Warn("SetUserProperty property", property);
        FirebaseManager.RunInitialized(() => OutsideServices.Analytics.SetUserProperty(name, property));
    }

    public void Add(string paramName, double value) => _parameters.Add(new(paramName, value));
    public void Add(string paramName, long value) => _parameters.Add(new(paramName, value));
    public void Add(string paramName, string value) => _parameters.Add(new(paramName, value));

    public void Send()
    {
        // Copied because the action may run later; an Add after Send then leaves the waiting event
        // as it was.
        var parameters = _parameters.ToArray();
        FirebaseManager.RunInitialized(() => OutsideServices.Analytics.LogEvent(eventName, parameters));
    }

    private static void Warn(string what, string text) =>
        Logger.LogWarningNoTrace($"{nameof(AnalyticsEventFirebase)} {what} did not pass check:", text);
}
