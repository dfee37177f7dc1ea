using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Mills, saws and benches: flour and sugar, wood and cloth, tools and toys.</summary>
public static class Workshops
{
    private static readonly uint[] Dyes = [Paint.Red, Paint.Yellow, Paint.Blue, Paint.Pink, Paint.Teal, Paint.Purple];

    public static void FlourMill(Site s)
    {
        s.Yard(0xF2EAD6, 0xE8DCC0);
        float high = s.Grow(4.6f, 6.6f);
        s.Put(new Shape().Lathe(0, 0, 0, 10, Paint.White, (2.2f, 0), (1.55f, high)).Lathe(0, 0, 0, 10, s.Coat.Dark, (2.25f, 0), (2.2f, 0.5f))
                .Lathe(0, high * 0.55f, 0, 10, s.Coat.Dark, (2.5f, 0), (2.5f, 0.16f), (1.8f, 0.16f))
                .Lathe(0, high, 0, 10, s.Coat.Strong, (1.85f, -0.1f), (1.5f, 0.7f), (0.7f, 1.4f), (0, 1.55f)), 1.2f, -3.2f, y: Site.Floor)
            .Door(1.2f, -1.08f).Turn("mill sails", () => Mines.Sails(3.4f, Paint.Cream, Paint.Wood), 1.2f, high + 0.4f, -1.35f, new(0, 0, 28));
        s.Hall(-4.4f, -3.6f, s.Grow(2.8f, 4.2f), s.Grow(2, 2.8f), 3.6f, Roof.Gable).Gate(-4.4f, -1.8f, 1.7f, 1.7f).Wares("Flour", -5.4f, 1.5f, s.Count(1, 4), 1.5f);
        if (s.Has(3)) s.Silo(5.4f, -3.2f, 1, s.Grow(2.4f, 4), 0xFFE3A8);
        s.Wares("Wheat", 4.6f, 1.6f, 1, 1.8f);
    }

    public static void SugarWorks(Site s)
    {
        s.Yard(Paint.White, 0xFFE3EC).Hall(-2.4f, -3.9f, s.Grow(5, 7.2f), s.Grow(2.8f, 3.8f), 4, Roof.Saw).Gate(-2.4f, -1.9f);
        // cubes for a very large cup
        for (int i = 0; i < s.Count(4, 9); i++)
        {
            var (x, y, z) = i switch { < 6 => (i % 3, 0, i / 3), < 8 => (i - 5.5f, 1, 0.5f), _ => (1, 2, 0.5f) };
            s.Box(3 + x * 1.42f, Site.Floor + y * 1.36f, -3.6f + z * 1.42f, 1.36f, 1.36f, 1.36f, i % 3 == 1 ? 0xF0F6FCu : 0xFFFFFFu, 0.14f);
        }
        s.Heap(-5.1f, 1.3f, 1.5f, 1.3f, 0xC2407C, 0x4FAE46).Wares("Sugar", -1.8f, 2, s.Count(1, 3), 1.4f).Chimney(-5.2f, -5, s.Grow(4.8f, 6.6f), 0.5f, Paint.White, Paint.Pink);
        if (s.Has(4)) s.Silo(1.7f, 1.2f, 0.9f, 2.6f, Paint.White);
    }

    public static void WeavingMill(Site s)
    {
        s.Paved().Hall(-1.6f, -4, s.Grow(6, 8), s.Grow(3.6f, 5), 3.8f, Roof.Gable, floors: 2).Gate(-3.8f, -2.1f, 1.7f, 1.7f);
        s.Water(4.9f, -1.6f, 4.2f, 2.6f, Paint.Stone).Turn("water wheel", WaterWheel, 4.9f, 2, -2, new(0, 0, 34)).Box(4.9f, Site.Floor, -3.5f, 1.6f, 2.6f, 1.4f, Paint.Wood, 0.08f);
        // cloth dries on lines
        for (int line = 0; line < s.Count(1, 2); line++)
        {
            float z = 0.6f + line * 1.9f;
            foreach (var x in (ReadOnlySpan<float>)[-6, 2.4f]) s.Box(x, Site.Floor, z, 0.16f, 2.3f, 0.16f, Paint.Wood, 0);
            for (int i = 0; i < 5; i++) s.Box(-5 + i * 1.6f, 0.75f, z, 1.4f, 1.6f, 0.07f, Dyes[(i + line * 3) % 6], 0);
        }
        if (s.Has(3)) s.Wares("Cloth", 3.6f, 2.1f, s.Count(0, 2), 1.4f);
    }

