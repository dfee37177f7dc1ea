using System.Globalization;

namespace Player;

/// <summary>Plays the game by itself, with the real client and server, and tells what it was like.</summary>
internal static class Program
{
    private const string Help =
        """
        Plays by itself and prints a diary.

          --hours <number>   at the wheel, 2 unless said otherwise
          --level <number>   ends when this level is reached
          --seed <number>    another one, another game
          --all              tells each thing that the player does
        """;

    public static int Main(string[] words)
    {
        var (hours, level, seed, all) = (2.0, int.MaxValue, 1, false);
        try
        {
            for (var i = 0; i < words.Length; i++)
                switch (words[i])
                {
                    case "--hours": hours = double.Parse(words[++i], CultureInfo.InvariantCulture); break;
                    case "--level": level = int.Parse(words[++i], CultureInfo.InvariantCulture); break;
                    case "--seed": seed = int.Parse(words[++i], CultureInfo.InvariantCulture); break;
                    case "--all": all = true; break;
                    default: throw new FormatException($"{words[i]} is unknown.");
                }
        }
        catch (Exception e) when (e is FormatException or IndexOutOfRangeException or OverflowException)
        {
            Console.Error.WriteLine($"{e.Message}\n{Help}");
            return 1;
        }

        using var match = new Match(seed);
        var diary = new Diary(Console.Out, all);
        new Manager(diary).Play(match, hours * 3600, level);
        diary.End();
        var complaints = match.TakeComplaints();
        foreach (var complaint in complaints.Take(40)) Console.WriteLine("! " + complaint);
        return complaints.Count == 0 ? 0 : 2;
    }
}
