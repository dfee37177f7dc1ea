/*
 * Lays out a whole sample screen from fixed data. Build is the way in: it adds the counters, the
 * dealer's dialog, the row of places and, last, the speech box, each at a fixed spot on the page.
 * Offers gives one card for each entry and Places one key, so the samples are changed in those
 * tables. No key is given an action here.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Gallery;

/// <summary>A whole screen with sample data: counters, a dialog full of cards, the main places and somebody who speaks.</summary>
internal static class DealerPage
{
    /// <summary>
    /// The figures are ready-made text and are shown as they stand. Load may be a weight or a
    /// number of people, so its sign comes with it.
    /// </summary>
    private sealed record Offer(string Picture, string Name, Tone Stage, string Speed, string LoadSign, string Load, string Fuel, string Price, string Money = "coin")
    {
        public (string Text, Tone Tone)? Ribbon { get; init; }
        /// <summary>
        /// Empty means the card is open; any other text locks it and is given to its key as the
        /// reason.
        /// </summary>
        public string Lock { get; init; } = "";
        public int Owned { get; init; }
        public bool IsChosen { get; init; }
        public bool IsTooDear { get; init; }
    }

    private static readonly Offer[] Offers =
    [
        new("van", "Sparrow", Tone.Teal, "95", "WeightKilogram", "3 t", "7 l", "12,500") { Owned = 4 },
        new("lorry", "Magpie", Tone.Blue, "80", "WeightKilogram", "18 t", "21 l", "48,000") { Owned = 2 },
        new("tanker", "Heron", Tone.Green, "75", "WeightKilogram", "22 t", "24 l", "64,000") { Ribbon = ("WANTED", Tone.Orange), IsChosen = true },
        new("timber", "Beaver", Tone.Gold, "70", "WeightKilogram", "26 t", "28 l", "59,900") { Ribbon = ("-30%", Tone.Red) },
        new("cooler", "Squirrel", Tone.Blue, "82", "WeightKilogram", "20 t", "23 l", "92,000") { IsTooDear = true },
        new("bus", "Bumblebee", Tone.Orange, "85", "AccountMultiple", "48", "18 l", "75,000") { Ribbon = ("NEW", Tone.Green) },
        new("night", "Panther", Tone.Purple, "98", "WeightKilogram", "24 t", "19 l", "240", "notes"),
        new("coach", "Ladybird", Tone.Grey, "100", "AccountMultiple", "60", "20 l", "") { Lock = "Level 28" },
    ];

    /// <summary>
    /// Waiting is the number on the badge, and 0 gives no badge, so here only Fleet and Alliance
    /// carry one.
    /// </summary>
    private static readonly (string Name, string Sign, Tone Tone, int Waiting)[] Places =
    [
        ("Map", "Map", Tone.Teal, 0), ("Fleet", "TruckFast", Tone.Blue, 2), ("Routes", "MapMarkerPath", Tone.Purple, 0),
        ("Build", "HammerWrench", Tone.Green, 0), ("Shop", "Store", Tone.Orange, 0), ("Alliance", "ShieldStar", Tone.Red, 5),
    ];

    public static void Build(Spot page)
    {
        AddCounters(page);
        AddDealer(page);
        AddPlaces(page);
        var adviser = SpeechBox.Create(page).At(Alignment.LowerLeft, 120, 29, 470, 108);
        adviser.Say("Mira", "Mira", "Fresh milk waits at Green Farm. A tanker brings it to the harbour!", "Go!");
    }

    private static void AddCounters(Spot page)
    {
        Counter.Create(page, "thing/coin").At(Alignment.UpperLeft, 60, 20, 236, 44).Show("1,284,500");
        Counter.Create(page, "thing/notes").At(Alignment.UpperLeft, 350, 20, 170, 44).Show("320");
        Counter.Create(page, "thing/fuel").At(Alignment.UpperLeft, 60, 90, 214, 44).Show("4,800 l", "+120 in 02:14");
        Counter.Create(page, "thing/driver", withMore: false).At(Alignment.UpperLeft, 350, 90, 156, 44).Show("9 / 12");
    }

    private static void AddDealer(Spot page)
    {
        var dialog = DialogFrame.Create(page, "Vehicle dealer", "Store").At(Alignment.UpperRight, 20, 28, 952, 846);
        Pill.Create(dialog.HeadExtra, "<sprite=4> New offers in 05:12");

        var tabs = Part.Row(dialog.Body, "tabs", 10).Across(Edge.Top, 0, 48);
        // Names and signs are matched by position, so the two arrays need the same length.
        string[] names = ["Lorries", "Buses", "Ships", "Trailers", "Paint"], signs = ["Truck", "Bus", "Ferry", "TruckTrailer", "FormatPaint"];
        for (var i = 0; i < names.Length; i++)
        {
            var tab = Tab.Create(tabs, names[i], signs[i]);
            tab.IsChosen = i == 0;
            if (i == 2) Badge.Create(tab, "1");
        }

        // Four cards of 218 with three gaps of 10 take 902, and a fifth would need 1,130, more
        // than the dialog's 952; eight offers thus need two rows. The margins keep clear of the
        // tabs, 48 high, and the foot, 46 high.
        var cards = Part.Add<GridLayout>(dialog.Body, "cards").Filling(top: 64, bottom: 60);
        (cards.CellSize, cards.Spacing, cards.ChildAlignment) = (new(218, 298), new(10, 16), Alignment.UpperCenter);
        foreach (var offer in Offers) AddCard(cards, offer);

        var foot = Part.Row(dialog.Body, "foot", 9).Across(Edge.Bottom, 0, 46);
        TextStyle.Caption.Write(foot, "Carries");
        foreach (var cargo in (string[])["milk", "apples", "cotton", "wood", "steel", "sofa", "grain", "people"])
            RoundKey.Create(foot, $"thing/{cargo}").Sized(46, 46).IsChosen = cargo == "milk";
        // An empty box takes up the spare width and so pushes the garage figures to the right end.
        Part.Box(foot, "room").Stretching();
        TextStyle.Caption.Write(foot, "Garage");
        // The bar is filled to 12 / 15f, which is 0.8; without the f, whole-number division would
        // give 0.
        var garage = Bar.Create(foot, Tone.Blue, out var inside).Sized(186, 22);
        (garage.Value, inside.Text) = (12 / 15f, "12 / 15");
    }

    private static void AddCard(Spot grid, Offer offer)
    {
        var card = Card.Create(grid);
        card.Show(offer.Picture, offer.Name, offer.Stage, offer.Lock.Length == 0);
        card.ShowFigure(0, "Speedometer", offer.Speed, Tone.Blue);
        card.ShowFigure(1, offer.LoadSign, offer.Load, Tone.Orange);
        card.ShowFigure(2, "GasStation", offer.Fuel, Tone.Red);
        card.Key.ShowPrice(offer.Money, offer.Price, !offer.IsTooDear);
        card.Key.LockReason = offer.Lock;
        card.IsChosen = offer.IsChosen;
        // The pill is made only for a count above 0, so no card reads x0.
        if (offer.Owned > 0) Pill.Create(card, $"x{offer.Owned}");
        if (offer.Ribbon is { } ribbon) Ribbon.Create(card, ribbon.Tone, ribbon.Text);
    }

    private static void AddPlaces(Spot page)
    {
        // Six keys of 146 and five gaps of 15 make exactly 951, so another place needs a wider row
        // or narrower keys.
        var row = Part.Row(page, "places", 15).At(Alignment.LowerRight, 20, 16, 951, 82);
        foreach (var (name, sign, tone, waiting) in Places)
        {
            var key = Key.CreateTall(row, tone, name, sign).Sized(146, 82);
            // The chosen place is found by its name, so renaming Shop in Places would leave none
            // chosen.
            key.IsChosen = name == "Shop";
            if (waiting > 0) Badge.Create(key).Count = waiting;
        }
    }
}
