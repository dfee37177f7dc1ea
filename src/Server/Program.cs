using System.Net.Sockets;
using System.Runtime.InteropServices;
using Engine.Storage;
using Simulation.Configuration;

namespace Server;

/// <summary>What the game starts beside itself.</summary>
public static class Program
{
    public static int Main(string[] words)
    {
        try
        {
            var options = ServerOptions.Read(words);
            if (AssetFolder.Find() is { } assets) Resources.Sources.Add(assets);
            using var server = new GameServer(options);
            using var termination = StopAt(PosixSignal.SIGTERM, server);
            using var interruption = StopAt(PosixSignal.SIGINT, server);
            new Thread(new CommandReader(server, options.IsManual).Run) { IsBackground = true }.Start();
            Console.WriteLine("ready");
            server.Run();
            return 0;
        }
        catch (Exception e) when (e is FormatException or DataFileException or IOException or SocketException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    /// <summary>Everything is saved first.</summary>
    private static PosixSignalRegistration StopAt(PosixSignal signal, GameServer server) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        server.Stop();
    });
}
