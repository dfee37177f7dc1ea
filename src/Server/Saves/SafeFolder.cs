using System.Text;
using Engine.Storage;
using Engine.Time;
using Simulation.Protocol;

namespace Server.Saves;

/// <summary>
/// Texts that must not get lost, each under a name. "name.json" is replaced as a whole, and the one before stays as "name.bak".
/// What can't be read, or was read only in part, stays for good as "name.1.kept". A text that the disk refuses waits in memory
/// until it is written. Nobody waits for the disk; whoever owns the folder calls <see cref="Tend"/>.
/// </summary>
public class SafeFolder
{
    private const string Ending = ".json";
    private const string EndingBefore = ".bak";
    private const double SecondsBetweenAttempts = 1;

    /// <summary>The most copies that are kept of one file. Only the last of them ever makes place for another.</summary>
    private const int MostKeptCopies = 99;

    private readonly FileThread _files;
    private readonly Lock _lock = new();
    private readonly Dictionary<string, Errand> _errands = [];

    /// <summary>The names whose main file is of no use. It must neither be lost nor take the place of the good one before it.</summary>
    private readonly HashSet<string> _damaged = [];

    private double _triedAt;

    public SafeFolder(string folder, FileThread files)
    {
        (Folder, _files) = (folder, files);
        PrivateFiles.CreateFolder(folder);
    }

    public string Folder { get; }

    /// <summary>The disk has refused something that is still waiting.</summary>
    public bool IsBehind
    {
        get
        {
            lock (_lock) return _errands.Values.Any(errand => errand.HasFailed);
        }
    }

    /// <summary>Whether anything is stored under a name, readable or not.</summary>
    public bool Has(string name) => List(name).Contains(name);

    public HashSet<string> ListNames() => List("*");

    /// <summary>
    /// What can be made of the latest text; if that fails in any way, of the one before. Throws a <see cref="TroubleException"/>
    /// if nothing can: then nothing may be written under this name.
    /// </summary>
    public T Load<T>(string name, Func<string, T> make)
    {
        var made = Read(name, make, out var isMainFileBad);
        lock (_lock)
        {
            if (isMainFileBad) _damaged.Add(name);
        }
        return made;
    }

    /// <summary>The same, for whoever only looks and won't write.</summary>
    public T Peek<T>(string name, Func<string, T> make) => Read(name, make, out _);

    public void Write(string name, string text) => Order(name, errand => errand.Text = text);

    /// <summary>A copy that stays for good. Nothing else of this name is written before it is on the disk.</summary>
    public void Keep(string name, string text) => Order(name, errand =>
    {
        if (errand.Copies.Count < MostKeptCopies && !errand.Copies.Contains(text)) errand.Copies.Add(text);
    });

    /// <summary>After nothing could be made of it: what there is stays for good, and the name is free for a new beginning.</summary>
    /// <returns>Where the latest file lies from now on.</returns>
    public string SetAside(string name)
    {
        string? latest = null;
        foreach (var ending in (string[])[Ending, EndingBefore])
        {
            if (!File.Exists(GetPath(name, ending))) continue;
            var place = FindPlaceToKeep(name);
            File.Move(GetPath(name, ending), place, overwrite: true);
            latest ??= place;
        }
        return latest ?? GetPath(name);
    }

    /// <summary>With the one before and all kept copies. What is written afterwards begins anew.</summary>
    public void Delete(string name)
    {
        lock (_lock)
        {
            _errands[name] = new() { MustErase = true };
            _damaged.Remove(name);
        }
        _files.Do(() => Run(name));
    }

    /// <summary>Now and then, tries again what the disk has refused.</summary>
    public void Tend()
    {
        if (Clock.Realtime - _triedAt < SecondsBetweenAttempts) return;
        _triedAt = Clock.Realtime;
        TryAgain();
    }

    /// <summary>Waits until everything was tried once more.</summary>
    public void Finish()
    {
        TryAgain();
        _files.Finish();
    }

    protected string GetPath(string name, string ending = Ending) => Path.Combine(Folder, name + ending);

    private HashSet<string> List(string pattern)
    {
        // Under the lock, so that a text that is being written is seen here or there.
        lock (_lock)
        {
            var names = FindFiles(pattern).Where(path => Path.GetExtension(path) is Ending or EndingBefore)
                .Select(path => Path.GetFileNameWithoutExtension(path)).ToHashSet();
            foreach (var (name, errand) in _errands)
            {
                if (errand.Text is not null) names.Add(name);
                else if (errand.MustErase) names.Remove(name);
            }
            return names;
        }
    }

