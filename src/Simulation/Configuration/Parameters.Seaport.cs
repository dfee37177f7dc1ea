/*
 * Holds the settings for ships, the seaport and trade deals; ParametersCheck expects the cargo
 * named in ShipInfos and EntityContainerInfos to be keys of TransportableInfos, and the two
 * factors start at 1, which changes nothing in a multiplication.
 */
using Simulation.Players;

namespace Simulation.Configuration;

public partial class Parameters
{
    public Dictionary<string, ShipInfo> ShipInfos = [];
    public ShipSimulation ShipSimulationConfig = new();
    public float ShipSpeedScaleFactor = 1;
    public float ShipMultiUnlockDiscount;
    public SeaportInfo SeaportInfo = new();
    public SeaportConfig SeaportConfig = new();
    public SeaportVoyageLogConfig SeaportVoyageLogConfig = new();
    public Price RequestNewTradeDeal;
    public float TradeDealCargoRewardMultiplier = 1;
    public List<TradeCity> TradeCities = [];
    public List<EntityContainerInfo> EntityContainerInfos = [];
}
