/*
 * Sums what orders pay in three currencies and converts the sum between the single and the doubled
 * rate.
 */
using Simulation.Places;

namespace Client.Sequences.Returning;

/// <summary>The pay for one order, or for several.</summary>
public readonly record struct RequestPay(int PlayerXp, int Coins, int CityXp)
{
    public static RequestPay Of(params IReadOnlyCollection<TransportableRequest> requests) => new(
        requests.Sum(request => request.XPValueForPlayer()),
        requests.Sum(request => request.GetSCValue()),
        requests.Sum(request => request.XPValueForCity()));

    /// <summary>
    /// Integer division drops a remainder: 7 coins become 3. No orders sum to zero.
    /// </summary>
    public RequestPay Halved => new(PlayerXp / 2, Coins / 2, CityXp / 2);
    public RequestPay Doubled => new(PlayerXp * 2, Coins * 2, CityXp * 2);
}
