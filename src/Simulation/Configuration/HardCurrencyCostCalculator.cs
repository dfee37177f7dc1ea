namespace Simulation.Configuration;

/// <summary>Prices that are set in coins but paid in notes.</summary>
public static class HardCurrencyCostCalculator
{
    /// <summary>The notes for an amount of coins, rounded up.</summary>
    public static int SC2HCDirect(int coins)
    {
        var coinsPerNote = Parameters.Current.CurrencyConversionConstant;
        return coinsPerNote == 0 ? 0 : (coins + coinsPerNote - 1) / coinsPerNote;
    }
}
