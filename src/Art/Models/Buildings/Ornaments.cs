/*
 * Builds the decorations by name. Make chooses a coat of colours, creates a Site with it, looks
 * the name up in All and runs the recipe found there, which adds its shapes to the Site that Make
 * then returns. Short recipes are lambdas in the table and longer ones are methods. The extension
 * methods, such as Lawn, Plaza and Flowers, return the Site so that recipes can chain them with
 * the Site's own. Moving parts are given as a name and a function, with the shape modelled about
 * the point it turns or swings on.
 */
using Art.Modelling;
using Art.Models.Fleet;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Decorations that players buy for the joy of it. The dearer, the larger.</summary>
public static class Ornaments
{
    /// <summary>
    /// Users of this array wrap their index with a written-out 6, so a shorter array would be
    /// overrun and further colours would not be reached.
    /// </summary>
    private static readonly uint[] Blossoms = [Paint.Red, Paint.Yellow, Paint.Pink, 0xB08AE8, Paint.White, Paint.Orange];

    /// <summary>
    /// Keys are case-sensitive and are the names that Make accepts. The indexer form lets a
    /// repeated key replace the earlier recipe without an error. In goldentractor, Recolour picks
    /// the corners that don't glow and have a Colour.X below 0.5, which sets the dark parts off in
    /// a deeper gold.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action<Site>> All = new Dictionary<string, Action<Site>>
    {
        ["flowerbed"] = s => s.Flowers(0, 0, 2.3f),
        ["bench"] = Bench,
        ["duckpond"] = DuckPond,
        ["signpost"] = Signpost,
        ["applestatue"] = s => s.Plinth(1.7f).Put(Apple(), 0, 0, 0, 1.5f, 1.5f).Flowers(-2.6f, 0.9f, 0.8f).Flowers(2.6f, 0.9f, 0.8f),
        ["fountain"] = s => s.Plaza(4.2f, 0xE6DCC8).Put(Town.Fountain(), 0, 0, 0, 1.15f, 0.2f).Flowers(-3.2f, 2.2f, 0.6f).Flowers(3.2f, 2.2f, 0.6f),
        ["windmill"] = Windmill,
        ["bandstand"] = Bandstand,
        ["cottage"] = s => s.Lawn(4.6f).Hall(-0.4f, -0.6f, 3.6f, 1.9f, 3, Roof.Gable, rise: 0.6f, crown: false).Door(-0.4f, 0.95f).Flue(0.6f, 2.8f, -1.2f).Tree(2.7f, 1.3f)
            .Flowers(-2.6f, 2, 0.6f).Fence(-3.4f, 3, 0.2f, 3),
        ["farmhouse"] = s => s.Lawn(6).Hall(-1.4f, -1.4f, 5, 2.8f, 3.4f, Roof.Barn, rise: 0.45f, floors: 2, crown: false).Door(-1.4f, 0.35f).Flue(0, 4, -2.2f)
            .Hall(3.3f, -1.2f, 2.6f, 1.9f, 2.8f, Roof.Gable, top: Paint.Teal).Tree(-4.4f, 1.2f, 0.9f).Put(Crops.Cow(), 2, 2.4f, 0.5f, 1.2f, Site.Floor)
            .Put(Crops.Hen(), -0.6f, 2.8f, 2, 1.3f, Site.Floor).Fence(-4.6f, 4, 4.6f, 4),
        ["stonecircle"] = StoneCircle,
        ["lighthouse"] = s => s.Lawn(4.4f).Lighthouse(0, 0, 0.9f, 1.25f).Hall(2.9f, 1, 2, 1.5f, 1.9f, Roof.Gable, crown: false),
        ["townhouse"] = s => s.Plaza(5, 0xC9D2DC).Hall(0, -0.8f, 4.6f, 5.4f, 3.6f, Roof.Hip, floors: 4, rise: 0.5f, crown: false).Awning(0, 2, 1, 3.6f, Paint.Teal).Door(-1.4f, 1.05f)
            .Flue(1.4f, 6, -1.6f).Tree(-3.4f, 1.6f, 0.7f).Tree(3.4f, 1.6f, 0.7f).Lamp(0, 3.2f),
        ["ferriswheel"] = FerrisWheel,
        ["observatory"] = Observatory,
        ["castle"] = Castle,
        ["balloonstand"] = BalloonStand,
        ["goldentractor"] = s => s.Plinth(2.6f)
            .Put(new Shape().Add(Site.Tractor(0xFFC22E), 0, 0, 0).Recolour(corner => corner.Glow == 0 && corner.Colour.X < 0.5f, 0xE09A1E), 0, 0, 0.4f, 2, 1.7f),
    };

