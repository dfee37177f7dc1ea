using Simulation.Model;

namespace Simulation.Players;

/// <summary>What the player sees of the company's own figures, and is asked when something is missing.</summary>
public interface IPlayerPresenter
{
    /// <summary>False while the game loads or shows something that a new level would disturb. Whoever ends that tries the level-up again.</summary>
    bool IsReadyForLevelUp => true;

    // The counters follow when the coins that fly towards them have landed. A change of 0 only asks to read the figure again.
    void CoinsChanged(int change) { }
    void NotesChanged(int change) { }
    void FuelChanged(int change) { }
    void ExperienceChanged(int change) { }
    void TokensChanged() { }
    void DriversChanged() { }
    void LevelChanged() { }

    /// <summary>The frame of the player's name, and with it the colour of the way to the next level.</summary>
    void BorderChanged() { }

    /// <summary>Boosters or subscriptions came or went, and with them anything that they are good for.</summary>
    void BenefitsChanged() { }

    void ScoreChanged(long score, string? region) { }

    /// <summary>The pay for orders that still hangs over their towns. The player needs it now, and whoever asks hands it to him.</summary>
    int TakeHangingCoins() => 0;

    /// <summary>Offers to buy the missing coins with notes.</summary>
    /// <param name="coins">How many are missing.</param>
    /// <param name="notes">The price of the coins.</param>
    /// <param name="buyAndRetry">Runs when the player agrees.</param>
    void CoinsMissing(long coins, int notes, Action buyAndRetry) { }

    /// <param name="source">The purpose of the notes; it tells the shop where the player comes from.</param>
    void NotesMissing(string source) { }

    void FuelMissing() { }
    void VoyageTokensMissing(PlayerToken token) { }

    /// <summary>The player has just reached a level. At its end this tries the next area, and then the next level.</summary>
    void LevelReached() { }

    /// <summary>The player's level opens an area; it unlocks when it is shown.</summary>
    void AreaReached(SandboxAreaData area) { }
}
