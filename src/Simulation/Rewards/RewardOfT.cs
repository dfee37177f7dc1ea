using Simulation.Model;

namespace Simulation.Rewards;

public abstract class Reward<T> : Reward
{
    /// <summary>Adapt the value to the player, each one the result of the one before.</summary>
    public List<RewardModifier.Proxy> Scalers = [];

    public T Value = default!;

    [Newtonsoft.Json.JsonIgnore] public virtual bool IsMultiScalable => true;

    /// <summary>The amount or thing that the player gets.</summary>
    /// <param name="forceBaseValue">Leave the modifiers aside.</param>
    /// <param name="sandbox">The player's world.</param>
    public abstract T GetValue(bool forceBaseValue, SandboxData sandbox);

    /// <summary>Whether a limit would cut the reward, and what would be left of it.</summary>
    public virtual bool IsLimited(out T endValue)
    {
        endValue = Value;
        return false;
    }
}