    /// <summary>
    /// An unknown name gets the default coat and then throws KeyNotFoundException at the lookup in
    /// All.
    /// </summary>
    public static Site Make(string name)
    {
        // The coat must be known before the recipe runs, because it goes into the constructor. A
        // name here has to match its key in All exactly, or the decoration quietly takes the
        // default. The last arm spells out Coat, which gives the shorter arms their type.
        var site = new Site(name switch
        {
            "cottage" => new(Paint.Red, Paint.Cream, Paint.Wood),
            "townhouse" => new(Paint.Blue, 0xFFE3C2, Paint.Navy),
            "farmhouse" => new(Paint.Orange, Paint.White, Paint.Wood),
            _ => new Coat(Paint.Blue, Paint.White, Paint.Slate),
        });
        All[name](site);
        return site;
    }

    /// <summary>
    /// The slab rises from 0 to Site.Floor, so what stands on the lawn is put at that height.
    /// </summary>
    private static Site Lawn(this Site s, float r) => s.Put(new Shape().Raise(Ring(0, 0, r, 14), 0, Site.Floor, 0x9EDC6A, 0.08f, Paint.Grass), 0, 0);
    private static Site Plaza(this Site s, float r, uint colour) => s.Put(new Shape().Raise(Ring(0, 0, r, 14), 0, Site.Floor + 0.04f, Paint.Stone, 0.08f, colour), 0, 0);

    /// <summary>
    /// The paving reaches 1.3 beyond the foot of the plinth. The profile of the upper block ends on
    /// the axis, at (0, 1.1), which closes its top.
    /// </summary>
    private static Site Plinth(this Site s, float r) => s.Plaza(r + 1.3f, 0xE6DCC8)
        .Put(new Shape().Lathe(0, 0, 0, 10, Paint.White, (r, 0), (r, 0.35f), (r * 0.82f, 0.5f)).Lathe(0, 0.5f, 0, 10, Paint.Stone, (r * 0.8f, 0), (r * 0.76f, 0.95f), (r * 0.92f, 1.1f), (0, 1.1f)), 0, 0, y: 0.5f);

    private static Site Flowers(this Site s, float x, float z, float r)
    {
        var m = new Shape().Lathe(0, 0, 0, 11, Paint.Stone, (r * 1.12f, 0), (r * 1.1f, 0.3f), (r * 0.95f, 0.32f)).Lathe(0, 0.26f, 0, 11, 0x8A5F40, (r, 0), (0, 0.05f));
        // The number of flowers follows the area, and the 3 keeps small beds from looking bare: r
        // = 2.3 gives 26 + 3 = 29, r = 0.6 gives 1 + 3 = 4.
        int count = (int)(r * r * 5) + 3;
        for (int i = 0; i < count; i++)
        {
            // Lays the flowers out like the seeds of a sunflower: a turn near the golden angle,
            // and a square root that spreads them evenly over the area. The added 0.5 keeps the
            // first off the exact centre and the last inside 0.88 r.
            float a = i * 2.4f, away = r * 0.88f * MathF.Sqrt((i + 0.5f) / count);
            // The colour depends on the distance from the centre, which makes rings. As away / r
            // stays below 0.88, the product stays below 2.992 and the index is 0, 1 or 2: red
            // inside 0.29 r, yellow up to 0.59 r, then pink.
            m.Lathe(MathF.Cos(a) * away, 0.3f, MathF.Sin(a) * away, 5, Blossoms[(int)(away / r * 3.4f) % 6], (0.18f, 0), (0.24f, 0.24f), (0, 0.42f));
        }
        return s.Put(m, x, z, y: 0.04f);
    }

