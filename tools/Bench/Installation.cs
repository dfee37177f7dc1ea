using System.Diagnostics;
using System.Text.Json;
using Client.Connection;
using Client.Samples;
using Engine.Storage;
using Player.Piloting;
using QELLib.Preferences;
using QELLib.Times;

namespace Bench;

/// <summary>A machine on which the game has never run, with the save of a company of level 60. Each start is a process of its own.</summary>
public sealed class Installation : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("velora-bench");

    public Installation()
    {
        CompanySaves.Write(Path.Combine(Data, "server"), GrownCompany.ID, 60, Timestamp.From(DateTimeOffset.UtcNow), arrange: null);
        Settings.Store = TwinSettings.In(Data);
        (IdentifierManager.PlayerID.Value, IdentifierManager.InstallationID.Value) = (GrownCompany.ID, CompanySaves.InstallationOf(GrownCompany.ID));
        Settings.Flush();
    }

    private string Data => Path.Combine(_folder.FullName, "data");

    public WatchedGame.Readings Start(WatchedGame.Errand errand)
    {
        // The runtime is set up as it is for the game, not as for this tool.
        string[] runtime = ["exec", "--runtimeconfig", Path.Combine(AppContext.BaseDirectory, "Velora.runtimeconfig.json")];
        string[] words = [typeof(Installation).Assembly.Location, "watched", $"{errand}", Path.Combine(_folder.FullName, "art"), "--offscreen", "--data", Data];
        using var game = Process.Start(new ProcessStartInfo("dotnet", [.. runtime, .. words]) { RedirectStandardOutput = true })!;
        var line = game.StandardOutput.ReadToEnd().Split('\n').FirstOrDefault(line => line.StartsWith(WatchedGame.Mark, StringComparison.Ordinal));
        game.WaitForExit();
        // Its server stays a little longer, and would spare the next start some work.
        while (Directory.GetFiles(Path.Combine(Data, "server"), "port-*").Length > 0) Thread.Sleep(100);
        return JsonSerializer.Deserialize<WatchedGame.Readings>(line?[WatchedGame.Mark.Length..] ?? throw new InvalidOperationException("The game did not start"))!;
    }

    public void Dispose() => _folder.Delete(recursive: true);
}
