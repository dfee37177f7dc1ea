namespace Client.Interface.Controls;

/// <summary>Turns clockwise by an animated share of a full turn.</summary>
public sealed class RotationByDelta : ParticleMover
{
    public float TEST_Delta;

    public Quaternion QAngle { get; private set; } = Quaternion.Identity;

    protected override void OnFrame() => Object.Rotation = QAngle = Quaternion.AngleAxis(TEST_Delta * 360, -Vector3.Forward);
}
