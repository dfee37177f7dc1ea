using Engine.Running;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Players;

/// <summary>
/// What the company is worth: what it has delivered lately, and what its property would sell for. A delivery counts in
/// full for two days, then less every hour until a week has passed.
/// </summary>
public partial class DynamicScoreData
{
    public const int ScoreIntervalsPerDay = 24;
    public const int ScoreHistoryCount = 7 * ScoreIntervalsPerDay;
    public const int ScoreGainCount = 7 * ScoreIntervalsPerDay;
    public const int ScoreFullValueCount = 2 * ScoreIntervalsPerDay;
    public const int ScoreDecreasingValueCount = 5 * ScoreIntervalsPerDay;
    public const int ScoreAssetDivider = 50;
    public const int ScoreActivityDivider = 10;
    public const int LevelToStartCountingAssetValue = 4;

    /// <summary>Below this level property counts for a part of its value only.</summary>
    public const float LevelMaxAssetScore = 10;

    private const float MultiplierStep = 0.008333334f;
    private const float SecondsBetweenUpdates = 4;

    public static readonly QelTimespan Interval = QelTimespan.FromHours(1);

    /// <summary>The parts of a gain that are left while it fades, the oldest first.</summary>
    public static readonly List<float> GainMultipliers = [.. Enumerable.Range(1, ScoreDecreasingValueCount).Select(step => step * MultiplierStep)];

    // One for the whole program: it follows the player's record when another one is loaded.
    private static Routine? _scoreDisplayRoutine;

    private readonly List<int> _scoreGainHistory = new(ScoreGainCount);
    private int _currentIntervalScoreGain;
    private Timestamp _currentIntervalStart;

    public DynamicScoreData() { }

    public DynamicScoreData(Serialized data)
    {
        _scoreGainHistory.AddRange((data.ScoreGainHistory ?? []).TakeLast(ScoreGainCount));
        ScoreHistory.AddRange((data.ScoreHistory ?? []).TakeLast(ScoreHistoryCount));
        _currentIntervalScoreGain = data.CurrentIntervalScoreGain;
        _currentIntervalStart = data.CurrentIntervalStart;
    }

    public delegate void ScoreUpdate(long score);

    /// <summary>The player's own score, every few seconds.</summary>
    public static event ScoreUpdate? OnScoreUpdate;

    static DynamicScoreData() => Statics.AtReload(static () => OnScoreUpdate = null);

    /// <summary>The score at the end of each hour, the oldest first.</summary>
    public List<long> ScoreHistory { get; } = new(ScoreHistoryCount);

    public static DynamicScoreData Create(Serialized? data) => data is null ? new() : new(data);

    public void TransportablesArrived(Parameters.TransportableInfo transportable, int count) => _currentIntervalScoreGain += count * transportable.XP;

    /// <summary>The score of this moment. It fades evenly, while the hourly one goes down in steps.</summary>
    public long GetRealtimeScore(PlayerData player)
    {
        long activity = _currentIntervalScoreGain;
        var fade = (Timekeeper.CurrentPhysicsStamp - _currentIntervalStart) / Interval * MultiplierStep;
        for (var age = 0; age < _scoreGainHistory.Count; age++)
        {
            var gain = _scoreGainHistory[^(age + 1)];
            if (age < ScoreFullValueCount) activity += gain;
            else activity += (long)(gain * (GetMultiplier(age) - fade));
        }

        var assets = player.Sandbox is { } sandbox && player.LevelInfo.Level > LevelToStartCountingAssetValue ? GetCompanyAssetValue(sandbox) : 0;
        return activity / ScoreActivityDivider + assets;
    }

    /// <summary>The score that goes into the history when an hour is over.</summary>
    public long GetBaseScore(SandboxData sandbox)
    {
        var activity = 0f;
        for (var age = 0; age < _scoreGainHistory.Count; age++)
        {
            var gain = _scoreGainHistory[^(age + 1)];
            activity += age < ScoreFullValueCount ? gain : gain * GetMultiplier(age);
        }

        var assets = sandbox.Player!.ReportedLevelInfo.Level >= LevelToStartCountingAssetValue ? GetCompanyAssetValue(sandbox) : 0;
        return assets + (long)(activity / ScoreActivityDivider);
    }

    public static long GetCompanyAssetValue(SandboxData sandbox)
    {
        var value = 0L;
        foreach (var road in sandbox.Roads) value += road.RefundValue;
        foreach (var vehicle in sandbox.VehicleList) value += vehicle.RefundValue;
        foreach (var station in sandbox.GasStations) value += station.RefundValue;
        foreach (var stop in sandbox.BusStops) value += stop.RefundValue;
        foreach (var ship in sandbox.ShipList) value += ship.Refund.Amount;
        foreach (var facility in sandbox.FacilityList)
            if (facility.Level != 1) value += facility.TypeInfo.GetInvestmentInfo(facility.Level)?.InvestmentCost ?? 0;

        // An hour may end while the cards of a new level are open.
        var level = sandbox.Player!.ReportedLevelInfo.Level;
        if (level < LevelMaxAssetScore) value = (long)(value / (LevelMaxAssetScore / level));
        return value / ScoreAssetDivider;
    }

    /// <summary>Closes the hours that went by meanwhile, and waits for the end of this one.</summary>
    public void Start(SandboxData sandbox)
    {
        SkipForgottenHours();
        while (_currentIntervalStart < Timekeeper.CurrentPhysicsStamp - Interval) Rotate(sandbox);
        DynamicScoreTimedEvent.AddNext(sandbox);

        if (sandbox.IsClient && _scoreDisplayRoutine is not { IsRunning: true } && MainThreadUtils.Instance.IsAlive())
            _scoreDisplayRoutine = MainThreadUtils.Instance.StartRoutine(ScoreDisplayRoutine());
    }

    /// <summary>Closes the current hour. Returns its score.</summary>
    public long Rotate(SandboxData sandbox)
    {
        if (_scoreGainHistory.Count >= ScoreGainCount) _scoreGainHistory.RemoveAt(0);
        _scoreGainHistory.Add(_currentIntervalScoreGain);
        _currentIntervalScoreGain = 0;
        _currentIntervalStart += Interval;

        if (ScoreHistory.Count >= ScoreHistoryCount) ScoreHistory.RemoveAt(0);
        var score = GetBaseScore(sandbox);
        ScoreHistory.Add(score);
        return score;
    }

    private static float GetMultiplier(int age) => GainMultipliers[ScoreDecreasingValueCount - 1 - (age - ScoreFullValueCount)];

    /// <summary>After so many hours without a delivery both histories look the same whatever was in them, and a new player's begin in 1970.</summary>
    private void SkipForgottenHours()
    {
        var earliest = Timekeeper.CurrentPhysicsStamp - Interval * (ScoreGainCount + ScoreHistoryCount + 1);
        if (_currentIntervalStart < earliest)
            _currentIntervalStart += Interval * (int)((earliest - _currentIntervalStart).Milliseconds / Interval.Milliseconds);
    }

    private static IEnumerator<Wait?> ScoreDisplayRoutine()
    {
        while (true)
        {
            if (PlayerData.Client is { } player) OnScoreUpdate?.Invoke(player.CompanyValue.GetRealtimeScore(player));
            yield return Wait.Seconds(SecondsBetweenUpdates);
        }
    }
}
