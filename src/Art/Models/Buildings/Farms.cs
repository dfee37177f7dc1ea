using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Places where things grow, graze and swim. Fields and herds grow with the level, then the barns.</summary>
public static class Farms
{
    private static readonly (float X, float Z)[] AppleTrees =
        [(1.2f, -5.4f), (4.3f, -4.2f), (2.4f, -1.9f), (5.8f, -1.3f), (3.3f, 1.4f), (6.4f, 1.7f), (0.2f, 0.9f), (-0.1f, -2.2f), (-2.3f, 1)];

    public static void AppleOrchard(Site s)
    {
        s.Yard(0xF6DC94, 0xEFCB78).Hall(-3.7f, -3.6f, s.Grow(4.6f, 5.4f), s.Grow(2.5f, 3), 4.2f, Roof.Barn, windows: false).Gate(-3.7f, -1.5f, 1.9f, 1.9f);
        foreach (var (x, z) in AppleTrees.Take(s.Count(6, AppleTrees.Length)))
            s.Put(Crops.FruitTree(0x3FA548, 0xF0402E), x, z, x + z, 1.5f, Site.Floor);
        s.Giant("Apples", -5.3f, Site.Floor, 1.5f, s.Grow(2.6f, 3.1f));
        if (s.Has(5)) s.Sway("tractor f0503c", () => Site.Tractor(Paint.Red), -2.2f, Site.Floor, 3.1f, new(3, 0, 0), period: 16);
    }

    public static void ChickenFarm(Site s)
    {
        s.Earthy().Hall(-1, -4.4f, s.Grow(7.5f, 9.5f), 2.3f, 3.8f, Roof.Gable, crown: false).Door(-1, -2.5f);
        // a ramp for short legs
        s.Put(new Shape().Extrude(Of(-0.5f, 0, 1, 0, -0.5f, 0.9f), -0.5f, 0.5f, Paint.Wood, 0), -3.4f, -2.2f, -MathF.PI / 2);
        s.Fence(-7, 3.2f, -2.4f, 3.2f).Fence(2.4f, 3.2f, 7, 3.2f).Fence(-7, -1.5f, -7, 3.2f).Fence(7, -1.5f, 7, 3.2f);
        for (int i = 0; i < s.Count(6, 10); i++) s.Put(Crops.Hen(), -5.9f + Share(i, 0.755f) * 8.8f, -1 + Share(i, 0.57f) * 3.6f, i * 2.1f, 2.1f, Site.Floor);
        // the egg that is larger than its hen house
        s.Box(4.9f, Site.Floor, 0.4f, 2.7f, 0.5f, 2.7f, Paint.Straw, 0.16f)
            .Put(new Shape().Lathe(0, 0, 0, 10, 0xFFF8E8, (0, 0), (0.8f, 0.35f), (1.05f, 1.05f), (0.75f, 1.95f), (0.35f, 2.4f), (0, 2.5f)), 4.9f, 0.4f, 0, 1.25f, 0.5f);
        if (s.Has(3)) s.Silo(5.9f, -4.4f, 0.9f, s.Grow(2, 4.4f));
        s.Turn("weathercock", Weathercock, -1, 3.8f, -4.4f, new(0, 24, 0));
    }

    public static void MilkFarm(Site s)
    {
        s.Meadow().Hall(-2.7f, -4, s.Grow(4.4f, 6.2f), 2.7f, 4.2f, Roof.Barn, windows: false, rise: 0.5f).Gate(-2.7f, -1.9f, 1.8f, 1.9f, Paint.White);
        s.Silo(s.Grow(0.9f, 1.8f), -4.8f, 1.05f, s.Grow(3.4f, 5.4f), cap: Paint.Blue);
        if (s.Has(4)) s.Silo(4.2f, -4.9f, 1.05f, s.Grow(3, 5), cap: Paint.Blue);
        s.Fence(-7, 3.3f, -2.4f, 3.3f).Fence(2.4f, 3.3f, 7, 3.3f).Fence(7, -3, 7, 3.3f);
        for (int i = 0; i < s.Count(3, 8); i++)
            s.Put(Crops.Cow(i % 3 == 2 ? 0xB5683Au : 0x4A4A68u), -6 + Share(i, 0.755f) * 10, -0.7f + Share(i, 0.57f) * 3.4f, i * 1.9f, 1.45f, Site.Floor);
        s.Giant("Milk", 5.2f, Site.Floor, -1.7f, s.Grow(2.2f, 3));
    }

