using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Offers;
using Simulation.Rewards;

namespace Simulation.Players;

/// <summary>What rewards, offers and experiments ask of the player.</summary>
public partial class PlayerData
{
    public int DriverCount;
    public List<PlayerPurchase> Purchases = [];
    public PlayerEventsData Events = new();
    public Experiments.Player Experiments = new(new());

    public int ExtraDrivers => 0;
    public bool HasInfiniteFuel => false;
    public bool HasInfiniteRequestGeneration => false;

    /// <summary>What notes are worth in coins at the player's level.</summary>
    public int GetCoinsEquivalent(int notes) => Parameters.Current.CoinOfferings[^1].ConvertNotesToCoins(notes, LevelInfo.Level);

    /// <summary>The notes that buy an amount of coins at the player's level.</summary>
    public int GetNotesEquivalent(long coins) => Parameters.Current.CoinOfferings[0].ConvertCoinsToNotes(coins, LevelInfo.Level);

    public void AddToken(PlayerToken token, bool isPurchase) { }

    public bool CheckTokenLimit(int addition, PlayerToken.TokenType tokenType, out int delta)
    {
        delta = addition;
        return false;
    }

    public void StartBooster(string id, BoosterRewardData booster) { }
}
