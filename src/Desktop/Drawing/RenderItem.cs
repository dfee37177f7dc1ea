using Engine.Drawing;

namespace Desktop.Drawing;

/// <summary>The place, size and look of one renderer, worked out anew only when something about it has changed.</summary>
internal sealed class RenderItem
{
    private const float Flat = 0.15f; // metres: lower things cast no shadow worth drawing

    private Source _source;
    private Batch? _light;

    /// <summary>None when there is nothing to show.</summary>
    public Batch? Batch { get; private set; }

    public Instance Instance;

    /// <summary>A ball around all that it shows.</summary>
    public Vector3 Middle { get; private set; }
    public float Radius { get; private set; }
    public float Scale { get; private set; }

    /// <summary>The renderer stands still and belongs into the sun's picture.</summary>
    public bool IsStandingCaster { get; private set; }

    /// <summary>True if its shadow is another one now.</summary>
    public bool Refresh(Renderer renderer, BatchBook batches)
    {
        var sprite = renderer as WorldSprite;
        var source = Source.Of(renderer);
        // a picture also changes its size, which nobody counts
        if (source == _source && sprite is null) return false;

        var last = _source;
        _source = source;
        if (source.Key != last.Key) Batch = source.Key is { } key ? batches.Get(key) : null;
        var matrix = renderer.Object.ToWorldMatrix;
        if (sprite is not null) matrix = Matrix4x4.CreateScale(sprite.Size.X, sprite.Size.Y, 1) * matrix;
        Instance = Instance.At(matrix, Instance.Pack(source.Tint * Value(renderer, Shading.Color, Color.White)), Marks(renderer));

        var bounds = source.Key?.Shape switch { Mesh mesh => mesh.Bounds, Model model => model.Bounds, _ => default };
        Scale = new Vector3(matrix.M11, matrix.M12, matrix.M13).Length();
        Middle = Vector3.Transform(bounds.Center, matrix);
        Radius = bounds.Extents.Length * Scale;
        if (Batch is not null) Batch.Radius = Radius;
        bool wasCaster = IsStandingCaster;
        IsStandingCaster = source.CastsShadow && Batch is not null && renderer.Material.Surface == Surface.Solid && bounds.Size.Y * Scale > Flat;
        return !source.StandsLike(last) && (wasCaster || IsStandingCaster);
    }

    /// <summary>The light that a model's lamps throw around it, if it has any.</summary>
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

    /// <summary>All that the rest is worked out from. Whatever has many values counts its changes.</summary>
    private readonly record struct Source(
        BatchKey? Key, int Form, int Place, bool CastsShadow, Color Tint, int Values, int MaterialValues, bool ReceivesShadow)
    {
        public static Source Of(Renderer renderer)
        {
            object? shape = renderer switch
            {
                MeshRenderer mesh => mesh.Mesh,
                ModelRenderer model => model.Model,
                WorldSprite { Sprite: not null } => Mesh.Quad,
                _ => null,
            };
            var (material, sprite) = (renderer.Material, renderer as WorldSprite);
            return new(
                shape is null ? null : new BatchKey(shape, material, sprite?.Sprite ?? material.Texture),
                Form: shape switch { Mesh mesh => mesh.Version, Model model => model.Arrived, _ => 0 },
                renderer.Object.PlaceVersion,
                renderer.CastsShadow && !renderer.IsTravelling,
                (sprite?.Color ?? Color.White) * material.Color,
                renderer.Values.Version,
                material.Values.Version,
                renderer.ReceivesShadow);
        }

        public bool StandsLike(in Source other) =>
            Key == other.Key && Form == other.Form && Place == other.Place && CastsShadow == other.CastsShadow;
    }
}
