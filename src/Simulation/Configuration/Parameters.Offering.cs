namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Coins for notes, or fuel for coins, at a price that follows the player's level.</summary>
    public class Offering
    {
        /// <summary>The coins that a coin offering brings, or that a fuel offering costs, by player level.</summary>
        public List<int> CoinsLevels = [];

        /// <summary>The notes that a coin offering costs, or the fuel that a fuel offering brings.</summary>
        public int CurrencyAmount;

        public string ID = "";
        public int ShopOrder;

        public int GetCoinsForLevel(int level) => level > CoinsLevels.Count ? CoinsLevels[^1] : CoinsLevels[level - 1];

        public int GetCostForOneLevel(int level) => CurrencyAmount == 0 ? 0 : GetCoinsForLevel(level) / CurrencyAmount;

        /// <summary>The worth of notes in coins at this offering's rate, in two digits.</summary>
        public int ConvertNotesToCoins(int notes, int level) =>
            Convert.ToInt32(MathHelpers.RoundToSignificantDigits(GetCoinsForLevel(level) / (float)CurrencyAmount * notes, 2));

        /// <summary>The notes that buy an amount of coins at this offering's rate, in two digits.</summary>
        public int ConvertCoinsToNotes(long coins, int level) =>
            Convert.ToInt32(MathHelpers.RoundToSignificantDigits(Math.Ceiling(coins / (GetCoinsForLevel(level) / (float)CurrencyAmount)), 2));
    }
}
