/*
 * Names the two cases for which CameraScript has a mask, NormalMask and BuildModeMask.
 */
namespace Client.Cameras;

public sealed partial class CameraScript
{
    public enum MaskingLayer { Normal, BuildMode }
}
