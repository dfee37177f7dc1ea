/*
 * Compares the wanted colour with the last one painted each frame, and writes to all vertices only
 * when it has changed.
 */
using Engine.Drawing;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Paints a mesh of its own in one colour.</summary>
public sealed class ColorVertices : Component
{
    private Color32 _oldColor;
    /// <summary>
    /// An unset _oldColor equals transparent black, so without this flag that colour would never be
    /// painted at first.
    /// </summary>
    private bool _isPainted;

    public MeshRenderer Surface = null!;
    public Color Color { get; set; } = Color.White;

    protected override void OnFrame()
    {
        if (Surface.Mesh is not { } mesh) return;
        Color32 color = Color;
        if (_isPainted && _oldColor == color) return;
        (_oldColor, _isPainted) = (color, true);
        var colors = new Color32[mesh.VertexCount];
        Array.Fill(colors, _oldColor);
        mesh.Colors = colors;
    }
}
