namespace Simulation.Boosters;

/// <summary>What the player sees of boosters at the edge of the screen.</summary>
public interface IBoosterPresenter
{
    /// <summary>One came, went or got another end.</summary>
    void Changed() { }

    // The counters follow when what flies towards them has landed.
    void DriversArriving() { }
    void InfiniteFuelArriving() { }

    /// <summary>The player has paid for a boost of all roads: both pop-ups over the roads wait.</summary>
    void AllRoadsOrdered() { }

    /// <summary>The pop-ups wait no more; the one for all roads takes the place of the one for a single road.</summary>
    void AllRoadsGranted() { }

    /// <summary>The requests that the player is about to collect are worth twice as much now.</summary>
    void DoubleRewardsGranted() { }
}
