using Simulation.Model;

namespace Simulation.LiveEvents;

/// <summary>An event that the player takes part in.</summary>
public partial class EventData
{
    public EventInfo Info = null!;

    /// <summary>A road has reached a level; the event may pay points for that.</summary>
    public void ProgressRoadUpgrade(SandboxData sandbox, int level) { }
}
