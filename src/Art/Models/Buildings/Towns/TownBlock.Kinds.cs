/*
 * Maps the name of each kind of town block to an action that draws it into a TownBlock. The action
 * adds ground, houses and greenery to the block's one shape, and TownBlock.Finish then turns the
 * result for the world. Colours come from the style through the running number _next, which House,
 * Tree and Planter move on, so the order of calls decides who gets which colour. With Shape.Far
 * set, small things are left out or replaced by plain bodies.
 */
using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings.Towns;

// The kinds of block that a town is made of, from groves to towers.
public sealed partial class TownBlock
{
    private const uint Paving = 0xC9D3DE, PavingLight = 0xE4E9EF;

    private static readonly uint[] Flowers = [Paint.Pink, Paint.Yellow, Paint.Red, 0xB08AE8];

    /// <summary>
    /// An action only adds to the block it is given and clears nothing, so each block should be
    /// drawn once. Planters come after the houses: a planter moves _next on only in the near model,
    /// and before a house it would give near and far models different walls.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action<TownBlock>> Kinds = new Dictionary<string, Action<TownBlock>>
    {
        ["grove"] = Grove,
        ["cottage"] = b => b.Ground(b.Style.Lawn).House(-0.5f, -0.5f, 3.8f, 3, 1).FrontGarden(-0.5f, 1).Tree(2.35f, -1.5f, 0.55f).Tree(2.3f, 0.9f, 0.4f).Hedge(-2.75f, -0.5f, 0.28f, 3.4f),
        ["garden"] = Garden,
        ["shop"] = Shop,
        ["house"] = b => b.Ground(b.Style.Lawn).House(-0.4f, -0.6f, 4.2f, 3.1f, 2).FrontGarden(-0.4f, 0.95f).Tree(2.5f, 1, 0.45f).Tree(2.45f, -1.7f, 0.42f).Bush(2.5f, -0.4f, Paint.Yellow),
        ["terrace"] = b => b.Ground(Paving).Path(-2.9f, 1.35f, 2.9f, 2.1f, PavingLight).House(-1.45f, -0.4f, 2.6f, 3.1f, 3).House(1.3f, -0.3f, 2.6f, 3.1f, 3)
            .Awning(-1.45f, 1.25f, 1.15f, 2, Paint.Orange).Awning(1.3f, 1.25f, 1.25f, 2, Paint.Teal).Planter(-2.5f, 2.25f).Planter(0, 2.25f).Planter(2.5f, 2.25f),
        ["square"] = Square,
        ["hall"] = Hall,
        ["tower"] = b => Tower(b, turn: 0),
        ["highrise"] = b => Tower(b, turn: 1),
        ["villa"] = Villa,
        ["flats"] = Flats,
    };

    /// <summary>Where nobody has built yet.</summary>
    private static void Grove(TownBlock b) => b.Ground(b.Style.Lawn).Tree(-1.5f, -0.7f, 0.75f).Tree(0.9f, -1.3f, 0.6f).Tree(1.6f, 0.9f, 0.7f).Bush(-0.4f, 1.6f, Paint.Pink).Bush(-2.2f, 1.5f)
        .Bush(2.5f, -1, Paint.Yellow);

    private static void Garden(TownBlock b)
    {
        b.Ground(b.Style.Lawn);
        // The water lies 0.01 below the top of the rim and reaches out to 1.25, under the rim's
        // inner edge at 1.2, so no gap shows between them.
        b._m.Lathe(0, Floor - 0.02f, 0, 10, Paint.Verge, (1.5f, 0), (1.4f, 0.1f), (1.2f, 0.1f)).Lathe(0, Floor + 0.07f, 0, 10, Paint.Shallow, (1.25f, 0), (0, 0));
        b.Tree(-2.2f, -1.4f, 0.6f).Tree(2.1f, -1.6f, 0.52f).Tree(2.3f, 1.3f, 0.55f);
        // The 4 is the length of Flowers; the fifth bush takes the first colour again.
        for (int i = 0; i < 5; i++) b.Bush(-2 + i * 0.75f, 2.1f, Flowers[i % 4], 0.28f);
        b._m.Box(-2.3f, Floor, 0.6f, 0.36f, 0.32f, 1.1f, Paint.Wood, 0);
    }