    public static void WheatFarm(Site s)
    {
        s.Earthy();
        s.Field(0.2f, 0.9f, 13.6f, s.Grow(4, 5.4f), 0xDDB15A, 0xF6CF5A, row: 0.75f, high: 0.62f);
        s.Hall(-3.3f, -4.6f, s.Grow(3.4f, 4.8f), 2, 3, Roof.Gable).Silo(0.9f, -5.2f, 0.95f, s.Grow(3, 5.4f));
        if (s.Has(3)) s.Silo(3, -5, 0.95f, s.Grow(2.4f, 5));
        if (s.Has(5)) s.Silo(5, -4.4f, 0.85f, s.Grow(1, 4.2f));
        s.Sway("harvester", Harvester, 0, Site.Floor, 0.9f, new(5, 0, 0), period: 22);
    }

    public static void Fishery(Site s)
    {
        s.Sandy().Water(2.2f, 0.2f, 10, 6.6f).Hall(-4.5f, -3.9f, s.Grow(2.8f, 4), 2, 3.2f, Roof.Gable, crown: false);
        // planks out into the basin
        s.Box(-1, Site.Floor, 0.6f, 5.6f, 0.32f, 1.2f, Paint.Wood, 0.04f).Crates(-5.8f, 0.2f, s.Count(2, 5), 0x6FB6D9).Barrels(-5.9f, 1.7f, s.Count(1, 4), Paint.Blue);
        for (int i = 0; i < 3; i++) s.Box(-2.8f + i * 2, 0, 0.05f, 0.24f, 0.75f, 0.24f, Paint.Bark, 0);
        s.Sway("fishing boat", () => Boat(Paint.Orange), 3.3f, 0.12f, 1.5f, new(0, 0.05f, 0), new(5, 3, 0), 3.4f);
        if (s.Has(3)) s.Sway("second fishing boat", () => Boat(Paint.Teal), 4, 0.12f, -1.1f, new(0, 0.05f, 0), new(-5, -3, 0), 4.1f, 0.4f);
        if (s.Has(5)) s.Hall(0.4f, -5.6f, 4.4f, 2.4f, 2.4f, Roof.Gable, top: Paint.Orange);
        s.Giant("Fish", -4.5f, 3.1f, -3.9f, 3);
    }

    public static void HoneyFarm(Site s)
    {
        s.Yard(0xFFEDB8, 0xFBDF94);
        uint[] colours = [Paint.Yellow, Paint.Blue, Paint.Pink, Paint.White, Paint.Teal, Paint.Orange];
        for (int i = 0; i < s.Count(6, 14); i++) s.Put(Hive(colours[i % 6]), -1.1f + i % 5 * 1.75f, -0.4f + i / 5 * 1.55f, 0, 1, Site.Floor);
        for (int i = 0; i < 14; i++)
            s.Bush(-6.7f + i * 2.9f % 13.4f, i % 2 == 0 ? 3.1f : -6.1f + i * 0.2f, i % 3 == 0 ? 0xB08AE8u : i % 3 == 1 ? 0xFFCB3Du : 0xF585A8u, 0.38f);
        // a straw hive that one can walk into
        float size = s.Grow(0.85f, 1.2f);
        s.Put(new Shape().Lathe(0, 0, 0, 11, 0xF5B52E, (2.1f, 0), (2.3f, 0.8f)).Lathe(0, 0.8f, 0, 11, 0xFFCB5A, (2.3f, 0), (2.15f, 0.85f))
                .Lathe(0, 1.65f, 0, 11, 0xF5B52E, (2.15f, 0), (1.7f, 0.8f)).Lathe(0, 2.45f, 0, 11, 0xFFCB5A, (1.7f, 0), (0.95f, 0.65f))
                .Lathe(0, 3.1f, 0, 11, 0xF5B52E, (0.95f, 0), (0, 0.35f))
            .Box(0, 0, 2.1f, 1, 1.5f, 0.5f, 0x8A5232, 0.1f), -4.1f, -3, 0, size, Site.Floor);
        s.Turn("bees", Bees, -4.1f, 3.6f * size, -3, new(0, 70, 0));
        if (s.Has(3)) s.Giant("Honey", 5.5f, Site.Floor, -3.9f, s.Grow(1.8f, 2.7f));
    }