    /// <summary>
    /// The profile climbs to 1.95 and drops back to 1.6 on the axis, which makes the dimple that
    /// the stalk grows from. The leaf is a tube that swells from 0.05 to 0.34 and narrows again.
    /// </summary>
    private static Shape Apple() => new Shape().Lathe(0, 0, 0, 12, 0xF0402E, (0.2f, 0.1f), (0.75f, 0), (1.2f, 0.75f), (1.25f, 1.35f), (0.85f, 1.95f), (0.3f, 1.85f), (0, 1.6f))
        .Tube(Paint.Wood, 5, (0, 1.6f, 0, 0.1f), (0.2f, 2.5f, 0, 0.09f)).Tube(Paint.Green, 5, (0.15f, 2.15f, 0, 0.05f), (0.75f, 2.5f, 0.1f, 0.34f), (1.3f, 2.45f, 0.15f, 0.02f));

    private static void Bench(Site s)
    {
        // The bench is modelled with its feet at 0 and then lifted to the lawn. The legs are 0.45
        // high, exactly the underside of the seat.
        s.Lawn(2.3f).Lamp(-1.6f, 0.2f).Tree(1.5f, -0.9f, 0.7f)
            .Put(new Shape().Box(0, 0.45f, 0, 2, 0.14f, 0.6f, Paint.Wood, 0.03f).Box(0, 0.75f, -0.32f, 2, 0.45f, 0.1f, Paint.Wood, 0.03f)
                    .Box(-0.8f, 0, 0, 0.14f, 0.45f, 0.55f, Paint.Slate, 0).Box(0.8f, 0, 0, 0.14f, 0.45f, 0.55f, Paint.Slate, 0), -0.1f, 0.3f, y: Site.Floor);
    }

    private static void DuckPond(Site s)
    {
        // The water reaches 2.75, a little under the inner edge of the beach at 2.7, so there is
        // no gap. The pond is sunk by 0.05 to bury the outer edge of the beach in the lawn.
        s.Lawn(4.4f)
            .Put(new Shape().Lathe(0, 0, 0, 12, Paint.Beach, (3.2f, 0), (3, 0.14f), (2.7f, 0.12f)).Lathe(0, 0.1f, 0, 12, Paint.Shallow, (2.75f, 0), (0, 0)), 0.2f, 0, y: Site.Floor - 0.05f);
        for (int i = 0; i < 7; i++)
            s.Put(new Shape().Lathe(0, 0, 0, 4, i % 2 == 0 ? 0x7FB84Eu : 0xC9A548u, (0.13f, 0), (0, 1.1f)), -2.3f + i % 3 * 0.3f, -1.6f + i * 0.2f, y: Site.Floor);
        // All the ducks are one part, and turning it about its centre makes them swim in a circle.
        s.Turn("ducks", Ducks, 0.3f, 0.22f, 0.1f, new(0, 14, 0)).Bush(3.3f, 1.6f).Bush(2.8f, -2.5f, 0x67BF4B, 0.6f);
    }

    private static Shape Ducks()
    {
        var m = new Shape();
        for (int i = 0; i < 4; i++)
        {
            // The first duck is large and the others small, 0.55 radians apart on a circle of
            // radius 1.6. The beak points along x, so the turn of -a + PI / 2 below sets each duck
            // along the circle and not outwards.
            float a = i * -0.55f, size = i == 0 ? 1.25f : 0.72f;
            uint colour = i == 0 ? Paint.White : Paint.Yellow;
            m.Add(new Shape().Lathe(0, 0, 0, 7, colour, (0.28f, 0), (0.4f, 0.16f), (0.2f, 0.4f), (0, 0.42f)).Box(0.28f, 0.3f, 0, 0.26f, 0.42f, 0.24f, colour, 0.05f)
                    .Box(0.48f, 0.48f, 0, 0.2f, 0.08f, 0.16f, Paint.Orange, 0), MathF.Cos(a) * 1.6f, 0, MathF.Sin(a) * 1.6f, -a + MathF.PI / 2, size);
        }
        return m;
    }