    private static void Shop(TownBlock b)
    {
        // Read before House, which moves _next on. Read later, awning and parasol would take the
        // next colour in the list instead of that of the shop's own roof.
        uint cloth = b.Roof;
        b.Ground(Paving).House(-0.4f, -0.7f, 4.2f, 2.8f, 2, door: false);
        b._m.Glowing(0.9f, g => g.Box(-0.4f, Floor + 0.25f, 0.72f, 3.5f, 0.85f, 0.1f, 0xBFE9FF, 0));
        b.Path(-2.9f, 1.6f, 2.9f, 2.6f, PavingLight).Awning(-0.4f, 1.25f, 0.75f, 4.2f, cloth);
        // Awning and Planter leave themselves out from afar, but the parasol and the tree do not,
        // so they are stopped here.
        if (Shape.Far) return;
        b._m.Add(Kitchens.Parasol(cloth), 2.4f, Floor, 1.3f, 0, 0.55f);
        b.Planter(-2.5f, 2.1f).Planter(-0.6f, 2.1f).Tree(2.5f, -1.5f, 0.42f);
    }

    private static void Square(TownBlock b)
    {
        b.Ground(0xE6DCC8).Path(-1.9f, -1.9f, 1.9f, 1.9f, 0xF4ECDA);
        if (Shape.Far) b._m.Lathe(0, Floor, 0, 6, Paint.Shallow, (1.3f, 0), (1.2f, 0.35f), (0, 0.6f));
        else b._m.Add(Town.Fountain(), 0, Floor, 0, 0, 0.55f);
        // The last digit of i in twos picks left or right and its half picks front or back: 0 and
        // 1 stand at z = 1.5, 2 and 3 at -1.5. A style with fewer than four roof colours starts
        // over.
        for (int i = 0; i < 4; i++)
            b._m.Add(Stall(b.Style.Roofs[i % b.Style.Roofs.Length], i % 2 == 0 ? Paint.Orange : Paint.Green), i % 2 == 0 ? -2.1f : 2.1f, Floor, i < 2 ? 1.5f : -1.5f);
        b.Tree(0, 2.1f, 0.4f).Tree(0, -2.1f, 0.4f);
    }

    private static Shape Stall(uint cloth, uint wares)
    {
        // From afar one box with the footprint of the cloth and nearly its height, 1.4 against
        // 1.41, stands for the whole stall.
        if (Shape.Far) return new Shape().Box(0, 0, 0, 1.5f, 1.4f, 1.2f, cloth, 0);
        var m = new Shape().Box(0, 0, 0, 1.2f, 0.5f, 0.8f, Paint.Wood, 0).Box(0, 0.5f, 0, 1, 0.16f, 0.6f, wares, 0).Box(0, 1.25f, 0, 1.5f, 0.16f, 1.2f, cloth, 0.04f)
            .Box(0, 1.27f, 0, 0.4f, 0.16f, 1.22f, Paint.White, 0);
        foreach (var x in (ReadOnlySpan<float>)[-0.6f, 0.6f]) m.Box(x, 0, 0, 0.1f, 1.3f, 0.1f, Paint.White, 0);
        return m;
    }

    /// <summary>The town hall, with a clock that all can read.</summary>
    private static void Hall(TownBlock b)
    {
        b.Ground(Paving).Path(-1.2f, 0.8f, 1.2f, Depth, PavingLight).House(0, -0.6f, 5, 2.9f, 2);
        // Takes the first wall and the style's trim instead of the running colours, so the tower
        // looks alike in each town of a style. Placed at z = 0.5, it stands 0.45 out of the front
        // of the house.
        var tower = new Shape().Box(0, 0, 0, 1.6f, 5.2f, 1.6f, b.Style.Walls[0], 0.1f).Box(0, 5.1f, 0, 1.9f, 0.25f, 1.9f, b.Style.Trim, 0);
        // The clock is drawn once for the front and turned about the tower's axis for the other
        // three sides, which works because the tower is square.
        for (int side = 0; side < 4 && !Shape.Far; side++) tower.Add(Clock(), 0, 0, 0, side * MathF.PI / 2);
        AddSpire(tower, b.Style);
        b._m.Add(tower, 0, Floor, 0.5f);
        if (!Shape.Far) foreach (var x in (ReadOnlySpan<float>)[-2.4f, 2.4f]) b._m.Box(x, Floor, 1.9f, 0.09f, 2.4f, 0.09f, Paint.White, 0)
            .Extrude(Of(x, Floor + 2.4f, x + 0.8f, Floor + 2.2f, x, Floor + 1.85f), 1.86f, 1.94f, x > 0 ? Paint.Yellow : Paint.Red);
        b.Planter(-1.6f, 2.1f).Planter(1.6f, 2.1f);
    }

