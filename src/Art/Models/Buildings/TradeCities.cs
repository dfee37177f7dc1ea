/*
 * Builds the far-off ports, each a small island on its own disc of sea. Make lays the water, then
 * runs the entry of All for the given name, which adds land first and then what stands on it. The
 * private extension methods each put one kind of thing on the site and return it, so that an entry
 * reads as one chain. Heights have to agree between them: what stands on an Island uses Shore,
 * while the atoll, the cliffs and the icebergs bring levels of their own.
 */
using Art.Modelling;
using Art.Models.Fleet;

namespace Art.Models.Buildings;

/// <summary>The ports beyond the horizon. Nobody gets there but ships, so each is one small island to remember it by.</summary>
public static class TradeCities
{
    /// <summary>
    /// Height of the flat top that Island makes. Whatever is put on it takes this as its y, so
    /// raising it lifts land, huts and palms together.
    /// </summary>
    private const float Shore = 0.7f;

    /// <summary>
    /// The entries are actions, so the site that each chain returns is dropped; what counts is what
    /// the calls added to the site passed in.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action<Site>> All = new Dictionary<string, Action<Site>>
    {
        ["pebble-cay"] = s => s.Island(0xF7E2AE, 0xE9E2C8).Pebbles().Hut(0.3f, -0.4f, Paint.Blue).Palm(2.2f, 0.8f),
        ["old-wrackham"] = s => s.Island(0xA8C878, Paint.Lawn).Hut(-1.4f, -0.6f, 0x8A5A7A, 2.6f).Hut(1.1f, -1.1f, 0x6B6FA0, 3.4f).Hut(0.2f, 1.4f, 0x8A5A7A, 1.8f)
            .Put(new Shape().Add(Wreckage(), Matrix4x4.CreateRotationX(0.5f)), 3, 1.8f, 0.6f, 0.62f, 0.2f),
        ["saint-osric"] = s => s.Island(0xA8DC78, Paint.Grass).Put(Halls.Make(Roof.Gable, 3.4f, 2, 2.4f, Paint.White, Paint.Red, 0.6f).Windows(3.4f, 2.4f, 0.6f, 1.7f), 0.8f, 0, y: Shore)
            .Put(new Shape().Box(0, 0, 0, 1.5f, 4.2f, 1.5f, Paint.White, 0.08f).Lathe(0, 4.1f, 0, 4, Paint.Red, (1.3f, 0), (0, 2.4f)).Box(0, 6.2f, 0, 0.14f, 1.2f, 0.14f, Paint.Yellow, 0)
                    .Box(0, 6.9f, 0, 0.6f, 0.14f, 0.14f, Paint.Yellow, 0), -1.7f, 0, y: Shore),
        ["marigold-sound"] = s => s.Island(0xFFB53A, 0xFFC85A).Marigolds().Hut(0, -0.3f, Paint.Purple, 2),
        ["great-tunnery"] = s => s.Island(0xF7E2AE, Paint.Kerb).Hut(-1.8f, -1.4f, Paint.Teal, 2).Hut(1.7f, -1.5f, Paint.Teal, 2).Giant("Fish", 0, 1, 0.9f, 5.4f),
        ["isle-of-bells"] = s => s.Island(0xA8DC78, Paint.Grass).Bell(0, 0, 1.35f).Bell(-2.6f, 0.9f, 0.6f).Bell(2.6f, 0.9f, 0.6f),
        ["frostholm-roads"] = s => s.Island(0xD6F0FA, 0xF4FBFF).Icebergs().Hut(0.4f, 0.9f, Paint.Red, 1.7f),
        ["cape-pomander"] = s => s.Island(0xE8C07A, 0x9EDC6A).Put(Crops.FruitTree(0x4FAE46, 0xFF8A2E, 2.6f), -1.9f, -0.2f, 0, 1.7f, Shore)
            .Put(Crops.FruitTree(0x58B848, 0xFF8A2E, 2.6f), 0.2f, -1.4f, 0, 1.6f, Shore)
            .Put(new Shape().Ball(0, 1.1f, 0, 1.1f, 0xFF8A2E, 10).Box(0, 2.1f, 0, 0.8f, 0.1f, 0.3f, Paint.Green, 0), 1.9f, 0.9f, y: Shore),
        ["jade-narrows"] = s => s.Cliffs().Put(Pagoda(), 0, 0, y: 0.9f),
        ["lantern-atoll"] = s => s.Atoll().Lanterns(),
        ["vanillia"] = s => s.Island(0xFFF1D6, 0xFFF8E8).Orchids().Hut(0, -0.9f, 0xF5B8C8, 2.2f).Palm(2.4f, -0.8f),
        ["worlds-elbow"] = s => s.Elbow().Lighthouse(2.3f, -2.4f, 1, 0.66f),
    };

