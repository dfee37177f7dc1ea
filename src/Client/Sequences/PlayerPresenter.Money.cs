using Client.Diagnostics;
using Client.Hud;
using Client.Interface.Flights;
using Client.Interface.Navigation;
using Simulation.Players;

namespace Client.Sequences;

// What the company gains is counted when it has flown to its counter; what it lacks is offered.
internal sealed partial class PlayerPresenter
{
    public void CoinsChanged(int change)
    {
        if (change > 0) UIConsole.AddMoneyEarnedInSession(change);
        ParticleAttractorGlobal.AfterLanding(() => ResourceUIHandler.Current?.UpdateCoins(change));
    }

    public void NotesChanged(int change) => ParticleAttractorGlobal.AfterLanding(() => ResourceUIHandler.Current?.UpdateNotes(change));
    public void FuelChanged(int change) => ParticleAttractorGlobal.AfterLanding(() => ResourceUIHandler.Current?.UpdateFuel(change));

    public void CoinsMissing(long coins, int notes, Action buyAndRetry) => UIManager.DoMissingSoftCurrency(coins, notes, buyAndRetry);
    public void NotesMissing(string source) => UIManager.Current?.DoMissingHardCurrency(source);
    public void FuelMissing() => UIManager.DoMissingFuel();
    public void VoyageTokensMissing(PlayerToken token) => UIManager.Current?.DoMissingVoyageTokens(token);
}
