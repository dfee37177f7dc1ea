using Engine.Drawing;

namespace Desktop.Drawing;

/// <summary>The corners of models that lie farthest out, on every side: enough for a shadow of their shape.</summary>
internal sealed class Outermost
{
    private static readonly Vector3[] Ways = [.. from x in Steps from y in Steps from z in Steps
        where (x, y, z) != (0, 0, 0) select Vector3.Normalize(new(x, y, z))];

    private readonly Dictionary<Model, Vector3[]> _known = [];

    private static float[] Steps => [-1, 0, 1];

    /// <summary>None until the model has arrived.</summary>
    public ReadOnlySpan<Vector3> Of(Model model)
    {
        if (_known.TryGetValue(model, out var corners)) return corners;
        return model.Get(0) is { VertexCount: > 0 } mesh ? _known[model] = Find(mesh) : [];
    }

    private static Vector3[] Find(Mesh mesh)
    {
        var found = new HashSet<Vector3>();
        foreach (var way in Ways)
        {
            Vector3 farthest = mesh.Vertices[0];
            foreach (Vector3 corner in mesh.Vertices)
                if (Vector3.Dot(corner, way) > Vector3.Dot(farthest, way)) farthest = corner;
            found.Add(farthest);
        }
        return [.. found];
    }
}
