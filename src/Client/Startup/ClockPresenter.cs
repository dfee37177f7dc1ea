/*
 * Tells the simulation whether the loading screen is up, and passes its start time and its stalls
 * on to load timings and analytics.
 */
using Client.Services.Analytics;
using Simulation.Model;

namespace Client.Startup;

internal sealed class ClockPresenter : IClockPresenter
{
    public bool IsLoading => UIManagerClientBackend.Instance is { LoadingScreen.IsActive: true };

    public void Started(QelTimespan uptime) => LoadingProgressTimings.Init(uptime.SecondsWithFraction);
    public void Stalled(string name, QelTimespan gap) => AnalyticsManager.Technical(name);
}
