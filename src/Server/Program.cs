using System.Net.Sockets;
using Engine.Storage;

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
            new Thread(() => Listen(server)) { IsBackground = true }.Start();
            Console.WriteLine("ready");
            server.Run();
            return 0;
        }
        catch (Exception e) when (e is FormatException or IOException or SocketException)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    /// <summary>To whoever has started the program.</summary>
    private static void Listen(GameServer server)
    {
        while (Console.ReadLine() is { } line)
            if (line == "stop") server.Stop();
        server.StopWhenAlone();
    }
}
