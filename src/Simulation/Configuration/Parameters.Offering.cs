namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Coins for notes, or fuel for coins, at a price that follows the player's level.</summary>
    public class Offering
    {
        /// <summary>By player level: the coins that a coin offering brings, or that a fuel offering costs.</summary>
        public List<int> CoinsLevels = [];

        /// <summary>The notes that a coin offering costs, or the fuel that a fuel offering brings.</summary>
        public int CurrencyAmount;

        public string ID = "";
        public int ShopOrder;

        public int GetCoinsForLevel(int level) => level > CoinsLevels.Count ? CoinsLevels[^1] : CoinsLevels[level - 1];

        public int GetCostForOneLevel(int level) => CurrencyAmount == 0 ? 0 : GetCoinsForLevel(level) / CurrencyAmount;
    }
}
