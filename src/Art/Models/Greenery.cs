using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

/// <summary>What grows and lies about in the country, in groups: one group is one thing to place, to draw and to clear away.</summary>
public static class Greenery
{
    /// <summary>Nobody looks at one tree among thousands.</summary>
    public const float Weight = 0.6f;

    private static readonly uint[]
        Leaves = [Paint.Leaf, 0x67BF4B, 0x43A55A, 0x7CC94E],
        Autumn = [0xE8923A, 0xD9743A, 0xF0B84A, 0xC9A548],
        Needles = [Paint.Pine, 0x2A8558, 0x3A9C66];

    public static readonly IReadOnlyDictionary<string, Func<Shape>> All = Enumerable.Range(0, 3).SelectMany(seed => new Dictionary<string, Func<Shape>>
    {
        [$"leafy grove {seed}"] = () => Grove(seed, 5, (dice, _) => Leafy(dice, Leaves)),
        [$"leafy trees {seed}"] = () => Grove(seed + 10, 2, (dice, _) => Leafy(dice, Leaves)),
        [$"fir grove {seed}"] = () => Grove(seed + 20, 5, (dice, _) => Fir(dice)),
        [$"fir trees {seed}"] = () => Grove(seed + 30, 2, (dice, _) => Fir(dice)),
        [$"mixed grove {seed}"] = () => Grove(seed + 40, 5, (dice, i) => i % 2 == 0 ? Fir(dice) : Leafy(dice, Leaves)),
        [$"autumn grove {seed}"] = () => Grove(seed + 50, 4, (dice, _) => Leafy(dice, Autumn)),
        [$"autumn trees {seed}"] = () => Grove(seed + 60, 2, (dice, _) => Leafy(dice, Autumn)),
        [$"palm grove {seed}"] = () => Grove(seed + 70, 3, (_, _) => Nature.Palm()),
        [$"bushes {seed}"] = () => Grove(seed + 80, 3, (dice, _) => Bush(Pick(dice, Leaves))),
        [$"heather {seed}"] = () => Grove(seed + 90, 4, (dice, i) => Bush(i % 2 == 0 ? 0xB98AD6u : 0x9A78C4u)),
        [$"rocks {seed}"] = () => Grove(seed + 100, 3, (dice, i) => Rock(dice, i == 0 ? 1 : 0.55f)),
        [$"reeds {seed}"] = () => Grove(seed + 110, 5, (dice, _) => Reeds(dice)),
        [$"stepping stones {seed}"] = () => SteppingStones(seed),
        [$"cloud {seed}"] = () => Cloud(seed),
    }).Concat(new Dictionary<string, Func<Shape>>
    {
        ["field wheat"] = () => Field(0xDDB15A, 0xE7C065, 0xF6CF5A, 0xEFC24C),
        ["field cabbage"] = () => Field(0xA8754A, 0xB98552, 0x86CC4E, 0x6FBE4B),
        ["field lavender"] = () => Field(0x9A7A52, 0xB08A5C, 0xB08AE8, 0x9A78D8),
        ["field meadow"] = () => Field(0x8CC152, 0x9ED05E, 0xB6E070, 0xA6D664),
        ["field poppies"] = () => Field(0x7FB84E, 0x8FC85A, 0xF07A5A, 0xE8604A),
    }).ToDictionary();

    /// <summary>Some things close together, the first in the middle.</summary>
    private static Shape Grove(int seed, int count, Func<Random, int, Shape> one)
    {
        var dice = new Random(seed * 31 + 5);
        var grove = new Shape();
        for (int i = 0; i < count; i++)
        {
            // on a spiral, so that no two stand in each other
            float angle = i * 2.4f + dice.NextSingle() * 0.6f, away = i == 0 ? 0 : 1.25f + 0.33f * i;
            grove.Add(one(dice, i), MathF.Cos(angle) * away, 0, MathF.Sin(angle) * away, dice.NextSingle() * 6, (i == 0 ? 1 : 0.72f) + dice.NextSingle() * 0.25f);
        }
        return grove;
    }

    private static Shape Leafy(Random dice, uint[] colours)
    {
        uint colour = Pick(dice, colours);
        float high = 0.9f + dice.NextSingle() * 0.3f;
        if (Shape.Far) return new Shape().Lathe(0, 1.1f * high, 0, 5, colour, (1.5f, 0.75f), (1.2f, 2), (0, 2.75f));
        return Trunk(1.5f * high).Lathe(0, 1.1f * high, 0, Sides, colour, (0.2f, 0), (1.35f, 0.55f), (1.5f, 1.35f), (0.95f, 2.35f), (0, 2.75f));
    }

