/*
 * Puts the building blocks of large dialogs on one plate with fixed sample values. The left side
 * holds a milestone track, a row of cards and a row of tiles; the right side holds a column of
 * company, fact and amount rows. Build makes the four containers and their places, and each Add
 * method only fills the container it gets.
 */
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;

namespace Client.Gallery;

/// <summary>The pieces that large dialogs are put together from.</summary>
internal static class PiecePage
{
    public static void Build(Spot page)
    {
        var paper = Part.Plate(page, "dialog").Filling(24, 24, 10, 24);
        AddTrack(Part.Plate(paper, "card").At(Alignment.UpperLeft, 24, 24, 1240, 410));
        AddCards(Part.Row(paper, "cards", 18).At(Alignment.UpperLeft, 24, 454, 1240, OfferCard.Height));
        AddTiles(Part.Row(paper, "tiles", 22).At(Alignment.UpperLeft, 24, 810, 1240, 120));
        AddRows(Part.Column(paper, "rows", 10).At(Alignment.UpperRight, 24, 24, 560, 910).StretchingChildren());
    }

    private static void AddTrack(Spot card)
    {
        var banner = Banner.Create(card, Tone.Purple, "Blue Harbour Lines", "Collect points at your own pace.").Across(Edge.Top, 6, 112, 6, 6);
        Emblem.Create(banner.Logo).Filling();
        banner.AddCounter("solid/Star/gold").Value.Text = "13,240";

        // The points needed for each milestone, in rising order. The sample score of 13240 lies
        // between the third and the fourth.
        long[] needed = [1600, 5500, 11000, 19000, 29000];
        var track = MilestoneTrack.Create(card, RewardTile.Create).Across(Edge.Bottom, 46, 28, 24, 110);
        track.ShowProgress(13240, needed);
        // The states are chosen by index and not worked out from the score: two are taken, the
        // third is reached but ready to collect, and the last two are to come. A change to the
        // score or to the limits needs a change here as well. The rewards grow by five, from +5 to
        // +25.
        for (var i = 0; i < needed.Length; i++)
        {
            var milestone = track.Milestones[i];
            milestone.Tile!.Show(new(i < 2 ? "thing/ticket" : "thing/ticket-2"), $"+{5 * i + 5}");
            (milestone.Points.Text, milestone.State) = ($"{needed[i]}", i < 2 ? RewardState.Taken : i == 2 ? RewardState.Ready : RewardState.ToCome);
        }
    }

    private static void AddCards(Spot row)
    {
        // The three offers show different cases: one with a price and a count, one special with a
        // sticker, and one that is locked until a level.
        var mill = AddCard(row, "flour-mill-3", "Flour mill", Tone.Teal);
        mill.Key.ShowPrice("coin", "28,000");
        mill.Count.Count = 1;
        var coins = AddCard(row, "coin-4", "Chest of coins", Tone.Gold);
        coins.Key.ShowPrice("notes", "120");
        coins.Sticker.Show("-30%", Tone.Red);
        coins.IsSpecial = true;
        var road = AddCard(row, "road-3", "Road", Tone.Grey);
        (road.Key.LockReason, road.Unlock.Level) = ("Locked", 24);
        road.Unlock.SetActive(true);

        var back = VehicleBack.Create(Part.Plate(row, "card").Sized(184, 180)).Inset(10);
        // Fills the four bars alike first. The tank is shown again on the next line with a time of
        // 20 min 46 s, so that line has to come after this loop.
        foreach (var figure in (FigureBar[])[back.Load, back.Tank, back.Speed, back.Loading]) figure.Show("34 km/h", 0.4f, 0.7f);
        back.Tank.Show(QelTimespan.FromSeconds(1246).ToStringLocalizedReadableShortPartial(), 0.8f, 1);
        back.Cargo.Show([new("thing/milk"), new("thing/fuel"), new("thing/wood")]);
        var menu = Menu.Create(row, 170);
        menu.AddKey(Tone.Green, "Upgrade");
        // AddKey returns the new key, so that a sample can be put straight into its pending or
        // armed state.
        menu.AddKey(Tone.Blue, "Refuel").IsPending = true;
        menu.AddKey(Tone.Red, "Sell").IsArmed = true;
    }

    /// <summary>
    /// Sets what the three offers share and returns the card, so that the caller adds the key's
    /// price or lock and the marks. The value text is the same on each.
    /// </summary>
    private static OfferCard AddCard(Spot row, string thing, string name, Tone stage)
    {
        var card = OfferCard.Create(row);
        card.Stage.Show(new($"thing/{thing}"), stage);
        (card.Name.Text, card.Value.Text) = (name, "<sprite=4> 6m");
        return card;
    }

    private static void AddTiles(Spot row)
    {
        // Takes the states from the enum, so a new reward state appears here without a change to
        // this page.
        foreach (var state in Enum.GetValues<RewardState>()) RewardTile.CreateSmall(row).Show(new("thing/notes-2"), "20", state);
        RewardTile.CreateBare(row).Show(new("thing/gift"), "");
        Amount.CreateField(row, "thing/fuel-3").Value.Text = "640";
        Amount.Create(row, TextStyle.Value, "thing/coin").Value.Text = "12,400";
        Countdown.Create(row).Show(QelTimespan.FromSeconds(1500));
        LevelMark.Shield(row, 112).Level = 21;
    }

    private static void AddRows(Spot column)
    {
        // Rank also picks the variant: 4 is an alliance's row, and 2 is the player's own and has
        // no third text. The level falls from 29 to 26.
        for (var rank = 1; rank <= 4; rank++)
        {
            var row = rank == 4 ? CompanyRow.CreateForAlliance(column) : CompanyRow.Create(column);
            row.High(CompanyRow.Height).Show("Blue Harbour Lines", 30 - rank, rank == 2 ? "" : "Harbour Lights", "48,920");
            row.ShowRank(rank);
            // The logo is optional on a row, hence the check; null is passed in place of logo
            // data.
            row.Logo?.SetLogoData(null);
            row.IsOwn = rank == 2;
        }
        FactRow.Create(column, "AccountGroup", "Members").Value.Text = "12/15";
        Stepper.Create(FactRow.Create(column, "Shield", "From level")).Show("13", canGoBack: false);
        Switch.Create(FactRow.Create(column, "Music", "Music"));
        Picker.Create(FactRow.Create(column, "Translate", "Language"), out var language);
        language.Text = "English";
        AmountRow.Create(column).Show(new("thing/wood"), 40, 120);
        AttributeRow.Create(column, "Speedometer", Tone.Blue).Show("Top speed: 38 km/h", "Next: 40 km/h", isBetter: true);
        AttributeRow.Create(column, "Weight", Tone.Orange).Show("Load: 14");
        // The box is the child that the column stretches; the dropdown inside it keeps a place of
        // its own at the left.
        Picker.CreateDropdown(Part.Box(column, "dropdown").High(50)).At(Alignment.MiddleLeft).SetOptions(["Newest first", "By name"]);
    }
}
