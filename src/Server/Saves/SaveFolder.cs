using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Simulation.Protocol;

namespace Server.Saves;

/// <summary>A save for each player, under his ID.</summary>
public sealed partial class SaveFolder(string folder, FileThread files) : SafeFolder(folder, files)
{
    /// <summary>Whether somebody can have it. Everything else would name files of others.</summary>
    public static bool IsID(string id) => IDForm().IsMatch(id);

    /// <summary>Throws if the text is no whole save of this owner that this game may write again.</summary>
    public static PlayerSave Parse(string text, string owner) =>
        JSON.From<PlayerSave>(text) is { Player: not null, Sandbox.Cities.Count: > 0, Version: <= SimulatorProtocol.SimulationVersion } save
        && save.Installation == owner ? save : throw new InvalidDataException("no whole save");

    /// <summary>Gives none when there is no such player. Throws a <see cref="TroubleException"/> if nothing tells whose his files are.</summary>
    public SaveLabel? ReadLabel(string id) => IsID(id) && Has(id) ? Peek(id, ParseLabel) : null;

    [GeneratedRegex(@"^[A-Z0-9]{6,10}\z", RegexOptions.CultureInvariant)]
    private static partial Regex IDForm();

    /// <summary>The label stands first, so that even a save that was cut off tells whose it is.</summary>
    private static SaveLabel ParseLabel(string text)
    {
        string[] names = [nameof(SaveLabel.Installation), nameof(SaveLabel.Version), nameof(SaveLabel.Saved)];
        var found = new JObject();
        using var reader = new JsonTextReader(new StringReader(text));
        while (found.Count < names.Length && reader.Read())
        {
            if (reader is not { TokenType: JsonToken.PropertyName, Depth: 1, Value: string name } || !names.Contains(name)) continue;
            if (reader.Read()) found[name] = JToken.Load(reader);
        }
        return JSON.From<SaveLabel>(found) is { Installation.Length: > 0 } label ? label : throw new InvalidDataException("nobody's save");
    }
}
