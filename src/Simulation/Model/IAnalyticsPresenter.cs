using Simulation.Configuration;
using Simulation.Places;

namespace Simulation.Model;

/// <summary>What the statistics of the player's program count.</summary>
public interface IAnalyticsPresenter
{
    void RequestInstantlyCompleted(SandboxDataChildFacility facility, TransportableRequest request, int notes) { }

    /// <summary>The server found a balance below zero.</summary>
    void CheaterStatusChanged(bool isCheater) { }

    void CoinsBought(string productID, string source, long coins, int notes) { }
    void OfferStarted(Parameters.OfferType offer, Parameters.OfferState state) { }

    /// <summary>The amounts are what the new level paid.</summary>
    void PlayerLevelReached(int level, int coins, int fuel, int notes) { }
}
