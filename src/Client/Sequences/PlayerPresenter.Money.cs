/*
 * Passes changes of coins, notes and fuel to the counters and opens the offers for missing sums.
 * Each change goes through Count, which either withholds it at the Hud while a level is being paid
 * with the stage present, or lets the update run after the landing of what flies. The update looks
 * up Hud when it runs, so it reaches the handler that is current then.
 */
using Client.Diagnostics;
using Client.Flows;
using Client.Rewards.Flights;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Players;

namespace Client.Sequences;

// Money: gains of the company are counted when they have flown to their counter; missing sums are offered.
internal sealed partial class PlayerPresenter
{
    public void CoinsChanged(int change)
    {
        // A change of 0 passes both tests by and still goes to Count.
        if (change > 0) UIConsole.AddMoneyEarnedInSession(change);
        if (change < 0) Key.PassOverDoubleClick();
        Count(Parameters.PlayerRewardType.Coins, change, () => Hud?.UpdateCoins(change));
    }

    public void NotesChanged(int change)
    {
        if (change < 0) Key.PassOverDoubleClick();
        Count(Parameters.PlayerRewardType.Notes, change, () => Hud?.UpdateNotes(change));
    }

    public void FuelChanged(int change) => Count(Parameters.PlayerRewardType.Fuel, change, () => Hud?.UpdateFuel(change));

    public void CoinsMissing(long coins, int notes, Action buyAndRetry) => UIManager.DoMissingSoftCurrency(coins, notes, buyAndRetry);
    public void NotesMissing(string source) => UIManager.Current?.DoMissingHardCurrency(source);
    public void FuelMissing() => UIManager.DoMissingFuel();
    public void VoyageTokensMissing(PlayerToken token) => UIManager.Current?.DoMissingVoyageTokens(token);

    /// <summary>The pay of a level waits for its card.</summary>
    private static void Count(Parameters.PlayerRewardType type, int change, Action update)
    {
        if (Stage is not null && PlayerData.Client is { IsBeingPaidForLevel: true }) Hud?.Withhold(type, change);
        else ParticleAttractorGlobal.AfterLanding(update);
    }
}
