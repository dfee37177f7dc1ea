using Simulation.Configuration;

namespace Simulation.Shopping;

/// <summary>Offers that run for the player for a while.</summary>
public partial class Offers
{
    public Parameters.OfferState Start(Parameters.OfferType offerType) => Parameters.OfferState.NotAvailable;
}
