namespace Client.Widgets;

/// <summary>The colours of writing. Faces of panels and keys are drawn with theirs already.</summary>
public static class Palette
{
    public static readonly Color Ink = Rgb(0x22375E);

    /// <summary>Second rank, on paper.</summary>
    public static readonly Color SoftInk = Rgb(0x466A9C);

    /// <summary>Notes on dark plates.</summary>
    public static readonly Color PaleBlue = Rgb(0xA9D4FF);

    /// <summary>The name of somebody who speaks.</summary>
    public static readonly Color Speaker = Rgb(0x1F7FD8);

    /// <summary>A sign that isn't chosen.</summary>
    public static readonly Color SoftSign = Rgb(0x5C84B8);

    /// <summary>A price that the player can't pay yet.</summary>
    public static readonly Color TooDear = Rgb(0xFFD0C8);

    /// <summary>Behind pictures that are still being painted.</summary>
    public static readonly Color Sky = Rgb(0x8CCBF8);

    /// <summary>The ground of text that the player has selected.</summary>
    public static readonly Color Selection = Rgb(0x62BDFF).WithAlpha(0.5f);

    /// <summary>Time that is running out, on a dark plate.</summary>
    public static readonly Color Urgent = Rgb(0xFF8A70);

    /// <summary>Rays behind what is ready.</summary>
    public static readonly Color Sunshine = Rgb(0xFFE27A);

    /// <summary>The ground of what is ready.</summary>
    public static readonly Color SunnyPaper = Rgb(0xFFE899);

    /// <summary>Over the map, behind a great moment.</summary>
    public static readonly Color Veil = Rgb(0x1554D0).WithAlpha(0.82f);

    private static readonly Color[] Strong =
    [
        Rgb(0x58BE2E), Rgb(0x2F8CF0), Rgb(0xFF8F1F), Rgb(0xF04E3E), Rgb(0x9560EE),
        Rgb(0x22B3A4), Rgb(0xFFBE2E), Rgb(0xF26D98), Rgb(0x8797AA), Rgb(0x2F4F88),
    ];

    private static readonly Color[] Edges =
    [
        Rgb(0x24691A), Rgb(0x164A94), Rgb(0x9A4A08), Rgb(0x8A1F1C), Rgb(0x4C2794),
        Rgb(0x0C5F59), Rgb(0x94590A), Rgb(0x8C2C50), Rgb(0x5E6E83), Rgb(0x172B50),
    ];

    /// <summary>The colour for signs and words on paper. They have no edge, so it's stronger than the face of a key.</summary>
    public static Color Of(Tone tone) => Strong[(int)tone];

    /// <summary>Around white writing on a tone.</summary>
    public static Color EdgeOn(Tone tone) => Edges[(int)tone];

    private static Color Rgb(uint rgb) => new Color32((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);
}
