using System.ComponentModel;
using System.Diagnostics;
using Art;
using Art.Pictures;

namespace Desktop.Shell;

/// <summary>
/// Makes the pictures of all cards before they are wanted, which takes some minutes, once. It is a process of its own: so it gets
/// only the time that nobody else wants, and the game's frames never wait for its garbage.
/// </summary>
internal static class Apprentice
{
    /// <summary>This program is the apprentice when it's started with this word and the workshop's folder.</summary>
    public const string Word = "--make-pictures";

    /// <summary>A process that ends when its input closes, which happens when nobody holds it any more.</summary>
    private static Process? _hired;

    public static void HireIfNeeded()
    {
        if (_hired is not null || !Things.ListUnmade().Any()) return;

        string[] words = [Word, Workshop.Folder];
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet") words = [typeof(Apprentice).Assembly.Location, .. words];
        var start = new ProcessStartInfo(Environment.ProcessPath!, words) { CreateNoWindow = true };
        start.RedirectStandardInput = start.RedirectStandardOutput = start.RedirectStandardError = true;
        try { _hired = Process.Start(start); }
        catch (Win32Exception) { } // then each picture is made when it is wanted
    }

    public static int Work(string folder)
    {
        Task.Run(EndWithTheGame);
        using (var self = Process.GetCurrentProcess()) self.PriorityClass = ProcessPriorityClass.Idle;
        (Workshop.Folder, Workshop.Hands.MaxDegreeOfParallelism) = (folder, 1);
        foreach (var thing in Things.ListUnmade())
        {
            thing.MakeAhead();
            if (!thing.IsKept) return 1; // the disk takes nothing
        }
        return 0;
    }

    private static void EndWithTheGame()
    {
        Console.In.ReadToEnd();
        Environment.Exit(0);
    }
}
