/*
 * Wraps a configured reward and turns it into an entry for a player's track. CreateFrom copies the
 * reward with its modifiers applied for that player, so the configuration stays unchanged and can
 * serve others. The nested classes override it to create their own kind of entry.
 */
using Newtonsoft.Json;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Rewards;

public static partial class RewardParameters
{
    /// <summary>Holds one reward of any kind.</summary>
    public class RewardContainer
    {
        /// <summary>
        /// Reward is abstract, so the JSON names the concrete class; renaming one breaks stored
        /// configuration.
        /// </summary>
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Reward Reward = null!;

        /// <summary>
        /// Leaves Reward null until it is set, and CreateFrom needs it.
        /// </summary>
        public RewardContainer() { }
        public RewardContainer(Reward reward) => Reward = reward;

        /// <summary>An entry for a player's track, with the reward as it is for this player now.</summary>
        public virtual DailyRewardContainer CreateFrom(SandboxData sandbox) => new() { Reward = Reward.Copy(sandbox) };

        /// <summary>The rewards of a voyage.</summary>
        public static List<RewardContainer> GetRandoms(int coinAmount, int tokenAmount) =>
        [
            new(new CoinsReward { Value = coinAmount }),
            new(new PlayerTokenReward { Value = new() { Amount = tokenAmount, TokenType = PlayerToken.TokenType.Voyage } }),
        ];

        public class Progressive : RewardContainer
        {
            public int CumulativeVisitsRequired;

            /// <summary>
            /// The threshold has to be carried over by hand, as Copy only covers the reward.
            /// </summary>
            public override DailyRewardContainer CreateFrom(SandboxData sandbox) =>
                new DailyRewardContainer.ProgressiveReward { CumulativeVisitsRequired = CumulativeVisitsRequired, Reward = Reward.Copy(sandbox) };
        }

        public class Shop : RewardContainer
        {
            public override DailyRewardContainer CreateFrom(SandboxData sandbox) => new DailyRewardContainer.ShopReward { Reward = Reward.Copy(sandbox) };
        }
    }
}
