using System.Globalization;
using System.Net;
using Engine.Application;
using Simulation.Protocol;

namespace Server;

/// <summary>The options of the command line.</summary>
public sealed record ServerOptions
{
    public const string Help =
        """
        Keeps the companies of everybody who plays on this machine. The game starts it by itself.

          --data <folder>     where the companies are kept
          --port <number>     for the first question of a client; the worlds are at the next one
          --listen <address>  also lets other machines in, over this address
          --for-game          takes other ports if these are taken, and says "port <number>"; if the
                              folder has its server already, says where that is and ends
          --cheat-word <word> whoever sends this word from the support form may cheat from then on
          --manual            worlds only move when a line of the input says so:
                              step <count>, clock <stamp>, seed <number>, rules <JSON>, dump <player>, events <player>,
                              run <count> (until an event), leap <milliseconds> (without steps),
                              patience <factor> (with silent links, and until a save)
          stop                as a line of the input saves everything and ends
        """;

    public string DataFolder { get; init; } = Path.Combine(App.DataFolder, "server");

    /// <summary>The hub's port.</summary>
    public int Port { get; init; } = SepionProtocol.TcpPort;

    /// <summary>The game has started it, and will play wherever it hears that the server of this folder is.</summary>
    public bool IsForGame { get; init; }

    /// <summary>The address to listen at. Without one, only programs on this machine get in.</summary>
    public IPAddress? Address { get; init; }

    /// <summary>The word that lets a player cheat. Without one, nobody can begin to.</summary>
    public string? CheatWord { get; init; }

    /// <summary>The clock stands until it is told to go on: tests turn it themselves.</summary>
    public bool IsManual { get; init; }

    public static ServerOptions Read(string[] words)
    {
        var options = new ServerOptions();
        var at = 0;
        for (; at < words.Length; at++)
            options = words[at] switch
            {
                "--data" => options with { DataFolder = Path.GetFullPath(Next()) },
                "--port" => options with { Port = ReadPort(Next()) },
                "--listen" => options with { Address = ReadAddress(Next()) },
                "--for-game" => options with { IsForGame = true },
                "--cheat-word" => options with { CheatWord = Next() },
                "--manual" => options with { IsManual = true },
                var word => throw new FormatException($"{word} is unknown.\n{Help}"),
            };
        return options;

        string Next() => ++at < words.Length ? words[at] : throw new FormatException($"{words[^1]} needs a value.\n{Help}");
    }

    private static int ReadPort(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var port) && port is > 0 and < IPEndPoint.MaxPort
            ? port
            : throw new FormatException($"{text} is no port");

    private static IPAddress ReadAddress(string text) =>
        IPAddress.TryParse(text, out var address) ? address : throw new FormatException($"{text} is no address");
}
