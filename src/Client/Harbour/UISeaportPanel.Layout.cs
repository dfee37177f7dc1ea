/*
 * Builds the seaport panel in code: the head with the token count and the upgrade key, the ship on
 * the left, and the deals, the outlook and the log on the right. Create runs the three Add
 * methods, which assign the controls that the rest of the class writes to, before it dresses the
 * frame and returns the panel. The row for a deal and the line of the log are hidden templates.
 * The preview methods arrange a sample port, open the same panel on it and, in some cases, press
 * on from there.
 */
using Client.Hud;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Tutorial.Targets;
using Client.Views.Harbour;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Harbour;

namespace Client.Harbour;

public sealed partial class UISeaportPanel
{
    private const float ShipWidth = 440, StageHeight = 262, KeyHeight = 56;

    [Screen(ScreenOrder.Dialogs)]
    public static UISeaportPanel Create(Spot parent)
    {
        var frame = Frame.Wide(parent, null, "Anchor");
        var panel = new UISeaportPanel { Title = frame.Title, TabTemplate = DockTab.Create(frame.AddTabs()).Hidden() };
        panel.AddHead(frame.HeadExtra);
        panel.AddShip(Part.Plate(frame.Content, "card").Along(Edge.Left, 0, ShipWidth));
        // The deals begin where the ship's card ends: its width of 440 plus the gap of the frame.
        panel.AddDeals(Part.Column(frame.Content, "deals", 6).Filling(left: ShipWidth + Frame.Gap).StretchingChildren());
        frame.CloseKey!.Object.Add(new TutorialEntityComponent { Key = "SeaportExit" });
        frame.Dress(panel).GameUIState.VisibleUI = HUDFlags.TopPanelWithTokens;
        return panel;
    }

    /// <summary>
    /// Sets up the third slot's own deal again, now with a delay, so the sample port needs at least
    /// three slots and a deal in the third.
    /// </summary>
    [Preview("harbour")]
    private static void ShowDeals() => Preview(static port => port.SetupTradeDeal(port.TradeSlots[2].TradeDeal!, 2, hasDelay: true));

    /// <summary>
    /// Marks the second slot as pending before the panel opens, then calls the row's own handler,
    /// so the choice takes the same way as a click, sound included. Without an acceptable deal
    /// nothing is chosen.
    /// </summary>
    [Preview("harbour-chosen")]
    private static void ShowChosenDeal() => Preview(static port => port.TradeSlots[1].IsPending = true).GetFirstAvailableTD()?.DoSelect?.Invoke();

    /// <summary>
    /// Upgrades the port as far as it can go before the deals are made, because the loop goes by
    /// the number of slots at that moment.
    /// </summary>
    [Preview("harbour-large")]
    private static void ShowTopLevel() => Preview(static port =>
    {
        while (port.CanUpgrade) port.TryLevelUp();
        for (var slot = 0; slot < port.TradeSlots.Count; slot++)
            port.SetupTradeDeal(TradeManager.GenerateTradeDeal(port.Sandbox, port)!, slot, slot == 2);
        // Comes after the loop, which gives this slot a new deal and would undo the change. The
        // index ^1 takes the last city of the configuration.
        port.TradeSlots[1].TradeDeal!.TradeCity = Parameters.Current.TradeCities[^1];
    });

    /// <summary>
    /// Deletes the first ship alone, so the panel is only without a ship if the sample company has
    /// no other.
    /// </summary>
    [Preview("harbour-no-ship")] private static void ShowEmptyPort() => Preview(static port => port.Sandbox.ShipList[0].Delete());
    /// <summary>
    /// The ship needs its deal before OfferAbort is called, which otherwise finds no slot and
    /// selects nothing.
    /// </summary>
    [Preview("harbour-abort")] private static void ShowAbort() => Preview(static port => Dock(port)).OfferAbort();
    [Preview("harbour-home")] private static void ShowReturn() => Preview(static port => Dock(port).ForceCompleteVoyage());

    [Preview("harbour-refuel")]
    private static void ShowRefuel()
    {
        var panel = Preview(static port => Dock(port));
        // The showing of the panel is brought to its end before the slider opens. RefuelShip does
        // nothing if the ship can't take fuel, so this preview relies on a sample ship that can.
        panel.FinishShow();
        panel.RefuelShip();
    }

    /// <summary>
    /// Gives the first ship the first deal that it can accept. FindIndex yields -1 when there is
    /// none, so the sample needs at least one acceptable deal.
    /// </summary>
    private static ShipData Dock(SeaportData port)
    {
        var ship = port.Sandbox.ShipList[0];
        port.AcceptTradeDeal(ship, port.TradeSlots.FindIndex(slot => slot.IsTradeDealAcceptable(ship)), 0);
        return ship;
    }

    private static UISeaportPanel Preview(Action<SeaportData> arrange)
    {
        var port = Sample.Company().Seaports[0];
        // Runs before the panel opens, so that the first drawing already shows the arranged state.
        arrange(port);
        var panel = Sample.Screen<UISeaportPanel>();
        panel.Open((Seaport)Sample.View(port));
        return panel;
    }

    private void AddHead(Spot head)
    {
        VoyageTokenCount = Counter.Create(head, "thing/voyage-token", withMore: false).Wide(160).WithTooltip("General/NO_VOYAGETOKENS_TEXT").Value;
        var upgrade = Key.Create(head, Tone.Orange, "General/UPGRADE_SEAPORT_TEXT", "ArrowUpBold").Sized(310, 50);
        SeaportUpgradeButton = upgrade.Calling(ViewSeaport).Button;
    }

