using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Goals;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Places;

namespace Server.Worlds;

/// <summary>Decides which town asks for what, and for how much of it: mostly for what is made nearby, and for a few minutes of the company's work.</summary>
public sealed class RequestMaker(SandboxData sandbox)
{
    /// <summary>Goods from so far away are asked for half as often.</summary>
    private const float UsualDistance = 180;

    /// <summary>The part of all requests in which somebody wants to travel.</summary>
    private const float ShareOfPassengers = 0.25f;

    /// <summary>The part of the requests that ask for what a job or a contract lacks, if they can.</summary>
    private const float ShareOfNeeded = 0.5f;

    /// <summary>Towns that may want the same because it earns points.</summary>
    private const int MostAlike = 2;

    /// <summary>Loads that a lorry carries in the time that a request is meant to take, by the second.</summary>
    private const float SecondsOfAHaul = 40;

    private static readonly RequestLength[] Lengths = [RequestLength.Small, RequestLength.Medium, RequestLength.Large];

    private static Parameters.RequestSettings Settings => Parameters.Current.RequestSettingsValues;

    /// <summary>A company that is too small for the events meets the week's goods all the same. The pace of the first levels counts on that.</summary>
    private EventLeagueInfo? FavouredLeague => sandbox.Player!.Events is { Live: null } events && events.GetLeague() < 1
        ? Parameters.Current.EventParameters.EventWithId(EventWeek.At(Timekeeper.CurrentPhysicsStamp).EventID)?.Leagues[0]
        : sandbox.Player.Events.Live?.LeagueInfo;

    /// <summary>Once a second: each length may give out one of those that have come together.</summary>
    public void GiveOut()
    {
        if (sandbox.StopRequestGeneration) return;
        foreach (var length in Lengths)
            if (GetPool(length) > 0 && TryGiveOut(length)) ChangePool(length, -1);
    }

    /// <summary>Another request for a slot. When the town can't think of any, the slot stays empty.</summary>
    public void Renew(CityData city, RequestLength length)
    {
        if (!TryAsk(city, length, isForJobs: false)) Create(city, HardCodedTransportable.NoTransportable, length, 0);
    }

    /// <summary>About as much as a town asks for at length, of something that the player can make. None if he can make nothing.</summary>
    public (string Cargo, int Count)? DrawForOffice()
    {
        var choice = Parameters.Current.TransportableInfos.Values
            .Where(cargo => cargo.Type is not (HardCodedTransportableType.Fuel or HardCodedTransportableType.Commoner) && CanBeMade(cargo, []))
            .ToList();
        if (choice.Count == 0) return null;

        var drawn = choice[Dice.Shared.Range(0, choice.Count)];
        return (drawn.Type, GetAmount(drawn, RequestLength.Large));
    }

    private bool TryGiveOut(RequestLength length)
    {
        var cities = sandbox.Cities.FindAll(city => city.Area is { Unlocked: true }
            && city.Requests.Exists(request => request.Length == length && request.IsNone));
        while (cities.Count > 0)
        {
            var city = cities.GetRandomElement();
            if (TryAsk(city, length, isForJobs: true)) return true;
            cities.Remove(city);
        }
        return false;
    }

    /// <param name="city">The town.</param>
    /// <param name="length">The slot.</param>
    /// <param name="isForJobs">What a job wants delivered comes first while nobody asks for it: the player looks for it at once.</param>
    private bool TryAsk(CityData city, RequestLength length, bool isForJobs)
    {
        var (choice, weights) = ListWishes(city);
        if (!isForJobs || !TryNarrow(choice, weights, cargo => IsForJob(cargo) && IsUnasked(cargo))) Steer(city, choice, weights);
        if (Dice.Shared.Weighted(weights) is not (>= 0 and var index)) return false;
        Create(city, choice[index], length, GetAmount(choice[index], length));
        return true;
    }

    /// <summary>Now and then a town asks for what earns points; more often for what the player's work needs and nobody asks for.</summary>
    private void Steer(CityData city, List<Parameters.TransportableInfo> choice, List<float> weights)
    {
        if (FavouredLeague is { } league && Dice.Shared.Range(0, 100) < Settings.EventRequestProbability)
            TryNarrow(choice, weights, cargo => league.IsObjective(city, cargo) && CountAsking(cargo) < MostAlike);
        else if (Dice.Shared.Value < ShareOfNeeded) TryNarrow(choice, weights, cargo => IsNeeded(cargo) && IsUnasked(cargo));
    }

    /// <returns>False if nothing would be left; then all stay.</returns>
    private static bool TryNarrow(List<Parameters.TransportableInfo> choice, List<float> weights, Predicate<Parameters.TransportableInfo> isKept)
    {
        var kept = choice.FindAll(isKept);
        if (kept.Count == 0) return false;

        for (var i = 0; i < choice.Count; i++)
            if (!kept.Contains(choice[i])) weights[i] = 0;
        return true;
    }

    private int CountAsking(Parameters.TransportableInfo cargo) => sandbox.Cities.Count(city => city.HasRequestOf(cargo));
    private bool IsUnasked(Parameters.TransportableInfo cargo) => CountAsking(cargo) == 0;

