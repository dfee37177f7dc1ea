namespace Simulation.Configuration;

/// <summary>The levels of each type that a player unlocked ahead of time.</summary>
internal static class Unlocks
{
    public static int Get(Dictionary<string, int> levels, string type) => levels.GetValueOrDefault(type, -1);

    public static void Raise(Dictionary<string, int> levels, string type, int level)
    {
        if (!levels.TryGetValue(type, out var unlocked) || unlocked < level) levels[type] = level;
    }
}
