namespace Client.EntityDialogs;

/// <summary>What a level asks of the player.</summary>
/// <param name="Coins">For the upgrade.</param>
/// <param name="PlayerLevel">From which it's on offer.</param>
/// <param name="UnlockNotes">To have it on offer before that.</param>
public readonly record struct UpgradeTerms(int Coins, int PlayerLevel, int UnlockNotes);
