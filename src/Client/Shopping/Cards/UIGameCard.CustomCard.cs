using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    /// <summary>The offerwall's place in a tab. Its element draws itself.</summary>
    public sealed class CustomCard : GameCardData
    {
        public CustomCard(CardType type) => (ProductID, Type, CanPurchase) = (Parameters.CollectionItemOfferwall, type, static () => true);
    }
}
