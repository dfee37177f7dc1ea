/*
 * Holds a trade deal in plain fields for saving; the city is kept by its type name, and
 * TradeDeal.Create looks it up again in the configuration.
 */
using Simulation.Places;
using Simulation.Rewards;

namespace Simulation.Harbour;

public sealed partial class TradeDeal
{
    public sealed class Serialized
    {
        public bool IsAccessible;
        public List<TransportableRequest.Serialized> Requests = [];
        public List<RewardParameters.RewardContainer> Rewards = [];
        public string TradeCityType = "";

        public Serialized() { }

        public Serialized(TradeDeal data)
        {
            IsAccessible = data.IsAccessible;
            // The list itself is handed over, not a copy, so changes to it show on both sides.
            Requests = data.Requests;
            Rewards = data.RewardContainers;
            TradeCityType = data.TradeCity?.Type ?? "";
        }
    }
}
