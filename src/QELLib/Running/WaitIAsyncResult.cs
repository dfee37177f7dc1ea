/*
 * Keeps a routine waiting until an asynchronous result reports completion, with no time limit.
 */
using Engine.Running;

namespace QELLib.Running;

public sealed class WaitIAsyncResult(IAsyncResult result) : Wait
{
    public override bool KeepWaiting => !result.IsCompleted;
}
