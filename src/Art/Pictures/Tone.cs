namespace Art.Pictures;

/// <summary>Colours of one kind of button, badge or ribbon: face from Top to Bottom, Lip below it, Edge around it.</summary>
public sealed record Tone(uint Top, uint Bottom, uint Lip, uint Edge)
{
    public static readonly Tone
        Green = new(0x9BE34B, 0x58BE2E, 0x3C9A22, 0x24691A),
        Blue = new(0x62BDFF, 0x2F8CF0, 0x1F6BCB, 0x164A94),
        Orange = new(0xFFCB45, 0xFF9C1F, 0xDE7410, 0x9A4A08),
        Red = new(0xFF8A70, 0xF04E3E, 0xC73329, 0x8A1F1C),
        Purple = new(0xC79BFF, 0x9560EE, 0x7140C8, 0x4C2794),
        Teal = new(0x5FE0CF, 0x22B3A4, 0x158A80, 0x0C5F59),
        Grey = new(0xD3DCE6, 0xA9B7C7, 0x8797AA, 0x5E6E83),
        Gold = new(0xFFE27A, 0xFFBE2E, 0xE08E12, 0x94590A),
        Pink = new(0xFFA9C4, 0xF26D98, 0xCB4876, 0x8C2C50),
        Navy = new(0x4A6FAE, 0x2F4F88, 0x223C6B, 0x172B50);

    private static readonly Dictionary<string, Tone> ByName = new(StringComparer.OrdinalIgnoreCase)
    {
        ["green"] = Green,
        ["blue"] = Blue,
        ["orange"] = Orange,
        ["red"] = Red,
        ["purple"] = Purple,
        ["teal"] = Teal,
        ["grey"] = Grey,
        ["gold"] = Gold,
        ["pink"] = Pink,
        ["navy"] = Navy,
    };

    public static Tone? Find(string name) => ByName.GetValueOrDefault(name);
}
