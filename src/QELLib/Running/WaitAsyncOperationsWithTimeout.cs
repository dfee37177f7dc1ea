using Engine.Running;

namespace QELLib.Running;

/// <summary>Until all requests are done or the time is up.</summary>
public sealed class WaitAsyncOperationsWithTimeout(IReadOnlyList<Task> operations, QelTimespan timeLimit) : Wait
{
    private readonly Timestamp _timeout = Timestamp.Now + timeLimit;

    public override bool KeepWaiting => Timestamp.Now <= _timeout && operations.Any(operation => !operation.IsCompleted);
}
