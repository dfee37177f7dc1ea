namespace Client.EntityDialogs;

/// <summary>The conditions of a level.</summary>
/// <param name="Coins">The price of the upgrade.</param>
/// <param name="PlayerLevel">From which it's on offer.</param>
/// <param name="UnlockNotes">To have it on offer before that.</param>
public readonly record struct UpgradeTerms(int Coins, int PlayerLevel, int UnlockNotes);
