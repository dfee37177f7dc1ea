using Simulation.Players;

namespace Simulation.LiveEvents;

/// <summary>What the player sees of the weekly events. Each answer of the server ends the wait of the view that has asked.</summary>
public interface ILiveEventPresenter
{
    /// <summary>The one that the panel of events shows.</summary>
    EventData? DisplayedEvent => PlayerData.Client?.Events.GetEventToDisplay();

    /// <summary>Other cargo earns points now, which the signs over the map show.</summary>
    void Started(EventData data) { }

    /// <summary>No cargo earns points now, and a tier may wait.</summary>
    void Ended(EventData data) { }

    void PointsChanged(EventData data, int before) { }

    /// <param name="eventID">The ID of the event that was asked about.</param>
    /// <param name="entries">With their ranks and tiers.</param>
    void LeaderboardReceived(int eventID, List<EventLeaderboardEntry> entries) { }

    void TargetCollected(EventData data, int index, int tickets) { }
    void TierCollected(EventData data, int tier, int tickets) { }
    void TicketAdWatched(EventData data, int tickets) { }
    void TicketsPurchased(EventData data, int tickets) { }
    void ItemPurchased(EventData data, int index) { }
}
