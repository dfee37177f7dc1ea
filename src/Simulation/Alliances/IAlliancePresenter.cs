using Simulation.Protocol.Payloads.Alliances;

namespace Simulation.Alliances;

/// <summary>News for single screens of the alliances. Those that several of them follow are in <see cref="AllianceEventHandling"/>.</summary>
public interface IAlliancePresenter
{
    /// <summary>The key of the alliances works from now on.</summary>
    void OfficeBuilt() { }

    /// <summary>The player has put it there himself, and the server has been told.</summary>
    void OfficePlaced() { }

    /// <summary>The player has asked for a seat in an alliance, and the server has said no.</summary>
    void TurnedAway() { }

    void LeaderboardReceived() { }

    /// <summary>The record is still that of the week which is paid. Whoever shows the personal reward also hands it out.</summary>
    void RewardsArrived(ProjectRewardsCollectionResultParam result) { }

    /// <summary>The tiers are paid, and the record is that of the running week.</summary>
    void RewardsGranted() { }
}
