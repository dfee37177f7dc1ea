namespace Engine.Interface.Quads;

/// <summary>A letter as it's drawn: with an edge around it if that has a width. Lengths are pixels.</summary>
/// <param name="Face">As the typesetter gave it.</param>
/// <param name="Id">As the typesetter gave it.</param>
/// <param name="Size">The size of the font.</param>
/// <param name="Edge">The edge's width.</param>
/// <param name="Shift">How far it begins after a whole pixel, 0 to 1.</param>
/// <param name="IsItalic">Slanted.</param>
public readonly record struct GlyphLook(int Face, ushort Id, float Size, float Edge, float Shift, bool IsItalic = false);
