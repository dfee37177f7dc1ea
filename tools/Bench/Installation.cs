using System.Diagnostics;
using System.Text.Json;
using Client.Connection;
using Client.Samples;
using Client.Startup;
using Engine.Storage;
using Player.Piloting;
using QELLib.Times;

namespace Bench;

/// <summary>A machine on which the game has never run, with the save of a company of level 60. Each start is a process of its own.</summary>
public sealed class Installation : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(15);

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("velora-bench");

    public Installation()
    {
        CompanySaves.Write(Path.Combine(Data, "server"), GrownCompany.ID, 60, Timestamp.From(DateTimeOffset.UtcNow), arrange: null);
        Settings.Store = TwinSettings.In(Data);
        (IdentifierManager.PlayerID.Value, IdentifierManager.InstallationID.Value) = (GrownCompany.ID, CompanySaves.InstallationOf(GrownCompany.ID));
        UIManagerClientBackend.UserAgreementSavedTimestamp = Timestamp.From(DateTimeOffset.UtcNow);
        Settings.Flush();
    }

    private string Data => Path.Combine(_folder.FullName, "data");

    public WatchedGame.Readings Start(WatchedGame.Errand errand)
    {
        // The runtime is set up as it is for the game, not as for this tool.
        string[] runtime = ["exec", "--runtimeconfig", Path.Combine(AppContext.BaseDirectory, "Velora.runtimeconfig.json")];
        string[] words = [typeof(Installation).Assembly.Location, "watched", $"{errand}", Path.Combine(_folder.FullName, "art"), "--offscreen", "--data", Data];
        using var game = Process.Start(new ProcessStartInfo("dotnet", [.. runtime, .. words]) { RedirectStandardOutput = true })!;
        var output = game.StandardOutput.ReadToEndAsync();
        if (!game.WaitForExit(Patience)) game.Kill();
        var line = output.Result.Split('\n').FirstOrDefault(line => line.StartsWith(WatchedGame.Mark, StringComparison.Ordinal));
        // Its server stays a little longer, and would spare the next start some work.
        while (Directory.GetFiles(Path.Combine(Data, "server"), "port-*").Length > 0) Thread.Sleep(100);
        if (line is null) throw new InvalidOperationException("The game has not come to the end of its errand");
        return JsonSerializer.Deserialize<WatchedGame.Readings>(line[WatchedGame.Mark.Length..])!;
    }

    public void Dispose() => _folder.Delete(recursive: true);
}