    /// <summary>
    /// Throws for a name that is not in All. The site returned is the one created here, so the
    /// extension methods must change it in place and not build another.
    /// </summary>
    public static Site Make(string name)
    {
        // The sea is a wall from -0.7 up to 0, a shallow ring rising to 0.02, and a flat disc
        // inside 4.4. Other water or low land has to lie above 0.02 to be seen.
        var s = new Site(new Coat(Paint.Red, Paint.Cream, Paint.Wood))
            .Put(new Shape().Lathe(0, 0, 0, 16, 0x2BA6E0, (5.2f, -0.7f), (5.2f, 0)).Lathe(0, 0, 0, 16, 0x4FBCE8, (5.2f, 0), (4.4f, 0.02f)).Lathe(0, 0.02f, 0, 16, 0x7ADBF2, (4.4f, 0), (0, 0)), 0, 0);
        All[name](s);
        return s;
    }

    /// <summary>
    /// Beach and top share the ring of radius 3.5 at 0.49, which is Shore * 0.7, and both have 11
    /// sides, so they meet without a gap. The ground is flat within a radius of 3 and slopes down
    /// beyond it.
    /// </summary>
    private static Site Island(this Site s, uint beach, uint top) => s.Put(new Shape().Lathe(0, 0, 0, 11, beach, (3.9f, 0), (3.5f, Shore * 0.7f))
            .Lathe(0, 0, 0, 11, top, (3.5f, Shore * 0.7f), (3, Shore), (0, Shore)), 0, 0, 0.2f);

    /// <summary>
    /// The turn comes from x, so huts side by side don't stand in line: 1.1 gives 0.22, and a hut
    /// at x = 0 stands straight. The count given to Windows is the wall height cut to a whole
    /// number, 3 for 3.4, and at least 1 for low walls.
    /// </summary>
    private static Site Hut(this Site s, float x, float z, uint roof, float high = 1.5f) => s.Put(Halls.Make(Roof.Gable, 2, high, 1.7f, Paint.Cream, roof, 0.6f)
            .Windows(2, 1.7f, 0.4f, high - 0.2f, Math.Max(1, (int)high), 0.9f), x, z, x * 0.2f, 1, Shore);

    /// <summary>
    /// Here x serves as the turn as well, so palms at different x look different.
    /// </summary>
    private static Site Palm(this Site s, float x, float z) => s.Put(Nature.Palm(), x, z, x, 1.15f, Shore);

    private static Site Pebbles(this Site s)
    {
        // Steps of 2.4 radians, close to the golden angle, scatter the stones without visible
        // spokes. Distance and colour both follow i % 3, giving rings at 2, 2.6 and 3.2 with a
        // colour each. At y 0.45 they are half sunk, yet the smallest, 0.35 high, still reaches
        // 0.8, above the Shore of 0.7.
        for (int i = 0; i < 12; i++) s.Put(new Shape()
                .Lathe(0, 0, 0, 7, i % 3 == 0 ? 0xB9C4D4u : i % 3 == 1 ? 0xE0B8A0u : 0xF4F0E8u, (0.5f, 0), (0.55f, 0.2f), (0.3f, 0.45f), (0, 0.5f)), MathF.Cos(i * 2.4f) * (2 + i % 3 * 0.6f), MathF.Sin(i * 2.4f) * (2 + i % 3 * 0.6f), i, 0.7f + i % 4 * 0.2f, 0.45f);
        return s;
    }

