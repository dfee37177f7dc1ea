/*
 * Holds the two bounds of a level range, 0 and 10 by default.
 */
namespace Simulation.Contracts;

public class RequirePlayerLevelRange : ContractCondition
{
    public int RequiredLevelMin;
    public int RequiredLevelMax = 10;
}
