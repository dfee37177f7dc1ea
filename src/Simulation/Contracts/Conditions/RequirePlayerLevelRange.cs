/*
 * Passes while PlayedLevel lies between two bounds, both included: the defaults accept 0 and 10
 * but refuse 11.
 */
using Simulation.Players;

namespace Simulation.Contracts.Conditions;

public class RequirePlayerLevelRange : ContractCondition
{
    public int RequiredLevelMin;
    public int RequiredLevelMax = 10;

    public override bool Check(PlayerData player) => RequiredLevelMin <= player.PlayedLevel && player.PlayedLevel <= RequiredLevelMax;
}
