/*
 * Holds while the player's level is below 2; PlayerData.Client must exist by then.
 */
using Simulation.Players;

namespace Client.Tutorial.Modules.Triggers;

public sealed class FirstTimeUser : Condition
{
    public override bool IsConditionMet() => PlayerData.Client!.LevelInfo.Level < 2;
}
