namespace Client.Cameras;

/// <summary>A glide of the view to a place.</summary>
public sealed class CameraEffect
{
    private Vector3 _target;

    public bool HasTarget { get; private set; }

    public Vector3 Target
    {
        get => _target;
        set => (_target, HasTarget) = (value, true);
    }

    public bool HasZoom { get; private set; }

    /// <summary>0 is nearest, 1 farthest.</summary>
    public float Zoom
    {
        get;
        set => (field, HasZoom) = (value, true);
    }

    /// <summary>Seconds.</summary>
    public float Duration { get; init; } = 1;
}