    public static void LumberMill(Site s)
    {
        s.Yard(0xC9B283, 0xDDC79A);
        // a roof on posts, open to the saw
        float wide = s.Grow(5.6f, 7.6f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            foreach (var z in (ReadOnlySpan<float>)[-5.4f, -1.6f]) s.Box(-1 + x * (wide / 2 - 0.4f), Site.Floor, z, 0.36f, 3, 0.36f, s.Coat.Dark, 0);
        s.Put(Halls.Make(Roof.Gable, wide, 0.3f, 4.2f, s.Coat.Light, s.Coat.Strong), -1, -3.5f, y: 3.1f).Box(-1, Site.Floor, -3.5f, wide - 0.6f, 1, 1.5f, Paint.Slate, 0.08f);
        s.Turn("saw blade", SawBlade, -0.6f, 1.75f, -2.2f, new(0, 0, 160)).Stack(Loads.Logs, -3, -3.5f, wide * 0.45f, 0, 0.6f, 1.15f)
            .Stack(Loads.Planks, 1.4f, -3.5f, wide * 0.4f, 0, 0.75f, 1.15f);
        s.Stack(Loads.Logs, -4.4f, 1.4f, 3.6f);
        for (int i = 0; i < s.Count(1, 3); i++) s.Stack(Loads.Planks, 1.2f + i % 2 * 3.7f, 1.7f - i / 2 * 2.6f + i / 2 * i % 2, 3.2f);
        if (s.Has(3)) s.Hall(5.2f, -3.7f, 2.8f, 2.2f, 3.2f, Roof.Gable, Paint.Cream);
    }

    public static void Carpentry(Site s)
    {
        s.Paved().Hall(-1.4f, -3.8f, s.Grow(5.4f, 8), s.Grow(2.8f, 3.4f), 4.2f, Roof.Barn, rise: 0.4f).Gate(-3, -1.7f, 2, 2).Door(-0.4f, -1.7f);
        s.Giant("Furniture", 4.6f, Site.Floor, 0.2f, s.Grow(3.2f, 4.4f), -0.3f);
        s.Stack(Loads.Planks, -4.6f, 1.5f, 3);
        // a chair that only a tower could sit on
        if (s.Has(2)) s.Put(Chair(), 5.2f, -4.2f, -0.4f, s.Grow(0.9f, 1.3f), Site.Floor);
        if (s.Has(4)) s.Stack(Loads.Planks, -1.2f, 2.1f, 3).Flue(-4, 4.2f, -4.6f);
    }

    public static void Tailor(Site s)
    {
        s.Paved().Hall(-2, -3.9f, s.Grow(4.8f, 7), s.Grow(2.9f, 4.4f), 4, Roof.Hip, floors: s.Count(1, 2), rise: 0.5f).Door(-3.2f, -1.9f).Awning(-1, 2, -1.9f, 2.8f, Paint.Purple);
        for (int i = 0; i < s.Count(1, 3); i++)
            s.Put(Spool(i == 0 ? Paint.Red : i == 1 ? Paint.Teal : Paint.Yellow), 4.5f - i * 0.2f, -3.3f + i * 2.5f, 0, s.Grow(1, 1.3f) * (1 - i * 0.2f), Site.Floor);
        // a needle stuck in the lawn, with thread
        s.Put(new Shape().Rod(new(0, 0, 0), new(0.7f, 4.4f, 0), 0.1f, Paint.Steel, 5)
            .Tube(Paint.Red, 4, (0.65f, 4.1f, 0, 0.06f), (2, 2.6f, 0.3f, 0.06f), (3.6f, 2.9f, -0.6f, 0.06f)), 1.7f, -0.4f, -0.3f, 1, Site.Floor);
        s.Giant("Clothes", -4.7f, Site.Floor, 1.3f, s.Grow(2.3f, 3));
    }

    public static void Toolmaker(Site s)
    {
        s.Paved().Hall(-1.6f, -4, s.Grow(5.4f, 8), s.Grow(2.6f, 3.2f), 3.8f, Roof.Saw).Gate(-1.6f, -2.1f).Chimney(-5.4f, -2.6f, s.Grow(4, 5.8f), 0.5f, Paint.Cream, Paint.Blue);
        // the hammer never rests
        s.Put(Anvil(), 4.4f, -0.6f, 0, 1.15f, Site.Floor).Sway("great hammer", Hammer, 1.6f, 1.5f, -0.6f, tilt: new(0, 0, 16), period: 1.6f);
        s.Giant("Tools", -4.7f, Site.Floor, 1.4f, s.Grow(2.2f, 3));
        if (s.Has(3)) s.Hall(5.2f, -4.2f, 2.6f, 2.2f, 2.8f, Roof.Flat);
    }

    public static void WindowMaker(Site s)
    {
        s.Paved().Hall(-1.6f, -4, s.Grow(5.4f, 7.6f), s.Grow(2.8f, 3.6f), 3.8f, Roof.Shed).Gate(-3, -2.1f);
        uint[] frames = [Paint.White, Paint.Yellow, Paint.Red, Paint.Teal, Paint.Purple];
        for (int i = 0; i < s.Count(2, 5); i++) s.Put(Window(frames[i]), -4.9f + i * 2.05f, 1.2f + i % 2 * 0.8f, 0.25f, 0.75f, Site.Floor);
        s.Put(Window(Paint.Orange), 4.6f, -2.6f, -0.25f, s.Grow(1.35f, 1.9f), Site.Floor);
    }

    public static void BicycleWorks(Site s)
    {
        s.Paved().Hall(-1.6f, -4, s.Grow(5.6f, 8), s.Grow(2.7f, 3.4f), 3.8f, Roof.Vault, rise: 0.28f, crown: false).Gate(-3.6f, -2.1f).Door(-0.2f, -2.1f);
        s.Giant("Bicycles", 4, Site.Floor, -0.6f, s.Grow(3.4f, 4.6f), 0.2f);
        for (int i = 0; i < s.Count(1, 2); i++) s.Giant("Bicycles", -5.2f + i * 2.2f, Site.Floor, 1.9f, 1.5f, 1);
        s.Turn("bicycle wheel", () => Mines.Spokes(1.15f, Paint.Dark, Paint.White, 5), -1.6f, s.Grow(4.9f, 5.9f), -4, new(0, 0, 50));
    }

    public static void LampWorks(Site s)
    {
        s.Paved().Hall(-2.2f, -4, s.Grow(5, 7.4f), s.Grow(2.7f, 3.6f), 3.8f, Roof.Hip, rise: 0.45f).Gate(-2.2f, -2.1f);
        s.Put(Bulb(), 4.4f, -2.5f, 0, s.Grow(1, 1.4f), Site.Floor);
        uint[] shades = [Paint.Red, Paint.Teal, Paint.Purple, Paint.Orange, Paint.Blue];
        for (int i = 0; i < s.Count(2, 5); i++) s.Put(new Shape().Lathe(0, 0, 0, 7, Paint.Slate, (0.4f, 0), (0.1f, 0.16f), (0.08f, 1.5f))
                .Glowing(0.9f, g => g.Lathe(0, 1.35f, 0, 8, shades[i], (0.6f, 0), (0.32f, 0.65f), (0, 0.65f))), -5.6f + i * 1.9f, 1.7f, y: Site.Floor);
    }

    public static void ToyWorkshop(Site s)
    {
        // built from the blocks that it makes
        s.Yard(0xFFE3A8, 0xFFF1D0);
        int blocks = s.Count(4, 9);
        for (int i = 0; i < blocks; i++)
        {
            var (x, y) = i < 4 ? (i, 0) : i < 7 ? (i - 3.5f, 1) : (i - 6, 2);
            s.Box(-5 + x * 2.1f, Site.Floor + y * 2, -3.9f, 2.06f, 2, 2.8f, Dyes[i * 5 % 6], 0.14f)
                .Put(new Shape().Lathe(0, 0, 0, 8, Paint.Lighter(Dyes[i * 5 % 6], 0.25f), (0.6f, 0), (0.6f, 0.32f), (0, 0.32f)), -5 + x * 2.1f, -3.9f, y: Site.Floor + y * 2 + 2);
        }
        s.Door(-2.9f, -2.46f, Paint.White).Glass(-5, -2.46f, 1.1f, 0.8f, 0.9f).Glass(-0.8f, -2.46f, 1.1f, 0.8f, 0.9f).Giant("Toys", 5, Site.Floor, -3, s.Grow(3, 4.4f), -0.3f);
        s.Put(new Shape().Lathe(0, 0, 0, 14, Paint.Slate, (2, 0), (2, 0.08f), (1.65f, 0.08f)), -2, 1.3f, y: Site.Floor)
            .Turn("toy train", ToyTrain, -2, Site.Floor + 0.1f, 1.3f, new(0, 45, 0));
        if (s.Has(3)) s.Turn("spinning top", SpinningTop, 3, Site.Floor, 1.7f, new(0, 200, 0));
    }

    private static Shape WaterWheel()
    {
        var m = new Shape().Rod(new(0, 0, -1.5f), new(0, 0, 0.6f), 0.2f, Paint.Dark, 6);
        foreach (var z in (ReadOnlySpan<float>)[-0.45f, 0.45f]) m.Add(Mines.Spokes(1.6f, Paint.Bark, Paint.Wood, 4, 0.08f), 0, 0, z);
        for (int i = 0; i < 10; i++) m.Add(new Shape().Box(0, 1.45f, 0, 0.12f, 0.6f, 1, 0xD9A566, 0), Matrix4x4.CreateRotationZ(i * MathF.Tau / 10));
        return m;
    }

    private static Shape SawBlade()
    {
        var teeth = Star(0, 0, 1.35f, 1.12f, 14);
        return new Shape().Extrude(teeth, -0.05f, 0.05f, Paint.Stone).Rod(new(0, 0, -0.12f), new(0, 0, 0.12f), 0.4f, Paint.Red, 8);
    }

    private static Shape Chair()
    {
        var m = new Shape().Box(0, 1.1f, 0, 1.7f, 0.28f, 1.6f, Paint.Yellow, 0.08f);
        foreach (var x in (ReadOnlySpan<float>)[-0.7f, 0.7f])
            m.Box(x, 0, 0.62f, 0.24f, 1.1f, 0.24f, Paint.Wood, 0).Box(x, 0, -0.65f, 0.24f, 3.1f, 0.24f, Paint.Wood, 0);
        foreach (var y in (ReadOnlySpan<float>)[1.8f, 2.5f]) m.Box(0, y, -0.65f, 1.5f, 0.38f, 0.16f, Paint.Wood, 0);
        return m;
    }

    public static Shape Spool(uint thread, float r = 1)
    {
        var m = new Shape();
        foreach (var y in (ReadOnlySpan<float>)[0, 2]) m.Lathe(0, y, 0, 10, 0xE8B878, (r * 1.15f, 0), (r * 1.15f, 0.3f), (0, 0.3f));
        m.Lathe(0, 0.3f, 0, 10, thread, (r * 0.85f, 0), (r * 0.95f, 0.85f), (r * 0.85f, 1.7f));
        return m.Lathe(0, 0.9f, 0, 10, Paint.Lighter(thread, 0.25f), (r * 0.97f, 0), (r * 0.97f, 0.22f));
    }

    private static Shape Anvil() => new Shape().Box(0, 0, 0, 1.6f, 0.9f, 1.2f, Paint.Wood, 0.1f)
        .Extrude(Of(-0.55f, 0.9f, 0.55f, 0.9f, 0.35f, 1.3f, 0.8f, 1.5f, 0.9f, 1.95f, -1.5f, 1.95f, -0.7f, 1.6f, -0.35f, 1.3f), -0.4f, 0.4f, Paint.Slate, 0.07f)
        .Glowing(1, g => g.Box(0.3f, 1.96f, 0, 0.7f, 0.14f, 0.3f, 0xFF9A2E, 0));

    private static Shape Hammer() => new Shape().Rod(new(0, 0, 0), new(3, 1.5f, 0), 0.17f, Paint.Wood, 6)
        .Add(new Shape().Box(0, -0.9f, 0, 0.95f, 1.8f, 0.95f, Paint.Blue, 0.12f).Box(0, -1, 0, 1.05f, 0.3f, 1.05f, Paint.Steel, 0.05f), Matrix4x4.CreateRotationZ(0.46f) * Matrix4x4.CreateTranslation(2.9f, 1.45f, 0));

    private static Shape Window(uint frame)
    {
        var m = new Shape().Glowing(0.8f, g => g.Box(0, 0.15f, 0, 2, 2.4f, 0.1f, Paint.Glass, 0));
        foreach (var x in (ReadOnlySpan<float>)[-1, 0, 1]) m.Box(x, 0, 0, 0.24f, 2.7f, 0.26f, frame, 0);
        foreach (var y in (ReadOnlySpan<float>)[0, 1.25f, 2.5f]) m.Box(0, y, 0, 2.2f, 0.24f, 0.26f, frame, 0);
        return m.Box(0, -0.02f, 0.15f, 2.6f, 0.2f, 0.6f, frame, 0);
    }

    private static Shape Bulb()
    {
        var m = new Shape().Lathe(0, 0, 0, 10, Paint.Slate, (0.9f, 0), (0.9f, 0.3f)).Lathe(0, 0.3f, 0, 10, Paint.Steel, (0.7f, 0), (0.78f, 0.25f), (0.7f, 0.5f), (0.78f, 0.75f), (0.7f, 1));
        return m.Glowing(1, g => g.Lathe(0, 1.3f, 0, 12, 0xFFE27A, (0.7f, 0), (0.85f, 0.5f), (1.55f, 1.5f), (1.6f, 2.2f), (1.2f, 3), (0.5f, 3.4f), (0, 3.45f)));
    }

    private static Shape ToyTrain()
    {
        var m = new Shape();
        for (int i = 0; i < 4; i++)
        {
            float a = i * 0.62f;
            var wagon = new Shape().Box(0, 0.12f, 0, 1, 0.5f, 0.6f, Dyes[i], 0.06f);
            if (i == 0)
                wagon.Lathe(0.3f, 0.6f, 0, 6, Paint.Yellow, (0.12f, 0), (0.2f, 0.45f), (0, 0.45f)).Box(-0.25f, 0.6f, 0, 0.45f, 0.45f, 0.6f, Paint.Blue, 0);
            else wagon.Box(0, 0.6f, 0, 0.5f, 0.35f, 0.4f, Dyes[(i + 3) % 6], 0);
            m.Add(wagon, MathF.Cos(a) * 1.83f, 0, MathF.Sin(a) * 1.83f, -a + MathF.PI / 2);
        }
        return m;
    }

    private static Shape SpinningTop() => new Shape().Lathe(0, 0, 0, 9, Paint.Blue, (0, 0), (0.75f, 0.75f)).Lathe(0, 0.75f, 0, 9, Paint.Yellow, (0.75f, 0), (0.75f, 0.25f))
        .Lathe(0, 1, 0, 9, Paint.Red, (0.75f, 0), (0.14f, 0.35f), (0.12f, 1), (0, 1)).Box(0.6f, 0.72f, 0, 0.35f, 0.3f, 0.3f, Paint.White, 0);
}
