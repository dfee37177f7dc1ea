using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Events;
using Simulation.Model.Timed;

namespace Simulation.Players;

/// <summary>The player's money and fuel. A balance may go below zero: the server lets the player's side be ahead for a moment.</summary>
public sealed partial class PlayerData
{
    private long _coins;
    private int _notes;
    private int _fuel;
    private int _temporaryFuelCapacity;
    private long _score;

    public int MaxNotesPlayerEverHad;

    /// <summary>A balance is below zero, or was when the record was sent.</summary>
    public bool NegativeCoinsNotes;

    /// <summary>Kilometres of all roads.</summary>
    public int RoadLengthKm;

    public Dictionary<PlayerToken.TokenType, int> Tokens = [];

    public Timestamp FuelGenerationLast;
    public Timestamp FuelGenerationSilverLast;
    public Timestamp FuelGenerationGoldLast;
    public int OfflineNotesGained;

    /// <summary>Coins that came together while nobody was there to see it, and wait to be collected.</summary>
    public int OfflineCoinsGained;

    public int OfflineFuelGained;

    /// <summary>
    /// On the server: what an endless tank hasn't taken in while the player was away. It waits to be collected as well if he begins anew;
    /// if his own world goes on, that hasn't taken it in either.
    /// </summary>
    public int UntakenFuel;

    public long Coins
    {
        get => _coins;
        set
        {
            value = Balance.Saturate(_coins, value);
            // More than an int holds is only ever moved by somebody who tests the game; the counters then show less.
            var change = (int)Math.Clamp(value - _coins, -int.MaxValue, int.MaxValue);
            _coins = value;
            if (change < 0) ReportSpending(-change, SpendData.CoinsAsType);
            TrackBalance(Currency.CoinsString, change, value);
            if (IsClient) Presenters.Players.CoinsChanged(change);
        }
    }

    public int Notes
    {
        get => _notes;
        set
        {
            value = Balance.Saturate(_notes, value);
            var change = value - _notes;
            _notes = value;
            if (change < 0)
            {
                ReportSpending(-change, SpendData.NotesAsType);
                if (Sandbox is not null) AllianceEventHandling.TryIncreaseTaskProgress(Sandbox, Parameters.AllianceProjectTaskType.PremiumTask, -change);
            }
            TrackBalance(Currency.NotesString, change, value);
            MaxNotesPlayerEverHad = Math.Max(MaxNotesPlayerEverHad, value);
            if (IsClient) Presenters.Players.NotesChanged(change);
            LogNoTrace("notes count", value, "diff", change);
        }
    }

    public int Fuel
    {
        get => _fuel;
        set
        {
            value = Balance.Saturate(_fuel, value);
            var change = value - _fuel;
            _fuel = value;
            TrackBalance(Currency.FuelString, change, value);
            if (change < 0 && Sandbox is not null) FuelGenerationTimedEvent.CheckStartStop(Sandbox);
            if (IsClient) Presenters.Players.FuelChanged(change);
        }
    }

    public int FuelCapacity => Math.Max(LevelInfo.FuelPoolCapacity, TemporaryFuelCapacity);

    /// <summary>The fuel that the player may hold until the level's own capacity has caught up.</summary>
    public int TemporaryFuelCapacity
    {
        get => _temporaryFuelCapacity;
        set
        {
            var capacity = FuelCapacity;
            _temporaryFuelCapacity = value;
            if (IsClient && value != capacity) Presenters.Players.FuelChanged(0);
        }
    }

    public long Score
    {
        get => _score;
        set
        {
            _score = value;
            if (IsClient) Presenters.Players.ScoreChanged(value, RegionCodeISO);
        }
    }

    /// <summary>
    /// Infinite fuel takes in nothing that comes by itself, only what was paid for.
    /// Rewards always count, so they go into <see cref="Fuel"/> directly.
    /// </summary>
    public void AddFuel(int amount, bool isPurchase)
    {
        if (isPurchase || !HasInfiniteFuel) Fuel += amount;
    }

