using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text;
using Engine.Application;
using Engine.Storage;
using Server.Saves;
using Simulation.Protocol;

namespace Server;

/// <summary>The server as a program of its own, which the game starts beside itself.</summary>
public static class Program
{
    /// <summary>How long another server of the same folder may take to get ready, or to end.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    public static int Main(string[] words)
    {
        if (words.Contains("--help"))
        {
            Console.WriteLine(ServerOptions.Help);
            return 0;
        }
        try
        {
            var options = ServerOptions.Read(words);
            if (options.IsForGame) Console.OutputEncoding = Encoding.UTF8; // the game expects it, and a terminal its own
            if (options.IsForGame) HeadStart.Take(options.DataFolder);
            if (AssetFolder.Find() is { } assets) Resources.Sources.Add(assets);
            using var server = options.IsForGame ? StartOrPointToOther(options) : new GameServer(options);
            if (server is null) return 0;

            // A terminal tells the game and its server at once. This one ends by itself when the game has gone and all is saved.
            Action leave = options.IsForGame ? static () => { } : server.Stop;
            using var termination = At(PosixSignal.SIGTERM, server.Stop);
            using var abandonment = At(PosixSignal.SIGHUP, leave);
            using var interruption = At(PosixSignal.SIGINT, leave);
            new Thread(new CommandReader(server, options.IsManual).Run) { IsBackground = true }.Start();
            if (options.IsForGame) Console.WriteLine($"port {server.Port}");
            Console.WriteLine("ready");
            server.Run();
            return 0;
        }
        catch (Exception e) when (e is FormatException or TroubleException)
        {
            Console.Error.WriteLine(e.Message);
            if (e.InnerException is { } cause) Console.Error.WriteLine(cause.Message);
            if (e is TroubleException { Trouble.Kind: TroubleKind.FolderInUse or TroubleKind.PortInUse })
                Console.Error.WriteLine($"The game's own server ends {GameServer.SecondsAlone} seconds after the game.");
            return 1;
        }
    }

    /// <summary>Gives none if the folder has its server already. Then the game has been told where that is.</summary>
    private static GameServer? StartOrPointToOther(ServerOptions options)
    {
        for (var since = Stopwatch.GetTimestamp(); ; Thread.Sleep(50))
        {
            try { return new(options); }
            catch (TroubleException e) when (e.Trouble.Kind == TroubleKind.FolderInUse && Stopwatch.GetElapsedTime(since) < Patience)
            {
                if (FolderClaim.FindPort(options.DataFolder) is not { } port) continue;
                Console.WriteLine($"port {port}");
                return null;
            }
        }
    }

    /// <summary>In place of the system's way, which would end it unsaved.</summary>
    private static PosixSignalRegistration At(PosixSignal signal, Action act) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        act();
    });
}
