using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Simulation.Protocol;

namespace Server.Saves;

/// <summary>
/// A file for each player. It is replaced as a whole, so whenever the program or the machine stops, the old one or the new one
/// is there; the one before stays beside it.
/// </summary>
public sealed partial class SaveFolder
{
    private const string Ending = ".json";
    private const string EndingBefore = ".bak";
    private const int Attempts = 3;

    private static readonly TimeSpan TimeBetweenAttempts = TimeSpan.FromSeconds(1);

    private readonly string _folder;
    private readonly FileThread _files;

    /// <summary>What is not in its file yet. Only the latest text of a player matters.</summary>
    private readonly ConcurrentDictionary<string, string> _waiting = [];

    public SaveFolder(string folder, FileThread files)
    {
        (_folder, _files) = (folder, files);
        Directory.CreateDirectory(folder);
    }

    /// <summary>Whether somebody can have it. Everything else would name files of others.</summary>
    public static bool IsID(string id) => IDForm().IsMatch(id);

    /// <summary>None when there is no such player, or nothing of him can be read any more.</summary>
    public PlayerSave? Read(string id) => Read<PlayerSave>(id, save => save is { Player: not null, Sandbox: not null });

    /// <summary>Only whose it is, and of which version.</summary>
    public SaveLabel? ReadLabel(string id) => Read<SaveLabel>(id, label => label.Installation.Length > 0);

    public void Write(string id, string text)
    {
        if (_waiting.TryAdd(id, text)) _files.Do(() => Write(id));
        else _waiting[id] = text;
    }

    [GeneratedRegex("^[A-Z0-9]{6,10}$", RegexOptions.CultureInvariant)]
    private static partial Regex IDForm();

    public T? Read<T>(string id, Predicate<T> isWhole) where T : class
    {
        if (!IsID(id)) return null;
        if (!_waiting.IsEmpty) _files.Finish();
        foreach (var ending in (string[])[Ending, EndingBefore])
        {
            try
            {
                if (JSON.From<T>(File.ReadAllText(GetPath(id, ending))) is { } save && isWhole(save)) return save;
                Journal.Note($"a save is empty ({ending})");
            }
            catch (FileNotFoundException) { }
            catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException) { Journal.Note($"a save can't be read ({ending}): {e.GetType().Name}"); }
        }
        return null;
    }

    private void Write(string id)
    {
        for (var attempt = 1; _waiting.TryRemove(id, out var text); attempt++)
        {
            try
            {
                Replace(id, text);
                return;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Journal.Note($"a save can't be written: {e.GetType().Name}");
                if (attempt == Attempts) return;
                // There may be a newer text by now.
                _waiting.TryAdd(id, text);
                Thread.Sleep(TimeBetweenAttempts);
            }
        }
    }

    private void Replace(string id, string text)
    {
        var (path, fresh) = (GetPath(id, Ending), GetPath(id, ".new"));
        using (var file = File.Create(fresh))
        {
            file.Write(NetByteConverter.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path)) File.Replace(fresh, path, GetPath(id, EndingBefore));
        else File.Move(fresh, path);
    }

    private string GetPath(string id, string ending) => Path.Combine(_folder, id + ending);
}
