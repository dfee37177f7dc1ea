/*
 * Calls End on a booster once its EndStamp is reached. The stamp is handed to the base when the
 * event is made, so an event doesn't follow a later change; whoever moves the end must call
 * Recreate.
 */
using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Boosters;

/// <summary>A booster's time is over.</summary>
public sealed class BoosterTimedEvent(SandboxData sandbox, Booster booster) : SandboxTimedEvent(sandbox, booster.EndStamp)
{
    public Booster Booster { get; } = booster;

    public static void Create(SandboxData sandbox, Booster booster) => sandbox.TimedEvents.Add(new BoosterTimedEvent(sandbox, booster));

    /// <summary>After the booster's end has moved.</summary>
    public static void Recreate(SandboxData sandbox, Booster booster)
    {
        // Without this the old event would still end the booster at its former time.
        Remove<BoosterTimedEvent>(sandbox, pending => pending.Booster == booster);
        Create(sandbox, booster);
    }

    public override void RunEvent() => Booster.End(Sandbox);
    public override string ToString() => $"BoosterTimedEvent {EventStamp}";
}
