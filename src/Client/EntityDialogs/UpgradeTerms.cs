using Simulation.Players;

namespace Client.EntityDialogs;

/// <summary>The conditions of a level.</summary>
/// <param name="Price">Of the upgrade. None while that needs another unlock after this one.</param>
/// <param name="Tokens">What the upgrade costs besides.</param>
/// <param name="PlayerLevel">From which it's on offer.</param>
/// <param name="UnlockNotes">To have it on offer before that.</param>
public readonly record struct UpgradeTerms(Price Price, PlayerToken Tokens, int PlayerLevel, int UnlockNotes)
{
    public UpgradeTerms(long coins, int playerLevel, int unlockNotes) : this(Price.NewCoinPrice(coins), default, playerLevel, unlockNotes) { }
}
