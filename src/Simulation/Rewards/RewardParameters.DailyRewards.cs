/*
 * Groups the settings of four daily reward schemes as plain data without logic. Three of them hold
 * chains that can be enabled one by one, and the shop has a single list. The container type in
 * each list decides which kind of entry CreateFrom makes for a player's track.
 */
namespace Simulation.Rewards;

/// <summary>The configuration of rewards. Days begin at the hour <c>IntervalStartTime</c> of the player's own time.</summary>
public static partial class RewardParameters
{
    public class AdDailyRewards
    {
        public List<Chain> Chains = [];
        public int IntervalStartTime;
        public QelTimespan Timespan;

        public class Chain
        {
            public bool Enabled;

            /// <summary>The rewards that each advertisement brings together.</summary>
            public List<List<RewardContainer>> RewardList = [];
        }
    }

    public class ConsecutiveDailyRewards
    {
        public List<Chain> Chains = [];
        public int GraceTime;
        public int IntervalStartTime;
        public int RecoveryPrice;
        public QelTimespan Timespan;

        public class Chain
        {
            public bool Enabled;
            /// <summary>
            /// One container for each step, whereas an advertisement chain holds a whole list for
            /// each step.
            /// </summary>
            public List<RewardContainer> Rewards = [];
        }
    }

    public class ProgressiveDailyRewards
    {
        public List<Chain> Chains = [];
        public int IntervalStartTime;
        public QelTimespan Timespan;

        public class Chain
        {
            public bool Enabled;
            /// <summary>
            /// These containers also carry the number of visits they require, which plain ones
            /// lack.
            /// </summary>
            public List<RewardContainer.Progressive> Rewards = [];
        }
    }

    public class ShopDailyRewards
    {
        public int IntervalStartTime;
        public List<RewardContainer.Shop> Rewards = [];
        public QelTimespan Timespan;
    }
}