    private bool IsForJob(Parameters.TransportableInfo cargo) => sandbox.Player!.GoalManager.ListOpenTasks()
        .OfType<GoalSystem.IResourceTask>().Any(task => task.Resource == TargetsHelper.Get(Matcher.Resource, cargo.Type));

    /// <summary>A job or a running contract names it. Among fifty goods, luck alone would let them wait for hours.</summary>
    private bool IsNeeded(Parameters.TransportableInfo cargo) => IsForJob(cargo)
        || sandbox.ContractSlots.Exists(slot =>
            slot.IgContract is { IsAccepted: true, Contract.ActionData: TransportData transport } contract
            && !contract.IsFinished() && transport.TypeStrings.Contains(cargo.Type));

    private void Create(CityData city, Parameters.TransportableInfo cargo, RequestLength length, int count)
    {
        city.CreateRequest(cargo, length, count);
        sandbox.SendEvent.CityRequestCreation(city, cargo, length, count);
    }

    private (List<Parameters.TransportableInfo> Choice, List<float> Weights) ListWishes(CityData city)
    {
        List<Parameters.TransportableInfo> choice = [];
        List<float> weights = [];
        foreach (var cargo in Parameters.Current.TransportableInfos.Values)
        {
            if (cargo.Type is HardCodedTransportableType.Fuel or HardCodedTransportableType.Commoner || city.HasRequestOf(cargo)) continue;
            var weight = city.Area!.GetParameters()?.RequestTierWeights.Find(entry => entry.Tier == cargo.MyTier)?.Weight ?? 0;
            if (weight == 0 || !CanBeMade(cargo, [])) continue;

            var distance = GetMakers(cargo).Min(maker => (maker.Position - city.Position).Length) / UsualDistance;
            choice.Add(cargo);
            // where all towns want the same, one order is like the other
            weights.Add(weight / (1 + distance * distance) / (1 + CountAsking(cargo)));
        }
        if (CanAskForPassengers(city))
        {
            choice.Add(Parameters.Current.TransportableInfos[HardCodedTransportableType.Commoner]);
            weights.Add(weights.Sum() * ShareOfPassengers);
        }
        return (choice, weights);
    }

    private bool CanAskForPassengers(CityData city) =>
        city.Level >= Settings.MinCityLevelForPassengers
        && sandbox.PassengerRequestCounter < sandbox.Player!.LevelInfo.passengerRequestCount
        && sandbox.BusStops.Exists(stop => stop.Area is { Unlocked: true })
        && !city.Requests.Exists(request => request.TransportableInfo.Type == HardCodedTransportableType.Commoner);

    /// <summary>From what is open and finished, and so is everything that goes into it.</summary>
    private bool CanBeMade(Parameters.TransportableInfo cargo, HashSet<Parameters.TransportableInfo> recipe) =>
        recipe.Add(cargo) && GetMakers(cargo).Any() && cargo.Requirements.Keys.All(ingredient => CanBeMade(ingredient, [.. recipe]));

    private IEnumerable<FacilityData> GetMakers(Parameters.TransportableInfo cargo) =>
        sandbox.FacilityList.Where(facility => facility.Area is { Unlocked: true }
            && facility.UpgradeStatus is not { Upgrading: true, IsPlacement: true }
            && facility.Exports.Contains(cargo));

    private int GetAmount(Parameters.TransportableInfo cargo, RequestLength length)
    {
        var (time, variation, least) = length switch
        {
            RequestLength.Small => (Settings.SmallTargetTime, Settings.SmallRequestCountVariation, Settings.MinimumSmallRequestCount),
            RequestLength.Medium => (Settings.MediumTargetTime, Settings.MediumRequestCountVariation, Settings.MinimumMediumRequestCount),
            _ => (Settings.LargeTargetTime, Settings.LargeRequestCountVariation, Settings.MinimumLargeRequestCount),
        };
        var lorries = MathF.Max(1, sandbox.Player!.DriverCount * Settings.AvailableTrucksForARequestMultiplier);
        var count = time / SecondsOfAHaul * lorries * GetTruckload() / cargo.CountHauls()
            * Settings.RequestCountAdjuster * (1 + Dice.Shared.Range(-variation, variation));
        count = MathF.Max(least, count);
        var step = count < 12 ? 1 : count < 100 ? 5 : 10;
        return (int)MathF.Round(count / step) * step;
    }

    /// <summary>The load of the best lorry that takes everything and that coins can buy.</summary>
    private int GetTruckload() => Parameters.Current.VehicleInfos.Values
        .Where(type => type is { IsPremium: false, ExcludeFromShop: false, CargoResources: [HardCodedTransportableCategoryType.Universal] })
        .SelectMany(type => type.LevelInfos)
        .Where(level => level.UnlockPlayerLevel <= sandbox.Player!.LevelInfo.Level)
        .Max(level => level.MaxCargoCount);

    private int GetPool(RequestLength length) => length switch
    {
        RequestLength.Small => sandbox.RequestPoolSmall,
        RequestLength.Medium => sandbox.RequestPoolMedium,
        _ => sandbox.RequestPoolLarge,
    };

    private void ChangePool(RequestLength length, int change)
    {
        switch (length)
        {
            case RequestLength.Small: sandbox.RequestPoolSmall += change; break;
            case RequestLength.Medium: sandbox.RequestPoolMedium += change; break;
            default: sandbox.RequestPoolLarge += change; break;
        }
    }
}
