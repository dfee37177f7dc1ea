namespace Simulation.Configuration;

/// <summary>How trade deals are made. Probabilities are percent.</summary>
public class SeaportConfig
{
    public int TransportableProbability;
    public int CityAccessibilityProbability;
    public int CityAccessibilityMaxCount;
    public int RequestNewTradeDealCost;
    public QelTimespan TradeDealDelayGeneration;
}