    /// <summary>A folder that can't be looked into is not an empty one.</summary>
    private string[] FindFiles(string pattern)
    {
        try { return Directory.GetFileSystemEntries(Folder, pattern + ".*", new EnumerationOptions { IgnoreInaccessible = false }); }
        catch (Exception e) when (PrivateFiles.IsRefusal(e)) { throw new TroubleException(TroubleKind.UnreadableSave, Folder, e); }
    }

    private T Read<T>(string name, Func<string, T> make, out bool isMainFileBad)
    {
        string? waiting;
        lock (_lock) waiting = _errands.GetValueOrDefault(name)?.Text;

        T made;
        isMainFileBad = false;
        if (waiting is not null && TryMake<T>("in memory", () => make(waiting), out made)) return made;
        if (waiting is not null) Keep(name, waiting);
        if (TryMake<T>(Ending, () => make(File.ReadAllText(GetPath(name))), out made))
        {
            // The text that waits will be the main file soon.
            isMainFileBad = waiting is not null;
            return made;
        }
        isMainFileBad = true;
        if (TryMake<T>(EndingBefore, () => make(File.ReadAllText(GetPath(name, EndingBefore))), out made)) return made;
        throw new TroubleException(TroubleKind.UnreadableSave, GetPath(name));
    }

    private static bool TryMake<T>(string source, Func<T> make, out T made)
    {
        try
        {
            made = make();
            return true;
        }
        catch (Exception e)
        {
            Journal.Write($"a save can't be read ({source}): {e.GetType().Name}");
            made = default!;
            return false;
        }
    }

    private void Order(string name, Action<Errand> change)
    {
        lock (_lock)
        {
            if (!_errands.TryGetValue(name, out var errand)) _errands[name] = errand = new();
            change(errand);
        }
        _files.Do(() => Run(name));
    }

    private void TryAgain()
    {
        lock (_lock)
        {
            foreach (var (name, errand) in _errands)
                if (errand.HasFailed) _files.Do(() => Run(name));
        }
    }

    /// <summary>On the thread of the files.</summary>
    private void Run(string name)
    {
        Errand? errand;
        lock (_lock) errand = _errands.GetValueOrDefault(name);
        if (errand is null) return;

        try
        {
            while (FindNextStep(name, errand) is { } step) step();
        }
        catch (Exception e) when (PrivateFiles.IsRefusal(e))
        {
            if (!errand.HasFailed) Journal.Write($"a save can't be written: {e.GetType().Name}");
            lock (_lock) errand.HasFailed = true;
        }
    }

    /// <summary>The next thing to do for a file; none when all is done, and then the errand is gone.</summary>
    private Action? FindNextStep(string name, Errand errand)
    {
        lock (_lock)
        {
            if (_errands.GetValueOrDefault(name) != errand) return null;
            if (errand.MustErase) return () => Erase(name, errand);
            if (errand.Copies is [var copy, ..]) return () => WriteCopy(name, errand, copy);
            if (errand.Text is { } text) return () => WriteMain(name, errand, text);
            _errands.Remove(name);
            return null;
        }
    }

    private void Erase(string name, Errand errand)
    {
        // The main file goes last: without it, the one before would come back to life.
        foreach (var path in Directory.GetFiles(Folder, name + ".*").OrderBy(path => path == GetPath(name))) File.Delete(path);
        lock (_lock) errand.MustErase = false;
    }

    private void WriteCopy(string name, Errand errand, string copy)
    {
        PrivateFiles.Replace(FindPlaceToKeep(name), Encoding.UTF8.GetBytes(copy));
        lock (_lock) errand.Copies.RemoveAt(0);
    }

    private void WriteMain(string name, Errand errand, string text)
    {
        bool isDamaged;
        lock (_lock) isDamaged = _damaged.Contains(name);
        PrivateFiles.Replace(GetPath(name), Encoding.UTF8.GetBytes(text), isDamaged ? FindPlaceToKeep(name) : GetPath(name, EndingBefore));
        lock (_lock)
        {
            if (isDamaged) _damaged.Remove(name);
            if (ReferenceEquals(errand.Text, text)) errand.Text = null;
        }
    }

    private string FindPlaceToKeep(string name)
    {
        for (var number = 1; ; number++)
            if (GetPath(name, $".{number}.kept") is var path && (number == MostKeptCopies || !File.Exists(path))) return path;
    }

    /// <summary>Everything that the disk doesn't have yet of one file, in the order in which it is done.</summary>
    private sealed class Errand
    {
        public bool MustErase { get; set; }
        public List<string> Copies { get; } = [];

        /// <summary>Only the latest matters.</summary>
        public string? Text { get; set; }

        public bool HasFailed { get; set; }
    }
}
