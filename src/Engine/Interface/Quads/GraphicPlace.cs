namespace Engine.Interface.Quads;

/// <summary>All that a graphic must know to draw itself in a frame.</summary>
internal readonly ref struct GraphicPlace(QuadWriter writer, in Pose pose, Rect rect, Rect clip, float alpha, float sharpness, bool isFlat)
{
    private readonly QuadWriter _writer = writer;
    private readonly Pose _pose = pose;

    /// <summary>Its rectangle, in its own units from its pivot.</summary>
    public readonly Rect Rect = rect;

    /// <summary>The part of the canvas that is not cut away.</summary>
    public readonly Rect Clip = clip;

    /// <summary>Pixels for which a unit is drawn.</summary>
    public readonly float Sharpness = sharpness;

    /// <param name="mesh">In pixels from the rectangle's lower left corner.</param>
    /// <param name="offset">Moves it, in whole pixels.</param>
    /// <param name="own">The graphic's own alpha.</param>
    public void Write(QuadMesh mesh, Vector2 offset, float own)
    {
        if (mesh.IsEmpty || own * alpha <= 0) return;
        Vector3 x = _pose.X / Sharpness, y = _pose.Y / Sharpness;
        var corner = _pose.Origin + _pose.X * Rect.X + _pose.Y * Rect.Y;
        // a picture drawn for its size is only crisp on whole pixels; one that is growing or turning moves smoothly instead
        if (isFlat && _pose.IsUpright && IsWhole(x.X) && IsWhole(y.Y)) corner = new(MathF.Round(corner.X), MathF.Round(corner.Y), 0);
        _writer.Write(mesh, corner + x * offset.X + y * offset.Y, x, y, Clip, own * alpha);
    }

    /// <summary>Where the rectangle's part between two heights lies on the canvas.</summary>
    public Rect GetBounds(Rect part) => QuadWriter.GetBounds(part, _pose.Origin, _pose.X, _pose.Y);

    private static bool IsWhole(float scale) => MathF.Abs(MathF.Abs(scale) - 1) < 1e-3f;
}