    /// <summary>
    /// The dial ends at z = 0.87, clear of the wall at 0.8, and the hands lie just in front of it.
    /// </summary>
    private static Shape Clock() => new Shape().Rod(new(0, 4.3f, 0.75f), new(0, 4.3f, 0.87f), 0.56f, Paint.Cream, 10).Box(0, 4.25f, 0.89f, 0.1f, 0.45f, 0.04f, Paint.Dark, 0)
        .Box(0.15f, 4.25f, 0.89f, 0.35f, 0.1f, 0.04f, Paint.Dark, 0);

    /// <summary>
    /// Palms are asked for first, so a style with both palms and snow gets the dome. The snow cap
    /// starts at 6.3 with radius 0.76, about the width the onion has there, and so lies close on
    /// it. The pole ends at 8.0, above the highest of these tips at 7.8.
    /// </summary>
    private static void AddSpire(Shape tower, TownStyle style)
    {
        uint top = style.Roofs[0];
        if (style.Tree == TreeKind.Palm) tower.Lathe(0, 5.35f, 0, 10, top, (0.95f, 0), (0.9f, 0.45f), (0.55f, 0.9f), (0, 1.1f));
        else if (style.HasSnow) tower.Lathe(0, 5.35f, 0, 9, top, (0.7f, 0), (1.05f, 0.5f), (0.7f, 1.05f), (0.2f, 1.5f), (0, 2.4f))
            .Lathe(0, 6.3f, 0, 9, Paint.White, (0.76f, 0), (0.25f, 0.5f), (0, 1.5f));
        else tower.Lathe(0, 5.3f, 0, 4, top, (1.4f, 0), (0, 2.1f));
        tower.Box(0, 5.4f, 0, 0.08f, 2.6f, 0.08f, Paint.Yellow, 0);
    }

    /// <summary>The tallest house, with a roof in the town's own way.</summary>
    private static void Tower(TownBlock b, int turn)
    {
        // Here turn is no rotation but the starting number for colours and floors: 0 gives five
        // floors and 1 gives six. It replaces the number the block was made with.
        b._next = turn;
        b.Ground(Paving).Path(-2.9f, 1.75f, 2.9f, 2.6f, PavingLight);
        int floors = 5 + b._next % 2;
        float high = floors * 1.2f;
        uint wall = b.Wall, top = b.Roof;
        // The shaft starts at 1.35, inside the base that ends at 1.45, so no seam shows. Its top
        // is at 1.35 + high, and the roofs below build on that sum.
        var tower = new Shape().Box(0, 0, 0, 4.3f, 1.45f, 3.7f, top, 0.1f).Box(0, 1.35f, 0, 3.8f, high, 3.2f, wall, 0.12f).Windows(3.8f, 3.2f, 1.6f, 1.25f + high, floors, 0.95f);
        tower.Panes(-2, 2, 0.3f, 1.15f, 1.85f, 4, 1, 0xBFE9FF, 0.25f, 0.95f);
        // Buildings.Roof is written out because Roof alone means this class's colour property.
        // Flat towns and those with chimneys get a slab with a white box on it, the others a
        // hipped roof on a body only 0.1 high.
        if (b.Style.Roof == Buildings.Roof.Flat || b.Style.HasChimneys) tower.Box(0, 1.3f + high, 0, 4.1f, 0.35f, 3.5f, top, 0.1f)
            .Box(0.6f, 1.6f + high, 0, 1.7f, 0.7f, 1.4f, Paint.White, 0.08f);
        else tower.Add(Halls.Make(Buildings.Roof.Hip, 3.8f, 0.1f, 3.2f, wall, top, 0.5f), 0, 1.35f + high, 0);
        if (b.Style.HasSnow) tower.Box(0, 2.65f + high, 0, 1.4f, 0.45f, 0.9f, Paint.White, 0.1f);
        b._m.Add(tower, 0, Floor, -0.3f);
        b.Awning(0, 1.2f, 1.55f, 2.4f, b.Style.Roofs[^1]).Tree(-2.5f, 2, 0.38f).Tree(2.5f, 2, 0.38f).Planter(-1.4f, 2.25f).Planter(1.4f, 2.25f);
    }