    private static void Signpost(Site s)
    {
        s.Lawn(1.6f).Box(0, 0, 0, 0.24f, 3.4f, 0.24f, Paint.Wood, 0.04f);
        // The boards are 0.5 high and 0.6 apart, which leaves 0.1 between them. Each begins at z =
        // 0.1, just inside the post's face at 0.12, and is turned about the post's axis, so that
        // it stays attached whichever way it points.
        foreach (var (y, turn, colour) in (ReadOnlySpan<(float, float, uint)>)[(2.7f, 0.3f, Paint.Red), (2.1f, 2.6f, Paint.Yellow), (1.5f, -0.7f, Paint.Teal)])
            s.Put(new Shape().Extrude(Of(-0.2f, 0, 1.3f, 0, 1.65f, 0.25f, 1.3f, 0.5f, -0.2f, 0.5f), 0.1f, 0.24f, colour, 0.03f), 0, 0, turn, 1, y);
        s.Bush(0.7f, 0.6f, Paint.Pink, 0.34f).Bush(-0.8f, 0.3f);
    }

    private static void Windmill(Site s)
    {
        // The tower is stacked by height: the base ends at 1.4, where the red part starts, and
        // that ends at 1.4 + 3.8 = 5.2, where the cap sits. The cap starts 0.1 lower and is wider
        // than the wall, which hides the joint.
        s.Lawn(5)
            .Put(new Shape().Lathe(0, 0, 0, 8, 0xD9C2A4, (2, 0), (1.9f, 1.4f)).Lathe(0, 1.4f, 0, 8, 0xB5643E, (1.95f, 0), (1.25f, 3.8f))
                    .Lathe(0, 1.4f, 0, 8, Paint.Wood, (2.5f, 0), (2.5f, 0.18f), (1.8f, 0.18f))
                    .Lathe(0, 5.2f, 0, 8, 0x8A5232, (1.5f, -0.1f), (1.2f, 0.7f), (0, 1.5f)), 0, -0.6f, y: Site.Floor)
            .Door(0, 1.2f);
        // These sails need a name other than the salt works' "pump sails", since their size and
        // colours differ.
        s.Turn("old sails", () => Mines.Sails(3.2f, 0xFFF1D6, 0x8A5232), 0, 5.4f, 0.95f, new(0, 0, 22)).Bush(-2.8f, 1.8f).Bush(2.8f, 2, Paint.Yellow).Wares("Wheat", 3, -0.4f, 1, 1.6f);
    }

    private static void Bandstand(Site s)
    {
        s.Plaza(4.8f, 0xE6DCC8)
            .Put(new Shape().Lathe(0, 0, 0, 8, Paint.White, (2.8f, 0), (2.7f, 0.7f)).Lathe(0, 0.7f, 0, 8, Paint.Wood, (2.7f, 0), (0, 0))
                    .Lathe(0, 3.5f, 0, 8, Paint.Teal, (3.2f, 0), (2.2f, 0.6f), (1, 1.5f), (0, 1.7f)).Lathe(0, 3.3f, 0, 8, Paint.White, (3.1f, 0), (3.2f, 0.24f))
                    .Ball(0, 5.3f, 0, 0.25f, Paint.Yellow, 6), 0, 0, y: Site.Floor);
        // The half step puts the posts at 22.5, 67.5, 112.5 degrees and so on. The front, at 90
        // degrees, then falls between two posts and leaves the tuba in view. A post ends at 0.8 +
        // 2.7 = 3.5, inside the edge of the roof.
        for (int i = 0; i < 8; i++)
            s.Box(MathF.Cos((i + 0.5f) * MathF.PI / 4) * 2.5f, 0.8f, MathF.Sin((i + 0.5f) * MathF.PI / 4) * 2.5f, 0.2f, 2.7f, 0.2f, Paint.White, 0);
        // the tuba plays
        s.Sway("tuba", Tuba, 0, 0.9f, 0, tilt: new(0, 12, 5), period: 2).Flowers(-3.7f, 2.2f, 0.6f).Flowers(3.7f, 2.2f, 0.6f);
    }

