using Engine.Logs;
using Newtonsoft.Json.Linq;

namespace Server.Saves;

/// <summary>Notices, while a world is built from its save, whether anything of that is left out.</summary>
internal sealed class LossWatch : IDisposable
{
    private readonly int _thread = Environment.CurrentManagedThreadId;
    private readonly JObject _saved;
    private bool _hasLost;

    /// <param name="text">As it was saved.</param>
    /// <param name="read">The save that was read from it, before anybody has changed that.</param>
    public LossWatch(string text, PlayerSave read)
    {
        _saved = JSON.From<JObject>(text)!;
        _hasLost = LacksMembers(_saved, ToTree(read));
        Log.WrittenThreaded += Hear;
    }

    /// <summary>Compares a saved text with the form that was read from it, when that is used as it is.</summary>
    public static bool IsAnythingUnread(string text, object read) => LacksMembers(JSON.From<JObject>(text)!, ToTree(read));

    /// <param name="built">The world as it would be saved now.</param>
    public bool IsAnythingMissingIn(PlayerSave built)
    {
        var now = ToTree(built);
        return _hasLost || HasShorterLists(_saved[nameof(built.Sandbox)], now[nameof(built.Sandbox)])
            || built.Player!.Level < (int?)_saved[nameof(built.Player)]?[nameof(built.Player.Level)];
    }

    public void Dispose() => Log.WrittenThreaded -= Hear;

    private static JObject ToTree(object save) => JSON.From<JObject>(JSON.To(save))!;

    /// <summary>The reader passes over members that it doesn't know without a word.</summary>
    private static bool LacksMembers(JToken saved, JToken? read) => (saved, read) switch
    {
        (JObject from, JObject to) => from.Properties().Any(member => LacksMembers(member.Value, to[member.Name])),
        (JArray from, JArray to) => from.Zip(to).Any(items => LacksMembers(items.First, items.Second)),
        (_, null) => !IsEmpty(saved),
        _ => false,
    };

    private static bool IsEmpty(JToken token) => token is JValue value ? value.Value is null or false or 0L or 0.0 or "" : !token.HasValues;

    private static bool HasShorterLists(JToken? saved, JToken? built) => saved is JObject from
        && from.Properties().Any(member => member.Value is JArray list && list.Count > (built?[member.Name] as JArray)?.Count);

    /// <summary>Whatever the model leaves out or mends, it reports as an error.</summary>
    private void Hear(LogLine line) => _hasLost |= line.Type is LogType.Error or LogType.Exception && Environment.CurrentManagedThreadId == _thread;
}
