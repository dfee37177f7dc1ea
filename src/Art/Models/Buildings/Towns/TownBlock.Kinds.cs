using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings.Towns;

// The kinds of block that a town is made of, from cottages to towers.
public sealed partial class TownBlock
{
    private const uint Paving = 0xC9D3DE;

    public static readonly IReadOnlyDictionary<string, Action<TownBlock>> Kinds = new Dictionary<string, Action<TownBlock>>
    {
        ["cottage"] = block => block.Ground(block.Lawn).House(-1.75f, 0.5f, 2.5f, 2.3f, 1).House(1.9f, -0.5f, 2.2f, 2.4f, 1, 1).Tree(0.2f, -1.9f).Tree(3, 2, 0.45f).Hedge(0.2f, 2.5f, 2, 0.3f).Bush(-3.1f, 2.2f, Paint.Pink).Bush(-2.9f, -1.9f, Paint.Yellow),
        ["garden"] = Garden,
        ["shop"] = Shop,
        ["house"] = block => block.Ground(block.Lawn).House(-1.2f, -0.2f, 3.3f, 2.8f, 2).House(2.1f, -0.7f, 2, 2.2f, 1).Tree(1.9f, 1.9f, 0.55f).Tree(-2.9f, 2.1f, 0.45f).Hedge(-0.4f, 2.6f, 2.6f, 0.3f).Bush(3.1f, 1.1f, Paint.Yellow),
        ["terrace"] = block => block.Ground(Paving).House(-2.35f, -0.1f, 2, 3.2f, 3).House(-0.05f, 0.1f, 2, 3.2f, 3).House(2.25f, -0.1f, 2, 3.2f, 3).Bush(-1.2f, 2.3f).Bush(1.1f, 2.3f).Tree(-3.2f, 2.2f, 0.4f).Tree(3.3f, 2.2f, 0.4f),
        ["square"] = Square,
        ["hall"] = Hall,
        ["tower"] = Tower,
    };

    private uint Lawn => style.Lawn;

