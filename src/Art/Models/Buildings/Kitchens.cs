using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Where food is made: cosy houses, each beside something good to eat that is larger than its door.</summary>
public static class Kitchens
{
    private const uint Roast = 0x7A4A2E;

    public static void Juicery(Site s)
    {
        s.Paved().Hall(-2.4f, -3.9f, s.Grow(5.2f, 7.4f), s.Grow(2.4f, 3), 4, Roof.Gable).Gate(-3.6f, -1.9f).Awning(-0.6f, 2.1f, -1.9f, 2.4f, Paint.Orange);
        float size = s.Grow(0.85f, 1.2f);
        s.Put(JuiceGlass(), 4.7f, -2.9f, 0, size, Site.Floor);
        // apples go up, juice comes down
        s.Put(Tub(0xF0402E), -5.4f, 1.7f, 0, 1, Site.Floor).Belt(new(-4.6f, 0.9f, 1.4f), new(-1.2f, 2.6f, -1.8f), Paint.Green, 0xF0402E);
        if (s.Has(3)) s.Silo(1.6f, 1.2f, 0.8f, s.Grow(1.4f, 2.4f), Paint.Orange, Paint.White);
        if (s.Has(5)) s.Silo(3.5f, 1.4f, 0.8f, 2, Paint.Orange, Paint.White).Wares("Juice", 5.4f, 2, 1, 1.5f);
    }

    public static void Dairy(Site s)
    {
        s.Paved().Hall(-1.7f, -3.8f, s.Grow(5.4f, 8), s.Grow(2.4f, 3.2f), 4, Roof.Gable).Gate(-1.7f, -1.8f);
        for (int i = 0; i < s.Count(1, 3); i++) s.Put(MilkBottle(), 4.9f - i * 0.4f, -3.4f + i * 2.3f, 0, s.Grow(0.9f, 1.15f), Site.Floor);
        s.Giant("Cheese", -4.4f, Site.Floor, 1.2f, s.Grow(2.6f, 3.6f), 0.4f);
        if (s.Has(4)) s.Wares("Milk", -0.8f, 1.6f, 2, 1.3f);
        if (s.Has(2)) s.Put(Crops.Cow(), 1.4f, 2.6f, 0.5f, 1.2f, Site.Floor);
    }

    public static void Smokehouse(Site s)
    {
        s.Sandy().Hall(-1.5f, -3.8f, s.Grow(4.6f, 6.8f), s.Grow(2.8f, 3.8f), 4.2f, Roof.Gable, rise: 0.7f, windows: false, crown: false).Door(-2.6f, -1.7f, Paint.Orange);
        for (int i = 0; i < s.Count(1, 3); i++) s.Flue(-3 + i * 1.6f, s.Grow(4.6f, 5.6f), -4 + i % 2 * 0.6f, 1.7f, 0xA0522E, 1.5f);
        Rack(s, 3.7f, 0.6f, s.Count(3, 5));
        if (s.Has(3)) Rack(s, 3.7f, 2.5f, s.Count(3, 5));
        s.Stack(Loads.Logs, -5.6f, 1.4f, 2.4f, MathF.PI / 2, 0.9f).Giant("SmokedFish", 4.6f, Site.Floor, -3.5f, s.Grow(3, 4));
    }

    public static void Bakery(Site s)
    {
        s.Paved().Hall(-1.9f, -3.9f, s.Grow(5.4f, 7.6f), s.Grow(2.6f, 3.4f), 4, Roof.Hip, rise: 0.5f).Door(-3.9f, -1.9f).Awning(-1.5f, 2.2f, -1.9f, 3.4f, Paint.Orange);
        // an oven as large as a house, with fire behind its door
        float r = s.Grow(1.5f, 2.1f);
        s.Put(new Shape().Lathe(0, 0, 0, 11, Paint.Brick, (r, 0), (r, r * 0.4f), (r * 0.82f, r * 0.85f), (r * 0.4f, r * 1.12f), (0, r * 1.16f))
                .Box(0, 0, r * 0.8f, r * 0.95f, r * 0.72f, r * 0.5f, Paint.Stone, 0.08f), 4.6f, -2.6f, y: Site.Floor);
        s.Hearth(4.6f, -2.6f + r * 1.07f, r * 0.62f, r * 0.5f).Chimney(4.6f, -2.9f, r * 1.2f + 1.4f, 0.42f, Paint.Brick, Paint.Cream, 1.3f);
        s.Giant("Bread", -4.6f, Site.Floor, 1.2f, s.Grow(2.8f, 3.9f), 0.3f);
        if (s.Has(3)) s.Wares("Flour", 0.4f, 1.9f, s.Count(0, 3), 1.3f);
    }

