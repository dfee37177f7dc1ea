/*
 * Records the state of the score: the running hour and both histories, the oldest entry first. The
 * lists are copied, so a later Rotate doesn't alter a record already made.
 */
namespace Simulation.Players;

public partial class DynamicScoreData
{
    public class Serialized
    {
        public int CurrentIntervalScoreGain;
        public Timestamp CurrentIntervalStart;
        public List<int>? ScoreGainHistory;
        public List<long>? ScoreHistory;

        public Serialized() { }

        public Serialized(DynamicScoreData master)
        {
            CurrentIntervalScoreGain = master._currentIntervalScoreGain;
            CurrentIntervalStart = master._currentIntervalStart;
            ScoreGainHistory = [.. master._scoreGainHistory];
            ScoreHistory = [.. master.ScoreHistory];
        }
    }
}
