namespace Desktop.Drawing;

/// <summary>All batches there are.</summary>
internal sealed class BatchBook
{
    private readonly Dictionary<BatchKey, WeakReference<Batch>> _batches = [];

    /// <summary>Lives as long as somebody shows something in it.</summary>
    public Batch Get(in BatchKey key)
    {
        if (_batches.TryGetValue(key, out var known) && known.TryGetTarget(out var batch)) return batch;
        batch = new Batch(key);
        _batches[key] = new(batch);
        return batch;
    }

    public void Clear() => _batches.Clear();

    /// <summary>Once in a while.</summary>
    public void Tidy()
    {
        foreach (var (key, batch) in _batches)
            if (!batch.TryGetTarget(out _)) _batches.Remove(key);
    }
}
