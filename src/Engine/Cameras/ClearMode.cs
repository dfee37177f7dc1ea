namespace Engine.Cameras;

/// <summary>What a camera wipes before it draws.</summary>
public enum ClearMode
{
    Everything,
    DepthOnly,
    Nothing,
}
