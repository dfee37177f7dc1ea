namespace Player;

/// <summary>How long somebody plays each day, and the pace that the world is meant to have for him.</summary>
/// <param name="Name">On the command line.</param>
/// <param name="Session">At the wheel, once a day.</param>
/// <param name="Milestones">The minutes at the wheel after which a level should be reached, by level.</param>
public sealed record Habit(string Name, TimeSpan Session, IReadOnlyDictionary<int, double> Milestones)
{
    public static readonly Habit Average = new("average", TimeSpan.FromMinutes(35),
        new Dictionary<int, double> { [2] = 2.5, [5] = 12, [10] = 70, [20] = 5.6 * 60, [30] = 14.5 * 60, [40] = 26 * 60, [60] = 61 * 60 });

    public static readonly Habit Keen = new("keen", TimeSpan.FromMinutes(90),
        new Dictionary<int, double> { [2] = 2, [5] = 11, [10] = 65, [20] = 5.4 * 60, [30] = 13.6 * 60, [40] = 28 * 60, [60] = 60 * 60 });

    public static Habit Named(string name) =>
        Array.Find([Average, Keen], habit => habit.Name == name) ?? throw new FormatException($"Nobody has the habit \"{name}\".");
}