    public static void CottonFarm(Site s)
    {
        s.Yard(0xC9A27A, 0xBC9268).Field(1.8f, 0.2f, 10.4f, 6.6f, 0xA87C54, Paint.White, Crops.Cotton, 1.5f, s.Grow(1.9f, 1.6f), 0.6f);
        s.Hall(-4.4f, -4.3f, s.Grow(2.8f, 3.8f), 2.2f, 3.2f, Roof.Gable);
        for (int i = 0; i < s.Count(2, 6); i++)
            s.Box(-5.9f + i % 2 * 1.2f, Site.Floor + i / 4 * 0.85f, -1.3f + i / 2 % 2 * 1.2f, 1.1f, 0.85f, 1, Paint.White, 0.14f);
        // long arms sprinkle the field
        if (s.Has(2)) s.Box(1.8f, Site.Floor, 0.2f, 0.3f, 1.5f, 0.3f, Paint.Blue, 0).Turn("sprinkler", Sprinkler, 1.8f, 1.6f, 0.2f, new(0, 40, 0));
        s.Giant("Cotton", 2, Site.Floor, -5.2f, s.Grow(2, 3));
    }

    public static void BeetFarm(Site s)
    {
        s.Sandy().Field(1.6f, 0.4f, 10.6f, 6.2f, 0x9A6A48, 0x4FAE46, Crops.Beet, 1.2f, s.Grow(1.5f, 1.05f));
        s.Hall(-4.4f, -4.3f, s.Grow(2.8f, 3.8f), 2.1f, 3.1f, Roof.Shed).Heap(-5.4f, 0.6f, s.Grow(0.9f, 1.5f), s.Grow(0.8f, 1.5f), 0xB8477C, 0xDE6A9C);
        s.Giant("Beets", 1.6f, Site.Floor, -5.2f, s.Grow(2.2f, 3));
        if (s.Has(3)) s.Sway("tractor 5cc04a", () => Site.Tractor(Paint.Green), 1.4f, Site.Floor + 0.1f, 1, new(3.6f, 0, 0), period: 18);
        if (s.Has(5)) s.Silo(5.3f, -4.4f, 0.95f, 3.6f);
    }

    public static void CocoaFarm(Site s)
    {
        s.Earthy().Hall(-4.3f, -3.9f, s.Grow(3.2f, 4), 1.6f, 3.4f, Roof.Hip, rise: 0.55f).Door(-4.3f, -2.2f);
        Trees(s, () => Crops.PodTree(0x3F9A4A, 0xF58A2E), s.Count(7, 14));
        // beans dry in the sun
        for (int i = 0; i < s.Count(1, 3); i++) s.Patch(-5.3f, 2.7f - i * 1.7f, 3, 1.3f, Paint.Straw, 0x8A5030);
        if (s.Has(2)) s.Giant("Cocoa", -0.6f, Site.Floor, -5.6f, s.Grow(2, 3));
    }

    public static void RubberFarm(Site s)
    {
        s.Sandy().Hall(-4.3f, -4, s.Grow(3, 4), 1.8f, 3.2f, Roof.Hip, rise: 0.5f).Door(-4.3f, -2.4f);
        Trees(s, Crops.RubberTree, s.Count(7, 15));
        s.Tank(-5, 0.6f, s.Grow(2.2f, 3.2f), s.Grow(0.7f, 1), Paint.White, Paint.Green).Barrels(-6.2f, 2.3f, s.Count(2, 5), Paint.White, Paint.Green);
        if (s.Has(4)) s.Sphere(5.6f, -4, 1.1f, Paint.White, Paint.Green);
    }