    private void AddShip(Spot paper)
    {
        var stage = StagePicture.Create(paper, Tone.Blue, zoom: 1.05f).Across(Edge.Top, 8, StageHeight, 8, 8);
        var star = LevelMark.Star(stage, 60, hasRim: true).At(Alignment.UpperLeft, 8, 8);
        (ShipIcon, ShipLevelParent, ShipLevelLabel) = (stage.Picture, star.Object, star.Number);
        ShipSelectorLeftButton = AddArrow("ArrowLeftBold", Alignment.LowerLeft).Calling(SetPrevShip).Button;
        ShipSelectorRightButton = AddArrow("ArrowRightBold", Alignment.LowerRight).Calling(SetNextShip).Button;

        // The stage reaches down to 8 + 262 = 270 and the column starts at 262 + 12 = 274, so it
        // keeps clear of the stage when StageHeight changes.
        var column = Part.Column(paper, "ship", 7).Filling(14, 14, StageHeight + 12, 16).StretchingChildren();
        ShipName = TextStyle.Large.Write(column, alignment: Alignment.MiddleCenter).High(44);
        ShipCargoValue = AddFact("Weight", Tone.Orange, "General/CARGO_TEXT");
        ShipPassengerValue = AddFact("AccountGroup", Tone.Teal, "General/PASSANGERS_TEXT");
        ShipSpeedValue = AddFact("Speedometer", Tone.Blue, "General/SPEED_TEXT");
        ShipLoadUnloadValue = AddFact("TimerSand", Tone.Purple, "General/UNLOADING_TEXT");
        ShipFuelStatus = AddFact("GasStation", Tone.Red, "General/SHIP_FUEL_MAXIMUM_TEXT");
        Part.Gap(column);

        var keys = Part.Column(column, "keys", 14).StretchingChildren();
        var service = Part.Row(keys, "service", 10).High(KeyHeight).StretchingChildren();
        ShipRefuelButton = Key.Create(service, Tone.Blue, "Overlays/REFUEL", "GasStation").Wide(0).Stretching().Calling(RefuelShip).Button;
        ShipUpgradeButton = Key.Create(service, Tone.Blue, "General/UPGRADE_TEXT", "ArrowUpBold").Wide(0).Stretching().Calling(ViewShip).Button;
        ShipShopButton = Key.Create(keys, Tone.Green, "Harbour/BUY_SHIP", "Ferry").High(KeyHeight).Calling(OpenShipShop).Button;
        ShipShopButton.Object.Add(new TutorialEntityComponent { Key = "Shipyard" });

        Key AddArrow(string sign, Alignment side) => Key.CreateSquare(stage, Tone.Blue, sign).At(side, 10, 10, 50, 50);

        // Uses column, so it can't be called before that is assigned.
        Label AddFact(string sign, Tone tone, Term name)
        {
            var fact = FactRow.Create(column, sign, name).High(46);
            fact.Sign.Tinted(Palette.Of(tone));
            return fact.Value;
        }
    }

    private void AddDeals(Spot column)
    {
        var heading = Part.Row(column, "heading", 12).High(54);
        SlotsTitle = TextStyle.Large.Write(heading).Stretching();
        RerollTradeDeals = Key.Create(heading, Tone.Blue, "Harbour/OTHER_DEALS", Signs.Extra).Sized(300, 52).Calling(RerollAllTradeDeals);
        AbortVoyageButton = Key.Create(heading, Tone.Red, "Harbour/CALL_OFF", "Cancel").Sized(260, 52).Calling(OfferAbort).Button;

        var rows = ScrollArea.Create(column, spacing: 12).Content;
        // Sits on the content that also holds the rows, as the rows are what it greys out while no
        // ship is viewed.
        GrayoutGroup = rows.Object.Add<UIGrayoutGroup>();
        // CreateRow copies this into the same parent, so the rows land in the scroll area.
        TradeDealElement = UISeaportSlotElement.Create(rows).Hidden();

        // The outlook and the log both stretch over the rest of the column. They don't compete for
        // it, because UpdateSlots shows the log only with a ship in dock and the outlook only
        // without.
        var outlook = Part.Row(column, "outlook", 18, Alignment.MiddleCenter).Padded(24, 0).High(0).Stretching(1, 1);
        Part.Ground(outlook, "plate/fact");
        Part.Picture(outlook, "solid/MapMarkerPlus/teal").Sized(56, 56);
        TextStyle.Sentence.Write(outlook, "Harbour/MORE_DESTINATIONS").Tinted(Palette.SoftInk);
        Outlook = outlook.Object;

        var log = Part.Plate(column, "card").Sized(0, 0).Stretching(1, 1);
        Part.Sign(log, "BookOpenPageVariant").At(Alignment.UpperLeft, 20, 16, 32, 32).Tinted(Palette.Of(Tone.Blue));
        TextStyle.Heading.Write(log, "Harbour/LOG").Across(Edge.Top, 14, 36, 62, 20);
        (CaptainsLogParent, CaptainsLog) = (log.Object, ScrollArea.Create(log, spacing: 8).Filling(14, 14, 56, 12));
        // The pattern for the lines that UpdateLog writes, one for each entry.
        LogElement = TextStyle.Body.WriteLines(CaptainsLog.Content).Hidden();
    }
}
