/*
 * Lays out a town as a grid of blocks in its own coordinates, with the middle at the origin, and
 * moves it into the country with one matrix. Build raises the ground and the plots in a single
 * shape, while a TownBlock for each cell stands the models on them. Both draw from the same dice,
 * so an added or removed draw changes all that follows.
 */
using Art.Country;
using Art.Modelling;
using Art.Models;
using static Art.Modelling.Polygon;

namespace Desktop.Previews.Country;

/// <summary>A town as blocks on a paved ground: towers in the middle, houses at the rim, a park here and there.</summary>
internal sealed class TownBuilder(CountryBuilder country)
{
    public const float Cell = 8.4f;

    private static readonly uint[]
        Walls = [Paint.White, Paint.Cream, 0xFFE3C2, 0xDDEBFA, 0xFFD9CF],
        Roofs = [Paint.Red, Paint.Orange, Paint.Blue, Paint.Teal, 0xE86A8A];

    public void Build(float x, float z, float turn, int columns, int rows, int seed, bool towers = true)
    {
        var dice = new Random(seed);
        var ground = new Shape();
        // One street more than the cells need, so that the rim has half a street as well: 3
        // columns with towers give 3 * 8.4 + 2.4 = 27.6.
        float street = towers ? 2.4f : 1.5f, width = columns * Cell + street, depth = rows * Cell + street;
        ground.Raise(Chamfer(Chamfer(Rect(-width / 2, -depth / 2, width / 2, depth / 2), 2.2f), 0.8f), 0, 0.16f, Paint.Kerb, 0.06f, 0x8391A8);
        var place = Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(x, LandShape.Ground - 0.02f, z);
        for (int i = 0; i < columns; i++)
            for (int j = 0; j < rows; j++)
            {
                // Centred on the town's middle: 3 columns lie at -8.4, 0 and 8.4.
                var block = new TownBlock(country, dice, place, turn, (i - (columns - 1) / 2f) * Cell, (j - (rows - 1) / 2f) * Cell);
                // In a town of 3 by 3, centre is 1 in the middle, about 0.43 at the sides and 0.2
                // in the corners, so only the corners fall below 0.35 and get houses. Without
                // towers it's 0 and no block is built up.
                float half = (Cell - street) / 2, centre = towers ? 1 - Vector2.Distance(new((i + 0.5f) / columns, (j + 0.5f) / rows), new(0.5f, 0.5f)) * 1.7f : 0;
                bool isPark = dice.NextDouble() < 0.16, isBuiltUp = !isPark && centre > 0.35f;
                var plot = Chamfer(Rect(block.X - half, block.Z - half, block.X + half, block.Z + half), 0.6f);
                // The top at 0.34 is the height at which TownBlock stands its models; change both
                // together.
                ground.Raise(plot, 0.1f, 0.34f, Paint.Stone, 0.08f, isBuiltUp ? 0xBFCAD6u : 0x9EDC6Au);

                if (isPark) block.LayOutPark();
                else if (isBuiltUp) block.PutUpTower(Walls[dice.Next(Walls.Length)], Roofs[(i * 2 + j * 3 + seed) % Roofs.Length], centre);
                else block.PutUpHouses(Walls, Roofs);
            }
        country.Lay(new Shape().Add(ground.WithoutUnderside(), place), "town");
        country.Land.Built.Add((new(x, z), MathF.Max(width, depth) * 0.56f));
    }
}
