/*
 * Shows three uses of ListFrame on one plate: a long list of rows, a grid, and a sideways list of
 * cards that snaps. Each Init gets a count and a function that takes an item from the list and
 * fills it for a row number. Items are reused while scrolling, so that function has to set
 * whatever depends on the row.
 */
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;

namespace Client.Gallery;

/// <summary>A list of a thousand rows, a grid, and a row of cards that comes to rest at one of them.</summary>
internal static class ListPage
{
    private static readonly string[] Cargo = ["milk", "apples", "cotton", "wood", "steel", "sofa", "grain"];
    private static readonly string[] Vehicles = ["van", "lorry", "tanker", "timber", "cooler", "bus", "night", "coach"];

    public static void Build(Spot page)
    {
        var paper = Part.Plate(page, "dialog").Filling(24, 24, 10, 24);
        AddRows(paper);
        AddGrid(paper);
        AddCards(paper);
    }

    private static void AddRows(Spot paper)
    {
        var list = ListFrame.Create(paper, ListDirection.Down, 8, ListRow.Create).At(Alignment.UpperLeft, 30, 30, 620, 860);
        list.Init(1000, static (list, row) =>
        {
            // A static function cannot capture the variable outside, so it uses the list it is
            // handed.
            var item = list.NewItem()!;
            item.Get<ListRow>()!.Show(row, Cargo[row % Cargo.Length]);
            return item;
        });
    }

    private static void AddGrid(Spot paper)
    {
        // Five keys of 90 with four gaps of 14 need 506 of the 540 units, which leaves room for
        // the padding.
        var grid = ListFrame.Create(paper, ListDirection.Down, 12, static spot => RoundKey.Create(spot, "thing/milk").Sized(90, 90))
            .At(Alignment.UpperLeft, 700, 30, 540, 480);
        (grid.PerLine, grid.SpacingAcross, grid.Padding) = (5, 14, new(12, 12, 6, 6));
        grid.Init(500, static (list, row) =>
        {
            var item = list.NewItem()!;
            item.Get<RoundKey>()!.Picture.Sprite = new($"thing/{Cargo[row % Cargo.Length]}");
            return item;
        });
    }

    private static void AddCards(Spot paper)
    {
        var cards = ListFrame.Create(paper, ListDirection.Right, 16, static spot => Card.Create(spot)).At(Alignment.UpperLeft, 700, 550, 1130, 310);
        cards.Snaps = true;
        cards.Init(Vehicles.Length, static (list, row) =>
        {
            var item = list.NewItem()!;
            var card = item.Get<Card>()!;
            card.Show(Vehicles[row], Vehicles[row], (Tone)(row % 8));
            // The figures depend only on row and position: row 2, figure 1 shows 2 * 7 + 10 + 20 =
            // 44 in the tone of value 2.
            for (var i = 0; i < 3; i++) card.ShowFigure(i, "Speedometer", $"{row * 7 + i * 10 + 20}", (Tone)(i + 1));
            card.Key.ShowPrice("coin", LocalizationHelper.Format((row + 1) * 12500));
            return item;
        }, 300, 500);
        // Goes through all shown cards, so the one that was nearest before loses its mark as the
        // new one gets it.
        cards.NearestChanged.Add(item =>
        {
            foreach (var shown in cards.Shown) shown.Get<Card>()!.IsChosen = shown == item;
        });
    }
}
