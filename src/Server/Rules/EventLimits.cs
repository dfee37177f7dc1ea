using System.Globalization;
using Newtonsoft.Json;
using Simulation.Protocol;

namespace Server.Rules;

/// <summary>Limits for every event, whatever its kind. Anything in it may end up in a save.</summary>
public static class EventLimits
{
    private const int LongestText = 1000;

    /// <summary>Members that people write, and that may well read like a number. Any other text is taken for one where one belongs.</summary>
    private static readonly string[] FreeTexts = ["Name", "Message", "Content", "Description", "Letter", "ID", "Player", "Source", "Target", "From", "Profile"];

    /// <summary>Pictures and logs for the support. They are large, and never become part of a save.</summary>
    public static bool IsUpload(string type) => type is nameof(SimulatonDataPacketTypes.LogScreenshot) or nameof(SimulatonDataPacketTypes.SupportMessage);

    public static void Check(SimulationDataPacket packet)
    {
        if (IsUpload(packet.Type)) return;

        using var reader = new JsonTextReader(new StringReader(packet.DataString)) { DateParseHandling = DateParseHandling.None };
        var member = "";
        while (reader.Read())
        {
            if (reader.Value is string { Length: > LongestText }) throw new RefusalException("a text is too long");
            if (reader.TokenType == JsonToken.PropertyName) member = (string)reader.Value!;
            else if (!IsFinite(reader.Value, member)) throw new RefusalException("a number is none");
        }
    }

    private static bool IsFinite(object? value, string member) => value switch
    {
        double number => float.IsFinite((float)number),
        System.Numerics.BigInteger => false,
        string text when float.TryParse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out var number) =>
            float.IsFinite(number) || Array.Exists(FreeTexts, name => member.EndsWith(name, StringComparison.Ordinal)),
        _ => true,
    };
}
