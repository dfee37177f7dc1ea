using Engine.Interface.Quads;
using Engine.Pictures;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>
/// Shows a picture over its whole rectangle. Pictures made to be stretched, such as panels, keep their borders and corners.
/// Without a sprite it draws nothing.
/// </summary>
public sealed class Image : Graphic
{
    [Optional]
    public Sprite? Sprite
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    }

    /// <summary>How much of it is to be seen, 0 to 1.</summary>
    public float Fill
    {
        get;
        set
        {
            value = Maths.Clamp01(value);
            if (field == value) return;
            field = value;
            Redraw();
        }
    } = 1;

    public FillMethod FillMethod
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    }

    /// <summary>Keeps the picture's proportions, in the middle of the rectangle.</summary>
    public bool KeepsAspect
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    }

    protected override bool Build(QuadMesh mesh, Vector2 size, float scale)
    {
        if (Sprite is null || Fill == 0 || size.X <= 0 || size.Y <= 0) return true;

        var pictures = UiBackend.Pictures;
        var at = KeepsAspect ? FitInto(pictures.GetSize(Sprite), size) : new Rect(0, 0, size.X, size.Y);
        if (!pictures.TryGet(Sprite, (int)at.Width, (int)at.Height, scale, out var patch)) return false;
        mesh.Add(patch, at, Color.WithAlpha(1), MaterialPaint.Of(Material));
        if (Fill < 1) QuadFill.Apply(mesh, at, FillMethod, Fill);
        return true;
    }

    private static Rect FitInto(Vector2 own, Vector2 size)
    {
        if (own.X <= 0 || own.Y <= 0) return new(0, 0, size.X, size.Y);
        var scale = MathF.Min(size.X / own.X, size.Y / own.Y);
        Vector2 fitted = new(MathF.Round(own.X * scale), MathF.Round(own.Y * scale));
        return new(MathF.Floor((size.X - fitted.X) / 2), MathF.Floor((size.Y - fitted.Y) / 2), fitted.X, fitted.Y);
    }
}