    private static Site Marigolds(this Site s)
    {
        // The spiral begins at 1.7, leaving the middle to the hut, and ends at 1.7 + 13 * 0.09 =
        // 2.87, just inside the flat ground. Stems start 0.1 under the surface.
        for (int i = 0; i < 14; i++) s.Put(new Shape().Lathe(0, 0, 0, 6, Paint.Leaf, (0.2f, 0), (0.08f, 0.6f))
                .Lathe(0, 0.55f, 0, 8, i % 2 == 0 ? 0xFF8A1Eu : 0xFFCB3Du, (0.2f, 0), (0.62f, 0.25f), (0.4f, 0.55f), (0, 0.6f)), MathF.Cos(i * 2.4f) * (1.7f + i * 0.09f), MathF.Sin(i * 2.4f) * (1.7f + i * 0.09f), 0, 1, Shore - 0.1f);
        return s;
    }

    private static Site Orchids(this Site s)
    {
        // The spiral is stretched along x and moved 0.6 forward, as the hut stands at the back.
        // Turning each by i makes the bent stems lean in different directions.
        for (int i = 0; i < 9; i++) s.Put(new Shape().Tube(0x5CB84C, 5, (0, 0, 0, 0.1f), (0.15f, 1.2f, 0, 0.08f))
                .Lathe(0.2f, 1.2f, 0, 5, 0xFFFDF2, (0.1f, -0.1f), (0.6f, 0.15f), (0.2f, 0.25f))
                .Lathe(0.2f, 1.35f, 0, 6, Paint.Yellow, (0.22f, 0), (0, 0.3f)), MathF.Cos(i * 2.4f) * (1.3f + i * 0.2f), 0.6f + MathF.Sin(i * 2.4f) * (1 + i * 0.16f), i, 1, Shore);
        return s;
    }

    private static Site Bell(this Site s, float x, float z, float size)
    {
        // The bell's mouth is at 0.9 and its clapper, a ball centred at 0.85, shows below it. The
        // beam at 3.5 rests in posts 3.6 high.
        var m = new Shape().Box(0, 3.5f, 0, 3.4f, 0.4f, 0.6f, Paint.Wood, 0.05f).Lathe(0, 0.9f, 0, 12, 0xFFC22E, (1.35f, 0), (1.15f, 0.35f), (0.85f, 1.4f), (0.6f, 2.1f), (0, 2.5f))
            .Ball(0, 0.85f, 0, 0.32f, 0xC8861E, 7);
        foreach (var u in (ReadOnlySpan<float>)[-1.5f, 1.5f]) m.Box(u, 0, 0, 0.4f, 3.6f, 0.5f, Paint.Wood, 0.05f);
        return s.Put(m, x, z, 0, size, Shore);
    }

