using System.Globalization;
using Engine.Application;

namespace Desktop.Shell;

/// <summary>The words that the player wrote behind the command.</summary>
public sealed class StartOptions
{
    public static string Help { get; } = $"""
        Usage: {App.Commands.Game} [options]

          --data DIR            settings and saves lie there; the system's usual place if not given
          --server HOST         play on another machine instead of this one
          --port NUMBER         where the server listens, if not at its usual place
          --link LINK           start by an invitation or another link of the game
          --cheat-word WORD     the server that the game starts lets whoever sends this word cheat
          --size 1280x720       size of the window or picture
          --fullscreen          fill the screen
          --offscreen           draw without any window
          --shot FILE           save a PNG picture, then quit
          --after SECONDS       how long to play before the picture is taken
          --preview NAME        open one scene or screen alone, with sample data
          --preview list        show their names
          --help                show this text
        """;

    public string DataFolder { get; private set; } = App.DataFolder;
    public string? Server { get; private set; }
    public int? Port { get; private set; }
    public string? Link { get; private set; }
    public string? CheatWord { get; private set; }
    public (int Width, int Height)? Size { get; private set; }
    public bool IsFullScreen { get; private set; }
    public bool IsOffscreen { get; private set; }
    public string? Shot { get; private set; }
    public double After { get; private set; } = 3;
    public string? Preview { get; private set; }
    public bool WantsHelp { get; private set; }

    /// <summary>Somebody sits before the screen and wants to play.</summary>
    public bool IsForPlaying => !IsOffscreen && Shot is null && Preview is null;

    /// <summary>Throws <see cref="FormatException"/> with a sentence for the player.</summary>
    public static StartOptions Read(ReadOnlySpan<string> words)
    {
        var options = new StartOptions();
        for (int i = 0; i < words.Length; i++)
        {
            switch (words[i])
            {
                case "--help" or "-h": options.WantsHelp = true; break;
                case "--fullscreen": options.IsFullScreen = true; break;
                case "--offscreen": options.IsOffscreen = true; break;
                case "--data": options.DataFolder = Path.GetFullPath(Value(words, ref i)); break;
                case "--server": options.Server = Value(words, ref i); break;
                case "--port": options.Port = PortNumber(Value(words, ref i)); break;
                case "--link": options.Link = Value(words, ref i); break;
                case "--cheat-word": options.CheatWord = Value(words, ref i); break;
                case "--shot": options.Shot = Value(words, ref i); break;
                case "--preview": options.Preview = Value(words, ref i); break;
                case "--after": options.After = Seconds(Value(words, ref i)); break;
                case "--size": options.Size = Pixels(Value(words, ref i)); break;
                default: throw new FormatException($"There is no option \"{words[i]}\"; {App.Commands.Game} --help lists them.");
            }
        }
        return options;
    }

    private static string Value(ReadOnlySpan<string> words, ref int at)
    {
        if (at + 1 == words.Length || words[at + 1].Length == 0 || words[at + 1].StartsWith("--", StringComparison.Ordinal))
            throw new FormatException($"Something is missing after {words[at]}.");
        return words[++at];
    }

    private static double Seconds(string text)
    {
        bool isNumber = double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double seconds);
        return isNumber && seconds is >= 0 and < 1e6 ? seconds : throw new FormatException($"\"{text}\" is no number of seconds.");
    }

    private static int PortNumber(string text)
    {
        // the worlds are at the next one
        bool isPort = int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int port) && port is > 0 and < 65535;
        return isPort ? port : throw new FormatException($"\"{text}\" is no port; they go from 1 to 65534.");
    }

    private static (int, int) Pixels(string text)
    {
        if (text.Split('x') is [var width, var height] && Side(width) is { } w && Side(height) is { } h) return (w, h);
        throw new FormatException($"\"{text}\" is no size; write it like 1280x720, from 64 to 8192 pixels.");

        static int? Side(string text) =>
            int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int side) && side is >= 64 and <= 8192 ? side : null;
    }
}
