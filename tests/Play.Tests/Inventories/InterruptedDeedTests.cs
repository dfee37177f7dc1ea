/*
 * Breaks off a deed in five ways, from quitting to a dead server, and checks that nothing was lost
 * or handed out twice. Each test takes a total once at the start, in which a thing weighs the same
 * before and after it is used, and compares it after every fault. Interrupt performs the deed,
 * causes the fault and brings the game back. The faults run one after another in the same game, so
 * the stock arranged at the start must last for them all.
 */
using Client.Inventories;
using Client.Jobs;
using Play.Tests.Sequences;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Rewards;

namespace Play.Tests.Inventories;

/// <summary>Whatever breaks off right after the click: a thing is either still there, or it was used and has brought what it holds.</summary>
public sealed class InterruptedDeedTests : PlayedTest
{
    private Pilot _pilot = null!;

    private enum Fault { Quit, Reload, SilentLink, CutLink, DeadServer }

    private static UIInventoryHeadQuartersContent Shelves => UIHeadquartersPanel.Instance.InventoryHq;

    [Test]
    public void ABoxAndALorryAreHandedOutOnce()
    {
        _pilot = Start(new PilotOptions { Company = 20, Arrange = FillShelves });
        // Taken once and never renewed, so a loss in an early round also fails the later ones.
        var owned = CountThings();

        foreach (var fault in Enum.GetValues<Fault>())
            foreach (var kind in new[] { typeof(InventoryBox), typeof(VehicleItem) })
            {
                if (!UIHeadquartersPanel.Instance.IsVisible) _pilot.Click("Headquarters");
                _pilot.Click(Shelves.Object.GetBelow<UIInventorySlot>().Single(slot => slot.Entity?.GetType() == kind).SlotBtn);
                Interrupt(fault, () =>
                {
                    _pilot.Click("CollectButton");
                    // Lorries come as a stack, so the slider asks how many to use. The box needs
                    // no second key.
                    if (kind == typeof(VehicleItem)) _pilot.Click("QelLibUISliderPanel > ButtonRight");
                });
                Assert.That(CountThings(), Is.EqualTo(owned), $"{kind.Name}, {fault}");
            }
    }

    [Test]
    public void TheRewardOfALevelsJobsIsPaidOnce()
    {
        _pilot = Start(new PilotOptions { Company = 20, Arrange = FinishJobs });
        var paid = CountUnpaid();

        foreach (var fault in Enum.GetValues<Fault>())
        {
            // Some faults leave the panel open and others close it, and a click on the icon is
            // only wanted in the second case.
            if (!UIJobsContractsPanel.Instance.IsVisible) _pilot.Click("ContractIcon");
            Interrupt(fault, () =>
            {
                _pilot.Click("General/JOBS_PANEL_CLAIM");
                _pilot.Click(GiftDeeds.TakeIt);
                if (GiftDeeds.IsAskedWhenToUse) _pilot.Click(GiftDeeds.Keep);
            });
            Assert.That(CountUnpaid(), Is.EqualTo(paid), $"{fault}");
        }
    }

    /// <summary>
    /// The link faults must be in place before the deed, so that it is done without an answer.
    /// Quitting, reloading and the server's death come after it. In each case the game is playable
    /// again before ClickThrough clears whatever is left on screen.
    /// </summary>
    private void Interrupt(Fault fault, Action deed)
    {
        if (fault == Fault.SilentLink) _pilot.MuteLink();
        if (fault == Fault.CutLink) _pilot.CutLink();
        deed();
        switch (fault)
        {
            case Fault.Quit: _pilot.Quit(); _pilot.Open(); break;
            case Fault.Reload: Interruption.Reload(_pilot); break;
            // A muted link is cut before it is mended, so the silence ends in a new connection.
            case Fault.SilentLink: _pilot.CutLink(); _pilot.MendLink(); break;
            case Fault.CutLink: _pilot.MendLink(); break;
            case Fault.DeadServer: _pilot.KillServer(); _pilot.MendLink(); break;
        }
        _pilot.ClickThrough();
    }

    private (int Notes, int Vehicles, int Boosters) CountThings()
    {
        var (boxes, lorries) = (Count<InventoryBox>(), Count<VehicleItem>());
        // A box holds 10 notes and one booster, so it is counted as those. With 50 notes and 7
        // boxes the sum is 50 + 70 = 120; after one is opened it is 60 + 60 = 120. A lorry counts
        // the same on the shelves and on the road.
        return (_pilot.Owner.Notes + 10 * boxes, _pilot.World.VehicleList.Count + lorries, Count<BoostAllRoadsItem>() + boxes);

        int Count<T>() => _pilot.Owner.InventoryItems.Where(static entry => entry.Item is T).Sum(static entry => entry.Item.GetStackAmount());
    }

    /// <summary>The balance that the player would have without the rewards that he has taken.</summary>
    private (long Coins, int Notes, int Items) CountUnpaid()
    {
        // Collected rewards are taken off again, so a correct payment changes nothing: 10000 coins
        // plus a reward of 500 gives 10500 - 500. A reward marked as collected but not paid lowers
        // the result, and one paid twice raises it.
        var taken = _pilot.Owner.LevelGoals.Values.Where(static goals => goals.RewardCollected).Select(static goals => goals.Reward).ToList();
        return (
            _pilot.Owner.Coins - taken.OfType<CoinsReward>().Sum(static reward => reward.Value),
            _pilot.Owner.Notes - taken.OfType<NotesReward>().Sum(static reward => reward.Value),
            _pilot.Owner.InventoryUnits - taken.OfType<BoosterReward>().Count());
    }

    private static void FillShelves(SandboxData world)
    {
        var catalog = Parameters.Current.GlobalInventoryData;
        var lorry = catalog.Items.Select(static item => item.InnerType).OfType<VehicleItem>().First().Copy();
        foreach (var entry in new[] { lorry, new InventoryBox(catalog.Boxes[^1]) })
        {
            // Each of the five faults may use up one of each kind, so seven leaves some to spare.
            entry.StackAmount = 7;
            world.Player!.InventoryItems.Add(new(entry));
        }
        world.Player!.InventoryLevel = catalog.MaxLevel - 1;
    }

    private static void FinishJobs(SandboxData world)
    {
        // The array is a snapshot, so that routes can be deleted while looping.
        foreach (var route in world.Routes.ToArray()) route.Delete();
        foreach (var (level, goals) in world.Player!.LevelGoals)
        {
            // Levels up to 20 are completed but left uncollected, which gives each fault a reward
            // to claim.
            if (level > 20) continue;
            goals.Complete();
            goals.RewardCollected = false;
        }
    }
}
