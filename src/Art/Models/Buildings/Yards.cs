using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Where large things are put together, half of it outdoors.</summary>
public static class Yards
{
    public static void CottageYard(Site s)
    {
        s.Yard(0xE8D4A8, 0xDCC492);
        // from left to right: walls, rafters, done
        s.Put(Cottage(1), -4.6f, -3.6f, 0, 1, Site.Floor).Put(Cottage(s.Has(2) ? 3 : 2), -0.4f, -4.3f, 0, 1, Site.Floor);
        if (s.Has(3)) s.Put(Cottage(3, Paint.Blue), 4.4f, -3.8f, 0, 1, Site.Floor);
        if (s.Has(5)) s.Put(Cottage(3, Paint.Teal), 4.7f, 0.9f, 0, 0.9f, Site.Floor);
        float high = s.Grow(5.6f, 8);
        s.Frame(1.7f, -0.6f, 0.8f, 0.8f, high, Paint.Yellow).Turn("tower crane", TowerCrane, 1.7f, high, -0.6f, new(0, 14, 0));
        for (int i = 0; i < s.Count(1, 3); i++) s.Giant("Bricks", -5.4f + i * 1.8f, Site.Floor, 1.9f, 1.5f);
    }

    public static void EngineWorks(Site s)
    {
        float high = s.Grow(3, 4);
        s.Paved().Hall(-1.6f, -4, s.Grow(6, 8.2f), high, 3.8f, Roof.Flat, windows: false).Gate(-4, -2.1f, 1.8f, 2);
        s.Turn("large gear", () => Gear(1.35f, Paint.Yellow, 10), -0.6f, 1.9f, -1.9f, new(0, 0, 24))
            .Turn("small gear", () => Gear(0.85f, Paint.Orange, 7), 1.3f, 2.8f, -1.9f, new(0, 0, -34.3f));
        for (int i = 0; i < s.Count(1, 3); i++) s.Chimney(-4.4f + i * 2.1f, -4.6f, high + 2.5f - i * 0.4f, 0.48f, Paint.Cream, Paint.Red);
        s.Giant("Engines", 4.7f, Site.Floor, 0.6f, s.Grow(2.8f, 3.8f));
        if (s.Has(4)) s.Wares("Engines", -5, 1.6f, 2, 1.6f);
    }

    public static void CarFactory(Site s)
    {
        s.Paved().Hall(-2.2f, -4.1f, s.Grow(5.6f, 7.6f), s.Grow(2.5f, 3.2f), 3.8f, Roof.Saw).Gate(-3.4f, -2.2f, 2.4f, 1.9f);
        // a tower of glass, a car on each floor
        int floors = s.Count(2, 4);
        for (int i = 0; i < floors; i++)
            s.Box(4.7f, Site.Floor + i * 1.75f, -3.6f, 3.2f, 0.2f, 2.6f, Paint.White, 0.05f).Put(Car(i), 4.7f, -3.6f, 0, 0.85f, Site.Floor + 0.2f + i * 1.75f);
        foreach (var x in (ReadOnlySpan<float>)[3.25f, 6.15f]) s.Box(x, Site.Floor, -4.7f, 0.25f, floors * 1.75f, 0.25f, Paint.Red, 0);
        s.Box(4.7f, Site.Floor + floors * 1.75f, -3.6f, 3.3f, 0.3f, 2.7f, Paint.Red, 0.08f);
        s.Put(new Shape().Lathe(0, 0, 0, 12, Paint.White, (1.9f, 0), (1.9f, 0.3f), (0, 0.3f)), 3.6f, 1.3f, y: Site.Floor)
            .Turn("car on show", () => Car(0), 3.6f, Site.Floor + 0.3f, 1.3f, new(0, 22, 0));
        for (int i = 0; i < s.Count(1, 3); i++) s.Put(Car(i + 1), -5 + i * 2.4f, 1.5f, MathF.PI / 2, 0.8f, Site.Floor);
    }

