using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Vehicles;

namespace Simulation.Model;

/// <summary>What the statistics of the player's program count.</summary>
public partial interface IAnalyticsPresenter
{
    /// <summary>The player has built something, or bought a decoration and put it on the map.</summary>
    void BuildingCreated(SandboxDataChildEntity building, int cost) { }

    void BuildingMoved(SandboxDataChildEntity building, Price cost) { }
    void TradeDealAccepted() { }
    void VoyageAborted() { }

    /// <summary>The player is about to get the rewards of a voyage.</summary>
    void VoyageClaimed(ShipData ship, Voyage voyage) { }

    void RequestInstantlyCompleted(SandboxDataChildFacility facility, TransportableRequest request, int notes) { }

    /// <summary>The first vehicle is on its way for a request.</summary>
    void RequestRouteCreated(TransportableRequest request, SandboxDataChildFacility source) { }

    void VehicleRefueled(VehicleData vehicle) { }

    /// <param name="level">From 1.</param>
    void GarageUpgraded(int level, int notes) { }

    /// <summary>The server found a balance below zero.</summary>
    void CheaterStatusChanged(bool isCheater) { }

    void CoinsBought(string productID, string source, long coins, int notes) { }
    void OfferStarted(Parameters.OfferType offer, Parameters.OfferState state) { }

    /// <summary>The amounts are what the new level paid.</summary>
    void PlayerLevelReached(int level, int coins, int fuel, int notes) { }
}