    /// <summary>A house with a wing, a drive and a pool behind a hedge.</summary>
    private static void Villa(TownBlock b)
    {
        b._next = 2;
        b.Ground(b.Style.Lawn).House(-0.9f, -0.7f, 3.2f, 2.7f, 2);
        // House has moved the number on; setting it back gives the wing the same wall and roof as
        // the main house.
        b._next = 2;
        // The hedges leave gaps from -1.55 to -0.3 and from 0.6 to 2.05, and the two paths run
        // through them. Moving a path means moving the hedges beside it.
        b.House(1.3f, -0.9f, 2, 2.1f, 1, door: false).Path(0.7f, 0.1f, 1.9f, Depth).Path(-1.4f, 0.6f, -0.4f, Depth)
            .Hedge(-2.2f, 2.3f, 1.3f, 0.3f).Hedge(0.15f, 2.3f, 0.9f, 0.3f).Hedge(2.5f, 2.3f, 0.9f, 0.3f)
            .Tree(2.55f, 1, 0.45f).Bush(-2.4f, 1.5f, Paint.Pink).Bush(-1.8f, 1.6f, Paint.Yellow, 0.26f).Bush(0.2f, 1.6f, Paint.Red, 0.26f);
        // Stands in the middle of the right-hand path, at the height on which Path lays its
        // paving.
        if (!Shape.Far) b._m.Add(TownGreen.Car(b.Style.Roofs[0]), 1.3f, Floor + 0.03f, 1.25f, MathF.PI / 2);
    }

    /// <summary>Balconies with flowers, and a garden on the roof.</summary>
    private static void Flats(TownBlock b)
    {
        const int floors = 4;
        // Four floors of 1.25 and 0.5 on top make 5.5, and the windows, balconies and roof garden
        // are all measured from these two.
        const float each = 1.25f, high = floors * each + 0.5f;
        b._next = 3;
        uint wall = b.Wall, colour = b.Roof;
        b.Ground(Paving).Path(-2.9f, 1.55f, 2.9f, 2.2f, PavingLight);
        var house = new Shape().Box(0, 0, 0, 4.6f, high, 3, wall, 0.12f).Windows(4.6f, 3, 0.4f, high - 0.25f, floors, 1).Box(0, high, 0, 4.9f, 0.35f, 3.3f, colour, 0.1f)
            .Box(0, high + 0.2f, 0, 4.2f, 0.2f, 2.6f, b.Style.Lawn, 0).Box(-1.2f, high + 0.3f, -0.4f, 1.3f, 0.8f, 1.2f, Paint.White, 0.08f);
        // Starts at 1, so the ground floor has no balconies; the others hang at 1.5, 2.75 and 4.
        // At z = 1.7 they reach 0.05 into the wall and so leave no gap.
        for (int floor = 1; floor < floors && !Shape.Far; floor++)
            foreach (var x in (ReadOnlySpan<float>)[-1.25f, 1.25f]) house.Box(x, 0.25f + floor * each, 1.7f, 1.5f, 0.45f, 0.5f, colour, 0);
        b._m.Add(house, 0, Floor, -0.5f);
        // Goes straight into the block and not into the house, so Floor must be added here. Its
        // foot is at high + 0.4, the top of the lawn on the roof.
        if (!Shape.Far) b._m.Lathe(1, Floor + high + 0.4f, -0.6f, 6, Paint.Leaf, (0.4f, 0), (0.6f, 0.4f), (0, 1.1f));
        b.Awning(0, 1.1f, 1, 1.4f, colour).Tree(-2.5f, 2, 0.4f).Tree(2.5f, 2, 0.4f).Planter(-1.3f, 2.25f).Planter(1.3f, 2.25f);
    }
}