    public static void PicnicKitchen(Site s)
    {
        s.Meadow();
        float size = s.Grow(0.85f, 1.12f);
        s.Put(BasketHouse(), -1.2f, -3, 0, size, Site.Floor);
        for (int i = 0; i < s.Count(1, 4); i++)
            s.Put(Parasol(i % 2 == 0 ? Paint.Red : Paint.Yellow), 4.9f - i % 2 * 0.3f - i / 2 * 9.3f, -1.9f + i % 2 * 3.4f + i / 2 * 1.1f, i, 1, Site.Floor);
        s.Wares("PicnicBaskets", -1, 2.4f, s.Count(1, 3), 1.3f).Tree(5.6f, -4.4f, 0.8f);
    }

    public static void CakeShop(Site s)
    {
        s.Yard(0xFFD6E0, 0xFFE6EC);
        float r = s.Grow(2.6f, 3.2f), high = s.Grow(1.5f, 1.8f);
        int tiers = s.Count(2, 3.4f);
        for (int i = 0; i < tiers; i++)
        {
            float at = r * (1 - i * 0.27f), up = i * (high + 0.2f);
            s.Put(new Shape().Lathe(0, up, 0, 12, 0xF0B050, (at, 0), (at, high)).Lathe(0, up + high * 0.42f, 0, 12, 0xFFF8EC, (at * 1.015f, 0), (at * 1.015f, 0.26f))
                    .Lathe(0, up + high, 0, 12, 0xFFF8EC, (at * 1.06f, -0.28f), (at * 1.06f, 0.1f), (at * 0.9f, 0.24f), (0, 0.24f)), 0.4f, -3, y: Site.Floor);
        }
        s.Turn("cake crown", CakeCrown, 0.4f, tiers * (high + 0.2f) + 0.2f, -3, new(0, 18, 0));
        s.Door(0.4f, r - 2.98f, Paint.Pink).Awning(0.4f, 1.9f, r - 3, 2.4f, Paint.Pink);
        s.Giant("HoneyCake", -5, Site.Floor, 0.6f, s.Grow(1.8f, 2.6f)).Put(Parasol(Paint.Pink), 5.2f, 1.2f, 0, 1, Site.Floor);
        if (s.Has(3)) s.Hall(5.1f, -4, 2.8f, 2, 2.8f, Roof.Hip, rise: 0.6f);
    }

    public static void JamKitchen(Site s)
    {
        s.Paved().Hall(-2.2f, -4, s.Grow(5, 7), s.Grow(2.3f, 3), 3.8f, Roof.Gable).Door(-3.4f, -2.1f).Flue(-3.9f, 3.3f, -4.6f);
        for (int i = 0; i < s.Count(1, 3); i++)
            s.Put(JamJar(i == 1 ? 0xF58A2Eu : i == 2 ? 0x8A4AB8u : 0xD0304Au), 4.6f - i * 3.1f,
                -2.4f + i * 2.1f + i / 2 * -0.9f, 0, s.Grow(0.95f, 1.25f) * (1 - i * 0.16f), Site.Floor);
        // a copper pot over the fire
        s.Put(new Shape().Lathe(0, 0, 0, 9, Paint.Dark, (0.8f, 0), (0.8f, 0.35f)).Lathe(0, 0.35f, 0, 10, 0xE8843C, (0.7f, 0), (1.1f, 0.5f), (1.1f, 1), (0.95f, 1))
                .Lathe(0, 1.2f, 0, 10, 0xD0304A, (1, 0), (0, 0.05f)), -4.9f, 1.2f, y: Site.Floor)
            .Smoke(-4.9f, 1.6f, 1.2f, 1);
    }

    public static void ChocolateWorks(Site s)
    {
        s.Paved().Hall(-1.3f, -3.8f, s.Grow(6, 8.6f), s.Grow(2.8f, 3.6f), 4.2f, Roof.Flat).Gate(-3.4f, -1.7f, 2, 2);
        // the roof runs down the walls
        float high = s.Grow(2.8f, 3.6f), wide = s.Grow(6, 8.6f);
        for (int i = 0; i < (int)(wide / 0.9f); i++)
            s.Box(-1.3f - wide / 2 + 0.45f + i * 0.9f, high - 0.35f - i * 7 % 4 * 0.22f, -1.63f, 0.62f, 0.55f + i * 7 % 4 * 0.22f, 0.26f, s.Coat.Strong, 0.1f);
        s.Giant("Chocolate", 4.6f, Site.Floor, 0.9f, s.Grow(2.6f, 3.6f), -1);
        for (int i = 0; i < s.Count(1, 3); i++) s.Chimney(-4.2f + i * 2, -4.4f, high + 2.4f - i * 0.4f, 0.42f, Paint.Cream, Paint.Pink, 1.2f);
        if (s.Has(3)) s.Turn("chocolate stirrer", Stirrer, -4.6f, 1.15f, 1.3f, new(0, 45, 0)).Put(Tub(Roast), -4.6f, 1.3f, 0, 1.25f, Site.Floor);
    }

