using System.Collections.Concurrent;
using Engine.Logs;

namespace Engine.Time;

/// <summary>Brings what follows an await back to the thread that runs the frames.</summary>
internal sealed class FrameContext : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _posted = [];

    public override void Post(SendOrPostCallback call, object? state) => _posted.Enqueue((call, state));

    public override void Send(SendOrPostCallback call, object? state)
    {
        if (MainThread.IsCurrent)
        {
            call(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        Post(_ =>
        {
            try { call(state); }
            finally { done.Set(); }
        }, null);
        done.Wait();
    }

    /// <summary>Makes all waiting calls. Those that they post themselves wait for the next frame.</summary>
    public void Run()
    {
        for (var left = _posted.Count; left > 0 && _posted.TryDequeue(out var next); left--)
        {
            try { next.Call(next.State); }
            catch (Exception e) { Log.Exception(e); }
        }
    }

    public void Forget() => _posted.Clear();
}