    public static void CarouselWorks(Site s)
    {
        s.Yard(0xFFD6E6, 0xFFE8F0).Hall(-2.6f, -4.2f, s.Grow(5, 6.8f), s.Grow(2.5f, 3.3f), 3.6f, Roof.Gable).Gate(-2.6f, -2.4f, 2, 1.9f);
        float r = s.Grow(2, 2.6f);
        s.Put(new Shape().Lathe(0, 0, 0, 12, Paint.Purple, (r * 1.1f, 0), (r * 1.1f, 0.3f), (0, 0.3f)), 3.6f, -0.6f, y: Site.Floor)
            .Turn("carousel", Carousel, 3.6f, Site.Floor + 0.3f, -0.6f, new(0, 30, 0));
        for (int i = 0; i < s.Count(1, 3); i++) s.Put(Horse(i), -5 + i * 2.1f, 1.4f, 0.3f, 1.2f, Site.Floor);
        if (s.Has(4)) s.Flag(0.6f, 2.6f, 3, Paint.Yellow).Flag(6.3f, 2.3f, 3, Paint.Pink);
    }

    public static void AirshipYard(Site s)
    {
        s.Paved().Hall(-1, -4, s.Grow(7, 8.8f), 1.6f, 4.8f, Roof.Vault, rise: s.Grow(0.42f, 0.5f), crown: false).Gate(-1, -1.6f, 2.6f, 1.9f);
        s.Frame(5.6f, 0.6f, 1.3f, 0.4f, s.Grow(5.4f, 6.6f), Paint.Red).Sway("airship", Airship, 0.6f, s.Grow(7, 8), 0.6f, new(0, 0.3f, 0), new(0, 3, 2), 7);
        s.Wares("Aluminium", -5, 1.7f, s.Count(1, 3), 1.5f);
        if (s.Has(4)) s.Hall(5.5f, -3.8f, 2.4f, 3.2f, 2.4f, Roof.Flat, floors: 2);
    }

    /// <param name="stage">1 has walls, 2 rafters too, 3 is ready to move in.</param>
    private static Shape Cottage(int stage, uint roof = Paint.Red)
    {
        if (stage == 3)
            return Halls.Make(Roof.Gable, 3, 1.8f, 2.8f, Paint.Cream, roof, 0.5f).Windows(3, 2.8f, 0.6f, 1.5f).Box(0, 0, 1.42f, 0.7f, 1.4f, 0.1f, Paint.Wood, 0);
        var m = new Shape();
        foreach (var s in (ReadOnlySpan<float>)[-1, 1]) m.Box(0, 0, s * 1.3f, 3, stage == 1 ? 1.1f : 1.8f, 0.3f, Paint.Brick, 0)
            .Box(s * 1.4f, 0, 0, 0.3f, stage == 1 ? 1.1f : 1.8f, 2.7f, Paint.Brick, 0);
        for (int i = 0; i < 4 && stage == 2; i++)
            foreach (var s in (ReadOnlySpan<float>)[-1, 1]) m.Rod(new(-1.35f + i * 0.9f, 1.7f, s * 1.5f), new(-1.35f + i * 0.9f, 3.1f, 0), 0.1f, 0xE8B070, 4);
        return m;
    }

    public static Shape TowerCrane()
    {
        var m = new Shape().Box(0, 0, 0, 0.95f, 1, 0.95f, Paint.White, 0.06f).Box(1.4f, 1, 0, 7.6f, 0.35f, 0.4f, Paint.Yellow, 0.05f).Box(-2, 0.5f, 0, 1, 0.7f, 0.7f, Paint.Red, 0.05f);
        m.Rod(new(0, 1, 0), new(0, 2.3f, 0), 0.12f, Paint.Yellow, 4).Rod(new(0, 2.3f, 0), new(4.2f, 1.3f, 0), 0.05f, Paint.Dark, 4)
            .Rod(new(0, 2.3f, 0), new(-2, 1.3f, 0), 0.05f, Paint.Dark, 4);
        return m.Rod(new(3.8f, 1, 0), new(3.8f, -1.6f, 0), 0.05f, Paint.Dark, 4).Box(3.8f, -2.3f, 0, 1, 0.7f, 0.8f, Paint.Brick, 0);
    }

    public static Shape Gear(float r, uint colour, int teeth)
    {
        var outline = new List<Vector2>();
        for (int i = 0; i < teeth; i++)
            foreach (var (share, away) in (ReadOnlySpan<(float, float)>)[(0f, 0.8f), (0.22f, 1f), (0.5f, 1f), (0.72f, 0.8f)])
            {
                float a = (i + share) * MathF.Tau / teeth;
                outline.Add(new(MathF.Cos(a) * r * away, MathF.Sin(a) * r * away));
            }
        return new Shape().Extrude(outline, -0.2f, 0.2f, colour, 0.05f).Rod(new(0, 0, -0.3f), new(0, 0, 0.32f), r * 0.34f, Paint.White, 8)
            .Rod(new(0, 0, 0.3f), new(0, 0, 0.4f), r * 0.15f, Paint.Dark, 6);
    }

