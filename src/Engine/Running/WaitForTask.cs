/*
 * Keeps a routine waiting until a task completes, then logs its failure without the
 * AggregateException wrapper; a cancelled task logs nothing.
 */
using Engine.Logs;

namespace Engine.Running;

internal sealed class WaitForTask(Task task) : Wait
{
    public override bool KeepWaiting
    {
        get
        {
            if (!task.IsCompleted) return true;
            // nobody else would hear of it
            if (task.Exception is { } failure) Log.Exception(failure.InnerException ?? failure);
            return false;
        }
    }
}
