using Newtonsoft.Json;

namespace Simulation.Rewards;

public static partial class RewardParameters
{
    /// <summary>Holds one reward of any kind.</summary>
    public class RewardContainer
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Reward Reward = null!;

        public RewardContainer() { }
        public RewardContainer(Reward reward) => Reward = reward;

        public class Progressive : RewardContainer
        {
            public int CumulativeVisitsRequired;
        }

        public class Shop : RewardContainer;
    }
}
