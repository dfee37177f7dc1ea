namespace Simulation.Rewards;

public struct DecorationRewardData
{
    public string? Type;
}
