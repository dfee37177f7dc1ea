namespace Art.Pictures;

/// <summary>A panel as data: face from Top to Bottom, round corners, edge, light inner line, shadow below. Screens use the ones named here.</summary>
public sealed record Plate(uint Top, uint Bottom, float Corner)
{
    public float Alpha { get; init; } = 1;

    /// <summary>Around the face.</summary>
    public (uint Colour, float Width) Edge { get; init; }

    /// <summary>A white line just inside the face.</summary>
    public (float Width, float Alpha) Rim { get; init; }
    public (float Drop, float Blur, uint Colour, float Alpha) Shadow { get; init; }

    public static readonly Plate
        Counter = new(Ink.Bar, Ink.Bar, 22) { Alpha = 0.88f, Rim = (1.6f, 0.25f), Shadow = (3, 4, Ink.Shadow, 0.3f) },
        Label = new(Ink.Bar, Ink.Bar, 18) { Alpha = 0.92f, Rim = (1.5f, 0.3f), Shadow = (3, 4, Ink.Shadow, 0.35f) },
        Note = new(Ink.Bar, Ink.Bar, 13) { Alpha = 0.88f },
        Card = new(0xFFFFFF, 0xFFFFFF, 18) { Edge = (Ink.Line, 2), Shadow = (4, 5, 0x1B3A6B, 0.22f) },
        Chosen = new(0xFFFFFF, 0xFFFFFF, 18) { Edge = (0xFFBE2E, 5), Shadow = (0, 7, 0xFFC21A, 0.9f) },
        Dialog = new(0xF6FBFF, 0xD9EAFA, 32) { Edge = (Ink.Edge, 5), Rim = (2, 0.5f), Shadow = (12, 18, 0x0D2148, 0.5f) },
        Speech = new(0xFFFFFF, 0xE6F2FE, 23) { Edge = (Ink.Edge, 3), Shadow = (6, 8, Ink.Shadow, 0.4f) },
        Tab = new(0xFFFFFF, 0xFFFFFF, 16) { Edge = (Ink.Line, 1.6f) },
        TabOver = Tab with { Top = 0xFFFFFF, Bottom = 0xDDEEFF },
        Field = new(0xEAF3FC, 0xEAF3FC, 11),
        Input = new(0xFFFFFF, 0xFFFFFF, 12) { Edge = (Ink.Line, 2) },
        Tooltip = new(0xFFFFFF, 0xE6F2FE, 18) { Edge = (Ink.Edge, 3), Shadow = (5, 7, Ink.Shadow, 0.35f) },
        Fact = Field with { Edge = (0xD0E0F1, 1.5f) },
        Better = new(0xD2F3B4, 0xD2F3B4, 11),
        Done = Card with { Top = 0xEFFBE2, Bottom = 0xDDF6C6, Edge = (0x9BD672, 2) },
        Pale = new(0xD5EAFE, 0xD5EAFE, 14),
        Own = Tab with { Top = 0xDDEEFF, Bottom = 0xC4E2FF, Edge = (0x62BDFF, 1.6f) },
        Notice = Tab with { Top = 0xFFF6D6, Bottom = 0xFFECB0, Edge = (0xFFBE2E, 1.6f) },
        Mist = new(0xFFFFFF, 0xFFFFFF, 18) { Alpha = 0.6f },
        Thumb = new(Ink.Line, Ink.Line, 4);

    private static readonly Dictionary<string, Plate> ByName = new(StringComparer.OrdinalIgnoreCase)
    {
        ["counter"] = Counter,
        ["label"] = Label,
        ["note"] = Note,
        ["card"] = Card,
        ["chosen"] = Chosen,
        ["dialog"] = Dialog,
        ["speech"] = Speech,
        ["tab"] = Tab,
        ["tabover"] = TabOver,
        ["field"] = Field,
        ["input"] = Input,
        ["tooltip"] = Tooltip,
        ["fact"] = Fact,
        ["better"] = Better,
        ["done"] = Done,
        ["pale"] = Pale,
        ["own"] = Own,
        ["notice"] = Notice,
        ["mist"] = Mist,
        ["thumb"] = Thumb,
    };

    public static Plate? Find(string name) => ByName.GetValueOrDefault(name);
}