    /// <summary>Nose to +X.</summary>
    private static Shape Car(int number)
    {
        uint colour = new[] { Paint.Red, Paint.Yellow, Paint.Teal, Paint.Blue }[number % 4];
        var m = new Shape().Box(0, 0.22f, 0, 2.5f, 0.5f, 1.2f, colour, 0.1f).Extrude(Of(-0.95f, 0.7f, 0.55f, 0.7f, 0.2f, 1.2f, -0.7f, 1.2f), -0.5f, 0.5f, Paint.Glass, 0)
            .Box(-0.25f, 1.18f, 0, 0.95f, 0.1f, 1.04f, colour, 0);
        foreach (var x in (ReadOnlySpan<float>)[-0.8f, 0.8f]) m.Rod(new(x, 0.28f, -0.64f), new(x, 0.28f, 0.64f), 0.28f, Paint.Dark, 8, Paint.Stone);
        return m;
    }

    private static Shape Horse(int number)
    {
        uint colour = new[] { Paint.White, Paint.Pink, 0xE8B878u, Paint.Teal }[number % 4];
        var m = new Shape().Box(0, 0.5f, 0, 0.95f, 0.42f, 0.36f, colour, 0.06f)
            .Extrude(Of(0.25f, 0.8f, 0.5f, 0.75f, 0.75f, 1.25f, 0.95f, 1.2f, 0.9f, 1.45f, 0.55f, 1.6f), -0.13f, 0.13f, colour, 0).Box(0, 0.9f, 0, 0.35f, 0.12f, 0.42f, Paint.Red, 0);
        foreach (var x in (ReadOnlySpan<float>)[-0.35f, 0.35f]) m.Box(x, 0, 0, 0.14f, 0.55f, 0.3f, colour, 0);
        return m.Box(0, 0, 0, 0.08f, 2, 0.08f, Paint.Yellow, 0);
    }

    private static Shape Carousel()
    {
        var m = new Shape().Lathe(0, 0, 0, 9, Paint.Yellow, (0.4f, 0), (0.4f, 2.2f));
        for (int i = 0; i < 5; i++) m.Add(Horse(i), MathF.Cos(i * 1.257f) * 1.5f, 0.15f, MathF.Sin(i * 1.257f) * 1.5f, -i * 1.257f - MathF.PI / 2, 0.95f);
        for (int i = 0; i < 10; i++)
        {
            float a = i * MathF.Tau / 10, b = a + MathF.Tau / 10;
            Vector3 p = new(MathF.Cos(a) * 2.3f, 2.1f, MathF.Sin(a) * 2.3f), q = new(MathF.Cos(b) * 2.3f, 2.1f, MathF.Sin(b) * 2.3f), down = new(0, 0.35f, 0);
            uint c = i % 2 == 0 ? Paint.Red : Paint.White;
            m.Tri(new(0, 3.4f, 0), q, p, c).Quad(p, q, q - down, p - down, i % 2 == 0 ? Paint.Yellow : Paint.Pink);
        }
        return m.Ball(0, 3.5f, 0, 0.22f, Paint.Yellow, 6);
    }

    private static Shape Airship()
    {
        var hull = new Shape().Lathe(0, 0, 0, 10, Paint.Purple, (0, -4.2f), (0.8f, -3.5f), (1.4f, -1.8f), (1.55f, 0))
            .Lathe(0, 0, 0, 10, Paint.Lighter(Paint.Purple, 0.3f), (1.55f, 0), (1.4f, 1.8f), (0.8f, 3.5f), (0, 4.2f));
        var m = new Shape().Add(hull, Matrix4x4.CreateRotationZ(-MathF.PI / 2));
        for (int i = 0; i < 4; i++)
            m.Add(new Shape().Extrude(Of(-4.3f, 0.4f, -2.6f, 0.9f, -3.2f, 2, -4.4f, 2), -0.08f, 0.08f, Paint.Yellow), Matrix4x4.CreateRotationX(i * MathF.PI / 2));
        return m.Box(0.4f, -2.15f, 0, 2, 0.75f, 0.9f, Paint.White, 0.1f).Glowing(0.9f, g => g.Box(0.4f, -1.85f, 0, 1.7f, 0.3f, 0.94f, Paint.Glass, 0))
            .Box(0.4f, -1.5f, 0, 0.9f, 0.3f, 0.4f, Paint.Slate, 0);
    }
}