    public static void CoffeeFarm(Site s)
    {
        // terraces, the upper ones dug later
        s.Sandy();
        int steps = s.Count(2, 4);
        for (int i = 0; i < steps; i++)
        {
            float high = 0.5f * i, deep = 2.1f, z = 1.9f - i * deep, wide = 10.8f - i * 0.7f;
            s.Box(1.7f, Site.Floor, z - 0.1f, wide, high + 0.12f, deep, i % 2 == 0 ? 0xB5764Au : 0xA86A42u, 0.12f);
            if (Shape.Far) s.Box(1.7f, high + Site.Floor + 0.1f, z, wide - 1, 0.6f, 0.8f, i % 2 == 0 ? 0x4FA04Eu : 0xC84A42u, 0);
            else
            {
                for (float x = 1.7f - wide / 2 + 0.7f; x < 1.3f + wide / 2; x += 1.55f)
                    s.Put(Crops.Bush(0x3F9A4A, 0xE8343A, 0.62f), x, z, x * 5, 1, high + Site.Floor + 0.1f);
            }
        }
        s.Hall(-5.3f, -3.4f, 2.8f, 1.8f, s.Grow(2.6f, 3.8f), Roof.Hip, rise: 0.5f).Patch(-5.4f, 1.8f, 2.6f, 2.4f, Paint.Cream, 0xC8323A);
        if (s.Has(3)) s.Giant("CoffeeBeans", -1.3f, Site.Floor, -6, s.Grow(1.9f, 2.8f));
    }

    public static void LoggingCamp(Site s)
    {
        s.Yard(0xD9BC8C, 0xC9A470).Hall(-4.2f, -3.9f, s.Grow(3.2f, 4.4f), 1.7f, 3.2f, Roof.Gable, rise: 0.5f).Door(-4.2f, -2.3f).Flue(-3.2f, 2.2f, -4.5f, 1.3f);
        for (int i = 0; i < s.Count(1, 3); i++) s.Stack(Loads.Logs, 3.2f, 2.1f - i * 2.5f, s.Grow(3.6f, 4.6f));
        foreach (var (x, z, kind) in (ReadOnlySpan<(float, float, int)>)[(-0.9f, -6, 0), (1.2f, -6.3f, 1), (3.2f, -6, 2), (5.4f, -4.6f, 3), (6.6f, -2.7f, 0)])
            s.Fir(x, z, 0.95f, kind);
        // an axe for giants
        s.Put(new Shape().Lathe(0, 0, 0, 9, 0x9A623A, (0.95f, 0), (0.8f, 0.75f))
            .Lathe(0, 0.75f, 0, 9, 0xF7D6A2, (0.8f, 0), (0, 0.02f)).Rod(new(0.15f, 1, 0), new(2, 3, 0), 0.14f, Paint.Wood, 6)
            .Extrude(Of(-0.55f, 0.75f, -0.1f, 0.55f, 0.75f, 1.25f, 0.35f, 1.7f), -0.12f, 0.12f, Paint.Red, 0.05f, Paint.White), -4, 1.6f, 0, 1, Site.Floor);
        if (s.Has(4)) s.Sway("log crane", LogCrane, 0.1f, Site.Floor, -1.4f, tilt: new(0, 50, 0), period: 11);
    }

    /// <summary>In rows on the right, leaving room for the house at the back left.</summary>
    private static void Trees(Site s, Func<Shape> tree, int count)
    {
        (float X, float Z)[] places = [(1.2f, 0.4f), (3.4f, 0.4f), (5.6f, 0.4f), (1.2f, -1.9f), (3.4f, -1.9f), (5.6f, -1.9f), (-1.2f, 0.4f), (3.4f, -4.2f), (5.4f, -4.1f), (1.2f, -4.2f), (-1.2f, 2.6f), (1.2f, 2.6f), (-1.1f, -1.9f), (1.6f, -6.3f), (-6.3f, -0.2f)];
        for (int i = 0; i < count; i++) s.Put(tree(), places[i].X, places[i].Z, i * 1.3f, 1.25f, Site.Floor);
    }

    /// <summary>Spreads things over a meadow so that they don't stand in rows.</summary>
    private static float Share(int number, float step) => (number + 0.5f) * step % 1;

    private static Shape Weathercock() => new Shape().Box(0, 0, 0, 0.1f, 0.7f, 0.1f, Paint.Dark, 0)
        .Extrude(Of(-0.75f, 1.1f, -0.5f, 0.75f, 0.35f, 0.7f, 0.55f, 1.3f, 0.8f, 1.25f, 0.5f, 1.65f, 0.25f, 1.55f, 0, 1.15f, -0.5f, 1.6f), -0.07f, 0.07f, Paint.Yellow);

