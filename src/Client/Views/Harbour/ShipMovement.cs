using Client.Sounds;
using Engine.Scenes;
using Engine.Time;
using Simulation.Configuration;

namespace Client.Views.Harbour;

/// <summary>Sails a ship from point to point along the way between its dock and the sea. It turns slowly, as ships do.</summary>
public sealed class ShipMovement : Component
{
    private const float AmbienceRadius = 12;

    private static readonly Quaternion Homewards = Quaternion.AngleAxis(180, Vector3.Up);

    private Ship _ship = null!;

    [NotAuthored] public PointPath? Path { get; private set; }

    /// <summary>Which point it heads for.</summary>
    [NotAuthored] public int PathPointIndex { get; private set; }

    /// <summary>The ship is under way and can be seen.</summary>
    [NotAuthored] public bool IsSimulate { get; private set; }

    /// <summary>Homewards.</summary>
    [NotAuthored] public bool IsReverse { get; private set; }

    public float Speed { get; set; } = 7;
    public float RotSpeed { get; set; } = 0.5f;

    /// <summary>So close to a point it is as good as there.</summary>
    public float Accuracy { get; set; } = 15;
    public float LastPointAccuracy { get; set; } = 5;

    private IReadOnlyList<Vector3> Points => Path!.Through;

    /// <summary>From the end of the way.</summary>
    public void SetInitValues(PointPath path, bool isArriving)
    {
        Begin(path, isArriving);
        PathPointIndex = isArriving ? Points.Count - 2 : 1;
        if (isArriving) Object.LocalPosition = Points[^1];
        LookFrom(Object.LocalPosition, Points[PathPointIndex]);
    }

    /// <summary>From somewhere on the way.</summary>
    /// <param name="path">Seen from the dock.</param>
    /// <param name="isReturning">Homewards.</param>
    /// <param name="progress">The part of the way that is done, 0 to 1.</param>
    /// <param name="speed">0 for the usual one.</param>
    /// <param name="keepRotation">True if the ship looks the right way already.</param>
    public void SetInitValues(PointPath path, bool isReturning, float progress, float speed, bool keepRotation)
    {
        Begin(path, isReturning);
        PathPointIndex = (int)((isReturning ? 1 - progress : progress) * (Points.Count - 1));
        if (speed > 0) Speed = speed;
        var point = Points[PathPointIndex];
        if (!keepRotation && isReturning) LookFrom(point, Object.LocalPosition);
        else if (!keepRotation) LookFrom(Object.LocalPosition, point);
        Object.LocalPosition = point;
    }

    public void Stop() => Enabled = IsSimulate = false;

    /// <summary>Back at its dock.</summary>
    public void Rest()
    {
        Stop();
        (Object.LocalPosition, Object.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    protected override void OnCreated()
    {
        _ship = Object.GetAbove<Ship>()!;
        var sound = Object.GetOrAdd<SmartAudioSource>();
        sound.Radius = AmbienceRadius;
        AudioAssetManager.Instance.GetShipAmbientAudio(clip => sound.Audio = clip, static () => { });
    }

    protected override void OnFrame()
    {
        if (!IsSimulate || Path is null) return;
        if (!IsReverse && PathPointIndex >= Points.Count)
        {
            Stop();
            _ship.HideMesh();
            return;
        }
        if (IsReverse && PathPointIndex < 0)
        {
            Stop();
            Object.LocalRotation = Homewards;
            return;
        }

        var (from, target) = (Object.LocalPosition, Points[PathPointIndex]);
        var to = from + Object.LocalRotation * Vector3.Forward * (Speed * Clock.Delta);
        Object.LocalPosition = to;
        if ((target - to).LengthSquared > 0)
            Object.LocalRotation = Quaternion.Slerp(Object.LocalRotation, Quaternion.Look(target - to), RotSpeed * Clock.Delta);

        var isLast = PathPointIndex == (IsReverse ? 0 : Points.Count - 1);
        if (DistanceToWay(target, from, to) < (isLast ? LastPointAccuracy : Accuracy)) PathPointIndex += IsReverse ? -1 : 1;
    }

    /// <summary>In a long frame a ship may pass a point without ever being near it.</summary>
    private static float DistanceToWay(Vector3 point, Vector3 from, Vector3 to)
    {
        var way = to - from;
        var share = way.LengthSquared > 0 ? Maths.Clamp01(Vector3.Dot(point - from, way) / way.LengthSquared) : 0;
        return Vector3.Distance(point, from + way * share);
    }

    private void Begin(PointPath path, bool isReverse)
    {
        var config = Parameters.Current.ShipSimulationConfig;
        (Speed, RotSpeed, Accuracy, LastPointAccuracy) = (config.Speed, config.RotSpeed, config.PointAccuracy, config.LastPointAccuracy);
        (Path, IsReverse) = (path, isReverse);
        Enabled = IsSimulate = true;
    }

    private void LookFrom(Vector3 from, Vector3 to)
    {
        if ((to - from).LengthSquared > 0) Object.LocalRotation = Quaternion.Look(to - from);
    }
}
