using Engine.Drawing;

namespace Desktop.Drawing;

/// <summary>All batches there are.</summary>
internal sealed class BatchBook
{
    /// <summary>One metre by one, facing back along z, for pictures that stand in the world.</summary>
    public static readonly Mesh Quad = new("quad")
    {
        Vertices = [new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0)],
        TextureCoordinates = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    private readonly Dictionary<BatchKey, WeakReference<Batch>> _batches = [];

    /// <summary>Lives as long as somebody shows something in it.</summary>
    public Batch Get(in BatchKey key)
    {
        if (_batches.TryGetValue(key, out var known) && known.TryGetTarget(out var batch)) return batch;
        batch = new Batch(key);
        _batches[key] = new(batch);
        return batch;
    }

    /// <summary>Once in a while.</summary>
    public void Tidy()
    {
        foreach (var (key, batch) in _batches)
            if (!batch.TryGetTarget(out _)) _batches.Remove(key);
    }
}
