using Engine.Interface.Quads;
using Engine.Pictures;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Something to see on a canvas. It's built when it has changed, and only placed anew in other frames.</summary>
public abstract class Graphic : Component
{
    private readonly QuadMesh _mesh = new();
    private Vector2 _builtSize;
    private float _builtSharpness;
    private int _generation = -1;

    public Color Color
    {
        get;
        set
        {
            var isSameTone = field.R == value.R && field.G == value.G && field.B == value.B;
            field = value;
            if (!isSameTone) Redraw();
        }
    } = Color.White;

    [NotAuthored]
    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    /// <summary>Without one it's drawn in the usual way.</summary>
    [Optional]
    public Material? Material
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    }

    /// <summary>Pointers hit it, and nothing behind it.</summary>
    public bool TakesHits { get; set; } = true;

    public UiRect Rect => Object.Get<UiRect>() ?? throw new InvalidOperationException($"{Object} is drawn but has no rectangle");

    /// <summary>Builds it anew before it's drawn next.</summary>
    public virtual void Redraw() => _generation = -1;

    /// <summary>Fills the mesh, which is empty.</summary>
    /// <param name="mesh">In pixels from the rectangle's lower left corner.</param>
    /// <param name="size">The size of the rectangle, in whole pixels.</param>
    /// <param name="scale">Pixels in a canvas unit.</param>
    /// <returns>False when something wasn't ready: it's asked again in the next frame.</returns>
    protected abstract bool Build(QuadMesh mesh, Vector2 size, float scale);

    internal virtual void Draw(in GraphicPlace place)
    {
        var size = GetPixels(place);
        var pictures = UiBackend.Pictures;
        if (_generation != pictures.Generation || !_builtSize.Equals(size) || _builtSharpness != place.Sharpness)
        {
            (_builtSize, _builtSharpness, _generation) = (size, place.Sharpness, pictures.Generation);
            _mesh.Clear();
            if (!Build(_mesh, size, place.Sharpness)) Redraw();
            Modify();
            _mesh.Measure();
        }
        place.Write(_mesh, Vector2.Zero, Color.A);
    }

    private static Vector2 GetPixels(in GraphicPlace place) =>
        new(MathF.Round(place.Rect.Width * place.Sharpness), MathF.Round(place.Rect.Height * place.Sharpness));

    private void Modify()
    {
        var components = Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is MeshModifier { Enabled: true } modifier) modifier.Modify(_mesh);
    }
}
