using Simulation.Localization;
using Simulation.Shopping;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>The card in the shop from which the developers' gift is taken.</summary>
    public class DeveloperGiftCardData(CardType cardType, int amount)
    {
        /// <summary>The card's name in the list of products.</summary>
        public const string OrderValue = "developer_gift";

        public CardType CardType { get; } = cardType;
        public int Amount { get; } = amount;

        public string GetTitle() => LocalizedTerms.General.INVENTORY_DEVELOPER_GIFT_NAME;
    }
}