    /// <summary>
    /// The bell sits around the wide end of the tube. Its profile goes out to 0.9 and then back
    /// down to the axis, which makes the mouth hollow.
    /// </summary>
    private static Shape Tuba() => new Shape().Tube(0xFFC22E, 6, (0.5f, 0.4f, 0, 0.16f), (-0.3f, 0.2f, 0, 0.2f), (-0.5f, 1, 0, 0.24f), (-0.3f, 1.6f, 0.1f, 0.34f))
        .Lathe(-0.2f, 1.5f, 0.1f, 10, 0xFFD45A, (0.3f, 0), (0.9f, 0.6f), (0.7f, 0.55f), (0, 0.2f));

    private static void StoneCircle(Site s)
    {
        s.Lawn(6.6f);
        for (int i = 0; i < 9; i++)
        {
            // The remainder is taken after the multiplication, so the heights run through 2.2,
            // 2.55, 2.9 and 3.25 and start again: i = 3 gives 15 % 4 = 3, thus 3.25.
            float a = i * MathF.Tau / 9, high = 2.2f + i * 5 % 4 * 0.35f;
            s.Put(new Shape().Box(0, 0, 0, 1.25f, high, 0.8f, i % 2 == 0 ? 0xA9B4C6u : 0x9AA6BAu, 0.16f), MathF.Cos(a) * 4.9f, MathF.Sin(a) * 4.9f, -a + MathF.PI / 2, 1, Site.Floor);
            // Stones 0, 3 and 6 carry a slab to their next neighbour, while 2, 5 and 8 stand
            // alone. The 0.35 radians are half the step of 0.698, which centres the slab between
            // the two. Its length of 4.2 covers the 3.35 between their centres.
            if (i % 3 == 0)
                s.Put(new Shape().Box(0, 0, 0, 4.2f, 0.6f, 0.95f, 0xB6C0D0, 0.14f), MathF.Cos(a + 0.35f) * 4.75f,
                    MathF.Sin(a + 0.35f) * 4.75f, -a - 0.35f + MathF.PI / 2, 1, 2.7f);
        }
        // The glowing disc lies at 0.75, just above the altar's top at 0.7, so that the stone
        // doesn't cover it.
        s.Put(new Shape().Lathe(0, 0, 0, 8, 0x8593AB, (1.5f, 0), (1.3f, 0.7f), (0, 0.7f)).Glowing(1, g => g.Lathe(0, 0.75f, 0, 8, 0x8FF0D8, (0.8f, 0), (0, 0.04f))), 0, 0, y: Site.Floor)
            .Bush(-3, 0.8f, 0xB08AE8, 0.4f).Bush(2.4f, 2.6f, 0xB08AE8, 0.4f);
    }

    private static void FerrisWheel(Site s)
    {
        s.Plaza(6.6f, 0xFFE3EC);
        // Four legs, two in front and two behind. Each pair meets at 6.6, the height of the
        // wheel's axle, and at z = 0.9 or -0.9, outside the rims at 0.6 and -0.6.
        foreach (var z in (ReadOnlySpan<float>)[-1, 1])
            foreach (var x in (ReadOnlySpan<float>)[-1, 1]) s.Pipe(Paint.White, 0.2f, (x * 2.9f, Site.Floor, z * 1.5f), (0, 6.6f, z * 0.9f));
        s.Turn("big wheel", BigWheel, 0, 6.6f, 0, new(0, 0, 9)).Put(Kitchens.Parasol(Paint.Red), -4.6f, 2.6f, 0, 1, Site.Floor)
            .Box(4.4f, Site.Floor, 2.2f, 1.7f, 1.7f, 1.5f, Paint.Purple, 0.08f).Awning(4.4f, 2, 2.95f, 1.9f, Paint.Yellow).Lamp(-2.8f, 4.4f).Lamp(2.8f, 4.4f);
    }

