namespace Art.Modelling;

/// <summary>One corner of a flat-shaded triangle. Glow marks lamps and windows that shine at night.</summary>
public struct Corner
{
    public Vector3 Position, Normal, Colour;
    public float Glow;

    /// <summary>As the engine wants it: what glows lets through less.</summary>
    public readonly Color32 Ink => new Color(Colour.X, Colour.Y, Colour.Z, 1 - Glow);
}
