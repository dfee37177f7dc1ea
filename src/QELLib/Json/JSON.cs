using System.Globalization;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace QELLib.Json;

/// <summary>Everything that is stored or sent as text goes through here, so that both ends and all files agree on the form.</summary>
public static class JSON
{
    private static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    private static readonly JsonSerializerSettings Settings = new()
    {
        ContractResolver = new QELContractResolver(),
        SerializationBinder = new JsonTypes(),
        // Otherwise a text that merely looks like a date comes out of a parsed tree as another text.
        DateParseHandling = DateParseHandling.None,
    };

    private static readonly JsonSerializer Compact = JsonSerializer.Create(Settings);
    private static readonly JsonSerializer Indented = CreateIndented();

    public static string To(object? value) => Write(Compact, value).ToString();

    /// <summary>Writes a text for people: two blanks for each level, one line end at the end.</summary>
    public static string ToPretty(object? value) => Write(Indented, value).Append('\n').ToString();

    /// <summary>UTF-8 without a byte-order mark.</summary>
    public static byte[] ToByteArray(object? value)
    {
        using var stream = new MemoryStream();
        Write(stream, Utf8, value);
        return stream.ToArray();
    }

    /// <summary>UTF-8 behind a byte-order mark. The stream is left at its end.</summary>
    public static MemoryStream ToStream(object? value)
    {
        var stream = new MemoryStream();
        Write(stream, Encoding.UTF8, value);
        return stream;
    }

    /// <summary>Reads the first value of the text and ignores what follows it.</summary>
    public static T? From<T>(string json) => Read<T>(new StringReader(json));

    public static T? From<T>(Stream stream) => Read<T>(new StreamReader(stream));

    public static T? From<T>(byte[] buffer, int start, int count) => From<T>(new MemoryStream(buffer, start, count));

    public static T? From<T>(JToken tree) => tree.ToObject<T>(Compact);

    /// <summary>Overwrites the members that the text names and keeps the others.</summary>
    public static void Populate<T>(string json, T target) where T : class
    {
        using var reader = new JsonTextReader(new StringReader(json));
        Compact.Populate(reader, target);
    }

    private static JsonSerializer CreateIndented()
    {
        var serializer = JsonSerializer.Create(Settings);
        serializer.Formatting = Formatting.Indented;
        return serializer;
    }

    private static StringBuilder Write(JsonSerializer serializer, object? value)
    {
        var text = new StringBuilder(256);
        using var writer = new JsonTextWriter(new StringWriter(text, CultureInfo.InvariantCulture) { NewLine = "\n" });
        serializer.Serialize(writer, value);
        return text;
    }

    private static void Write(MemoryStream stream, Encoding encoding, object? value)
    {
        using var writer = new JsonTextWriter(new StreamWriter(stream, encoding, leaveOpen: true));
        Compact.Serialize(writer, value);
    }

    private static T? Read<T>(TextReader text)
    {
        using var reader = new JsonTextReader(text);
        return Compact.Deserialize<T>(reader);
    }
}