    /// <summary>Fills in what waits. An endless tank takes in nothing, so that fuel is missing from now on, and its clock may stand still.</summary>
    public void CollectOfflineFuel()
    {
        AddFuel(OfflineFuelGained, isPurchase: false);
        OfflineFuelGained = 0;
        if (Sandbox is not null) FuelGenerationTimedEvent.CheckStartStop(Sandbox);
    }

    public void AddPrice(Price price)
    {
        switch (price.Currency.Value)
        {
            case Currency.CoinsString: Coins += price.Amount; break;
            case Currency.EventTicketsString: Events.Tickets += price.Units; break;
            case Currency.FuelString: AddFuel(price.Units, false); break;
            case Currency.NotesString: Notes += price.Units; break;
            default: throw Unhandled(price.Currency);
        }
    }

    /// <summary>The worth of notes in coins at the player's level.</summary>
    public int GetCoinsEquivalent(int notes) => Parameters.Current.CoinOfferings[^1].ConvertNotesToCoins(notes, LevelInfo.Level);

    /// <summary>The notes that buy an amount of coins at the player's level.</summary>
    public int GetNotesEquivalent(long coins) => Parameters.Current.CoinOfferings[0].ConvertCoinsToNotes(coins, LevelInfo.Level);

    private static NotSupportedException Unhandled(Currency currency) => new($"unhandled currency {currency}");

    private void ReportSpending(int amount, string resource)
    {
        if (Sandbox is not null) ContractManager.IncreaseContractProgress(Sandbox, new Spend(amount, resource));
    }

    private void TrackBalance(string currency, int change, long balance)
    {
        SandboxEventProcessor.TrackSpendOrGain(this, currency, change);
        SandboxEventProcessor.TrackResourcesReached(this, currency, balance);
    }

    private void ReadBalances(Serialized data)
    {
        // Taken over as they are: nothing was earned just now.
        MaxNotesPlayerEverHad = data.MaxCashPlayerEverHad;
        _temporaryFuelCapacity = data.TemporaryFuelCapacity;
        FuelGenerationLast = data.FuelGenerationLast;
        FuelGenerationSilverLast = data.FuelGenerationSilverLast;
        FuelGenerationGoldLast = data.FuelGenerationGoldLast;
        OfflineNotesGained = data.OfflineNotesGained;
        OfflineCoinsGained = data.OfflineCoinsGained;
        OfflineFuelGained = data.OfflineFuelGained;
        _coins = data.Coins;
        _fuel = data.Fuel;
        _notes = data.CurrentNotes;
        NegativeCoinsNotes = data.NegativeCoinsNotes;
        if (IsClient && NegativeCoinsNotes) Presenters.Analytics.CheaterStatusChanged(true);
        _score = data.Score;
        Tokens = data.Tokens ?? [];
        RoadLengthKm = data.RoadLengthKm;
    }

    public sealed partial class Serialized
    {
        private void WriteBalances(PlayerData master)
        {
            MaxCashPlayerEverHad = master.MaxNotesPlayerEverHad;
            TemporaryFuelCapacity = master.TemporaryFuelCapacity;
            FuelGenerationLast = master.FuelGenerationLast;
            FuelGenerationSilverLast = master.FuelGenerationSilverLast;
            FuelGenerationGoldLast = master.FuelGenerationGoldLast;
            OfflineNotesGained = master.OfflineNotesGained;
            OfflineCoinsGained = master.OfflineCoinsGained;
            OfflineFuelGained = master.OfflineFuelGained;
            Coins = master.Coins;
            Fuel = master.Fuel;
            Notes = master.Notes;
            NegativeCoinsNotes = master.NegativeCoinsNotes;
            Score = master.Score;
            Tokens = master.Tokens;
            RoadLengthKm = master.RoadLengthKm;
        }
    }
}
