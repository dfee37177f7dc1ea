namespace Player;

/// <summary>Dice with neighbouring seeds throw the same numbers, only a throw apart, and two games would soon be one.</summary>
internal static class Seeds
{
    private const int Distance = 1_000_003;

    /// <summary>Serves those who count their games from 1.</summary>
    public static int Spread(int number) => 1 + (number - 1) * Distance;

    public static int Next(int seed) => seed + Distance;
}
