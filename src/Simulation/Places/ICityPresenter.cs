namespace Simulation.Places;

/// <summary>What the player sees of towns.</summary>
public interface ICityPresenter
{
    void LevelChanged(CityData city) { }

    /// <summary>Its houses are laid out again, around the roads that lead there now.</summary>
    void RoadsChanged(CityData city) { }

    /// <summary>The player collected a request. Whoever shows what it pays answers true, and grants it when it has been seen.</summary>
    bool ShowReward(CityData city, TransportableRequest request) => false;

    /// <summary>The player collected all that was complete, from the summary that greets somebody who comes back.</summary>
    void RequestsCollected(List<TransportableRequest> requests) { }
}
