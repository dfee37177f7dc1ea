/*
 * Collects what the client's player holds for one BoosterType and answers from that snapshot. The
 * Refresh methods fill the lists and the alliance booster; the Combine methods then pick the
 * longest-lasting entry of each list, so they must run after their Refresh. Whether a boost is
 * active and the total value come from the lists and need no Combine. A list doesn't notice that
 * something has run out until the next Refresh, whereas infinite fuel is looked up at each call.
 */
using Simulation.Alliances.Boosts;
using Simulation.Players;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Boosters;

/// <summary>Gathers the boosters and subscriptions of the player at this end that one sign stands for.</summary>
public sealed class BoostDataHandler(BoosterType type) : IBoostDataProvider
{
    private List<Booster> _boosters = [];
    private List<SubBooster> _subBoosters = [];
    private List<IAPSubscriptionData> _subscriptions = [];

    public Booster? LatestBooster { get; private set; }
    public SubBooster? LatestSubBooster { get; private set; }
    public IAPSubscriptionData? LatestSubscription { get; private set; }
    public IAllianceBooster? AllianceBooster { get; private set; }

    /// <summary>The kind of benefit that subscriptions bring for this sign; none if no subscription does.</summary>
    public string? IAPType => type switch
    {
        BoosterType.ExtraDrivers => "Drivers",
        BoosterType.InfiniteRequestGeneration => "UnlimitedRequests",
        BoosterType.InfinityFuel => "InfiniteFuel",
        _ => null,
    };

    /// <summary>
    /// False as well while there is no client player.
    /// </summary>
    private static bool HasInfiniteFuel => PlayerData.Client is { HasInfiniteFuel: true };

    public void RefreshRelatedBoosterData() => (_boosters, _subBoosters) = (GetAllRelatedBoosters(), GetAllRelatedSubBoosters());
    public void RefreshRelatedSubscriptionData() => _subscriptions = GetAllRelatedSubscriptions();
    /// <summary>
    /// Meant for the alliance signs: once the player has alliance boosters, any other sign throws.
    /// Without them it gives null before the sign is looked at.
    /// </summary>
    public void RefreshAllianceBoosterData() => AllianceBooster = GetAllianceBooster();

    /// <summary>
    /// MaxBy gives null for an empty list, so a Combine after the last booster has gone also clears
    /// the old value.
    /// </summary>
    public void CombineRelatedBoosterData()
    {
        LatestBooster = _boosters.MaxBy(booster => booster.EndStamp);
        LatestSubBooster = _subBoosters.MaxBy(booster => booster.EndStamp);
    }

    public void CombineRelatedSubscriptionData() => LatestSubscription = _subscriptions.MaxBy(subscription => subscription.ValidUntil);

    /// <summary>
    /// A booster that still waits for its turn counts too, because the list holds it from the
    /// moment it joins.
    /// </summary>
    public bool IsStandardBoostActive() =>
        (type == BoosterType.InfinityFuel && HasInfiniteFuel) || _boosters.Count > 0 || _subscriptions.Count > 0 || _subBoosters.Count > 0;

    /// <summary>Cheaper fuel is worth nothing while it is free.</summary>
    public bool IsAllianceBoostActive() => AllianceBooster is { IsActive: true } && !(type == BoosterType.AllianceFuelDiscount && HasInfiniteFuel);

    /// <summary>
    /// A plain sum is right for drivers, since their boosters run side by side: a subscription with
    /// 2, a booster with 3 and a renewing one with 1 make 6. Where IAPType is null the subscription
    /// list is empty, so GetAmountOf is not asked about a null benefit.
    /// </summary>
    public int GetTotalValue() =>
        _subscriptions.Sum(subscription => subscription.GetAmountOf(IAPType) ?? 0)
        + _boosters.OfType<Booster.Drivers>().Sum(booster => booster.Amount)
        + _subBoosters.OfType<SubBooster.SubDrivers>().Sum(booster => booster.Amount);

    /// <summary>
    /// Alliance signs end up as Undefined, which no kind of booster here answers to, so their
    /// booster lists stay empty.
    /// </summary>
    public CustomType GetCustomTypeFromBoosterType() => type switch
    {
        BoosterType.ExtraDrivers => CustomType.ExtraDrivers,
        BoosterType.InfiniteRequestGeneration => CustomType.InfiniteRequestGeneration,
        BoosterType.RequestRewards => CustomType.IncreasedRequestRewards,
        BoosterType.Notes => CustomType.BoostNotes,
        BoosterType.Roads => CustomType.BoostAllRoads,
        BoosterType.InfinityFuel => CustomType.InfinityFuel,
        _ => CustomType.Undefined,
    };

    public AllianceBoosterType GetAllianceBoosterTypeFromBoosterType() => type switch
    {
        BoosterType.AllianceCityRequestGeneration => AllianceBoosterType.CityRequestGeneration,
        BoosterType.AllianceCityRequestRewards => AllianceBoosterType.CityRequestRewards,
        BoosterType.AllianceExtraDrivers => AllianceBoosterType.ExtraDrivers,
        BoosterType.AllianceFuelDiscount => AllianceBoosterType.FuelDiscount,
        BoosterType.AllianceRoads => AllianceBoosterType.Road,
        _ => throw new NotSupportedException($"no alliance has {type}"),
    };

    /// <summary>Also those that still wait for their turn.</summary>
    private List<Booster> GetAllRelatedBoosters()
    {
        // OfType also drops proxies whose booster is null. The result is a new list, so later
        // changes to the player's own list don't reach it.
        if (PlayerData.Client is { } player) return [.. player.Boosters.Select(proxy => proxy.Booster).OfType<Booster>().Where(IsRelated)];
        Logger.LogWarning("PlayerData.Client.Boosters is null.");
        return [];
    }

    /// <summary>Not those that are over and only wait for the server's word.</summary>
    private List<SubBooster> GetAllRelatedSubBoosters()
    {
        // The client keeps a renewing booster in its list past its end, hence the check of the
        // time here and not for plain boosters.
        var boosters = (PlayerData.Client?.SubBoosters ?? []).Select(proxy => proxy.Booster).OfType<SubBooster>();
        return [.. boosters.Where(booster => IsRelated(booster) && booster.EndStamp > Timestamp.Now)];
    }

    /// <summary>Also those that bring it among other things.</summary>
    private List<IAPSubscriptionData> GetAllRelatedSubscriptions() => IAPType is { } benefit && PlayerData.Client is { } player
        ? player.Subscriptions.FindAll(held => held.GetAmountOf(benefit) is not null && held.ValidUntil > Timestamp.Now)
        : [];

    private IAllianceBooster? GetAllianceBooster()
    {
        if (PlayerData.Client?.Alliance?.Boosters is not { } boosters) return null;
        // Signs without an alliance booster have already thrown inside the call, so the last arm
        // is reached for roads alone.
        return GetAllianceBoosterTypeFromBoosterType() switch
        {
            AllianceBoosterType.CityRequestGeneration => boosters.CityRequestGeneration,
            AllianceBoosterType.CityRequestRewards => boosters.CityRequestRewards,
            AllianceBoosterType.ExtraDrivers => boosters.ExtraDrivers,
            AllianceBoosterType.FuelDiscount => boosters.FuelDiscount,
            _ => boosters.Road,
        };
    }

    private bool IsRelated(Booster booster) => booster.IsOfType(GetCustomTypeFromBoosterType());
}
