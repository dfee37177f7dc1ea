using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>Follows the level that the player will probably have in some days.</summary>
public class DaysToLevelRewardModifer : LevelRewardModifier
{
    public int Days;

    /// <summary>The days count from the first of the month.</summary>
    public bool IsRelativeDays;

    public override RewardModifier Copy() => new DaysToLevelRewardModifer { Days = Days, IsRelativeDays = IsRelativeDays };

    public override int GetLevel(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        return GetLevel(player.LevelInfo.Level, Timekeeper.CurrentPhysicsStamp.ToDateTimeOffset(player).DateTime);
    }

    public int GetLevel(int level, DateTime today) => GetLevelInDays(level, IsRelativeDays ? Days - today.Day : Days);

    /// <summary>0 for days that are over.</summary>
    public int GetLevelInDays(int fromLevel, int days)
    {
        var levels = Parameters.Current.PlayerLevelInfos;
        var day = days + levels[fromLevel - 1].DaysToReachLevel;
        var reached = 0;
        for (var i = fromLevel - 1; i < levels.Count && day >= levels[i].DaysToReachLevel; i++) reached = i + 1;
        return reached;
    }

    public override DecorationRewardData Scale(DecorationReward reward, SandboxData sandbox) => KeepValue(reward, sandbox, "Multiplying");
}