    private static Shape Harvester()
    {
        var m = new Shape().Box(-0.3f, 0.45f, 0, 2, 1.1f, 1.3f, Paint.Red, 0.1f).Box(0.45f, 1.2f, 0, 0.8f, 0.9f, 1.1f, Paint.White, 0.08f)
            .Rod(new(1.35f, 0.4f, -1.2f), new(1.35f, 0.4f, 1.2f), 0.4f, Paint.Yellow, 7);
        m.Glowing(0.7f, g => g.Box(0.6f, 1.35f, 0, 0.6f, 0.5f, 1.14f, Paint.Glass, 0));
        foreach (var s in (ReadOnlySpan<float>)[-0.65f, 0.65f]) m.Rod(new(0.3f, 0.45f, s * 0.9f), new(0.3f, 0.45f, s * 1.25f), 0.45f, Paint.Dark, 9);
        return m;
    }

    private static Shape Boat(uint colour)
    {
        List<Vector2> keel = Of(-1, -0.25f, 0.6f, -0.3f, 1.2f, 0, 0.6f, 0.3f, -1, 0.25f), edge = Of(-1.15f, -0.5f, 0.65f, -0.55f, 1.6f, 0, 0.65f, 0.55f, -1.15f, 0.5f);
        return new Shape().Skin((keel, 0, colour), (edge, 0.6f, colour), (edge, 0.72f, Paint.White)).Lid(edge, 0.6f, Paint.Cream).Box(-0.35f, 0.6f, 0, 0.75f, 0.75f, 0.6f, Paint.White, 0.06f)
            .Box(-0.35f, 1.35f, 0, 0.9f, 0.12f, 0.75f, colour, 0).Box(0.35f, 0.6f, 0, 0.08f, 1.3f, 0.08f, Paint.Wood, 0);
    }

    private static Shape Hive(uint colour) => new Shape().Box(0, 0, 0, 0.9f, 0.25f, 0.9f, Paint.Wood, 0).Box(0, 0.25f, 0, 0.8f, 0.75f, 0.8f, colour, 0.05f)
        .Box(0, 1, 0, 1, 0.18f, 1, Paint.White, 0.05f).Box(0, 0.35f, 0.4f, 0.4f, 0.14f, 0.06f, Paint.Dark, 0);

    private static Shape Bees()
    {
        var m = new Shape();
        for (int i = 0; i < 3; i++)
        {
            float x = MathF.Cos(i * 2.1f) * 2, z = MathF.Sin(i * 2.1f) * 2, y = i * 0.35f;
            m.Add(new Shape().Box(0, 0, 0, 0.6f, 0.42f, 0.42f, Paint.Yellow, 0.08f).Box(0, -0.01f, 0, 0.16f, 0.44f, 0.44f, Paint.Dark, 0)
                    .Box(-0.05f, 0.42f, 0, 0.25f, 0.05f, 1, Paint.White, 0), x, y, z, -i * 2.1f - MathF.PI / 2);
        }
        return m;
    }

    private static Shape Sprinkler() => new Shape().Box(0, 0, 0, 6.4f, 0.14f, 0.14f, Paint.Steel, 0).Box(-3.2f, -0.15f, 0, 0.3f, 0.3f, 0.3f, Paint.Blue, 0)
        .Box(3.2f, -0.15f, 0, 0.3f, 0.3f, 0.3f, Paint.Blue, 0);

    private static Shape LogCrane() => new Shape().Box(0, 0, 0, 1.1f, 0.5f, 1.1f, Paint.Dark, 0.08f).Box(0, 0.5f, 0, 0.9f, 1.2f, 0.9f, Paint.Yellow, 0.1f)
        .Rod(new(0, 1.5f, 0), new(2.6f, 3.4f, 0), 0.15f, Paint.Yellow, 5)
        .Rod(new(2.6f, 3.4f, 0), new(2.6f, 2, 0), 0.06f, Paint.Dark, 4).Rod(new(2.6f, 1.7f, -1.2f), new(2.6f, 1.7f, 1.2f), 0.32f, 0x9A623A, 7, 0xF7D6A2);
}
