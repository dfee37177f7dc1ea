using Art.Modelling;
using Engine.Drawing;

namespace Art.Country;

/// <summary>Turns a land's shape into tiles of ground and sea.</summary>
public sealed class LandBuilder(LandShape shape, float step = 2.1f)
{
    private const int Cells = 12;
    private const float Beach = 3.1f; // metres from the sea to the grass

    /// <summary>The ground between two corners, in tiles small enough to leave out what the camera doesn't see.</summary>
    public List<LandTile> Build(float x0, float z0, float x1, float z1)
    {
        float size = Cells * step;
        var tiles =
            from i in Enumerable.Range(0, (int)MathF.Ceiling((x1 - x0) / size))
            from j in Enumerable.Range(0, (int)MathF.Ceiling((z1 - z0) / size))
            select (FromX: i * Cells, FromZ: j * Cells);
        return tiles.AsParallel().AsOrdered().Select(tile =>
        {
            var near = Tile(x0, z0, tile.FromX, tile.FromZ, 1);
            var far = Tile(x0, z0, tile.FromX, tile.FromZ, 3);
            return new LandTile(Both("land", near.Land, far.Land), Both("sea", near.Sea, far.Sea));
        }).ToList();

        static Model? Both(string name, Shape near, Shape far) => near.Triangles == 0 ? null : new Model(name, far.ToMesh(name), near.ToMesh(name));
    }

    /// <param name="every">1 uses each corner, 3 each third: the ground for a far view.</param>
    private (Shape Land, Shape Sea) Tile(float x0, float z0, int fromX, int fromZ, int every)
    {
        Shape land = new(), sea = new();
        int cells = Cells / every;
        var p = new Vector3[cells + 1, cells + 1];
        var shore = new float[cells + 1, cells + 1];
        for (int i = 0; i <= cells; i++)
            for (int j = 0; j <= cells; j++) (p[i, j], shore[i, j]) = Corner(x0, z0, fromX + i * every, fromZ + j * every);
        for (int i = 0; i < cells; i++)
            for (int j = 0; j < cells; j++)
            {
                Vector3 a = p[i, j], b = p[i, j + 1], c = p[i + 1, j + 1], d = p[i + 1, j];
                int x = fromX + i, z = fromZ + j;
                // the cut that follows the slope keeps beaches and cliffs smooth
                if (MathF.Abs(a.Y - c.Y) < MathF.Abs(b.Y - d.Y)) { Land(a, b, c, x, z); Land(a, c, d, x, z + 999); }
                else { Land(a, b, d, x, z); Land(d, b, c, x, z + 999); }
                if (MathF.Min(MathF.Min(shore[i, j], shore[i, j + 1]), MathF.Min(shore[i + 1, j], shore[i + 1, j + 1])) > 1.2f) continue;
                Water((a, shore[i, j]), (b, shore[i, j + 1]), (c, shore[i + 1, j + 1]), true);
                Water((a, shore[i, j]), (c, shore[i + 1, j + 1]), (d, shore[i + 1, j]), true);
            }
        return (land, sea);

        void Land(Vector3 a, Vector3 b, Vector3 c, int x, int z)
        {
            var middle = (a + b + c) / 3;
            if (middle.Y < -1.3f) return; // the sea hides it
            float patch = LandShape.Noise(middle.X * 0.05f + 20, middle.Z * 0.05f), dice = LandShape.Dice(x, z);
            bool sand = middle.Y < LandShape.Ground - 0.02f;
            uint colour = sand ? Paint.Beach
                : middle.Y > 9.5f ? 0xFFFFFF
                : middle.Y > 6.2f ? (dice > 0.5f ? 0xB9A894u : 0xAD9C8Au)
                : patch > 0.58f ? 0x8DCB60u : patch > 0.4f ? 0x7DC159u : 0x70B755u;
            land.Tri(a, b, c, dice > 0.72f ? Paint.Lighter(colour, sand ? 0.25f : 0.07f) : colour);
        }

        void Water((Vector3 At, float Shore) a, (Vector3 At, float Shore) b, (Vector3 At, float Shore) c, bool cut = false)
        {
            if (cut && a.Shore + b.Shore + c.Shore > -9)
            {
                // foam follows the shore: smaller triangles there keep it round
                var (ab, bc, ca) = (Between(a.At, b.At), Between(b.At, c.At), Between(c.At, a.At));
                Water(a, ab, ca);
                Water(ab, b, bc);
                Water(ca, bc, c);
                Water(ab, bc, ca);
                return;
            }
            int from = sea.Corners.Count;
            sea.Tri(a.At with { Y = 0 }, b.At with { Y = 0 }, c.At with { Y = 0 }, 0);
            for (int k = 0; k < sea.Corners.Count - from; k++)
            {
                float deep = 0.6f - (k == 0 ? a : k == 1 ? b : c).Shore; // metres from the waterline
                var colour = Vector3.Lerp(Paint.Rgb(0x7ADBF2), Paint.Rgb(0x2BA6E0), Math.Clamp((deep - 1) / 11, 0, 1));
                sea.Corners[from + k] = sea.Corners[from + k] with { Colour = colour, Glow = 1 - Math.Clamp(deep / 10, 0, 1) }; // the water's program finds its foam by it
            }
        }
    }

    private (Vector3, float) Between(Vector3 a, Vector3 b)
    {
        var middle = (a + b) / 2;
        return (middle, shape.Shore(middle.X, middle.Z));
    }

    private (Vector3, float) Corner(float x0, float z0, int i, int j)
    {
        // uneven corners hide the grid
        float x = x0 + (i + (LandShape.Dice(i, j) - 0.5f) * 0.5f) * step, z = z0 + (j + (LandShape.Dice(j, i + 77) - 0.5f) * 0.5f) * step;
        float s = shape.Shore(x, z);
        if (MathF.Abs(s - Beach) < step * 0.55f)
        {
            // corners near the edge of the grass move onto it, so that the beach gets a clean line
            const float d = 0.2f;
            var slope = new Vector2(shape.Shore(x + d, z) - s, shape.Shore(x, z + d) - s) / d;
            var move = slope * ((Beach - s) / MathF.Max(0.3f, slope.LengthSquared()));
            (x, z) = (x + move.X, z + move.Y);
            s = shape.Shore(x, z);
        }
        return (new Vector3(x, shape.Height(x, z), z), s);
    }
}
