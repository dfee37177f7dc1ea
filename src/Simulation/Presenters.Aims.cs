/*
 * Gives jobs, contracts and live events a SilentAims each, so the three share no object until
 * somebody sets others.
 */
using Simulation.Contracts;
using Simulation.Goals;
using Simulation.LiveEvents;

namespace Simulation;

public static partial class Presenters
{
    public static IJobPresenter Jobs { get; set; } = new SilentAims();
    public static IContractPresenter Contracts { get; set; } = new SilentAims();
    public static ILiveEventPresenter LiveEvents { get; set; } = new SilentAims();
}
