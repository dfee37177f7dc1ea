namespace Art.Pictures;

/// <summary>How a model is portrayed.</summary>
/// <param name="Yaw">0 looks at its right side, a quarter turn at its nose.</param>
/// <param name="Pitch">How far the viewer looks down.</param>
/// <param name="Line">The outline's width, of the picture's.</param>
/// <param name="Soft">Soft light suits faces.</param>
/// <param name="High">How much of the height it may fill: vehicles stand on wide stages.</param>
public sealed record Pose(float Yaw = 0.72f, float Pitch = 0.5f, float Line = 0.022f, float Soft = 0, float High = 1);
