using Engine.Drawing;
using Engine.Pictures;

namespace Desktop.Drawing;

/// <summary>What was worked out for one renderer, and is worked out again only when something about it has changed.</summary>
internal sealed class RenderItem
{
    private const float Flat = 0.15f; // metres: lower things cast no shadow worth drawing

    private object? _shape;
    private Material? _material;
    private Sprite? _texture;
    private Color _colour;
    private int _place = -1, _form, _values, _materialValues;
    private bool _casts, _receives;
    private Batch? _light;

    /// <summary>None when there is nothing to show.</summary>
    public Batch? Batch { get; private set; }

    public Instance Instance;

    /// <summary>A ball around all that it shows.</summary>
    public Vector3 Middle { get; private set; }
    public float Radius { get; private set; }
    public float Scale { get; private set; }

    /// <summary>It stands, and belongs into the sun's picture.</summary>
    public bool IsStandingCaster { get; private set; }

    /// <summary>True if its shadow is another one now.</summary>
    public bool Refresh(Renderer renderer, BatchBook batches)
    {
        object? shape = renderer switch
        {
            MeshRenderer mesh => mesh.Mesh,
            ModelRenderer model => model.Model,
            WorldSprite { Sprite: not null } => Mesh.Quad,
            _ => null,
        };
        var sprite = renderer as WorldSprite;
        var (texture, tint) = (sprite?.Sprite, sprite?.Color ?? Color.White);
        var material = renderer.Material;
        int form = shape switch { Mesh mesh => mesh.Version, Model model => model.Arrived, _ => 0 };
        if (!ReferenceEquals(shape, _shape) || material != _material || texture != _texture)
        {
            (_shape, _material, _texture, _place) = (shape, material, texture, -1);
            Batch = shape is null ? null : batches.Get(new(shape, material, texture ?? material.Texture));
        }
        tint *= material.Color;
        bool looksOther = _values != renderer.Values.Version || _materialValues != material.Values.Version
            || !_colour.Equals(tint) || _receives != renderer.ReceivesShadow;
        bool standsOther = _place != renderer.Object.PlaceVersion || _form != form || _casts != (renderer.CastsShadow && !renderer.IsTravelling);
        if (!looksOther && !standsOther && sprite is null) return false;

        (_values, _materialValues, _colour, _form) = (renderer.Values.Version, material.Values.Version, tint, form);
        (_casts, _receives) = (renderer.CastsShadow && !renderer.IsTravelling, renderer.ReceivesShadow);
        var matrix = renderer.Object.ToWorldMatrix;
        if (sprite is not null) matrix = Matrix4x4.CreateScale(sprite.Size.X, sprite.Size.Y, 1) * matrix;
        _place = renderer.Object.PlaceVersion;
        Instance = Instance.At(matrix, Instance.Pack(tint * Value(renderer, Shading.Color, Color.White)), Marks(renderer));

        var bounds = shape switch { Mesh mesh => mesh.Bounds, Model model => model.Bounds, _ => default };
        Scale = new Vector3(matrix.M11, matrix.M12, matrix.M13).Length();
        Middle = Vector3.Transform(bounds.Center, matrix);
        Radius = bounds.Extents.Length * Scale;
        if (Batch is not null) Batch.Radius = Radius;
        bool wasCaster = IsStandingCaster;
        IsStandingCaster = _casts && Batch is not null && material.Surface == Surface.Solid && bounds.Size.Y * Scale > Flat;
        return standsOther && (wasCaster || IsStandingCaster);
    }

    /// <summary>What the lamps of a model throw around it, if it has any.</summary>
    public Batch? FindLight(Renderer renderer, BatchBook batches)
    {
        if (renderer is not ModelRenderer { Model.Light: { } light }) return null;
        if (_light?.Shape != light) _light = batches.Get(new(light, Materials.Light, Materials.Light.Texture));
        return _light;
    }

    private static uint Marks(Renderer renderer)
    {
        return Byte(Value(renderer, Shading.GrayoutSwitch, new(1, 0, 0)), 0) | Byte(Value(renderer, Shading.FacilityAnimation, default), 8)
            | (renderer.ReceivesShadow ? 0 : 0xFF0000u) | Byte(Value(renderer, Shading.Inverted, default), 24);

        static uint Byte(Color value, int shift) => (uint)(Maths.Clamp01(value.R) * 255) << shift;
    }

    /// <summary>The renderer's own, else the material's.</summary>
    private static Color Value(Renderer renderer, int id, Color missing) => renderer.Values.GetColor(id, renderer.Material.Values.GetColor(id, missing));
}