    private static void Garden(TownBlock b)
    {
        b.Ground(b.Lawn);
        b._m.Lathe(0, Floor - 0.02f, 0.2f, 10, Paint.Verge, (1.6f, 0), (1.5f, 0.1f), (1.25f, 0.1f)).Lathe(0, Floor + 0.07f, 0.2f, 10, Paint.Shallow, (1.3f, 0), (0, 0));
        b.Tree(-2.6f, -1.6f, 0.62f).Tree(2.5f, -1.8f, 0.55f).Tree(2.9f, 1.5f, 0.6f).Tree(-3, 1.4f, 0.5f);
        uint[] flowers = [Paint.Pink, Paint.Yellow, Paint.Red, 0xB08AE8];
        for (int i = 0; i < 6; i++) b.Bush(-1.9f + i * 0.75f, 2.35f, flowers[i % 4], 0.28f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1]) b._m.Box(x * 0.9f, Floor, -2, 1.1f, 0.32f, 0.36f, Paint.Wood, 0);
    }

    private static void Shop(TownBlock b)
    {
        uint cloth = b.Roof;
        b.Ground(Paving).House(-0.7f, -0.7f, 4.4f, 2.9f, 2, door: false);
        b._m.Glowing(0.9f, g => g.Box(-0.7f, Floor + 0.25f, 0.76f, 3.7f, 0.85f, 0.1f, 0xBFE9FF, 0));
        for (int i = 0; i < 7 && !Shape.Far; i++) b._m.Add(new Shape().Extrude(Of(0, 0, 0.95f, -0.4f, 0.95f, -0.26f, 0, 0.16f), -0.3f, 0.3f, i % 2 == 0 ? cloth : Paint.White), -2.5f + i * 0.6f, Floor + 1.5f, 0.75f, -MathF.PI / 2);
        if (!Shape.Far) b._m.Add(Kitchens.Parasol(cloth), 2.5f, Floor, 1.3f, 0, 0.6f).Add(Kitchens.Parasol(Paint.Yellow), 2.7f, Floor, -0.8f, 0, 0.6f);
        b.Tree(3, -2.2f, 0.4f).Bush(-3.2f, 2.3f, Paint.Pink).Bush(-2.5f, 2.3f, Paint.Yellow);
    }

    private static void Square(TownBlock b)
    {
        b.Ground(0xE6DCC8);
        if (Shape.Far) b._m.Lathe(0, Floor, -0.2f, 6, Paint.Shallow, (1.4f, 0), (1.3f, 0.35f), (0, 0.6f));
        else b._m.Add(Town.Fountain(), 0, Floor, -0.2f, 0, 0.62f);
        for (int i = 0; i < 4; i++)
        {
            float x = i % 2 == 0 ? -2.5f : 2.5f, z = i < 2 ? 1.6f : -1.6f;
            uint cloth = b.Style.Roofs[i % b.Style.Roofs.Length];
            if (Shape.Far)
            {
                b._m.Box(x, Floor, z, 1.6f, 1.4f, 1.2f, cloth, 0);
                continue;
            }
            b._m.Box(x, Floor, z, 1.3f, 0.5f, 0.8f, Paint.Wood, 0).Box(x, Floor + 0.5f, z, 1.1f, 0.16f, 0.6f, i % 2 == 0 ? Paint.Orange : Paint.Green, 0).Box(x, Floor + 1.25f, z, 1.6f, 0.16f, 1.2f, cloth, 0.04f).Box(x, Floor + 1.27f, z, 0.4f, 0.16f, 1.22f, Paint.White, 0);
            foreach (var u in (ReadOnlySpan<float>)[-0.65f, 0.65f]) b._m.Box(x + u, Floor, z, 0.1f, 1.3f, 0.1f, Paint.White, 0);
        }
        b.Tree(0, 2.3f, 0.45f).Tree(0, -2.4f, 0.4f);
    }

    /// <summary>The town hall, with a clock that all can read.</summary>
    private static void Hall(TownBlock b)
    {
        b.Ground(Paving).House(0, -0.6f, 5.8f, 3, 2);
        var tower = new Shape().Box(0, 0, 0, 1.7f, 5.2f, 1.7f, b.Style.Walls[0], 0.1f).Box(0, 5.1f, 0, 2, 0.25f, 2, b.Style.Trim, 0);
        for (int quarter = 0; quarter < 4 && !Shape.Far; quarter++) tower.Add(new Shape().Rod(new(0, 4.3f, 0.8f), new(0, 4.3f, 0.92f), 0.58f, Paint.Cream, 10).Box(0, 4.25f, 0.94f, 0.1f, 0.45f, 0.04f, Paint.Dark, 0).Box(0.15f, 4.25f, 0.94f, 0.35f, 0.1f, 0.04f, Paint.Dark, 0), 0, 0, 0, quarter * MathF.PI / 2);
        Spire(tower, b.Style);
        b._m.Add(tower, 0, Floor, 0.5f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1]) b._m.Box(x * 2.7f, Floor, 2.1f, 0.09f, 2.4f, 0.09f, Paint.White, 0).Extrude(Of(x * 2.7f, Floor + 2.4f, x * 2.7f + 0.85f, Floor + 2.2f, x * 2.7f, Floor + 1.85f), 2.06f, 2.14f, x > 0 ? Paint.Yellow : Paint.Red);
        b.Bush(-1.6f, 2.3f, Paint.Pink).Bush(1.6f, 2.3f, Paint.Pink);
    }

    private static void Spire(Shape tower, TownStyle style)
    {
        uint top = style.Roofs[0];
        if (style.Tree == TreeKind.Palm) tower.Lathe(0, 5.35f, 0, 10, top, (0.95f, 0), (0.9f, 0.45f), (0.55f, 0.9f), (0, 1.1f));
        else if (style.HasSnow) tower.Lathe(0, 5.35f, 0, 9, top, (0.7f, 0), (1.05f, 0.5f), (0.7f, 1.05f), (0.2f, 1.5f), (0, 2.4f)).Lathe(0, 6.3f, 0, 9, Paint.White, (0.76f, 0), (0.25f, 0.5f), (0, 1.5f));
        else if (style.Roof == Buildings.Roof.Flat) tower.Box(0, 5.35f, 0, 1.3f, 0.7f, 1.3f, top, 0.08f);
        else tower.Lathe(0, 5.3f, 0, 4, top, (1.45f, 0), (0, 2.1f));
        tower.Box(0, 5.4f, 0, 0.08f, 2.6f, 0.08f, Paint.Yellow, 0);
    }

    /// <summary>The tallest house, with a roof in the town's own way.</summary>
    private static void Tower(TownBlock b)
    {
        b.Ground(Paving);
        int floors = 5 + b._next % 2;
        float high = floors * 1.2f;
        uint wall = b.Wall, top = b.Roof;
        var tower = new Shape().Box(0, 0, 0, 4.5f, 1.45f, 3.9f, top, 0.1f).Box(0, 1.35f, 0, 4, high, 3.4f, wall, 0.12f).Windows(4, 3.4f, 1.6f, 1.25f + high, floors, 0.95f);
        tower.Panes(-2.1f, 2.1f, 0.3f, 1.15f, 1.95f, 4, 1, 0xBFE9FF, 0.25f, 0.95f);
        if (b.Style.Roof == Buildings.Roof.Flat || b.Style.HasChimneys) tower.Box(0, 1.3f + high, 0, 4.3f, 0.35f, 3.7f, top, 0.1f).Box(0.6f, 1.6f + high, 0, 1.7f, 0.7f, 1.4f, Paint.White, 0.08f);
        else tower.Add(Halls.Make(Buildings.Roof.Hip, 4, 0.1f, 3.4f, wall, top, 0.5f), 0, 1.35f + high, 0);
        if (b.Style.HasSnow) tower.Box(0, 2.75f + high, 0, 1.5f, 0.45f, 0.9f, Paint.White, 0.1f);
        b._m.Add(tower, 0, Floor, -0.3f);
        b.Tree(-2.9f, 2.2f, 0.45f).Tree(2.9f, 2.2f, 0.45f).Bush(-0.9f, 2.4f).Bush(0.9f, 2.4f);
    }
}
