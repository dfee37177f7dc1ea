namespace Engine.Values;

/// <summary>A point of a curve, with the slopes by which the curve arrives and leaves.</summary>
public struct Keyframe(float time, float value, float inTangent = 0, float outTangent = 0)
{
    public float Time = time;
    public float Value = value;
    public float InTangent = inTangent;
    public float OutTangent = outTangent;
}
