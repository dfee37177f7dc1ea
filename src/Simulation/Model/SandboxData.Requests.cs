using Simulation.Configuration;
using Simulation.Places;

namespace Simulation.Model;

public sealed partial class SandboxData
{
    public bool NotEnoughSmallRequests => CountRequests(RequestLength.Small) < GetCurrentPoolSizes().Small;
    public bool NotEnoughMediumRequests => CountRequests(RequestLength.Medium) < GetCurrentPoolSizes().Medium;
    public bool NotEnoughLargeRequests => CountRequests(RequestLength.Large) < GetCurrentPoolSizes().Large;

    public bool HasSpawnedEnoughSmallRequests => CountCitiesToCollectFrom(RequestLength.Small) >= GetCurrentPoolSizes().Small;
    public bool HasSpawnedEnoughMediumRequests => CountCitiesToCollectFrom(RequestLength.Medium) >= GetCurrentPoolSizes().Medium;
    public bool HasSpawnedEnoughLargeRequests => CountCitiesToCollectFrom(RequestLength.Large) >= GetCurrentPoolSizes().Large;

    /// <summary>The requests of a length that the towns hold open, and those that wait to be given out.</summary>
    public int CountRequests(RequestLength requestSize)
    {
        var waiting = requestSize switch
        {
            RequestLength.Small => RequestPoolSmall,
            RequestLength.Medium => RequestPoolMedium,
            RequestLength.Large => RequestPoolLarge,
            _ => 0,
        };
        return waiting + CountOpenRequests(requestSize);
    }

    /// <summary>True when no town orders anything of this length until one of those orders is delivered.</summary>
    public bool HasAllRequests(RequestLength length) => CountOpenRequests(length) >= GetMostRequests(length);

    /// <summary>How many towns may order something of this length at the player's level.</summary>
    public int GetMostRequests(RequestLength length)
    {
        var sizes = GetCurrentPoolSizes();
        return length switch { RequestLength.Small => sizes.Small, RequestLength.Medium => sizes.Medium, _ => sizes.Large };
    }

    /// <summary>How many requests of each length the world should have at the player's level.</summary>
    public Parameters.RequestPoolSize GetCurrentPoolSizes()
    {
        var sizes = Parameters.Current.RequestSettingsValues.PoolSizesPerPlayerLevel;
        return sizes[Math.Min(Player?.LevelInfo.Level ?? 1, sizes.Count) - 1];
    }

    private int CountOpenRequests(RequestLength length)
    {
        var count = 0;
        foreach (var city in Cities)
            if (HasOpenRequest(city, length)) count++;
        return count;
    }

    private static bool HasOpenRequest(CityData city, RequestLength length)
    {
        foreach (var request in city.Requests)
        {
            var cargo = request.TransportableInfo;
            if (request.Length == length && cargo != HardCodedTransportable.NoTransportable && cargo != HardCodedTransportable.EmptyTransportable
                && !request.IsCompleted && !request.IsCollected) return true;
        }
        return false;
    }

    private int CountCitiesToCollectFrom(RequestLength length)
    {
        var count = 0;
        foreach (var city in Cities)
            if (city.Area is { Unlocked: true } && city.HasValidRequest(length)) count++;
        return count;
    }
}