    private static Shape BigWheel()
    {
        var m = new Shape();
        // Five rods give ten spokes, one for each of the ten cabins added below. Thickness is a
        // share of the radius, so the large wheel takes 0.04, which makes a rim rod of about 0.21.
        foreach (var z in (ReadOnlySpan<float>)[-0.6f, 0.6f]) m.Add(Mines.Spokes(5.2f, Paint.Red, Paint.White, 5, 0.04f), 0, 0, z);
        // A cabin is a drum that reaches through both rims, from z = -0.75 to 0.75. Being round,
        // it needs no turning back upright as the wheel goes round. The lambda reads the loop's
        // own i, so it must run before the next pass or the colours would shift.
        for (int i = 0; i < 10; i++) m.Add(new Shape()
                .Glowing(0.6f, g => g.Rod(new(0, 0, -0.75f), new(0, 0, 0.75f), 0.68f, Blossoms[i % 6], 8)), MathF.Cos(i * MathF.Tau / 10) * 5.2f, MathF.Sin(i * MathF.Tau / 10) * 5.2f, 0);
        return m;
    }

    private static void Observatory(Site s)
    {
        s.Lawn(6.2f)
            .Put(new Shape().Lathe(0, 0, 0, 12, Paint.White, (3.3f, 0), (3.3f, 2.8f)).Lathe(0, 2.7f, 0, 12, Paint.Slate, (3.55f, 0), (3.55f, 0.3f), (3, 0.3f)), 0, -0.8f, y: Site.Floor)
            .Door(0, 2.5f, Paint.Purple);
        // The dome turns about the axis of the round wall, so both need z = -0.8.
        s.Turn("dome", Dome, 0, 3.1f, -0.8f, new(0, 10, 0)).Hall(4.4f, 0.9f, 2, 1.9f, 2.4f, Roof.Flat, crown: false).Tree(-4.4f, 0.8f, 0.8f).Bush(-3, 3.2f).Bush(2.4f, 3.6f, 0xB08AE8);
    }

    /// <summary>
    /// The dark slit and the telescope belong to the dome and turn with it. The yellow collar
    /// follows the line of the tube and ends slightly beyond it, at z = 3.56 against 3.5, so that
    /// its glass is the one seen.
    /// </summary>
    private static Shape Dome() => new Shape().Lathe(0, 0, 0, 12, 0x5A74C8, (3.1f, 0), (2.85f, 1.1f), (2.1f, 2.1f), (1.1f, 2.8f), (0, 3)).Box(0, 0.7f, 1.3f, 1.1f, 2.1f, 2, Paint.Dark, 0.1f)
        .Rod(new(0, 1.6f, 0.6f), new(0, 4, 3.5f), 0.5f, Paint.White, 9, Paint.Glass).Rod(new(0, 3.5f, 2.9f), new(0, 4.05f, 3.56f), 0.62f, Paint.Yellow, 9, Paint.Glass);

    private static void Castle(Site s)
    {
        // The ground is made of rings from the outside in: a stone kerb, water from 6.6 to 5.4,
        // and a green mound that starts at 5.5 and so covers the water's inner edge.
        s.Lawn(7.6f)
            .Put(new Shape().Lathe(0, 0, 0, 12, Paint.Stone, (6.9f, 0), (6.7f, 0.1f), (6, 0.08f)).Lathe(0, 0.04f, 0, 12, Paint.Shallow, (6.6f, 0), (5.4f, 0))
                    .Lathe(0, 0, 0, 12, 0x9EDC6A, (5.5f, 0), (5.2f, 0.5f), (0, 0.5f)), 0, 0, y: Site.Floor);
        // The walls below repeat these x and z values, so a corner tower and its walls have to be
        // moved together.
        foreach (var (x, z, high) in (ReadOnlySpan<(float, float, float)>)[(-3.2f, -2.8f, 5.4f), (3.2f, -2.8f, 6.2f), (-3.2f, 2.6f, 4.2f), (3.2f, 2.6f, 4.2f)])
            Turret(s, x, z, 1.05f, high);
        // Walls run into the towers to leave no gap. Between the towers' inner faces there are 6.4
        // - 2.1 = 4.3, so a length of 5.4 goes 0.55 into each; the side walls, at 4.6, go 0.65 in.
        foreach (var z in (ReadOnlySpan<float>)[-2.8f, 2.6f]) s.Battlement(0, z, 5.4f, 0);
        foreach (var x in (ReadOnlySpan<float>)[-3.2f, 3.2f]) s.Battlement(x, -0.1f, 4.6f, 1);
        Turret(s, 0, -0.8f, 1.6f, 8.2f);
        // The bridge spans z = 3 to 6.4: it starts within the gate, whose front is at 3.25, and
        // ends on the kerb beyond the water.
        s.Box(0, 0.6f, 2.9f, 1.7f, 2, 0.7f, Paint.Wood, 0.06f).Box(0, 0.55f, 4.7f, 1.7f, 0.2f, 3.4f, Paint.Wood, 0.03f).Flag(0, -0.8f, 12, Paint.Red);
    }

