/*
 * Lays out a JSON tree by recursion: Write breaks a container over several lines until IsLine says
 * that a part fits on one, and WriteLine then writes that part without breaks.
 */
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace World.Output;

/// <summary>Writes JSON for people: a small record is a line, so that one changed price is one changed line.</summary>
public static class Layout
{
    /// <summary>
    /// Counts the plain values at every depth of a container; names do not count.
    /// </summary>
    private const int MostValuesInALine = 16;

    public static string Write(JToken token)
    {
        var text = new StringBuilder();
        Write(text, token, "");
        return text.Append('\n').ToString();
    }

    private static void Write(StringBuilder text, JToken token, string indent)
    {
        if (token is not JContainer { Count: > 0 } container || IsLine(container))
        {
            WriteLine(text, token);
            return;
        }

        var inner = indent + "  ";
        // The first separator is the opening bracket and later ones are commas. This works only
        // because empty containers have already gone to WriteLine.
        var separator = container is JObject ? "{\n" : "[\n";
        foreach (var child in container.Children())
        {
            text.Append(separator).Append(inner);
            if (child is JProperty property) text.Append(JsonConvert.ToString(property.Name)).Append(": ");
            Write(text, ValueOf(child), inner);
            separator = ",\n";
        }
        text.Append('\n').Append(indent).Append(container is JObject ? '}' : ']');
    }

    private static void WriteLine(StringBuilder text, JToken token)
    {
        if (token is not JContainer container)
        {
            // Formatting.None gives JSON, with strings quoted and escaped; a plain ToString would
            // give the bare text.
            text.Append(token.ToString(Formatting.None));
            return;
        }

        text.Append(container is JObject ? '{' : '[');
        var separator = "";
        foreach (var child in container.Children())
        {
            text.Append(separator);
            if (child is JProperty property) text.Append(JsonConvert.ToString(property.Name)).Append(": ");
            WriteLine(text, ValueOf(child));
            separator = ", ";
        }
        text.Append(container is JObject ? '}' : ']');
    }

    /// <summary>
    /// Depends on the shape alone: a longer number must not move anything to another line.
    /// Several records have a line each, unless they are empty.
    /// </summary>
    private static bool IsLine(JContainer container) =>
        container.DescendantsAndSelf().Count(token => token is JValue) <= MostValuesInALine && !container.DescendantsAndSelf().Any(HoldsSeveralRecords)
        || container is JArray && container.Children().All(child => child is JValue);

    /// <summary>
    /// Two filled records in an array break up everything around them: [{"a":1},{"a":2}] takes a
    /// line for each record, while [{"a":1}] and [{},{}] stay on one. An array of plain values
    /// stays on one line at any length.
    /// </summary>
    private static bool HoldsSeveralRecords(JToken token) => token is JArray { Count: > 1 } array && array.Any(child => child is JContainer { Count: > 0 });

    private static JToken ValueOf(JToken child) => child is JProperty property ? property.Value : child;
}
