/*
 * Defines one Scale overload for each kind of reward. The reward calls the overload for its own
 * type, so the pair of reward and modifier decides the result without type checks. Proxy wraps a
 * modifier so that its concrete class survives in JSON.
 */
using Newtonsoft.Json;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>Adapts a reward to the player who gets it.</summary>
public abstract class RewardModifier
{
    public abstract RewardModifier Copy();

    /// <summary>
    /// The amount comes in separately from the reward, so a modifier can work on a value that was
    /// already scaled.
    /// </summary>
    public abstract int Scale(CoinsReward reward, SandboxData sandbox, int value);
    public abstract int Scale(CoinsByNoteValueReward reward, SandboxData sandbox, int value);
    public abstract int Scale(EventTicketsReward reward, SandboxData sandbox, int value);
    public abstract int Scale(NotesReward reward, SandboxData sandbox, int value);
    public abstract int Scale(FuelReward reward, SandboxData sandbox, int value);
    public abstract int Scale(PlayerXpReward reward, SandboxData sandbox, int value);
    /// <summary>
    /// Things have no running value; the modifier reads what it needs from the reward.
    /// </summary>
    public abstract BoosterRewardData Scale(BoosterReward reward, SandboxData sandbox);
    public abstract VehicleRewardData Scale(VehicleReward reward, SandboxData sandbox);
    public abstract VehicleRewardData Scale(AnyVehicleReward reward, SandboxData sandbox);
    public abstract BoosterRewardData Scale(AnyBoosterReward reward, SandboxData sandbox);
    public abstract DecorationRewardData Scale(DecorationReward reward, SandboxData sandbox);

    /// <summary>The answer of a modifier that means nothing to a kind of reward.</summary>
    protected static T KeepValue<T>(Reward<T> reward, SandboxData sandbox, string what)
    {
        // True leaves the modifiers aside; otherwise GetValue would call this modifier again
        // without end.
        var value = reward.GetValue(true, sandbox);
        Logger.LogError($"{what} for {reward.GetType().Name} is not Implemented, return original value: {value} ");
        return value;
    }

    public class Proxy
    {
        /// <summary>
        /// The declared type is abstract, so the JSON must name the concrete class. Renaming or
        /// moving a modifier class breaks stored data.
        /// </summary>
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public RewardModifier Object = null!;

        public Proxy() { }
        public Proxy(RewardModifier modifier) => Object = modifier;

        public Proxy Copy() => new(Object.Copy());
    }
}
