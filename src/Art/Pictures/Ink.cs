namespace Art.Pictures;

/// <summary>Colours of text and paper.</summary>
public static class Ink
{
    public const uint Text = 0x22375E, Second = 0x466A9C, White = 0xFFFFFF, Line = 0xB9CFE6, Bar = 0x1E3867, Edge = 0x173A72, Shadow = 0x10254A;
}
