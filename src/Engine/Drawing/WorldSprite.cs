using Engine.Pictures;
using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>A picture that stands in the world: upright in its object's x and y, or always facing the camera.</summary>
public sealed class WorldSprite : Renderer
{
    public WorldSprite() => (Material, CastsShadow) = (Materials.Ink, false);

    [Optional] public Sprite? Sprite { get; set; }
    public Color Color { get; set; } = Color.White;

    /// <summary>In metres, around its object's place.</summary>
    public Vector2 Size { get; set; } = Vector2.One;
    public bool FacesCamera { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (!FacesCamera) return ToWorld(new(Vector3.Zero, Size));
            var reach = Size.Length * MathF.Max(Object.Scale.X, Object.Scale.Y);
            return new(Object.Position, new(reach, reach, reach));
        }
    }
}
