using Client.Hud;
using Client.Rewards.Flights;
using Simulation.Boosters;

namespace Client.Boosters;

/// <summary>Keeps the discs of the boosters, and the counters that they raise, up to date.</summary>
internal sealed partial class BoosterPresenter : IBoosterPresenter
{
    public void Changed() => ResourceUIHandler.Current?.UpdateBoosters();
    public void DriversArriving() => ParticleAttractorGlobal.AfterLanding(static () => ResourceUIHandler.Current?.UpdateDrivers());
    public void InfiniteFuelArriving() => ParticleAttractorGlobal.AfterLanding(static () => ResourceUIHandler.Current?.UpdateBoosters());
}
