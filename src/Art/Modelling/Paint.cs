namespace Art.Modelling;

/// <summary>Colours shared by all models: few, bright, and never pure black or grey.</summary>
public static class Paint
{
    public const uint
        Red = 0xF0503C, Orange = 0xFF9A2E, Yellow = 0xFFCB3D, Green = 0x5CC04A, Teal = 0x2FB8A6, Blue = 0x3E8EF0, Navy = 0x2C4A86, Purple = 0x9A6BE8, Pink = 0xF585A8,
        White = 0xF8FAFC, Cream = 0xFFF1D6, Stone = 0xD5DCE4, Steel = 0x9FB0C4, Slate = 0x66778F, Dark = 0x3A4560,
        Brick = 0xD9734E, Wood = 0xB97A48, Bark = 0x8A5A3C, Straw = 0xF4C95D, Glass = 0x4FA8DC, GlassDark = 0x2F6FA8,
        Lamp = 0xFFF3B8, Headlamp = 0xFFF3B9, Beacon = 0xFFF0A8, // each shines in a way of its own, see LampLight
        Grass = 0x8FD45A, Lawn = 0x7CC64C, Leaf = 0x4FAE46, Pine = 0x2F9160, Soil = 0xB98552,
        Asphalt = 0x74829A, Kerb = 0xC8D2DC, Verge = 0xE9E2C8, Beach = 0xF7E2AE, Shallow = 0x6AD3F0;

    public static Vector3 Rgb(uint rgb) => new(((rgb >> 16) & 255) / 255f, ((rgb >> 8) & 255) / 255f, (rgb & 255) / 255f);

    public static uint Lighter(uint rgb, float by)
    {
        return Up(16) | Up(8) | Up(0);

        uint Up(int shift)
        {
            float c = (rgb >> shift) & 255;
            return (uint)(c + (255 - c) * by) << shift;
        }
    }
}
