using System.Diagnostics.CodeAnalysis;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Friends;
using Simulation.Model;
using Simulation.Shopping;

namespace Simulation.Players;

/// <summary>How the player climbs. The player's side does so by itself; the server follows when it is told.</summary>
public sealed partial class PlayerData
{
    /// <summary>The server hears of a level only when its cards are done with.</summary>
    private readonly List<Parameters.PlayerLevelInfo> _unreportedLevels = [];

    private readonly Dictionary<int, Timestamp> _timesReached = [];
    private Parameters.PlayerLevelInfo _levelInfo = null!;
    private int _experience;

    /// <summary>The reward of a level is being paid. It counts for that level's jobs, even if the experience is enough for the next one already.</summary>
    public bool IsBeingPaidForLevel { get; private set; }

    /// <summary>Without boosters and subscriptions. Levels only ever add to it.</summary>
    public int DriverCount;

    public Parameters.HQLevelInfo HQLevelInfo = null!;
    public Parameters.GarageLevelInfo GarageLevelInfo = null!;

    public Parameters.PlayerLevelInfo LevelInfo
    {
        get => _levelInfo;
        set
        {
            _levelInfo = value;
            DriverCount = Math.Max(DriverCount, value.DriverCount);
            if (!IsClient) return;

            if (value.NextLevel is null) Presenters.Players.BorderChanged();
            Presenters.Players.DriversChanged();
            Presenters.Players.FuelChanged(0);
            Presenters.Players.LevelChanged();
            OnPlayerLevelChanged?.Invoke(value.Level);
        }
    }

    /// <summary>As far as the server knows. What both ends work out by the clock must go by this one.</summary>
    public Parameters.PlayerLevelInfo ReportedLevelInfo =>
        _unreportedLevels is [var first, ..] ? Parameters.FindLevel(Parameters.Current.PlayerLevelInfos, first.Level - 1) : LevelInfo;

    /// <summary>The fuel at this end when the server's tank is full: it doesn't know yet what those levels have paid.</summary>
    public int ReportedFuelCapacity => Math.Max(ReportedLevelInfo.FuelPoolCapacity, TemporaryFuelCapacity) + _unreportedLevels
        .SelectMany(static level => level.Rewards).Where(static reward => reward.Type == Parameters.PlayerRewardType.Fuel).Sum(static reward => reward.IntValue);

    /// <summary>On this level. The last one can't be overfilled.</summary>
    public int Experience
    {
        get => _experience;
        set
        {
            value = Balance.Saturate(_experience, value);
            if (LevelInfo.NextLevel is null) value = Math.Min(value, LevelInfo.Experience);
            var change = value - _experience;
            _experience = value;
            if (!IsClient) return;

            Presenters.Players.ExperienceChanged(change);
            if (change > 0) TryBeginLevelUpSequence();
        }
    }

    /// <summary>Climbs one level if there is enough experience and nothing else on the stage. Whoever leaves the stage calls this again.</summary>
    public bool TryBeginLevelUpSequence()
    {
        if (!Presenters.Players.IsReadyForLevelUp) return false;
        if (LevelInfo.NextLevel is not { } next || Experience < LevelInfo.Experience) return false;

        _unreportedLevels.Add(next);
        LevelUp();
        Presenters.Players.LevelReached();
        return true;
    }

    public void MarkAsReported(int level) => _unreportedLevels.RemoveAll(unreported => unreported.Level <= level);

    /// <summary>The next level, with what it pays. Types of vehicles need no record of it: they look at the level.</summary>
    public void LevelUp()
    {
        var next = LevelInfo.NextLevel ?? throw new InvalidOperationException($"{this} is on the last level");
        Experience -= LevelInfo.Experience;
        LevelInfo = next;
        _timesReached[next.Level] = Timekeeper.CurrentPhysicsStamp;

        int coins = 0, tickets = 0, fuel = 0, notes = 0;
        foreach (var reward in LevelInfo.Rewards)
            switch (reward.Type)
            {
                case Parameters.PlayerRewardType.Coins: coins += reward.IntValue; break;
                case Parameters.PlayerRewardType.EventTickets: tickets += reward.IntValue; break;
                case Parameters.PlayerRewardType.Fuel: fuel += reward.IntValue; break;
                case Parameters.PlayerRewardType.Notes: notes += reward.IntValue; break;
                // Both are part of the level itself.
                case Parameters.PlayerRewardType.DriverCount or Parameters.PlayerRewardType.FuelPoolCapacity: break;
                default: LogError(reward.Type, "not handled here (PlayerData.LevelUp)"); break;
            }
        IsBeingPaidForLevel = true;
        Coins += coins;
        Events.Tickets += tickets;
        Notes += notes;
        Fuel += fuel;
        IsBeingPaidForLevel = false;

        if (Sandbox is { } sandbox)
        {
            SandboxEventProcessor.TrackPlayerLevelReached(sandbox, LevelInfo.Level);
            IAPShop.CheckPlayerBundles(sandbox, true);
            IAPShop.CheckThemeBundles(sandbox);
            IAPShop.CheckStarterBundles(sandbox, true, true);
        }
        if (LevelInfo.TriggerDoubleOffer) StartDoubleOffer();
        if (!IsClient) return;

        if (LevelInfo.Level == Parameters.Current.InviteMinimumLevelToClaim) Messages.ConsumeInvitation();
        Presenters.Analytics.PlayerLevelReached(LevelInfo.Level, coins, fuel, notes);
    }

    /// <summary>0 unless that was in this session.</summary>
    public Timestamp GetTimeReached(int level) => _timesReached.GetValueOrDefault(level);

    public bool HasUnlockableArea(SandboxData sandboxData, [NotNullWhen(true)] out SandboxAreaData? unlockedArea)
    {
        unlockedArea = sandboxData.Areas.Find(area => !area.Unlocked && area.IsLevelRequirementMet());
        return unlockedArea is not null;
    }

    /// <summary>Shows the next area that the player's level opens.</summary>
    public bool TryBeginAreaUnlockSequence()
    {
        if (SandboxData.Client is not { } sandbox || !HasUnlockableArea(sandbox, out var area)) return false;
        Presenters.Players.AreaReached(area);
        return true;
    }

    private void StartDoubleOffer()
    {
        const Parameters.OfferType Offer = Parameters.OfferType.DoublePurchaseValue;
        var state = Offers.Start(Offer);
        LogNoTrace("Start Offer", Offer, state);
        if (IsClient) Presenters.Analytics.OfferStarted(Offer, state);
    }

    private void ReadLevels(Serialized data)
    {
        // Taken over as they are: nothing was reached just now.
        DriverCount = data.DriverCount;
        _levelInfo = Parameters.FindLevel(Parameters.Current.PlayerLevelInfos, data.Level);
        HQLevelInfo = Parameters.FindLevel(Parameters.Current.HQLevelInfos, data.HQLevel);
        GarageLevelInfo = Parameters.FindLevel(Parameters.Current.GarageLevelInfos, data.GarageLevel);
        _experience = data.ExperienceOnLevel;
    }

    public sealed partial class Serialized
    {
        private void WriteLevels(PlayerData master)
        {
            DriverCount = master.DriverCount;
            Level = master.LevelInfo.Level;
            HQLevel = master.HQLevelInfo.Level;
            GarageLevel = master.GarageLevelInfo.Level;
            ExperienceOnLevel = master.Experience;
        }
    }
}
