/*
 * Holds the state of a voyage in plain fields, so that it can go on after loading with the
 * distance, loading time and fuel it had reached. Voyage.Create reads them back. The ship isn't
 * among them, since the voyage is saved as part of its ship.
 */
using Simulation.Rewards;

namespace Simulation.Harbour;

public sealed partial class Voyage
{
    public sealed class Serialized
    {
        public float CompleteDistance;
        public float CompleteLoadTime;
        public float ElapsedLoadTime;
        public int FuelRequirement;
        public int FuelUsed;
        public bool IsStarted;

        /// <summary>Always none: the log travels with the ship.</summary>
        public VoyageLog.Serialized? Log;

        public List<RewardParameters.RewardContainer> Rewards = [];
        public bool RewardsClaimed;
        public string TradeCityType = "";
        public float TraversedDistance;

        public Serialized() { }

        public Serialized(Voyage data)
        {
            CompleteDistance = data.CompleteDistance;
            CompleteLoadTime = data.CompleteLoadTime;
            ElapsedLoadTime = data.ElapsedLoadTime;
            FuelRequirement = data.FuelRequirement;
            FuelUsed = data.FuelUsed;
            IsStarted = data.IsStarted;
            // The same list as in the voyage, not a copy.
            Rewards = data.RewardContainers;
            RewardsClaimed = data.RewardsClaimed;
            // Only the type name is kept. If the configuration no longer has that city, the loaded
            // voyage has none, and the ship gives it up.
            TradeCityType = data.TradeCity?.Type ?? "";
            TraversedDistance = data.TraversedDistance;
        }
    }
}
