namespace Simulation.Contracts.Conditions;

public class RequirePlayerLevelRange : ContractCondition
{
    public int RequiredLevelMin;
    public int RequiredLevelMax = 10;
}
