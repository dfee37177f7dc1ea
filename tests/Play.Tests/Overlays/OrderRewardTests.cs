/*
 * Checks that the rewards of finished orders, which hang over a town for a few seconds after
 * collection, are paid once and credited to the right moment. FinishOrders or PrepareToGrow
 * completes orders while the world is arranged; the tests then send FacilityRequestCollection and
 * act while the reward still hangs. The length of each Play call therefore matters: about one
 * second leaves the reward hanging, and three more let it arrive. Purchases, player levels, town
 * levels and contracts are each tried within that gap.
 */
using Client.Overlays;
using Client.Overlays.Labels;
using Client.Views;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Model;
using Simulation.Places;
using Simulation.Rewards;

namespace Play.Tests.Overlays;

public sealed class OrderRewardTests : PlayedTest
{
    [Test]
    public void RewardsCountOnceHoweverTheirBubblesEnd()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = FinishOrders });
        // Every step dequeues its own order, since a collected one cannot serve again. At least
        // three are needed before the final loop.
        var orders = new Queue<TransportableRequest>(pilot.World.Cities.SelectMany(town => town.Requests).Where(order => order.UnClaimed));
        var finished = 0;
        UIOverlayManager.Instance.OverlayRequestRewardHandler.OnFinished = () => finished++;

        // The same collection is ended in two ways, by waiting and by a click on the rewards. Of
        // the two, exactly one may call OnFinished.
        Collect(() => pilot.Play(3));
        Collect(() => pilot.Click("take rewards"));
        Assert.That(finished, Is.EqualTo(1));

        var filmed = orders.Dequeue();
        var withFilm = pilot.Owner.Coins + filmed.GetSCValue() + filmed.GetAdSCValue();
        pilot.LookAt(filmed.Facility.Position);
        pilot.World.SendEvent.FacilityRequestCollection(filmed);
        // Long enough for the film button to appear, short enough for the reward still to hang.
        // After the film its GetAdSCValue comes on top of the ordinary payment.
        pilot.Play(1.2);
        pilot.Click("AdButton");
        pilot.Click("Services/CONSENT_AGREE");
        Assert.That(pilot.Owner.Coins, Is.EqualTo(withFilm));

        // all the rest at once
        while (orders.TryDequeue(out var order)) pilot.World.SendEvent.FacilityRequestCollection(order);
        pilot.Play(4);
        pilot.Restart();

        // Takes the next order, checks that its coins are still held back after one second, then
        // lets end finish the reward. The totals are compared twice, three seconds apart, so a
        // payment that arrived both by click and by time would show.
        void Collect(Action end)
        {
            var order = orders.Dequeue();
            var town = (CityData)order.Facility;
            var (coins, experience, townExperience) = Read();
            // Computed before the collection is sent, from the order as it stands and the balances
            // as they were.
            var paid = (coins + order.GetSCValue(), experience + order.XPValueForPlayer(), townExperience + order.XPValueForCity());
            pilot.LookAt(town.Position);
            pilot.World.SendEvent.FacilityRequestCollection(order);
            pilot.Play(1);
            Assert.That(pilot.Owner.Coins, Is.EqualTo(coins), "they hang over the town first");

            end();
            Assert.That(Read(), Is.EqualTo(paid));
            pilot.Play(3);
            Assert.That(Read(), Is.EqualTo(paid));

            (long, int, int) Read() => (pilot.Owner.Coins, pilot.Owner.Experience, town.Experience);
        }
    }

    [Test]
    public void CoinsThatHangOverATownPayForWhatIsBoughtMeanwhile()
    {
        var pilot = Start(new PilotOptions
        {
            Company = 20,
            Arrange = static world =>
            {
                FinishOrders(world);
                // With an empty purse the lorry can be paid for by nothing but the reward that
                // still hangs.
                world.Player!.Coins = 0;
            },
        });
        var (order, type) = (pilot.World.Cities.SelectMany(town => town.Requests).First(order => order.UnClaimed), Parameters.Current.VehicleInfos.Values.First());
        pilot.World.SendEvent.FacilityRequestCollection(order);

        pilot.Play(1);
        Assert.That(pilot.World.SendEvent.VehiclePurchase(type, variant: null, route: null, static () => { }), Is.Not.Null);
        pilot.Play(3);
        // The purchase neither loses nor doubles the reward. An order worth 500 and a lorry
        // costing 200 would leave 300.
        Assert.That(pilot.Owner.Coins, Is.EqualTo(order.GetSCValue() - type.GetPrice().Amount));
    }

    /// <summary>What still hangs over a town was earned before the level, and counts for none of its jobs at either end.</summary>
    [Test]
    public void ALevelComesAfterTheRewardsThatWereCollectedBeforeIt([Values] bool anotherOrderBringsIt)
    {
        var pilot = Start(new PilotOptions { Company = 14, Arrange = FinishOrders });
        // Takes one order per town, so the first two rewards hang over different towns.
        var orders = pilot.World.Cities.SelectMany(town => town.Requests.FindAll(order => order.UnClaimed).Take(1)).ToArray();
        // Leaves the owner one point short once the first order counts. If the level needs 1000,
        // the owner has 400 and the order brings 50, this gives 549, and 549 + 400 + 50 = 999. The
        // other order or Earn(1) then supplies the rest.
        Earn(pilot.Owner.LevelInfo.Experience - pilot.Owner.Experience - orders[0].XPValueForPlayer() - 1);
        pilot.World.SendEvent.FacilityRequestCollection(orders[0]);
        if (anotherOrderBringsIt) pilot.World.SendEvent.FacilityRequestCollection(orders[1]);
        else Earn(1);

        pilot.PlayUntil(() => pilot.Owner.LevelInfo.Level == 15);
        pilot.Play(3);
        pilot.Agree();

        void Earn(int experience) => new PlayerXpReward { Value = experience }.GiveRewardAsItem(pilot.World);
    }

    /// <summary>Its reward still hangs there when the contract ends, or when another one begins.</summary>
    [TestCase(true, 1)]
    [TestCase(false, 0)]
    public void ATownsNewLevelCountsForTheContractThatRunsAtTheClick(bool isRunning, int counted)
    {
        var pilot = Start(new PilotOptions
        {
            Company = 20,
            Arrange = world =>
            {
                foreach (var lorry in world.VehicleList.FindAll(lorry => lorry.Route is not null)) lorry.ParkIntent();
                PrepareToGrow(FindSmallest(world));
                var offer = Parameters.Current.Contracts.First(static contract => contract.ActionData is CityLevelUpData);
                // CreateContract may return null, and the test relies on it succeeding here. The
                // contract sits in slot 0, where the test looks it up again.
                var contract = world.ContractSlots[0].IgContract = ContractManager.CreateContract(world, new() { Contract = offer })!;
                contract.IsAccepted = isRunning;
                // Moves the start back so that 20 seconds remain. With an hour left, the timestamp
                // goes back by 59 minutes and 40 seconds.
                if (isRunning) contract.Timestamp -= contract.RemainingTime - QelTimespan.FromSeconds(20);
            },
        });
        var (town, slot) = (FindSmallest(pilot.World), pilot.World.ContractSlots[0]);
        pilot.LookAt(town.Position);
        // Less than a second is left at the collection, so the contract runs out during the 1.2
        // seconds below while the reward still hangs. The level must count for it all the same.
        if (isRunning) pilot.PlayUntil(() => slot.IgContract!.RemainingTime < QelTimespan.FromSeconds(1));
        pilot.World.SendEvent.FacilityRequestCollection(town.Requests.First(order => order.UnClaimed));
        // Accepted after the collection, so the new level must not count although it shows later.
        if (!isRunning) slot.AcceptContract();

        pilot.Play(1.2);
        // The film button proves that the reward was still hanging at this point.
        pilot.Sees("AdButton");
        pilot.Play(3);
        Assert.That((slot.IgContract!.CompletedCount, slot.IgContract.TimedOut()), Is.EqualTo((counted, isRunning)));
        pilot.Restart();
    }

    [Test]
    public void ATownAnnouncesTheLevelThatAnOrderBrings([Values] bool growsByLeaps, [Values] bool isInSight)
    {
        var pilot = Start(new PilotOptions
        {
            Company = 20,
            Arrange = world =>
            {
                var town = FindSmallest(world);
                // Must come before PrepareToGrow, which copies the target into the count of this
                // same order. The larger order brings enough experience for several levels at
                // once.
                if (growsByLeaps) town.Requests.First(order => !order.IsNone).TargetCount = 1500;
                PrepareToGrow(town);
            },
        });
        var town = FindSmallest(pilot.World);
        var (level, overlay) = (town.LevelInfo.Level, UIOverlayManager.Instance.Get(town.GetClientScript())!);
        var bar = overlay.OverlaySubElements.OfType<UIOverlaySubCityExperience>().Single();
        pilot.LookAt(town.Position);
        // The garage covers the town, and the announcement has to appear even so.
        if (!isInSight) pilot.Click("Garage");
        pilot.World.SendEvent.FacilityRequestCollection(town.Requests.First(order => order.UnClaimed));

        pilot.PlayUntil(() => town.LevelInfo.Level > level);
        Assert.That(town.LevelInfo.Level, growsByLeaps ? Is.GreaterThan(level + 1) : Is.EqualTo(level + 1));
        pilot.Sees(Announce(town.LevelInfo.Level));
        // After a leap the level before the last must not be readable. After a single step it is
        // the old level, which has no announcement.
        Assert.That(pilot.CanSee(Announce(town.LevelInfo.Level - 1)), Is.False, "one covers the other");
        pilot.Play(3);
        Assert.That(bar.LevelText.Text, Is.EqualTo($"{town.LevelInfo.Level}"));
        // The bar must have settled within the new level, both in its number and in its share of
        // experience.
        Assert.That(bar.ExperienceSlider.Value, Is.EqualTo(town.GetRelativeXP()).Within(0.001f));

        string Announce(int grown) => Term.Of("General/PROMPT_CITY_LEVEL_UP_PARAMS_01", town.GetLocalizedName(), grown).Text;
    }

    /// <summary>
    /// Lorries are parked first so that deliveries do not interfere with the counts. Empty requests
    /// are skipped; the others become complete but unclaimed.
    /// </summary>
    private static void FinishOrders(SandboxData world)
    {
        foreach (var lorry in world.VehicleList.FindAll(lorry => lorry.Route is not null)) lorry.ParkIntent();
        foreach (var order in world.Cities.SelectMany(town => town.Requests).Where(order => !order.IsNone))
            order.CurrentCount = order.TargetCount;
    }

    /// <summary>
    /// Called both while arranging and in the test, and has to find the same town each time. It
    /// does so while levels stay unchanged, as MinBy keeps the first of equals.
    /// </summary>
    private static CityData FindSmallest(SandboxData world) =>
        world.Cities.Where(town => town.Requests.Exists(order => !order.IsNone)).MinBy(town => town.LevelInfo.Level)!;

    /// <summary>Its first order is complete, and brings the next level.</summary>
    private static void PrepareToGrow(CityData town)
    {
        var order = town.Requests.First(order => !order.IsNone);
        order.CurrentCount = order.TargetCount;
        // One point below the requirement, so an order worth a single point is enough: with 200
        // required, the town starts at 199.
        town.Experience = Parameters.Current.CityLevelInfos[town.LevelInfo.Level].RequiredXP - 1;
    }
}
