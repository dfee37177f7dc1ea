namespace Client.Services.Platform;

/// <summary>Work for a service that may not be ready yet: each piece runs once, in its order, from whichever thread it comes.</summary>
internal sealed class ReadinessQueue(string owner)
{
    private readonly Lock _gate = new();
    private List<Action>? _runnables = [];

    public void Run(Action action)
    {
        lock (_gate)
        {
            _runnables?.Add(action);
            if (_runnables is not null) return;
        }
        action();
    }

    /// <summary>The service is ready. One piece that fails doesn't stop the others.</summary>
    public void Open()
    {
        List<Action>? waiting;
        lock (_gate) (waiting, _runnables) = (_runnables, null);
        foreach (var action in waiting ?? [])
        {
            try { action(); }
            catch (Exception e) { Logger.LogException(e, owner); }
        }
    }
}