    public static void CoffeeRoastery(Site s)
    {
        s.Yard(0xD9C2A4, 0xE6D4BA).Hall(-2.6f, -4, s.Grow(4.8f, 6.6f), s.Grow(2.6f, 3.4f), 3.8f, Roof.Saw).Door(-3.6f, -2.1f).Awning(-1.7f, 2.1f, -2.1f, 2.4f, 0x8A5030);
        float size = s.Grow(0.95f, 1.3f);
        s.Put(CoffeeCup(), 4.2f, -2.4f, -0.5f, size, Site.Floor).Smoke(4.2f, 2.4f * size, -2.4f, 1.7f);
        if (s.Has(2))
            s.Turn("roasting drum", RoastingDrum, -4.6f, 1.25f, 1.3f, new(50, 0, 0)).Box(-4.6f, Site.Floor, 1.3f, 2.6f, 0.5f, 1.5f, Paint.Dark, 0.08f);
        s.Wares("Coffee", -1.6f, 2.2f, s.Count(1, 4), 1.25f);
        if (s.Has(4)) s.Chimney(0.2f, -5.2f, 5.4f, 0.45f, Paint.Brick, Paint.Cream, 1.3f);
    }

    public static Site Hearth(this Site s, float x, float z, float wide, float high) => s.Put(new Shape()
            .Glowing(1, g => g.Box(0, 0, 0, wide, high, 0.12f, 0xFF9A2E, 0).Box(0, 0, 0.03f, wide * 0.6f, high * 0.6f, 0.12f, 0xFFE27A, 0)), x, z, 0, 1, Site.Floor + 0.1f);

    private static void Rack(Site s, float x, float z, int fish)
    {
        foreach (var u in (ReadOnlySpan<float>)[-2, 2]) s.Box(x + u, Site.Floor, z, 0.16f, 1.8f, 0.16f, Paint.Wood, 0);
        s.Box(x, 1.85f, z, 4.3f, 0.14f, 0.14f, Paint.Wood, 0);
        for (int i = 0; i < fish; i++) s.Put(new Shape()
                .Extrude(Of(0, 0, 0.26f, -0.4f, 0.1f, -0.85f, 0.28f, -1.2f, -0.28f, -1.2f, -0.1f, -0.85f, -0.26f, -0.4f), -0.08f, 0.08f, i % 2 == 0 ? 0xD08A3Eu : 0xE8B05Au), x - 1.6f + i * 3.2f / (fish - 1), z, y: 1.85f);
    }

    private static Shape Tub(uint filling) => new Shape().Lathe(0, 0, 0, 10, Paint.Wood, (1, 0), (1.15f, 0.9f)).Lathe(0, 0.35f, 0, 10, Paint.Steel, (1.1f, 0), (1.12f, 0.16f))
        .Lathe(0, 0.8f, 0, 8, filling, (1.1f, 0), (0.7f, 0.35f), (0, 0.5f));

    private static Shape JuiceGlass() => new Shape().Lathe(0, 0, 0, 10, 0xD6EEF8, (1, 0), (1.05f, 0.25f)).Lathe(0, 0.25f, 0, 10, Paint.Orange, (1.05f, 0), (1.35f, 2.6f), (0, 2.62f))
        .Lathe(0, 2.85f, 0, 10, 0xE4F6FF, (1.35f, 0), (1.45f, 0.7f), (1.3f, 0.7f), (1.22f, 0))
        .Rod(new(-0.5f, 1.8f, 0), new(0.55f, 5, 0.2f), 0.16f, Paint.Red, 6).Rod(new(1.25f, 3.5f, 0.2f), new(1.25f, 3.5f, 0.45f), 0.85f, 0xFFC23D, 10, 0xFFE08A);

    private static Shape MilkBottle() => new Shape().Lathe(0, 0, 0, 10, Paint.White, (1, 0), (1.05f, 0.2f), (1.05f, 2.1f), (0.55f, 3.1f), (0.5f, 3.6f))
        .Lathe(0, 3.6f, 0, 10, Paint.Blue, (0.62f, 0), (0.62f, 0.4f), (0, 0.42f)).Lathe(0, 0.8f, 0, 10, Paint.Blue, (1.08f, 0), (1.08f, 0.75f));

    private static Shape JamJar(uint jam) => new Shape().Lathe(0, 0, 0, 10, jam, (1.15f, 0), (1.3f, 0.3f), (1.3f, 1.9f), (1.05f, 2.25f))
        .Box(0, 0.55f, 0.75f, 1.5f, 1.05f, 1.2f, Paint.Cream, 0.05f).Box(0, 0.8f, 0.8f, 0.55f, 0.5f, 1.2f, jam, 0)
        .Lathe(0, 2.2f, 0, 10, Paint.White, (1.4f, -0.2f), (1.2f, 0.1f), (1.2f, 0.45f)).Lathe(0, 2.65f, 0, 10, Paint.Red, (1.2f, 0), (0.8f, 0.2f), (0, 0.24f));

