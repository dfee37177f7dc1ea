/*
 * Starts, ends and queries the player's offers by type, leaving the reckoning of time to
 * OfferData. A type without a record reads as inactive with no time remaining.
 */
using Simulation.Configuration;

namespace Simulation.Shopping;

/// <summary>One record for each kind of offer that was ever started for the player.</summary>
public sealed class Offers : List<OfferData>
{
    public OfferData? Get(Parameters.OfferType offerType) => Find(offer => offer.OfferType == offerType);
    public bool IsActive(Parameters.OfferType offerType) => Get(offerType)?.IsActive() == true;
    public QelTimespan Remaining(Parameters.OfferType offerType) => Get(offerType)?.Remaining() ?? QelTimespan.Zero;

    public Parameters.OfferState Start(Parameters.OfferType offerType)
    {
        var offer = Get(offerType);
        if (offer is null) Add(offer = new(offerType));
        // Refused while the full time since the last start still runs, even after an early end, or
        // while the offer isn't enabled. A record added above stays in the list all the same.
        if (!offer.CanActivate()) return Parameters.OfferState.NotAvailable;

        offer.Start();
        return Parameters.OfferState.Started;
    }

    public Parameters.OfferState End(Parameters.OfferType offerType)
    {
        if (Get(offerType) is not { } offer || !offer.IsActive()) return Parameters.OfferState.Undefined;

        offer.End();
        return Parameters.OfferState.Ended;
    }
}
