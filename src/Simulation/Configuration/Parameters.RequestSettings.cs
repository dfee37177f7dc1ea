namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>How large the cities' requests are, how often they come and what they pay. Intervals and target times are seconds.</summary>
    public class RequestSettings
    {
        public float AvailableTrucksForARequestMultiplier;
        public int CitycountAllowPassengerTutorial;
        public int EventRequestProbability;
        public float LargeRequestCountVariation;
        public int LargeRequestSpawnInterval;
        public float LargeRewardCoinsEfficiency;
        public float LargeRewardXpEfficiency;
        public int LargeTargetTime;
        public float MediumRequestCountVariation;
        public int MediumRequestSpawnInterval;
        public float MediumRewardCoinsEfficiency;
        public float MediumRewardXpEfficiency;
        public int MediumTargetTime;
        public int MinCityLevelForPassengers;
        public int MinimumLargeRequestCount;
        public int MinimumMediumRequestCount;
        public int MinimumSmallRequestCount;

        /// <summary>Sizes by player level; levels past the end use the last element.</summary>
        public List<RequestPoolSize> PoolSizesPerPlayerLevel = [];

        public float RequestCountAdjuster;
        public float SmallRequestCountVariation;
        public int SmallRequestSpawnInterval;
        public float SmallRewardCoinsEfficiency;
        public float SmallRewardXpEfficiency;
        public int SmallTargetTime;
        public float VariationValue;
    }

    public class RequestPoolSize
    {
        public int Large;
        public int Medium;
        public int Small;
    }
}
