namespace Engine.Interface.Typesetting;

/// <summary>One shape of a font in a piece of text.</summary>
/// <param name="Face">The font file it comes from, by a number that only the drawing side understands.</param>
/// <param name="Id">Its number there.</param>
/// <param name="Character">The first character that it stands for, counted from the start of the piece.</param>
/// <param name="Advance">From its start to that of the next one, in canvas units.</param>
/// <param name="X">How far it's moved from its place, for marks over other letters.</param>
/// <param name="Y">Upwards.</param>
public readonly record struct Glyph(int Face, ushort Id, int Character, float Advance, float X = 0, float Y = 0);
