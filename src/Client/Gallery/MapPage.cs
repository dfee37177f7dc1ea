/*
 * Lays out samples of what floats over the map, with made-up values: a line of cargo bubbles and
 * tiles, a line of name plates, a timer and markers, a line of action keys, and below them a
 * banner with a chart. Build makes the lines through Line and hands each to the method that fills
 * it.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Gallery;

/// <summary>Everything that floats over the map.</summary>
internal static class MapPage
{
    public static void Build(Spot page)
    {
        AddCargo(Line(page, 0));
        AddPlates(Line(page, 1));
        AddKeys(Line(page, 2));
        var banner = Banner.Create(page, Tone.Teal, "Blue Harbour Lines").At(Alignment.UpperLeft, 80, 480, 900, 170);
        Part.Add<LineChart>(banner, "chart").Sized(360, 130).Show([10, 30, 25, 60, 55, 90, 120], isCurved: true);
    }

    /// <summary>
    /// Lines start at 60, 200 and 340. The banner in Build is at 480, where a line of number 3
    /// would be, so a further line would need it moved.
    /// </summary>
    private static RowLayout Line(Spot page, int number) => Part.Row(page, "line", 30).At(Alignment.UpperLeft, 80, 60 + number * 140, 1700, 100);

    private static void AddCargo(Spot row)
    {
        Bubble.Create(row).Show(new("thing/milk"), "46", 0.4f, isAtWork: true);
        Bubble.Create(row).ShowDone(new("thing/apples"));
        var wanted = Bubble.Create(row);
        wanted.Show(new("thing/wood"), "80", 0);
        wanted.EventMark.SetActive(true);
        Bubble.Create(row).ShowEmpty();
        var ingredient = Bubble.Create(row, Bubble.IngredientSize);
        ingredient.Show(new("thing/apples"), "96/2", 0.8f);
        ingredient.RingTone = Tone.Green;

        // The tile without a rim is also the one shown as boosted, so three tiles show a rim and
        // the last shows the boost.
        foreach (var rim in (Tone?[])[Tone.Green, Tone.Orange, Tone.Red, null]) Tile.Create(row).Show(new("thing/sofa"), "48", rim, isBoosted: rim is null);
        Tile.Create(row, Tile.MiniSize).Show(new("thing/grain"));
    }

    private static void AddPlates(Spot row)
    {
        var farm = NamePlate.Create(row);
        (farm.Name.Text, farm.Level.Level) = ("Chicken farm", 5);
        // The experience parts are nullable on a name plate, and only the town's plate has them
        // filled here. The bar and its text are set apart: 450 of 1,000 has to match 0.45.
        var town = NamePlate.CreateForTown(row);
        (town.Name.Text, town.Level.Level, town.Experience!.Value, town.ExperienceText!.Text) = ("Port Aurora", 6, 0.45f, "450/1,000");
        WorkTimer.Create(row).Show(0.6f, "4m 12s");
        (Tone, string)[] markers = [(Tone.Red, "GasStation"), (Tone.Orange, "Wrench"), (Tone.Blue, "CursorMove"), (Tone.Purple, "GasStation"), (Tone.Green, "CheckBold")];
        foreach (var (tone, sign) in markers) Marker.Create(row, tone, sign);
    }

    private static void AddKeys(Spot row)
    {
        Key.CreateAction(row, Tone.Green, "Upgrade", "ChevronDoubleUp");
        Key.CreateAction(row, Tone.Blue, "Move", "CursorMove");
        Key.CreateAction(row, Tone.Red, "Remove", "Delete");
        // Like the first key of the line apart from the lock, so that both can be compared.
        Key.CreateAction(row, Tone.Green, "Upgrade", "ChevronDoubleUp").LockReason = "Level 12";
        Key.Create(row, Tone.Purple, "Faster", "RocketLaunch").Sized(150, 52);
    }
}
