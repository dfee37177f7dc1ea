/*
 * Holds a figure of an event in two forms, the value as it was added and the one converted for the
 * main service, so that each service can take the form it needs.
 */
namespace Client.Services.Analytics;

public sealed partial class AnalyticsEvent
{
    public interface IEventParameter
    {
        /// <summary>The main service knows only texts, doubles and longs.</summary>
        KeyValuePair<string, object?> GetFirebaseParameter(string name);

        object GetValueObject();
    }

    /// <summary>
    /// The subclasses only choose the conversion: an int 5 stays an int in GetValueObject and
    /// becomes the long 5 in GetFirebaseParameter, and true becomes the text "True".
    /// </summary>
    private abstract class Param(object value, object converted) : IEventParameter
    {
        public KeyValuePair<string, object?> GetFirebaseParameter(string name) => new(name, converted);
        public object GetValueObject() => value;
    }

    private sealed class ParamBool(bool value) : Param(value, value.ToString());
    private sealed class ParamDecimal(decimal value) : Param(value, (double)value);
    private sealed class ParamFloat(float value) : Param(value, (double)value);
    private sealed class ParamInt(int value) : Param(value, (long)value);
    private sealed class ParamLong(long value) : Param(value, value);
    private sealed class ParamString(string value) : Param(value, value);
}
