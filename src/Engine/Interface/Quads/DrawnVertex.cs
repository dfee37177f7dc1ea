using System.Runtime.InteropServices;

namespace Engine.Interface.Quads;

/// <summary>A corner as it goes to the graphics card.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct DrawnVertex
{
    /// <summary>Pixels from the lower left corner of the screen.</summary>
    public float X, Y;

    /// <summary>The distance from the eye, so that pictures on slanted canvases aren't bent; 1 on a screen canvas.</summary>
    public float W;

    /// <summary>On the texture page, in its pixels.</summary>
    public float U, V;

    /// <summary>Multiplied by its own alpha.</summary>
    public Color32 Tint;
    public byte Page, Grey;
    public Paint Paint;
    public byte Unused;
}
