/*
 * Scores for a completed request whose length passes RequestCompleteHelper.Compare against Length.
 */
using Simulation.Places;

namespace Simulation.LiveEvents;

public class EventObjectiveRequestCompleteInfo : EventObjectiveBaseInfo
{
    public RequestCompleteHelper.Length Length;
}
