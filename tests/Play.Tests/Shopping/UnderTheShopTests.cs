/*
 * Plays purchases that are made while another screen is open, and checks that the screen below can
 * still be used and shows the new amounts. The tests start company 20 from the state that Arrange
 * sets up, open a screen, and run short of notes either through LackNotes or by clicking a key
 * that costs too much. That shortage puts the way into the shop on the screen, so it has to come
 * before BuyNotes, which clicks that way first. BuyNotes leaves with Escape, after which the test
 * goes on with the screen beneath.
 */
using Client.Alliances;
using Client.Hud;
using Client.Widgets;
using Play.Tests.Alliances;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Shopping;

namespace Play.Tests.Shopping;

/// <summary>Too few notes lead into the shop from anywhere. What lies open under it must go on after a purchase.</summary>
public sealed class UnderTheShopTests : PlayedTest
{
    private const string Keep = "QelLibUIItemPanel > General/INVENTORY_TITLE";
    private const string Use = "QelLibUIInfoPanel > General/INVENTORY_USE_BTN", Delete = "QelLibUIInfoPanel > General/INVENTORY_DELETE_BTN";

    /// <summary>
    /// The count starts from the one item that Arrange adds. Using or deleting it leaves 0, while
    /// the paid jobs bring a second one that is kept, which makes 2. Only the paid jobs turn
    /// RewardCollected to true.
    /// </summary>
    [TestCase("Headquarters", new[] { "CollectButton", Use }, 0, false, TestName = "UnderTheShop: an item is used")]
    [TestCase("Headquarters", new[] { "DeleteButton", Delete }, 0, false, TestName = "UnderTheShop: an item is deleted")]
    [TestCase("ContractIcon", new[] { "RewardElement", GiftDeeds.TakeIt, Keep }, 2, true, TestName = "UnderTheShop: the jobs are paid")]
    public void TheOpenScreenGoesOn(string opener, string[] after, int items, bool isRewardCollected)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Arrange });
        pilot.Click(opener);

        LackNotes(pilot);
        BuyNotes(pilot);
        foreach (var key in after) pilot.Click(key);
        pilot.Play(2);

        Assert.That((pilot.Owner.InventoryItems.Count, pilot.Owner.LevelGoals[20].RewardCollected), Is.EqualTo((items, isRewardCollected)));
    }

    /// <summary>
    /// The way leads to the screen and the key is the one that bears the price. The first price is
    /// in notes and the second in fuel, so each needs its own purchase.
    /// </summary>
    [TestCase(new[] { "EventIcon", "LiveEvents/TAB_SHOP", "PurchaseTickets" }, "ConfirmKey", false)]
    [TestCase(new[] { "GarageIcon", "UILoopListItemVehicleItemExtended" }, "UIContextMenuParent > RefuelButton", true)]
    public void APriceIsRedOnlyUntilItCanBePaid(string[] way, string key, bool isFuel)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = BePoor });
        foreach (var step in way) pilot.Click(step);
        Assert.That(IsRed());

        if (isFuel) BuyFuel(pilot);
        else
        {
            LackNotes(pilot);
            BuyNotes(pilot);
        }

        Assert.That(IsRed(), Is.False);

        // Looks the key up again at each call, so a key that the screen has rebuilt after the
        // purchase is judged as well.
        bool IsRed() => pilot.Sees(key).Get<Key>()!.IsTooDear;

        static void BePoor(SandboxData world)
        {
            // Has to follow Arrange, and leaves too little for either price.
            Arrange(world);
            (world.Player!.Notes, world.Player.Fuel) = (1, 0);
        }
    }

    [Test]
    public void TheEventsKeyShowsPointsThatComeAfterAPurchase()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Arrange });
        var bar = ResourceUIHandler.Instance.EventIcon.ProgressBarFill;
        var before = bar.Value;
        LackNotes(pilot);
        BuyNotes(pilot);

        var live = pilot.Owner.Events.Live!;
        var points = live.LeagueInfo.Targets[0].Points;
        // The points come after the shop has closed, so the bar rises only if it still follows the
        // event.
        live.AddPoints(pilot.World, points);
        pilot.Play(5);
        Assert.That(bar.Value, Is.GreaterThan(before));

        // The server knows nothing of these points.
        live.Points -= points;
    }

    [TestCase(ProjectTests.OpeningTheOffice, "UIAlliancesPurchaseLogoParts > ConfirmButton", TestName = "UnderTheShop: an alliance's logo is chosen")]
    [TestCase(ProjectTests.Joining, "UIAlliancesResupply > PurchaseButton", TestName = "UnderTheShop: an alliance gets a gift")]
    public void ASheetOfTheAlliancesTakesTheNewNotes(string opening, string key)
    {
        // Without a single note the first click on the key cannot pay, and leads into the shop
        // without LackNotes.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => { Arrange(world); world.Player!.Notes = 0; } });
        new Script(pilot, TestContext.Out.WriteLine).Run(opening);
        if (opening == ProjectTests.Joining)
        {
            pilot.Click("Alliance/DONATE_TO_ALLIANCE_TEXT");
            pilot.Click("Sliders[0] > Slider");
        }
        else
        {
            pilot.Click("Alliance/DESIGN_EMBLEM");
            UIAlliancesDialog.Instance.LogoSelector.PreviewLogoElement.SetBackgroundSprite(Parameters.Current.AllianceLogo.Frames[^1]);
            pilot.Click("UIAlliancesLogoSelector > MainKey");
        }

        // The same key is clicked twice: the first click fails for want of notes, the second has
        // to pay with the new ones. Were the sheet still counting the old notes, the message about
        // the shortage would come back.
        pilot.Click(key);
        BuyNotes(pilot, "Safe full of notes");
        pilot.Click(key);
        pilot.SeesNo("General/NOT_ENOUGH_HC_TITLE");
    }

    private static void Arrange(SandboxData world)
    {
        foreach (var lorry in world.VehicleList.FindAll(static lorry => lorry.Route is not null)) lorry.ParkIntent();
        var player = world.Player!;
        // The item is a copy, so that setting its stack to 1 leaves the one in the shared
        // parameters as it is.
        var item = Parameters.Current.GlobalInventoryData.Items.Select(static item => item.InnerType).OfType<SoftCurrencyItem>().First().Copy();
        item.StackAmount = 1;
        player.InventoryItems.Add(new(item));
        player.Coins = 50_000_000;
        player.HasReceivedFirstSpenderBonusReward = true;
        // Complete but not collected, so that the jobs have a reward to hand out in the case that
        // clicks ContractIcon.
        player.LevelGoals[20].Complete();
        player.LevelGoals[20].RewardCollected = false;
    }

    /// <summary>
    /// Asks for one note more than there are, so the payment fails at any balance: with 0 notes it
    /// asks for 1, with 50 for 51.
    /// </summary>
    private static void LackNotes(Pilot pilot) => Assert.That(pilot.Owner.TryPayNotes(pilot.Owner.Notes + 1, ""), Is.False);

    private static void BuyFuel(Pilot pilot)
    {
        pilot.Click("ResourcesFuel.CustomButton");
        pilot.Click("General/CLAIM_TEXT");
        pilot.Play(2);
        pilot.Press("Escape");
    }

    /// <summary>
    /// Needs the offer to enter the shop on the screen. The balance is compared with the one
    /// before, so the size of the pack doesn't matter.
    /// </summary>
    private static void BuyNotes(Pilot pilot, string pack = "Only once")
    {
        var notes = pilot.Owner.Notes;
        pilot.Click("General/ENTER_SHOP_TEXT");
        pilot.Click($"{pack} > PurchaseButton");
        pilot.Click("IAPConfirmationWindow > ConfirmButton");
        // The store answers later than the click, and what follows the purchase can only be
        // clicked through once nothing is pending.
        pilot.PlayUntil(static () => !Store.IsPending);
        pilot.ClickThrough();
        pilot.Press("Escape");
        Assert.That(pilot.Owner.Notes, Is.GreaterThan(notes));
    }
}
