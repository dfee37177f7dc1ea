/*
 * Amounts of notes, coins and fuel for an achievement, zero until set.
 */
namespace Simulation.Configuration;

public class QelAchievementReward
{
    public static readonly QelAchievementReward NoReward = new();

    public int Notes { get; set; }
    public int Coins { get; set; }
    public int Fuel { get; set; }
}
