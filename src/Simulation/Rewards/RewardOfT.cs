namespace Simulation.Rewards;

public abstract class Reward<T> : Reward
{
    /// <summary>Adapt the value to the player, each one the result of the one before.</summary>
    public List<RewardModifier.Proxy> Scalers = [];

    public T Value = default!;
}
