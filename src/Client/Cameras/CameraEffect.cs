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

    /// <summary>Nobody has needed one that also zooms.</summary>
    public bool HasZoom => false;
    public float Zoom => 0;

    /// <summary>Seconds.</summary>
    public float Duration => 1;
}
