namespace Art.Pictures;

/// <summary>A picture that knows for each pixel how far the nearest triangle is. Rows run downwards.</summary>
internal sealed class DepthPicture
{
    private readonly int _width, _height;

    public float[] Depths { get; }

    public DepthPicture(int width, int height)
    {
        (_width, _height) = (width, height);
        Depths = new float[width * height];
        Clear();
    }

    public void Clear() => Array.Fill(Depths, float.MaxValue);

    /// <summary>A triangle that faces the viewer, and of which something lies in these rows.</summary>
    public bool Shows(Vector3 a, Vector3 b, Vector3 c) =>
        MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) >= 0 && MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) <= _height && (b.X - a.X) * (c.Y - a.Y) > (b.Y - a.Y) * (c.X - a.X);

    /// <summary>Corners are pixels and a depth. Whoever paints gets each pixel that is now nearest, and the share of each corner in it.</summary>
    public void Draw(Vector3 a, Vector3 b, Vector3 c, Action<int, Vector3>? paint = null)
    {
        float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        if (area == 0) return;

        Vector3 low = Vector3.Min(a, Vector3.Min(b, c)), high = Vector3.Max(a, Vector3.Max(b, c));
        int left = Math.Max(0, (int)low.X), right = Math.Min(_width - 1, (int)high.X),
            top = Math.Max(0, (int)low.Y), bottom = Math.Min(_height - 1, (int)high.Y);
        // the shares change evenly from pixel to pixel
        var across = new Vector3(b.Y - c.Y, c.Y - a.Y, a.Y - b.Y) / area;
        var down = new Vector3(c.X - b.X, a.X - c.X, b.X - a.X) / area;
        var depths = new Vector3(a.Z, b.Z, c.Z);
        var first = new Vector3(1, 0, 0) + across * (left + 0.5f - a.X) + down * (top + 0.5f - a.Y);
        for (int y = top; y <= bottom; y++, first += down)
        {
            var part = first;
            for (int x = left; x <= right; x++, part += across)
            {
                if (part.X < 0 || part.Y < 0 || part.Z < 0) continue;
                float depth = Vector3.Dot(part, depths);
                int at = y * _width + x;
                if (depth >= Depths[at]) continue;
                Depths[at] = depth;
                paint?.Invoke(at, part);
            }
        }
    }
}
