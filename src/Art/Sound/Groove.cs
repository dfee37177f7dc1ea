namespace Art.Sound;

/// <summary>The accompaniment of a piece, bar by bar. The signs of a pattern share the bar's time; dots and dashes are silent.</summary>
/// <param name="Bass">1 is the chord's lowest note, 5 the fifth above, 8 the octave.</param>
/// <param name="Strings">Which note of the chord is plucked, from 0; a star is all of them.</param>
/// <param name="Drums">o is the drum, x a stroke of the brush, i a touch of it.</param>
/// <param name="Swing">When the second half of a beat comes: 0.5 is even.</param>
public sealed record Groove(string Bass, string Strings, string Drums, double Swing = 0.5);
