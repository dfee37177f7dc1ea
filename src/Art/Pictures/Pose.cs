namespace Art.Pictures;

/// <summary>How a model is portrayed. Yaw 0 looks at its right side, a quarter turn at its nose; Soft light suits faces.</summary>
public sealed record Pose(float Yaw = 0.72f, float Pitch = 0.5f, float Line = 0.022f, float Soft = 0);