    /// <summary>
    /// The roof starts at high + 0.6, a little below the top of the parapet, and at 1.3 r it
    /// overhangs the parapet's 1.2 r. The window is set near the front of the wall and 1.1 below
    /// its top, so high must be well above that.
    /// </summary>
    private static void Turret(Site s, float x, float z, float r, float high) =>
        s.Put(new Shape().Lathe(0, 0, 0, 9, 0xE4DCEC, (r, 0), (r, high), (r * 1.2f, high + 0.2f), (r * 1.2f, high + 0.7f))
                .Lathe(0, high + 0.6f, 0, 9, Paint.Purple, (r * 1.3f, 0), (0, r * 2.2f))
                .Glowing(0.9f, g => g.Box(0, high - 1.1f, r * 0.95f, 0.4f, 0.7f, 0.14f, Paint.Lamp, 0)), x, z, y: 0.6f);

    private static Site Battlement(this Site s, float x, float z, float long_, int quarters)
    {
        var wall = new Shape().Box(0, 0, 0, long_, 2, 0.6f, 0xD4CADF, 0);
        // Teeth stand 0.95 apart. A wall of 5.4 gets six, from -2.2 to 2.55; the last one sticks
        // out 0.1 past the end, which the tower hides. The depth of 0.62 against the wall's 0.6
        // keeps their faces apart.
        for (float u = -long_ / 2 + 0.5f; u < long_ / 2; u += 0.95f) wall.Box(u, 2, 0, 0.5f, 0.4f, 0.62f, 0xE4DCEC, 0);
        return s.Put(wall, x, z, quarters * MathF.PI / 2, 1, 0.6f);
    }

    private static void BalloonStand(Site s)
    {
        s.Plaza(2.6f, 0xFFE3EC).Box(0, 0.3f, 0.2f, 1.7f, 0.9f, 0.9f, Paint.Red, 0.06f).Awning(0, 2.3f, 0.2f, 1.9f, Paint.Yellow);
        // Posts rise to 0.2 + 2.1 = 2.3, the height of the awning. The wheels touch the front of
        // the cart, at z = 0.2 + 0.45 = 0.65.
        foreach (var x in (ReadOnlySpan<float>)[-0.75f, 0.75f]) s.Box(x, 0.2f, 0.2f, 0.1f, 2.1f, 0.1f, Paint.White, 0)
            .Put(new Shape().Rod(new(0, 0, -0.1f), new(0, 0, 0.1f), 0.38f, Paint.White, 9, Paint.Yellow), x, 0.75f, y: 0.42f);
        // The strings meet at the shape's origin, so the whole bunch leans about the point where
        // it is tied.
        s.Sway("balloons", Balloons, 0, 1.8f, -0.2f, tilt: new(5, 0, 7), period: 3.6f);
    }

    private static Shape Balloons()
    {
        var m = new Shape();
        for (int i = 0; i < 8; i++)
        {
            // Later balloons are further out and lower, which gives the bunch a domed top: i = 0
            // is at radius 0.25 and height 3.1, i = 7 at 1.16 and 1.91. A string ends 0.4 below
            // its balloon's middle, inside the skin that reaches down to 0.52.
            float x = MathF.Cos(i * 2.4f) * (0.25f + i * 0.13f), z = MathF.Sin(i * 2.4f) * (0.25f + i * 0.13f), y = 3.1f - i * 0.17f;
            m.Rod(new(0, 0, 0), new(x, y - 0.4f, z), 0.03f, Paint.White, 3).Lathe(x, y, z, 7, Blossoms[i % 6], (0, -0.52f), (0.38f, -0.12f), (0.44f, 0.2f), (0.26f, 0.5f), (0, 0.58f));
        }
        return m;
    }
}
