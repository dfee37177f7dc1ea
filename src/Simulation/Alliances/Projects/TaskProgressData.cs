/*
 * Adds to a task how far the member has come and when time runs out. TaskData.Begin makes one with
 * no progress and an end already capped by the week. SerializedProgress is its plain form, and the
 * base constructors copy the shared fields in both directions.
 */
using Simulation.Model;

namespace Simulation.Alliances.Projects;

/// <summary>The task that a member has taken.</summary>
public sealed class TaskProgressData : TaskData
{
    /// <summary>May be more than is required.</summary>
    public int CurrentProgress;

    public Timestamp EndStamp;

    public TaskProgressData() { }
    public TaskProgressData(SerializedProgress data) : base(data) => (CurrentProgress, EndStamp) = (data.CurrentProgress, data.EndStamp);

    public bool IsComplete => CurrentProgress >= RequiredAmount;
    /// <summary>
    /// At exactly EndStamp no time is left, yet it has not expired.
    /// </summary>
    public bool IsExpired => EndStamp < Timekeeper.CurrentPhysicsStamp;

    /// <summary>Negative once it has expired.</summary>
    public QelTimespan GetTimeLeft() => EndStamp - Timekeeper.CurrentPhysicsStamp;

    public sealed class SerializedProgress : Serialized
    {
        public int CurrentProgress;
        public Timestamp EndStamp;

        public SerializedProgress() { }
        public SerializedProgress(TaskProgressData data) : base(data) => (CurrentProgress, EndStamp) = (data.CurrentProgress, data.EndStamp);
    }
}