    private static Site Icebergs(this Site s)
    {
        // Two large ones stand on the land and two small ones at its edge, about 3.9 from the
        // middle. All start at 0.1, so the island hides the feet of the large ones.
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(-1.6f, -1.2f, 1.6f), (1.7f, -1.3f, 1.2f), (3.4f, 1.9f, 0.7f), (-3.6f, 1.7f, 0.6f)]) s.Put(new Shape()
                .Lathe(0, 0, 0, 5, 0xA8E0F5, (1, 0), (0.85f, 1.1f)).Lathe(0, 1.1f, 0, 5, 0xFFFFFF, (0.85f, 0), (0.45f, 1), (0, 1.7f)), x, z, x, size, 0.1f);
        return s;
    }

    private static Site Cliffs(this Site s)
    {
        // The rocks start at -0.1, under the water, so that no edge shows.
        foreach (var x in (ReadOnlySpan<float>)[-2.9f, 2.9f]) s.Put(new Shape().Lathe(0, 0, 0, 7, 0x2FA87A, (1.7f, 0), (1.4f, 2.6f))
                .Lathe(0, 2.6f, 0, 7, 0x6FD8A0, (1.4f, 0), (0.8f, 1.4f), (0, 1.8f)), x, -0.5f, x, 1, -0.1f);
        // The flat top at 0.9 is where the pagoda stands; its entry in All repeats that height, so
        // change both together.
        return s.Put(new Shape().Lathe(0, 0, 0, 9, 0x4FC08A, (2, 0), (1.7f, 0.9f), (0, 0.9f)), 0, 0.4f);
    }

    private static Shape Pagoda()
    {
        var m = new Shape();
        // Each storey is 1.5 higher and 0.4 narrower than the one below. The roof starts 0.1 under
        // the wall's top and is 0.6 high, so it ends at 1.7 and the next storey grows out of it.
        for (int i = 0; i < 3; i++) m.Box(0, i * 1.5f, 0.3f, 2 - i * 0.4f, 1.2f, 2 - i * 0.4f, Paint.Cream, 0.05f)
            .Add(new Shape().Lathe(0, 0, 0, 4, Paint.Red, (2.1f - i * 0.4f, 0), (1.1f - i * 0.25f, 0.45f), (0, 0.6f)), 0, 1.1f + i * 1.5f, 0.3f);
        return m.Box(0, 4.6f, 0.3f, 0.16f, 1.2f, 0.16f, Paint.Yellow, 0);
    }

    /// <summary>
    /// The sand rises to 0.5 and falls again to the inside, and the lagoon's edge at 2.6 slips
    /// under its inner foot at 2.5. At 0.04 the lagoon lies over the sea's 0.02, which would
    /// otherwise cover it.
    /// </summary>
    private static Site Atoll(this Site s) => s.Put(new Shape().Lathe(0, 0, 0, 14, 0xF7E2AE, (4, 0), (3.5f, 0.5f), (2.9f, 0.5f), (2.5f, 0))
        .Lathe(0, 0.04f, 0, 14, 0x8FF0E0, (2.6f, 0), (0, 0)), 0, 0)
        .Palm(-2.9f, -1.4f).Palm(3, -1.1f);

    private static Site Lanterns(this Site s)
    {
        uint[] colours = [0xFF7A4A, 0xFFCB3D, 0xFF6A9A, 0xFFA83A];
        // The first, double the size of the others, is in the middle; six more stand around it,
        // 1.047 radians or 60 degrees apart. They sit at 0.06, on the lagoon's 0.04. The lambda
        // reads i, which all turns of the loop share, so Glowing has to call it before the loop
        // moves on.
        for (int i = 0; i < 7; i++) s.Put(new Shape().Lathe(0, 0, 0, 7, Paint.Wood, (0.7f, 0), (0.7f, 0.12f), (0, 0.12f))
                .Glowing(1, g => g.Lathe(0, 0.12f, 0, 8, colours[i % 4], (0.4f, 0), (0.62f, 0.45f), (0.62f, 0.9f), (0.35f, 1.35f)))
                .Lathe(0, 1.45f, 0, 7, Paint.Red, (0.42f, 0), (0, 0.2f)), i == 0 ? 0 : MathF.Cos(i * 1.047f) * 1.55f, i == 0 ? 0 : MathF.Sin(i * 1.047f) * 1.55f, i, i == 0 ? 1.5f : 0.75f, 0.06f);
        return s;
    }

    /// <summary>Land that turns a corner.</summary>
    private static Site Elbow(this Site s) => s.Put(new Shape().Tube(0xF7E2AE, 8, (-4, 0, 2.4f, 1), (-0.8f, 0, 2.2f, 1.35f), (2, 0, 0.9f, 1.5f), (2.5f, 0, -3.4f, 1.1f))
            .Tube(Paint.Grass, 8, (-3.8f, 0.4f, 2.4f, 0.8f), (-0.8f, 0.4f, 2.1f, 1.15f), (1.9f, 0.45f, 0.9f, 1.25f), (2.4f, 0.4f, -3.2f, 0.9f)), 0, 0)
        .Tree(-2.6f, 2.2f, 0.8f).Tree(-1, 2.2f, 0.9f, 1).Hut(1.5f, 1, Paint.Orange);

    private static Shape Wreckage()
    {
        var m = new Shape().Box(0, 0, 0, 4, 1.2f, 1.6f, 0x8A5A3C, 0.2f);
        // The ribs get shorter along the hull, from 1.3 down to 0.7, and are 0.1 wider than it, so
        // they stand out on both sides.
        for (int i = 0; i < 4; i++) m.Box(-1.5f + i, 1, 0, 0.25f, 1.3f - i * 0.2f, 1.7f, 0xA8744A, 0);
        // The mast leans from x 0.3 to 0.9, and the sail is centred at 0.75 to hang on the leaning
        // part.
        return m.Rod(new(0.3f, 1, 0), new(0.9f, 5, 0), 0.16f, Paint.Wood, 5).Box(0.75f, 3.2f, 0, 1.8f, 1.1f, 0.08f, Paint.Cream, 0);
    }
}
