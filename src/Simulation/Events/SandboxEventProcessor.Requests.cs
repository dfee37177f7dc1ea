/*
 * Pays out the unclaimed requests of the given cities, then lets the client present the whole
 * batch.
 */
using Simulation.Places;

namespace Simulation.Events;

public sealed partial class SandboxEventProcessor
{
    /// <summary>Collects what is complete in the towns, all at once.</summary>
    public void CollectAllRequests(List<CityData> data)
    {
        List<TransportableRequest> collected = [];
        foreach (var city in data)
            // Each one that is collected makes way for an empty one.
            foreach (var request in city.Requests.ToArray())
            {
                if (!request.UnClaimed) continue;
                // The reward is read from the request before CollectRequest swaps it out of the
                // city.
                Reward(city, request);
                city.CollectRequest(request, true);
                collected.Add(request);
            }

        // Presenters run once after the loops, even for an empty batch.
        if (!IsClient) return;
        foreach (var request in collected) Presenters.Account.RequestCollected(request.Length);
        Presenters.Analytics.RequestsCollected(collected);
        Presenters.Cities.RequestsCollected(collected);
        Presenters.Routes.ListChanged();
    }

    /// <summary>
    /// One value feeds two totals: a request worth 200 adds 200 to both Score and Coins.
    /// </summary>
    private void Reward(CityData city, TransportableRequest request)
    {
        city.Experience += request.XPValueForCity();
        var coins = request.GetSCValue();
        Player.Score += coins;
        Player.Coins += coins;
        Player.Experience += request.XPValueForPlayer();
    }
}
