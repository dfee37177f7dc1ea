/*
 * Runs one piece of work chosen by the words of the command line, and turns its outcome into the
 * exit code. Read stores the settings in static fields and returns the work as a delegate, which
 * Main calls only when all words are read, so their order rarely matters. KeepDiary plays in a
 * Match without a Pilot; the script, the clicker and the monkey each drive a Pilot and call its
 * Finish before they report success. Code 0 means success, 1 words or input that can't be used,
 * and 2 a game or preview with something wrong.
 */
using System.Globalization;
using Desktop.Shell;
using Player.Clicking;
using Player.Piloting;
using Simulation.Localization;

namespace Player;

/// <summary>Plays the game, with the real client and server, and tells what it was like.</summary>
internal static class Program
{
    private const string Help =
        $"""
        Plays by itself and prints a diary. Ends with code 0 only if it was never stuck and nothing has gone wrong.

          --hours <number>     at the wheel; 2 unless a level is given
          --level <number>     ends when this level is reached
          --jobs               and only when all jobs up to that level are done
          --habit <name>       average (35 minutes a day) or keen (90); without one the player never leaves
          --seed <number>      another one, another game; the same one, the same game
          --company <level>    begins with a grown company
          --all                tells each thing that the player does

        Or plays through pointer and keys, and ends with code 0 only if nothing has gone wrong.

          --script <file>      does what its lines say; - reads them from the input
          --monkey <minutes>   does anything, and names the screens that it saw
          --sabotage           meanwhile the link is cut and the server killed, at random
          --clicks             runs a company to level 16 or to --level, uses all that opens on the way, and prints a diary
          --company <level>    with a grown company, not as a new player
          --no-tutorial        as a new player, but past the agreement and without the guided start
          --language <code>    --size 1280x720      --seed <number>

        {Script.Help}

          --check <name>       looks for flaws in the previews whose names begin so; "all" for all
        """;

    /// <summary>
    /// Null means not given, which KeepDiary must tell from a number, because the default depends
    /// on whether there is a level.
    /// </summary>
    private static double? _hours;
    /// <summary>
    /// Without one, KeepDiary plays with no goal, while RunClicker takes its usual one.
    /// </summary>
    private static int? _level;
    private static bool _finishesJobs;
    private static Habit? _habit;
    private static bool _tellsAll, _sabotages;
    /// <summary>
    /// Replaced by a changed copy for each option, so that what earlier words have set stays.
    /// </summary>
    private static PilotOptions _options = new();

    public static int Main(string[] words)
    {
        // The second pair of brackets runs the work inside the same try. A bad line in a script
        // therefore ends like a bad option, with the help and code 1. Exceptions of other types
        // are not caught.
        try { return Read(words)(); }
        catch (Exception e) when (e is FormatException or FileNotFoundException or OverflowException)
        {
            Console.Error.WriteLine($"{e.Message}\n\n{Help}");
            return 1;
        }
        catch (Exception e) when (e is PilotException or StuckException)
        {
            Console.WriteLine($"FAILED: {e.Message}");
            return 2;
        }
    }

    /// <returns>The work to be done.</returns>
    private static Func<int> Read(string[] words)
    {
        // Stands if no word picks other work. If several do, the last one wins.
        Func<int> work = KeepDiary;
        // Declared outside the loop because Next moves it too. For "--seed 7 --all" it goes from 0
        // to 1 within the case, and the loop then carries on at 2.
        var at = 0;
        for (; at < words.Length; at++)
            switch (words[at])
            {
                case "--help": work = ShowHelp; break;
                case "--hours": _hours = Next<double>(); break;
                case "--level": _level = Next<int>(); break;
                case "--jobs": _finishesJobs = true; break;
                case "--habit": _habit = Habit.Named(Next<string>()); break;
                case "--all": _tellsAll = true; break;
                case "--sabotage": _sabotages = true; break;
                case "--seed": _options = _options with { Seed = Next<int>() }; break;
                case "--company": _options = _options with { Company = Next<int>() }; break;
                case "--no-tutorial": _options = _options with { DisableTutorial = true }; break;
                case "--language": _options = _options with { Language = ReadLanguage(Next<string>()) }; break;
                case "--size": _options = _options with { Size = StartOptions.Read(["--size", Next<string>()]).Size!.Value }; break;
                case "--clicks": work = RunClicker; break;
                // The guard always holds. It is there to take the value now, while the words are
                // being read, and to keep it in a variable for the work that runs later.
                case "--script" when Next<string>() is var file: work = () => RunScript(file); break;
                case "--monkey" when Next<double>() is var minutes: work = () => RunMonkey(minutes); break;
                case "--check" when Next<string>() is var name: work = () => CheckPreviews(name); break;
                // The tuple is filled from left to right, so port, time and folder must follow in
                // this order.
                case "--guest" when (Next<int>(), Next<long>(), Next<string>()) is var (port, now, folder): work = () => BeGuest(port, new(now), folder); break;
                default: throw new FormatException($"{words[at]} is unknown.");
            }
        return work;

        // Takes the next word whatever it looks like: "--hours --all" fails because "--all" is no
        // number. A value is missing only when the words have run out, so the message names the
        // last one.
        T Next<T>() where T : IParsable<T> =>
            ++at < words.Length ? T.Parse(words[at], CultureInfo.InvariantCulture) : throw new FormatException($"{words[^1]} needs a value.");
    }

