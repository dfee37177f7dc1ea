/*
 * Holds the looks a town can have and builds single blocks of houses from them. Block joins the
 * TownStyle found in Styles with the place of the kind in TownBlock.Kinds, lets that kind's entry
 * fill the new block, and hands on the shape that Finish returns. A key missing from either table
 * throws; there is no fallback style or kind.
 */
using Art.Modelling;

namespace Art.Models.Buildings.Towns;

/// <summary>The six kinds of town and their blocks.</summary>
public static class TownBook
{
    /// <summary>
    /// The first roof colour reaches beyond the houses: TownCentre takes it for the landmark's coat
    /// and TownGreen for the parked car.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, TownStyle> Styles = new Dictionary<string, TownStyle>
    {
        ["market"] = new([Paint.Cream, 0xFFE3C2, Paint.White], [Paint.Red, Paint.Orange, Paint.Teal, Paint.Blue], Roof.Gable, 0.5f, Paint.Wood, Paint.Grass, TreeKind.Leafy),
        ["village"] = new([0xFFF8EC, 0xFFEFD0], [0xE8923A, 0xD8683A, 0xF0AE4A, 0x4FAE8A], Roof.Gable, 0.72f, 0x8A5A3C, 0x9EDC6A, TreeKind.Leafy) { HasBeams = true },
        ["harbour"] = new([Paint.White, 0xBFE4FF, 0xFFE3A8, 0xFFC9C0], [Paint.Blue, 0x2F6FC8, Paint.Teal, 0xF0705A], Roof.Barn, 0.5f, Paint.Navy, 0xA8DC78, TreeKind.Leafy),
        ["works"] = new([Paint.Brick, 0xC8644A, 0xE0946A], [0x7A6BB0, 0x5E6FA8, 0x8A7AC8, 0xF09A4A], Roof.Gable, 0.4f, Paint.Cream, 0x8CC860, TreeKind.Leafy) { HasChimneys = true },
        ["alpine"] = new([0xC58A56, 0xB5764A, 0xFFF1D6], [Paint.Teal, 0x2F9160, 0x3E7AB0, 0xE0604C], Roof.Gable, 0.42f, 0x6B4632, 0xC4E4C0, TreeKind.Fir) { HasSnow = true },
        ["southern"] = new([Paint.White, 0xFFD9C4, 0xFFE9B8, 0xFFC4CC], [0xF07A8A, 0xFF9A6A, 0x4FC0C8, 0xFFC24A], Roof.Flat, 0.2f, Paint.Teal, 0xE4E08A, TreeKind.Palm),
    };

    /// <summary>
    /// The order of entries in TownBlock.Kinds counts here, since a kind's index goes into its
    /// block: moving an entry changes the colours of existing towns.
    /// </summary>
    public static Shape Block(string style, string kind)
    {
        // each kind begins with another colour, or all houses of a town were red
        var block = new TownBlock(Styles[style], TownBlock.Kinds.Keys.ToList().IndexOf(kind));
        TownBlock.Kinds[kind](block);
        return block.Finish();
    }
}
