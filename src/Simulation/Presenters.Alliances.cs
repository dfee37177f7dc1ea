/*
 * Starts the alliance and chat presenters as Nobody, which fits both because Silence takes on
 * their interfaces.
 */
using Simulation.Alliances;
using Simulation.Chat;

namespace Simulation;

public static partial class Presenters
{
    public static IAlliancePresenter Alliances { get; set; } = Nobody;
    public static IChatPresenter Chat { get; set; } = Nobody;

    private sealed partial class Silence : IAlliancePresenter, IChatPresenter;
}
