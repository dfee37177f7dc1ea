using Simulation.Players;

namespace Simulation.Configuration;

/// <summary>There is one seaport, so the levels' owner stays unset.</summary>
public class SeaportLevelInfo : Parameters.BaseAndLevelInfo<SeaportInfo, SeaportLevelInfo>
{
    public int TradeDealSlots;
    public int Docks;
    public int UnlockPlayerLevel;
    public int UnlockHardCurrencyCost;
    public int PlayerVoyageTokensMaximum;
    public Price CurrencyPrice;
    public PlayerToken TokenPrice;
}
