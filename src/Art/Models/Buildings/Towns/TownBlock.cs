using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings.Towns;

/// <summary>
/// One plot in a town's ring. Z runs outwards, away from the middle of the town; the inner edge is narrower.
/// The game sinks it into the ground by 0.6 metres.
/// </summary>
public sealed partial class TownBlock(TownStyle style, int turn = 0)
{
    public const float Floor = 0.72f;

    private const float Outer = 3.2f, Inner = 2.9f, Depth = 2.6f;

    private readonly Shape _m = new();
    private int _next = turn;

    private TownStyle Style => style;
    private uint Wall => style.Walls[_next % style.Walls.Length];
    private uint Roof => style.Roofs[_next % style.Roofs.Length];

    public Shape Finish() => Site.Facing(_m);

    /// <summary>A narrow house without a plot, for where a road leaves no room for more.</summary>
    public static Shape MakeNarrow(TownStyle style, int turn, int floors)
    {
        var block = new TownBlock(style, turn).House(0, -0.2f, 2.9f, 2.4f, floors).Bush(-1.1f, 1.4f, Flowers[turn % Flowers.Length], 0.28f).Bush(1.1f, 1.4f, r: 0.3f);
        return new Shape().Add(block._m, 0, -Floor, 0);
    }

    private TownBlock Ground(uint top)
    {
        _m.Raise(Chamfer(Of(-Inner, -Depth, Inner, -Depth, Outer, Depth, -Outer, Depth), 0.5f), 0.3f, Floor, Paint.Stone, 0.08f, top);
        return this;
    }

    /// <summary>A house in the town's own way, its front to z.</summary>
    private TownBlock House(float x, float z, float wide, float deep, int floors, float quarters = 0, bool door = true)
    {
        float high = floors * 1.25f + 0.4f;
        var house = Halls.Make(style.Roof, wide, high, deep, Wall, Roof, style.Lean).Windows(wide, deep, 0.5f, high - 0.1f, floors, 1.05f);
        if (style.HasSnow) house.Box(0, high + deep * style.Lean + 0.16f, 0, wide + 0.7f, 0.26f, deep * 0.36f, Paint.White, 0.08f);
        if (!Shape.Far) Trim(house, wide, high, deep, door);
        _m.Add(house, x, Floor, z, quarters * MathF.PI / 2);
        _next++;
        return this;
    }

    private void Trim(Shape house, float wide, float high, float deep, bool door)
    {
        if (style.HasBeams) house.Box(0, 1.2f, 0, wide + 0.08f, 0.14f, deep + 0.08f, style.Trim, 0);
        if (door) house.Box(0, 0, deep / 2, 0.75f, 1.15f, 0.12f, style.Trim, 0);
        if (style.HasChimneys || _next % 3 == 1 && style.Roof is not Buildings.Roof.Flat)
            house.Box(wide * 0.28f, high, -deep * 0.2f, 0.4f, deep * style.Lean + 0.55f, 0.4f, Paint.Brick, 0);
    }

    private TownBlock Tree(float x, float z, float size = 0.5f)
    {
        var tree = style.Tree switch { TreeKind.Fir => Crops.Fir(_next), TreeKind.Palm => Nature.Palm(), _ => Crops.Tree(_next) };
        _m.Add(tree, x, Floor, z, x * 3, style.Tree == TreeKind.Palm ? size * 1.15f : size);
        _next++;
        return this;
    }

    private TownBlock Bush(float x, float z, uint colour = Paint.Leaf, float r = 0.34f)
    {
        if (Shape.Far) return this;
        _m.Lathe(x, Floor, z, 6, colour, (r * 0.85f, 0), (r, r * 0.6f), (0, r * 1.25f));
        return this;
    }

    /// <summary>Paving that lies on the plot, from its left inner corner to its right outer one.</summary>
    private TownBlock Path(float left, float inner, float right, float outer, uint colour = Paint.Verge)
    {
        const float y = Floor + 0.03f;
        if (!Shape.Far) _m.Quad(new(left, y, outer), new(right, y, outer), new(right, y, inner), new(left, y, inner), colour);
        return this;
    }

    /// <summary>A garden in front of a house: a path to the door between two hedges, and flowers behind them.</summary>
    private TownBlock FrontGarden(float door, float front)
    {
        const float gap = 0.5f, edge = 2.3f, end = 2.75f;
        Path(door - gap, front, door + gap, Depth);
        Hedge((door - gap - end) / 2, edge, door - gap + end, 0.3f).Hedge((door + gap + end) / 2, edge, end - door - gap, 0.3f);
        for (int i = 0; i < 3; i++) Bush(door - 0.95f - i * 0.55f, edge - 0.5f, Flowers[(_next + i) % Flowers.Length], 0.24f);
        return Bush(door + 0.95f, edge - 0.5f, Flowers[_next % Flowers.Length], 0.24f);
    }

    /// <summary>A wooden box of flowers.</summary>
    private TownBlock Planter(float x, float z)
    {
        if (Shape.Far) return this;
        _m.Box(x, Floor, z, 1.1f, 0.3f, 0.42f, Paint.Wood, 0).Box(x, Floor + 0.3f, z, 0.98f, 0.2f, 0.34f, Flowers[_next++ % Flowers.Length], 0);
        return this;
    }

    /// <summary>Striped cloth over a shop's windows, every other stripe white.</summary>
    private TownBlock Awning(float x, float y, float z, float wide, uint cloth)
    {
        if (Shape.Far) return this;
        int stripes = (int)(wide / 0.6f) | 1;
        float each = wide / stripes;
        for (int i = 0; i < stripes; i++)
        {
            float left = x - wide / 2 + i * each;
            Vector3 a = new(left, Floor + y, z + 0.85f), b = a with { X = left + each };
            Vector3 c = new(left + each, Floor + y + 0.42f, z), d = c with { X = left }, down = new(0, -0.2f, 0);
            uint colour = i % 2 == 0 ? cloth : Paint.White;
            _m.Quad(a, b, c, d, colour).Quad(a + down, b + down, b, a, colour);
        }
        return this;
    }

    private TownBlock Hedge(float x, float z, float wide, float deep)
    {
        if (!Shape.Far) _m.Box(x, Floor, z, wide, 0.4f, deep, style.HasSnow ? 0x2F9160 : 0x5CB84Cu, 0.06f);
        return this;
    }
}
