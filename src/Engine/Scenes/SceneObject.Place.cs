using Matrix4x4 = System.Numerics.Matrix4x4;

namespace Engine.Scenes;

/// <summary>Where it is. Reading right after a move, of this or of anything above, sees the move; what has not moved costs nothing.</summary>
public sealed partial class SceneObject
{
    private Matrix4x4 _toWorld = Matrix4x4.Identity;
    private Quaternion _rotation = Quaternion.Identity;

    // whatever lies below a stale object is stale too
    private bool _isStale = true;

    /// <summary>Another number after each move. Whoever keeps something computed from the place reads the place again then.</summary>
    public int PlaceVersion { get; private set; }

    /// <summary>Decides about the place, if there is one.</summary>
    internal IPlacement? Placement { get; private set; }

    public Vector3 LocalPosition
    {
        get => Placement?.LocalPosition ?? field;
        set
        {
            if (IsDestroyed || LocalPosition.Equals(value)) return;
            if (Placement is not null) Placement.LocalPosition = value;
            else field = value;
            Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get;
        set
        {
            var size = Quaternion.Dot(value, value);
            if (MathF.Abs(size - 1) > 1e-5f) value = value.Normalized;
            if (IsDestroyed || field.Equals(value)) return;
            field = value;
            Moved();
        }
    } = Quaternion.Identity;

    public Vector3 LocalScale
    {
        get;
        set
        {
            if (IsDestroyed || field.Equals(value)) return;
            field = value;
            Moved();
        }
    } = Vector3.One;

    public Vector3 Position
    {
        get => ToWorldMatrix.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            Refresh();
            return _rotation;
        }
        set => LocalRotation = Parent is null ? value : Parent.Rotation.Inverse * value;
    }

    /// <summary>The scale in the world, as far as turned parents leave one.</summary>
    public Vector3 Scale
    {
        get => Parent is null ? LocalScale : Vector3.Scale(Parent.Scale, LocalScale);
        set
        {
            if (Parent is null) LocalScale = value;
            else LocalScale = Divide(value, Parent.Scale, LocalScale);
        }
    }

    public Vector3 Forward
    {
        get => Rotation * Vector3.Forward;
        set => Rotation = Quaternion.Look(value);
    }

    public Vector3 Right => Rotation * Vector3.Right;
    public Vector3 Up => Rotation * Vector3.Up;

    /// <summary>Turns local points into places of the world. For row vectors, as in the standard library.</summary>
    public Matrix4x4 ToWorldMatrix
    {
        get
        {
            Refresh();
            return _toWorld;
        }
    }

    public Vector3 ToWorld(Vector3 local) => System.Numerics.Vector3.Transform(local, ToWorldMatrix);

    public Vector3 ToLocal(Vector3 world)
    {
        if (Matrix4x4.Invert(ToWorldMatrix, out var toLocal)) return System.Numerics.Vector3.Transform(world, toLocal);
        // something is squeezed to nothing, as dialogs are before they open: where no answer exists, take 0
        return Divide(Rotation.Inverse * (world - Position), Scale, Vector3.Zero);
    }

    public void LookAt(Vector3 target) => LookAt(target, Vector3.Up);
    public void LookAt(Vector3 target, Vector3 up) => Rotation = Quaternion.Look(target - Position, up);

    /// <summary>The place, or that of something below, has become another one.</summary>
    internal void Moved()
    {
        if (_isStale) return;
        _isStale = true;
        PlaceVersion++;
        for (var i = 0; i < _children.Count; i++) _children[i].Moved();
    }

    /// <summary>Hands the place over, where it is. Something that hasn't been placed yet may begin wherever it is put.</summary>
    private void PlaceBy(IPlacement? placement)
    {
        var place = LocalPosition;
        Placement = placement;
        if (place != Vector3.Zero) LocalPosition = place;
        Moved();
    }

    private static Vector3 Divide(Vector3 a, Vector3 b, Vector3 byZero) =>
        new(b.X == 0 ? byZero.X : a.X / b.X, b.Y == 0 ? byZero.Y : a.Y / b.Y, b.Z == 0 ? byZero.Z : a.Z / b.Z);

    private void Refresh()
    {
        if (!_isStale) return;
        var place = Matrix4x4.CreateScale(LocalScale) * Matrix4x4.CreateFromQuaternion(LocalRotation);
        place.Translation = LocalPosition;
        _toWorld = Parent is null ? place : place * Parent.ToWorldMatrix;
        _rotation = Parent is null ? LocalRotation : Parent._rotation * LocalRotation;
        _isStale = false;
    }
}
