namespace Client.Widgets;

/// <summary>Signs on paper have no edge, so they are stronger than the faces of keys.</summary>
internal static class FigureColors
{
    public static Color Of(Tone tone) => tone switch
    {
        Tone.Green => new Color32(0x58, 0xBE, 0x2E),
        Tone.Orange => new Color32(0xFF, 0x8F, 0x1F),
        Tone.Red => new Color32(0xF0, 0x4E, 0x3E),
        Tone.Purple => new Color32(0x95, 0x60, 0xEE),
        _ => new Color32(0x2F, 0x8C, 0xF0),
    };
}
