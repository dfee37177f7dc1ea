/*
 * Closes an hour of the score when its time has come and books the next event. Rotate has to run
 * before AddNext, which reckons from the start that Rotate moves on by an hour.
 */
using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Players;

public partial class DynamicScoreData
{
    /// <summary>An hour of the player's score is over.</summary>
    public sealed class DynamicScoreTimedEvent(SandboxData sandbox, Timestamp stamp) : SandboxTimedEvent(sandbox, stamp)
    {
        public static void AddNext(SandboxData sandbox) =>
            sandbox.TimedEvents.Add(new DynamicScoreTimedEvent(sandbox, sandbox.Player!.CompanyValue._currentIntervalStart + Interval));

        public override void RunEvent()
        {
            Sandbox.Player!.CompanyValue.Rotate(Sandbox);
            AddNext(Sandbox);
        }
    }
}
