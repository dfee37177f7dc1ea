using Art.Models;
using Engine.Drawing;

namespace Desktop.Previews.Country;

/// <summary>One block of a town, by the place of its middle in the town.</summary>
internal sealed record TownBlock(CountryBuilder Country, Random Dice, Matrix4x4 Town, float Turn, float X, float Z)
{
    public void LayOutPark()
    {
        Stand(ModelBook.Find("fountain")!, 0, 0, 0, 0.62f);
        foreach (var (a, b) in (ReadOnlySpan<(float, float)>)[(-2.1f, -2.1f), (2.1f, -2f), (-2f, 2.1f), (2.1f, 2.1f)]) PlantTree(a, b, 0.62f);
    }

    /// <param name="wall">Colour of the walls.</param>
    /// <param name="roof">Colour of roof and ground floor.</param>
    /// <param name="centre">1 in the middle of the town, where the highest ones stand.</param>
    public void PutUpTower(uint wall, uint roof, float centre)
    {
        int floors = 3 + (int)(centre * 6 * Dice.NextSingle()) + (centre > 0.7f ? 2 : 0);
        float width = 3.6f + Dice.NextSingle() * 1.2f, depth = 3.4f + Dice.NextSingle();
        Stand(ModelBook.Make($"tower {wall} {roof} {width} {depth} {floors}", () => Art.Models.Town.Tower(wall, roof, width, depth, floors)), 0, 0);
    }

    public void PutUpHouses(uint[] walls, uint[] roofs)
    {
        foreach (var (a, b, quarters) in (ReadOnlySpan<(float, float, int)>)[(-1.4f, 1.2f, 0), (1.5f, -1.2f, 1)])
        {
            uint wall = walls[Dice.Next(walls.Length)], roof = roofs[Dice.Next(roofs.Length)];
            Stand(ModelBook.Make($"house {wall} {roof}", () => Art.Models.Town.House(wall, roof)), a, b, quarters * MathF.PI / 2, 0.58f);
            PlantTree(-a, b, 0.5f);
        }
    }

    private void PlantTree(float a, float b, float scale) => Stand(ModelBook.Find($"tree {Dice.Next(3)}")!, a, b, Dice.NextSingle() * 6, scale);

    private void Stand(Model model, float a, float b, float heading = 0, float scale = 1) =>
        Country.Stand(model, Vector3.Transform(new(X + a, 0.34f, Z + b), Town), heading + Turn + MathF.PI / 2, scale);
}
