using Newtonsoft.Json;

namespace Simulation.Rewards;

public class DailyRewardContainer : StatefulContainer
{
    [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Reward Reward = null!;

    public class ProgressiveReward : DailyRewardContainer
    {
        public int CumulativeVisitsRequired;
    }

    public class ShopReward : DailyRewardContainer;
}
