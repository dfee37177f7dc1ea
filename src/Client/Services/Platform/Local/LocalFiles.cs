using System.Text;
using Engine.Application;
using Engine.Storage;
using Newtonsoft.Json;

namespace Client.Services.Platform.Local;

/// <summary>Writes the services' files, one after the other and never on the frame's thread. What can't be written is lost; the game goes on.</summary>
internal static class LocalFiles
{
    private const int MostBytes = 1 << 20;

    private static readonly TimeSpan LongestFinish = TimeSpan.FromSeconds(5);
    private static readonly Lock Gate = new();
    private static Task _last = Task.CompletedTask;

    static LocalFiles() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => Finish();

    public static string PathOf(string name) => Path.Combine(App.DataFolder, name);

    public static void Do(Action write)
    {
        lock (Gate) _last = _last.ContinueWith(_ => Try(write), TaskScheduler.Default);
    }

    /// <summary>Until everything that was asked for so far is done.</summary>
    public static void Finish() => _last.Wait(LongestFinish);

    /// <summary>The text is made at once, and replaces the file as a whole.</summary>
    public static void Save(string name, object content)
    {
        var (path, text) = (PathOf(name), JSON.To(content));
        Do(() => PrivateFiles.Replace(path, Encoding.UTF8.GetBytes(text)));
    }

    public static void Delete(string name)
    {
        var path = PathOf(name);
        Do(() => PrivateFiles.Delete(path));
    }

    /// <summary>A file that makes no sense is set aside, and counts as missing.</summary>
    public static T Load<T>(string name, Predicate<T> isWhole) where T : new()
    {
        var file = new FileInfo(PathOf(name));
        try
        {
            if (!file.Exists) return new();
            if (file.Length <= MostBytes && JSON.From<T>(PrivateFiles.ReadText(file.FullName)) is { } content && isWhole(content)) return content;
        }
        catch (Exception e) when (e is JsonException || PrivateFiles.IsRefusal(e)) { }
        Do(() => PrivateFiles.Rename(file.FullName, file.FullName + ".damaged"));
        return new();
    }

    /// <summary>Nothing is logged here: a line of the log is written by this very means.</summary>
    private static void Try(Action write)
    {
        try { write(); }
        catch (Exception e) when (PrivateFiles.IsRefusal(e)) { }
    }
}
