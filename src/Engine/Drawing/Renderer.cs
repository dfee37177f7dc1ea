using Engine.Pictures;
using Engine.Scenes;
using CollectionsMarshal = System.Runtime.InteropServices.CollectionsMarshal;

namespace Engine.Drawing;

/// <summary>Makes its object visible in the world. What it shows is up to the kinds below; how, is up to its material and its own values.</summary>
public abstract class Renderer : Component
{
    private static readonly List<Renderer> Visible = [];

    private readonly MaterialValues _values = new();
    private int _place = -1;

    /// <summary>Those that are switched on, in no order.</summary>
    public static ReadOnlySpan<Renderer> All => CollectionsMarshal.AsSpan(Visible);

    /// <summary>Shared with others: what is changed on it changes for them too.</summary>
    public Material Material { get; set; } = Materials.Solid;

    public bool CastsShadow { get; set; } = true;
    public bool ReceivesShadow { get; set; } = true;

    /// <summary>Drives or sails: it then casts a plain shadow on the ground instead of a true one, which would have to be drawn anew each frame.</summary>
    public bool IsTravelling { get; set; }

    /// <summary>Around what it shows, upright in the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>The values in which this renderer differs from its material. They win over it.</summary>
    public MaterialValues Values => _values;

    /// <summary>Whoever draws keeps here what he worked out for it.</summary>
    [NotAuthored] public object? Drawn { get; set; }

    /// <summary>Reads its own values into a block that others share.</summary>
    public void GetValues(MaterialValues block) => block.CopyFrom(_values);

    public void SetValues(MaterialValues block) => _values.CopyFrom(block);

    protected internal override void OnEnabled()
    {
        _place = Visible.Count;
        Visible.Add(this);
    }

    protected internal override void OnDisabled()
    {
        // the last one takes the free place
        var last = Visible[^1];
        (Visible[_place], last._place) = (last, _place);
        Visible.RemoveAt(Visible.Count - 1);
        _place = -1;
    }

    protected Bounds ToWorld(Bounds own)
    {
        var place = Object.ToWorldMatrix;
        Vector3 e = own.Extents;
        // the reach along each axis of the world
        var reach = new Vector3(
            MathF.Abs(e.X * place.M11) + MathF.Abs(e.Y * place.M21) + MathF.Abs(e.Z * place.M31),
            MathF.Abs(e.X * place.M12) + MathF.Abs(e.Y * place.M22) + MathF.Abs(e.Z * place.M32),
            MathF.Abs(e.X * place.M13) + MathF.Abs(e.Y * place.M23) + MathF.Abs(e.Z * place.M33));
        return new Bounds { Center = Object.ToWorld(own.Center), Extents = reach };
    }
}
