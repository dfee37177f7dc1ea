using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

/// <summary>Plants and stones of the country, in groups: one group is one thing to place, to draw and to clear away.</summary>
public static class Greenery
{
    /// <summary>Nobody looks at one tree among thousands: they grow simple sooner than other things.</summary>
    public static readonly (float, float) Reach = (3.8f, 6.7f);

    private const int Sides = 6; // there are thousands of trees on the map: each side less is felt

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
    }).Concat(new Dictionary<string, Func<Shape>>
    {
        ["field wheat"] = () => Field(0xA2C45C, 0xBDCF66),
        ["field cabbage"] = () => Field(0x98C85E, 0x7CC257),
        ["field lavender"] = () => Field(0x96C674, 0xA8BCA8),
        ["field meadow"] = () => Field(0x8AC45A, 0x9CD066),
        ["field poppies"] = () => Field(0x9CC85C, 0xC4C46A),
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

    private static Shape Trunk(float height) => new Shape().Lathe(0, 0, 0, 3, Paint.Bark, (0.32f, 0), (0.2f, height));

    private static Shape Bush(uint colour) => Shape.Far
        ? new Shape().Lathe(0, 0, 0, 5, colour, (0.95f, 0.1f), (0.65f, 0.8f), (0, 1.02f))
        : new Shape().Lathe(0, 0, 0, 6, colour, (0.75f, 0), (0.9f, 0.4f), (0.5f, 0.9f), (0, 1.02f));

    private static Shape Rock(Random dice, float size)
    {
        float lean = 0.8f + dice.NextSingle() * 0.4f;
        return new Shape().Lathe(0, -0.1f, 0, 6, dice.Next(2) == 0 ? 0xB9A894u : 0xC4B5A2u, (1.1f * size, 0),
            (1.2f * size * lean, 0.5f * size), (0.7f * size, 1.15f * size), (0, 1.3f * size));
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

    /// <summary>Low rows of a crop, 14 by 9 metres, in colours close to the grass: a field means nothing, and must not look as if it did.</summary>
    private static Shape Field(uint soil, uint crop)
    {
        const int rows = 6;
        const float half = 0.5f, ridge = 0.2f;
        var field = new Shape();
        // between rows, soft shade looks like stains
        return field.Glowing(ContactShade.Unshaded, _ =>
        {
            field.Lid(Chamfer(Chamfer(Rect(-7, -4.6f, 7, 4.6f), 1.1f), 0.4f), 0.05f, soil);
            for (int i = 0; i < rows; i++)
            {
                float z = -3.6f + i * 7.2f / (rows - 1);
                field.Quad(new(-6.2f, 0.06f, z + half), new(6.2f, 0.06f, z + half), new(6.2f, ridge, z), new(-6.2f, ridge, z), crop)
                    .Quad(new(-6.2f, ridge, z), new(6.2f, ridge, z), new(6.2f, 0.06f, z - half), new(-6.2f, 0.06f, z - half), crop);
            }
        });
    }

    private static uint Pick(Random dice, uint[] colours) => colours[dice.Next(colours.Length)];
}