    private static Shape Fir(Random dice)
    {
        uint colour = Pick(dice, Needles);
        float high = 0.95f + dice.NextSingle() * 0.35f;
        if (Shape.Far) return new Shape().Lathe(0, 0.4f, 0, 5, colour, (1.3f, 0), (0, 4.1f * high));
        var fir = Trunk(1);
        for (int i = 0; i < 3; i++) fir.Lathe(0, 0.7f + i * 1.05f * high, 0, Sides, colour, (1.35f - i * 0.32f, 0), (0, 1.75f - i * 0.12f));
        return fir;
    }

    /// <summary>There are thousands of trees on the map: each side less is felt.</summary>
    private static int Sides => Shape.Close ? 7 : 6;

    private static Shape Trunk(float height) => new Shape().Lathe(0, 0, 0, Shape.Close ? 5 : 3, Paint.Bark, (0.32f, 0), (0.2f, height));

    private static Shape Bush(uint colour) => new Shape().Lathe(0, 0, 0, 6, colour, (0.75f, 0), (0.9f, 0.4f), (0.5f, 0.9f), (0, 1.02f));

    private static Shape Rock(Random dice, float size)
    {
        float lean = 0.8f + dice.NextSingle() * 0.4f;
        return new Shape().Lathe(0, -0.1f, 0, 6, dice.Next(2) == 0 ? 0xB9A894u : 0xC4B5A2u, (1.1f * size, 0), (1.2f * size * lean, 0.5f * size), (0.7f * size, 1.15f * size), (0, 1.3f * size));
    }

    private static Shape Reeds(Random dice)
    {
        var reeds = new Shape();
        for (int i = 0; i < 3; i++)
        {
            float x = dice.NextSingle() - 0.5f, z = dice.NextSingle() - 0.5f, high = 0.9f + dice.NextSingle() * 0.6f;
            reeds.Lathe(x, 0, z, 3, i == 0 ? 0xC9A548u : 0x7FB84Eu, (0.16f, 0), (0, high));
        }
        return reeds;
    }

    /// <summary>A row across a river, along X.</summary>
    private static Shape SteppingStones(int seed)
    {
        var dice = new Random(seed + 7);
        var stones = new Shape();
        for (int i = -2; i <= 2; i++)
            stones.Raise(Ring(i * 1.75f, (dice.NextSingle() - 0.5f) * 0.7f, 0.62f + dice.NextSingle() * 0.16f, 7), -0.25f, 0.1f, i % 2 == 0 ? 0xD9CDB0u : 0xCBBEA2u, 0.1f);
        return stones;
    }

    /// <summary>Three balls that lie on the ground, about ten metres across.</summary>
    private static Shape Cloud(int seed)
    {
        var dice = new Random(seed + 3);
        var cloud = new Shape();
        for (int i = 0; i < 3; i++)
        {
            float radius = i == 0 ? 5.2f : 3.2f + dice.NextSingle(), angle = i * 2.6f + dice.NextSingle(), away = i == 0 ? 0 : 4.4f, high = radius * 1.35f;
            cloud.Lathe(MathF.Cos(angle) * away, 0, MathF.Sin(angle) * away, 8, 0xDCE7F5, (radius * 0.86f, 0), (radius, high * 0.3f), (radius * 0.8f, high * 0.72f), (radius * 0.38f, high * 0.96f), (0, high));
        }
        return cloud;
    }

    /// <summary>Rows of a crop on its bed, 14 by 9 metres.</summary>
    private static Shape Field(uint edge, uint soil, uint crop, uint other)
    {
        const int rows = 7;
        var field = new Shape();
        // a bed without sides, which from afar would be dotted lines, and with a trace of light of its own, which keeps soft shade away: between rows it looks like stains
        field.Glowing(0.004f, _ =>
        {
            Lay(Chamfer(Rect(-7, -4.6f, 7, 4.6f), 0.8f), 0.05f, edge);
            Lay(Chamfer(Rect(-6.8f, -4.4f, 6.8f, 4.4f), 0.7f), 0.1f, soil);
        });
        for (int i = 0; i < rows; i++) field.Box(0, 0.1f, -3.8f + i * 7.6f / (rows - 1), 12.8f, 0.42f, 0.62f, i % 2 == 0 ? crop : other, 0.16f);
        return field;

        void Lay(List<Vector2> plan, float height, uint colour)
        {
            foreach (var (a, b, c) in Triangles(plan)) field.Tri(At(plan[a], height), At(plan[c], height), At(plan[b], height), colour);
        }

        static Vector3 At(Vector2 place, float height) => new(place.X, height, place.Y);
    }

    private static uint Pick(Random dice, uint[] colours) => colours[dice.Next(colours.Length)];
}
