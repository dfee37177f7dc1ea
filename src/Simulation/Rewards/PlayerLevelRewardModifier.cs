/*
 * Scales rewards by the player's current level, shifted by a fixed offset.
 */
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>Follows the player's level.</summary>
public class PlayerLevelRewardModifier : LevelRewardModifier
{
    public int LevelOffset;

    public override RewardModifier Copy() => new PlayerLevelRewardModifier { LevelOffset = LevelOffset };

    public override int GetLevel(SandboxData sandbox) => GetLevel(sandbox.Player!.LevelInfo.Level);
    /// <summary>
    /// With an offset of 2, level 10 counts as 12; a negative offset makes the reward follow a
    /// lower level.
    /// </summary>
    public int GetLevel(int level) => level + LevelOffset;

    public override DecorationRewardData Scale(DecorationReward reward, SandboxData sandbox) => KeepValue(reward, sandbox, "Scaling");
}
