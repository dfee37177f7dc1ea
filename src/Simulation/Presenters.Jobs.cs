/*
 * Starts the presenters of jobs, contracts and live events as the one shared Nobody, whose class
 * takes on their interfaces here.
 */
using Simulation.Contracts;
using Simulation.Goals;
using Simulation.LiveEvents;

namespace Simulation;

public static partial class Presenters
{
    public static IJobPresenter Jobs { get; set; } = Nobody;
    public static IContractPresenter Contracts { get; set; } = Nobody;
    public static ILiveEventPresenter LiveEvents { get; set; } = Nobody;

    private sealed partial class Silence : IJobPresenter, IContractPresenter, ILiveEventPresenter;
}
