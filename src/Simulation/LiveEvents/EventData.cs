using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;

namespace Simulation.LiveEvents;

/// <summary>An event that the player takes part in.</summary>
public partial class EventData
{
    public EventInfo Info = null!;
    public EventLeagueInfo LeagueInfo = null!;

    /// <summary>When the player took part.</summary>
    public EventWeek Week;

    /// <summary>Not saved: whoever gets a whole world counts at once, as the other end does from then on.</summary>
    public Timestamp CountsFrom;

    public int Points;
    public bool IsSeen;

    /// <summary>Whether the reward was collected, for each target of the league.</summary>
    public List<bool> TargetsCollected = [];

    /// <summary>The number of purchases, for each item of the league's shop.</summary>
    public List<int> ShopPurchased = [];

    public int TicketsPurchased;
    public int TicketAdsWatched;
    public Timestamp TicketAdLastWatched;

    /// <summary>The tier, from 1, whose tickets wait since the event has ended; 0 for none.</summary>
    public int TierCollectable;

    public static EventData Create(EventInfo eventInfo, int league) =>
        Create(eventInfo, new Serialized { League = league, Week = EventWeek.At(Timekeeper.CurrentPhysicsStamp).Start });

    /// <summary>Without those that the game no longer has.</summary>
    public static List<EventData> Deserialize(List<Serialized> events)
    {
        List<EventData> known = [];
        foreach (var saved in events)
            if (Parameters.Current.EventParameters.EventWithId(saved.ID) is { } info) known.Add(Create(info, saved));
        return known;
    }

    public bool IsTargetCollectable(int index) => Points >= LeagueInfo.Targets[index].Points && !TargetsCollected[index];
    public int TargetsCollectableCount() => Enumerable.Range(0, LeagueInfo.Targets.Count).Count(IsTargetCollectable);

    /// <summary>Nothing waits to be collected, though it may still run.</summary>
    public bool IsObsolete() => TierCollectable == 0 && TargetsCollectableCount() == 0;

    /// <summary>Each end hears of the beginning and of the end at another moment, so both go by the clock.</summary>
    public void AddPoints(SandboxData sandbox, int points)
    {
        if (Timekeeper.CurrentPhysicsStamp < CountsFrom || Timekeeper.CurrentPhysicsStamp >= Week.End) return;
        var before = Points;
        Points += points;
        if (sandbox.IsClient) Presenters.LiveEvents.PointsChanged(this, before);
    }

    // One deed may count for several objectives.
    public void ProgressCityUpgrade(SandboxData sandbox, int level) =>
        Score(sandbox, LeagueInfo.ObjectivesCityUpgrade, objective => objective.LevelStart <= level && level <= objective.LevelEnd);

    public void ProgressFacilityUpgrade(SandboxData sandbox, Parameters.FacilityUpgradeCategory category, int level) =>
        Score(sandbox, LeagueInfo.ObjectivesFacilityUpgrade, objective => objective.Category == category && objective.Level == level);

    public void ProgressRequestComplete(SandboxData sandbox, RequestLength length) =>
        Score(sandbox, LeagueInfo.ObjectivesRequestComplete, objective => RequestCompleteHelper.Compare(objective.Length, length));

    public void ProgressRoadUpgrade(SandboxData sandbox, int level) =>
        Score(sandbox, LeagueInfo.ObjectivesRoadUpgrade, objective => objective.Level == level);

    public void ProgressVehicleUpgrade(SandboxData sandbox, string type, int level) =>
        Score(sandbox, LeagueInfo.ObjectivesVehicleUpgrade, objective => objective.Type == type && objective.Level == level);

    public void ProgressTransport(
        SandboxData sandbox, EventObjectiveTransportInfo.TargetType targetType, Parameters.TransportableInfo transportable, int amount)
    {
        foreach (var objective in LeagueInfo.ObjectivesTransport)
            if (objective.Counts(targetType, transportable.Type)) AddPoints(sandbox, amount * objective.Points);
    }

    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace(nameof(EventData), values);
    public static void LogWarningNoTrace(params object?[] values) => Logger.LogWarningNoTrace(nameof(EventData), values);
    public static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(nameof(EventData), values);

    private static EventData Create(EventInfo info, Serialized saved)
    {
        var data = new EventData
        {
            Info = info,
            LeagueInfo = info.Leagues[Math.Clamp(saved.League, 1, info.Leagues.Count) - 1],
            Week = new(saved.Week),
            Points = saved.Points,
            IsSeen = saved.IsSeen,
            TargetsCollected = saved.TargetsCollected ?? [],
            ShopPurchased = saved.ShopPurchased ?? [],
            TicketsPurchased = saved.TicketsPurchased,
            TicketAdsWatched = saved.TicketAdsWatched,
            TicketAdLastWatched = saved.TicketAdLastWatched,
            TierCollectable = saved.TierCollectable,
        };
        while (data.TargetsCollected.Count < data.LeagueInfo.Targets.Count) data.TargetsCollected.Add(false);
        while (data.ShopPurchased.Count < data.LeagueInfo.Shop.Count) data.ShopPurchased.Add(0);
        return data;
    }

    private void Score<T>(SandboxData sandbox, List<T> objectives, Predicate<T> counts) where T : EventObjectiveBaseInfo
    {
        foreach (var objective in objectives)
            if (counts(objective)) AddPoints(sandbox, objective.Points);
    }
}
