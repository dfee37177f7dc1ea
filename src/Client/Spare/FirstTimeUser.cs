/*
 * Is met while the client's player, who must exist, is at level 1 or below.
 */
using Client.Tutorial.Modules.Triggers;
using Simulation.Players;

namespace Client.Spare;

public sealed class FirstTimeUser : Condition
{
    public override bool IsConditionMet() => PlayerData.Client!.LevelInfo.Level < 2;
}
