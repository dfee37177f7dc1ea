/*
 * Builds the object tree of one trade deal row and fills the fields that the rest of the class
 * writes to and switches. Create stacks two parts in a column: a box with the deal's card and the
 * plates that cover it, and below that a stage with the ship's progress bar. The card goes into
 * the box first, so that the plates added after it lie on top. AddCover makes most of these
 * plates, and they start hidden until the row's state calls for them. The component joins the
 * column's object last, once its fields are set.
 */
using Client.Diagnostics.Checks;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Interface;
using Simulation.Players;

namespace Client.Harbour;

public sealed partial class UISeaportSlotElement
{
    /// <summary>
    /// Shared by the card and its covers, so that a cover can leave parts of the card in view.
    /// Changing a width here moves both together.
    /// </summary>
    private const float Height = 112, Margin = 7, TownWidth = 140, RewardsWidth = 194, KeyHeight = 58;

    public static UISeaportSlotElement Create(Spot parent)
    {
        var row = new UISeaportSlotElement();
        var column = Part.Column(parent, "deal", 12).StretchingChildren();
        var place = Part.Box(column, "offer").High(Height);
        row.AddDeal(Part.Plate(place, "card").Filling());
        row.AddQuestions(place);
        row.AddObstacles(place);
        row.AddVoyage(Part.Panel(column, "stage/teal").High(Height + 12));
        return column.Object.Add(row);
    }

    private static RowLayout AddCover(Spot place, string plate, float left = 0, float right = 0)
    {
        var cover = Part.Row(place, plate, 14).Filling(left, right).Padded(22, 0).Hidden();
        // The ground takes hits, so a click on the plate doesn't reach the card's button
        // underneath.
        Part.Ground(cover, $"plate/{plate}").TakesHits = true;
        return cover;
    }

    private void AddDeal(Image paper)
    {
        ElementButton = paper.Clickable(OnSelect, growth: 0.01f);
        // Declares to the diagnostics checks that this control is covered on purpose, as the
        // plates do.
        paper.Object.Add(new MeantSo { Flaws = Flaw.CoveredControl });
        TradeCityIcon = StagePicture.Create(paper, Tone.Teal, zoom: 1.05f).Along(Edge.Left, Margin, TownWidth, Margin, Margin).Picture;
        TradeCityName = TextStyle.Heading.Write(paper).At(Alignment.UpperLeft, TownWidth + 24, 14, 290, 36);

        var figures = Part.Row(paper, "figures", 18).At(Alignment.LowerLeft, TownWidth + 22, 16, 290, 38);
        TimeLabel = Amount.Create(figures, TextStyle.Value, "solid/Clock/gold").Value;
        FuelLabel = Amount.Create(figures, TextStyle.Value, "thing/fuel").Value;

        var cargo = Part.Row(paper, "cargo", 8, Alignment.MiddleCenter).At(Alignment.MiddleRight, RewardsWidth + 58, 0, 156, 84);
        Part.Ground(cargo, "plate/field");
        // DoTimedRefresh shows this through ShowEach, one entry per requirement, so it starts
        // hidden.
        DeliveryElement = QelLibUIImageLabel.Create(cargo, 64).Hidden();
        Part.Picture(paper, "solid/ArrowRightBold/green").At(Alignment.MiddleRight, RewardsWidth + 10, 0, 38, 38);

        var rewards = Part.Row(paper, "rewards", 8).Along(Edge.Right, 0, RewardsWidth);
        ImageRewardElement = QelLibUIImageRewardLabel.Create(rewards).Hidden();
    }