    private static Shape CoffeeCup() => new Shape().Lathe(0, 0, 0, 12, Paint.White, (1.2f, 0), (2.1f, 0.2f), (2.15f, 0.38f), (1, 0.3f))
        .Lathe(0, 0.3f, 0, 12, Paint.Red, (0.85f, 0), (1.45f, 0.6f), (1.65f, 1.7f)).Lathe(0, 2, 0, 12, Paint.White, (1.68f, -0.15f), (1.72f, 0.15f), (1.5f, 0.15f), (1.48f, -0.2f))
        .Lathe(0, 1.85f, 0, 12, 0x5A3626, (1.5f, 0), (0, 0.03f))
        .Tube(Paint.Red, 6, (1.5f, 1.6f, 0, 0.2f), (2.35f, 1.55f, 0, 0.2f), (2.3f, 0.85f, 0, 0.2f), (1.35f, 0.75f, 0, 0.2f));

    private static Shape BasketHouse()
    {
        var m = new Shape();
        for (int i = 0; i < 4; i++) m.Box(0, i * 0.75f, 0, 6 + i * 0.22f, 0.8f, 4.2f + i * 0.2f, i % 2 == 0 ? 0xD9994Eu : 0xEDB56Au, 0.1f);
        // a checked cloth for a roof
        for (int i = 0; i < 6; i++)
            for (int k = 0; k < 4; k++) m.Box(-2.9f + i * 1.16f, 2.95f, -1.95f + k * 1.3f, 1.17f, 0.3f, 1.31f, (i + k) % 2 == 0 ? Paint.Red : Paint.White, 0);
        m.Tube(0xC07A3A, 6, (-3.5f, 2.4f, 0, 0.24f), (-3.1f, 4.8f, 0, 0.24f), (-1.3f, 6.2f, 0, 0.24f), (1.3f, 6.2f, 0, 0.24f), (3.1f, 4.8f, 0, 0.24f), (3.5f, 2.4f, 0, 0.24f));
        m.Windows(6.4f, 4.6f, 1.1f, 2.3f, each: 2);
        return m.Box(0, 0, 2.3f, 1.3f, 1.9f, 0.3f, Paint.Green, 0.06f);
    }

    public static Shape Parasol(uint colour)
    {
        var m = new Shape().Box(0, 0, 0, 0.12f, 2.2f, 0.12f, Paint.White, 0).Lathe(0, 0.75f, 0, 8, Paint.Wood, (0.75f, 0), (0.75f, 0.12f), (0, 0.12f));
        for (int i = 0; i < 8; i++)
        {
            float a = i * MathF.PI / 4, b = a + MathF.PI / 4;
            m.Tri(new(0, 2.55f, 0), new(MathF.Cos(b) * 1.35f, 1.95f, MathF.Sin(b) * 1.35f), new(MathF.Cos(a) * 1.35f, 1.95f, MathF.Sin(a) * 1.35f), i % 2 == 0 ? colour : Paint.White);
        }
        return m;
    }

    private static Shape CakeCrown()
    {
        var m = new Shape().Ball(0, 0.6f, 0, 0.55f, 0xE8303E, 8).Rod(new(0, 1.05f, 0), new(0.25f, 1.7f, 0), 0.06f, Paint.Green, 4);
        for (int i = 0; i < 6; i++)
            m.Lathe(MathF.Cos(i * 1.047f) * 1.05f, 0, MathF.Sin(i * 1.047f) * 1.05f, 6, i % 2 == 0 ? Paint.Pink : Paint.Yellow, (0.28f, 0), (0.3f, 0.2f), (0, 0.6f));
        return m;
    }

    private static Shape Stirrer() => new Shape().Box(0, 0, 0, 0.18f, 2, 0.18f, Paint.Steel, 0).Box(0, 0, 0, 1.6f, 0.25f, 0.2f, Paint.White, 0).Box(0, 2, 0, 0.9f, 0.3f, 0.3f, Paint.Red, 0);

    private static Shape RoastingDrum()
    {
        var m = new Shape().Rod(new(-1.2f, 0, 0), new(1.2f, 0, 0), 0.85f, Paint.Steel, 9, Paint.Red);
        for (int i = 0; i < 4; i++) m.Add(new Shape().Box(0, 0.78f, 0, 2.2f, 0.16f, 0.25f, 0x8A5030, 0), Matrix4x4.CreateRotationX(i * MathF.PI / 2));
        return m;
    }
}
