/*
 * Cuts the link, lets the player take gifts or use boosters, mends the link and checks that
 * nothing was lost, doubled or rolled back. Each test notes the world and the counts just before
 * mending and expects the same ones after Agree. Idle deletes the routes first, so that no lorry's
 * earnings blur the comparison.
 */
using Client.Inventories;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;

namespace Play.Tests.DailyRewards;

/// <summary>While the link is broken everything goes on, and the server hears of it afterwards.</summary>
public sealed class BrokenLinkGiftTests : PlayedTest
{
    [Test]
    public void GiftsOfTwoDaysTakenAroundMidnightArePaidOnce()
    {
        // The default start is ten in the morning by Greenwich, so 13 hours and 50 minutes more
        // give 23:50; the 15 minutes hurried below end at 00:05 on the next day.
        var tenToMidnight = new PilotOptions().Start + QelTimespan.FromMinutes(13 * 60 + 50);
        var pilot = Start(new PilotOptions { Company = 5, Start = tenToMidnight, Zone = TimeZoneInfo.Utc, Arrange = Idle });
        var today = pilot.Owner.GetCurrentDateTimeOffset().Day;
        pilot.CutLink();

        pilot.Click("DailyRewardsHUDElement");
        // The first day's gifts aren't kept and the second day's are; the sum of both results must
        // match the units on the shelves.
        var kept = pilot.TakeDailyGifts(keeps: false);
        pilot.Hurry(TimeSpan.FromMinutes(15));
        kept += pilot.TakeDailyGifts(keeps: true);
        var (world, coins) = (pilot.World, pilot.Owner.Coins);
        pilot.MendLink();

        pilot.Agree();
        Assert.That((pilot.World, pilot.Owner.Coins, pilot.Owner.InventoryUnits), Is.EqualTo((world, coins, kept)));
        // Days count from 1 and the list from 0: for the 19th it skips 18 entries and reads the
        // 19th, 20th and 21st, of which the last is still to come.
        Assert.That(pilot.Owner.CalendarRewards.Rewards.Skip(today - 1).Select(static day => day.Claimed).Take(3), Is.EqualTo(new[] { true, true, false }));
    }

    [Test]
    public void BoostersFromTheShelvesRunAsLongAtBothEnds()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = FillShelves });
        pilot.CutLink();

        pilot.Click("Headquarters");
        // Each round has to use up a unit, or the loop wouldn't end; the headquarters are opened
        // again whenever using a booster has closed them.
        while (pilot.Owner.InventoryUnits > 0)
        {
            pilot.Click("CollectButton");
            pilot.Click("QelLibUIInfoPanel > General/INVENTORY_USE_BTN");
            pilot.Hurry(TimeSpan.FromMinutes(2));
            if (!UIHeadquartersPanel.Instance.IsVisible) pilot.Click("Headquarters");
        }
        var (world, boosters) = (pilot.World, pilot.Owner.Boosters.Count);
        pilot.MendLink();

        pilot.Agree();
        Assert.That((pilot.World, pilot.Owner.Boosters.Count), Is.EqualTo((world, boosters)));
    }

    private static void FillShelves(SandboxData world)
    {
        Idle(world);
        world.Player!.InventoryLevel = 3;
        foreach (var item in Parameters.Current.GlobalInventoryData.Items.Select(static item => item.InnerType!).OfType<BoosterItem>())
        {
            // The stack is set on a copy, because the item itself belongs to the parameters that
            // the whole game shares.
            var copy = item.Copy();
            copy.StackAmount = 1;
            world.Player.InventoryItems.Add(new(copy));
        }
    }

    private static void Idle(SandboxData world)
    {
        // The loop runs over a copy of the list, so routes can be deleted on the way.
        foreach (var route in world.Routes.ToArray()) route.Delete();
    }
}