    private void AddQuestions(Spot place)
    {
        // Starts at 140 + 2 * 7 = 154, which keeps the town's picture visible beside the question.
        var chosen = AddCover(place, "chosen", left: TownWidth + 2 * Margin);
        (SelectedParent, SelectedLabel) = (chosen.Object, TextStyle.Heading.WriteLines(chosen, alignment: Alignment.MiddleLeft).Wide(0).Stretching());
        CancelButton = Key.Create(chosen, Tone.Blue, "Harbour/BACK").Wide(160).High(KeyHeight).Calling(OnCancel).Button;
        AbortButton = Key.Create(chosen, Tone.Red, "Harbour/CALL_OFF").Wide(220).High(KeyHeight).Calling(OnAbort).Button;
        AcceptButton = Key.Create(chosen, Tone.Green, "General/ACCEPT_TEXT", "CheckBold").Wide(220).High(KeyHeight).Calling(OnAccept).Button;
        AcceptButton.Object.Add(new TutorialEntityComponent { Key = "TDAccept" });

        // Leaves 154 free on the left for the town and 194 + 10 = 204 on the right, so that the
        // rewards to be claimed stay in view.
        var done = AddCover(place, "done", TownWidth + 2 * Margin, RewardsWidth + 10);
        CompletedParent = done.Object;
        TextStyle.Heading.WriteLines(done, "Harbour/REWARD_WAITS", Alignment.MiddleLeft).Wide(0).Stretching();
        ClaimButton = Key.Create(done, Tone.Green, "General/CLAIM_TEXT").Wide(200).High(KeyHeight).Calling(OnClaim).Button;
    }

    private void AddObstacles(Spot place)
    {
        // Has to exist before the veil is built, because the veil's tooltip takes it.
        UnavailableTextProvider = new();
        var veil = Part.Plate(place, "card").Filling().Tinted(Color.White.WithAlpha(0.55f)).WithTooltip(UnavailableTextProvider).Hidden();
        // Centres the lock on the town's picture: that spans 7 to 147 with its middle at 77, and 7
        // + 70 - 26 = 51 is where a mark 52 wide must begin.
        Marker.Create(veil, Tone.Grey, "Lock").At(Alignment.MiddleLeft, Margin + TownWidth / 2 - 26, 0, 52, 52);
        (UnavailableParent, UnavailableTooltip) = (veil.Object, veil.Get<UITooltipTarget>()!);

        var waiting = AddCover(place, "card");
        Part.Picture(waiting, "solid/TimerSand/gold").Sized(TownWidth - 14, 64);
        var words = Part.Column(waiting, "words", 2, Alignment.MiddleLeft).Wide(0).Stretching().StretchingChildren();
        (CooldownParent, CooldownTopLabel) = (waiting.Object, TextStyle.Heading.Write(words));
        CooldownBotLabel = TextStyle.Body.Write(words).Tinted(Palette.SoftInk);
        RequestNewElement = UIIAPElement.Create(waiting, Currency.Notes).Wide(220).High(KeyHeight);

        var pending = AddCover(place, "card");
        (PendingParent, pending.ChildAlignment) = (pending.Object, Alignment.MiddleCenter);
        Spinner.Create(Part.Box(pending, "spinner").Sized(44, 44)).Centered(44, 44).Tinted(Palette.SoftSign);
        TextStyle.Tab.Write(pending, "Harbour/DEAL_AWAITED");
    }

    private void AddVoyage(Image sea)
    {
        ExtendedParent = sea.Object;
        SourceIcon = Part.Slot(sea).Along(Edge.Left, Margin, TownWidth, 4, 4);
        DestinationIcon = Part.Slot(sea).Along(Edge.Right, Margin, TownWidth, 4, 4);
        // The bar is inset by 164 on both sides, which clears the icons that end at 7 + 140 = 147.
        ShipSlider = Bar.Create(sea, Tone.Gold).Across(Edge.Bottom, 20, 20, TownWidth + 24, TownWidth + 24);

        // The handle travels in a box inset by 50, so the ship stops short of the bar's ends. The
        // picture hangs on the handle as a child, which lets ShowProgress mirror it without
        // touching the handle.
        var ship = Part.Box(Part.Box(ShipSlider, "way").Filling(50, 50), "ship").At(Alignment.MiddleLeft, 0, 0, 20, 20);
        (ShipSlider.Handle, ship.Pivot) = (ship, new(0.5f, 0.5f));
        ShipIcon = Part.Slot(ship).At(Alignment.MiddleCenter, 0, -36, 140, 110);
    }
}