    /// <summary>
    /// An unknown code has an empty name. Checking here stops the program before any game starts.
    /// </summary>
    private static string ReadLanguage(string code) => Texts.GetName(code).Length > 0 ? code : throw new FormatException($"The game doesn't speak \"{code}\".");

    private static int ShowHelp()
    {
        Console.WriteLine(Help);
        return 0;
    }

    private static int KeepDiary()
    {
        using var match = new Match(_options.Seed, _options.Company);
        var diary = new Diary(Console.Out, _tellsAll);
        var manager = new Manager(diary, _habit);
        // With neither option it plays 7200 seconds without a goal. "--level 10" alone has no
        // limit of time, and "--hours 0.5 --level 10" gives 1800 seconds and level 10.
        var (seconds, level) = (3600 * (_hours ?? (_level is null ? 2 : double.PositiveInfinity)), _level ?? int.MaxValue);
        try
        {
            if (_finishesJobs) manager.PlayThrough(match, seconds, level);
            else manager.Play(match, seconds, level);
        }
        // A grown company has skipped the way to its level, so its pace says nothing.
        finally { if (Match.HasWorld) diary.End(_options.Company is null ? _habit : null); }
        var complaints = match.TakeComplaints();
        foreach (var complaint in complaints.Take(40)) Console.WriteLine("! " + complaint);
        // Counts every complaint, also those beyond the 40 printed, and the diary's own.
        return complaints.Count + diary.Complaints.Count == 0 ? 0 : 2;
    }

    private static int RunScript(string file)
    {
        // Opened before the pilot, so that a missing file is reported without starting server and
        // game.
        using var lines = file == "-" ? Console.In : File.OpenText(file);
        using var pilot = new Pilot(_options);
        var script = new Script(pilot, text => Console.WriteLine(text.TrimEnd()));
        // Each line is carried out before the next one is read, so somebody at the input can react
        // to what the last one printed.
        while (lines.ReadLine() is { } line)
        {
            Console.WriteLine($"> {line}");
            script.Run(line);
        }
        // Disposing checks nothing, so this call has to come before the good news.
        pilot.Finish();
        Console.WriteLine("No complaint.");
        return 0;
    }

    private static int RunClicker()
    {
        using var pilot = new Pilot(_options with { Seed = Seeds.Spread(_options.Seed) });
        var diary = new Diary(Console.Out, _tellsAll);
        var clicker = new Clicker(pilot, diary);
        try { clicker.Play(_level ?? Clicker.UsualGoal); }
        finally
        {
            // This also runs after a failure, when the game may be closed or have no world for the
            // diary to sum up.
            if (pilot.IsOpen && Match.HasWorld) diary.End();
            Console.WriteLine($"In {diary.Day} days it used: {clicker.Used}");
        }
        pilot.Finish();
        Console.WriteLine("No complaint.");
        return 0;
    }

    private static int RunMonkey(double minutes)
    {
        using var pilot = new Pilot(_options);
        var monkey = new Monkey(pilot, _options.Seed) { Saboteur = _sabotages ? new(pilot, _options.Seed) : null };
        try
        {
            monkey.Play(TimeSpan.FromMinutes(minutes));
            // Inside the try, so that a failure found only at the end prints the trail as well.
            pilot.Finish();
        }
        catch
        {
            Console.WriteLine($"It came to this:\n{string.Join('\n', pilot.Trail)}");
            // Goes on to Main for the exit code. The summary below is printed first, as the
            // finally block runs before Main's handler.
            throw;
        }
        finally
        {
            Console.WriteLine($"In {monkey.Deeds} deeds it saw:\n  {string.Join("\n  ", monkey.Screens)}");
            if (monkey.Saboteur is { } saboteur) Console.WriteLine($"The link was cut {saboteur.Cuts} times, the server killed {saboteur.Kills} times.");
        }
        if (Match.HasWorld) Console.WriteLine($"It ends at level {pilot.Owner.LevelInfo.Level}.");
        Console.WriteLine("No complaint.");
        return 0;
    }

    private static int CheckPreviews(string beginning)
    {
        var names = PreviewCheck.Names.Where(name => beginning == "all" || name.StartsWith(beginning, StringComparison.OrdinalIgnoreCase)).ToList();
        // Otherwise a mistyped name would check nothing and still end with code 0.
        if (names.Count == 0) throw new FormatException($"No preview of a screen begins with \"{beginning}\".");

        // Counts previews, not flaws. One with flaws doesn't stop the rest from being checked.
        var flawed = 0;
        foreach (var name in names)
        {
            var flaws = PreviewCheck.Run(name);
            Console.WriteLine(flaws.Count == 0 ? $"{name}: fine" : $"{name}:\n  {string.Join("\n  ", flaws)}");
            if (flaws.Count > 0) flawed++;
        }
        return flawed == 0 ? 0 : 2;
    }

    private static int BeGuest(int port, Timestamp now, string serverFolder)
    {
        // The given time replaces the start, while seed, company and the other options stay as the
        // words have set them.
        HostLine.Serve(_options with { Start = now }, port, serverFolder);
        return 0;
    }
}
