using Newtonsoft.Json;

namespace Simulation.Rewards;

/// <summary>Adapts a reward to the player who gets it.</summary>
public abstract class RewardModifier
{
    public class Proxy
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public RewardModifier Object = null!;
    }
}
