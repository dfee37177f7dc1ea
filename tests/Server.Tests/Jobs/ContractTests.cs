/*
 * Takes a contract through its life on a client and a server joined by a Duet: offered, exchanged,
 * accepted, then won, collected too early or lost to the clock. What the client does stays
 * unanswered until Deliver, which returns the names of the messages that came back, so the tests
 * check order and number of answers as well as the resulting state. Exchange and LoseContract are
 * steps of the long test and rely on the Duet that it has opened.
 */
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Model;

namespace Server.Tests.Jobs;

public sealed class ContractTests
{
    /// <summary>
    /// World and Slot are looked up at each use, so they follow the client when it gets a new
    /// world. A contract kept in a local variable doesn't.
    /// </summary>
    private static SandboxData World => HeadlessClient.World;
    private static InGameContractSlot Slot => World.ContractSlots[0];

    [Test]
    public void OneContractIsExchangedAndWonAndTheNextOneIsLost()
    {
        using var duet = new Duet();
        // The view asks again while it waits.
        World.SendEvent.ContractCreated(new());
        World.SendEvent.ContractCreated(new());
        // The tuple is worked out from left to right: pending before the delivery, one answer for
        // the two requests, no longer pending after it.
        Assert.That((Slot.IsPending, duet.Deliver(), Slot.IsPending), Is.EqualTo((true, "ContractCreated", false)));

        while (Slot.IgContract!.Contract!.Name != "Shopping spree") Exchange(duet);
        // Kept because the slot holds another contract once the reward is collected.
        var won = Slot.IgContract;
        Slot.AcceptContract();
        duet.Deliver();
        while (!won.IsCompleted()) World.SendEvent.VehiclePurchase(Parameters.Current.VehicleInfos["Bison"], "", null, () => { });
        // Read after the purchases, so that the difference below is the reward alone.
        var coins = World.Player!.Coins;
        Slot.CollectReward();
        Slot.CollectReward();
        // Both calls to CollectReward are answered, but there is one completion and one new
        // contract, and the next check allows only one reward.
        Assert.That(duet.Deliver(), Is.EqualTo("ContractCompletedNotification ContractCollected ContractCollected ContractCreated"));
        Assert.That(World.Player.Coins - coins, Is.EqualTo(won.Contract!.ThreeStarRating.Reward.SC));
        Assert.That((Slot.IsPending, ContractManager.IsOnCooldown(World, won.ID)), Is.EqualTo((false, true)));

        duet.Leap(QelTimespan.FromMinutes(10));
        // The slot may have been refilled during the leap, so a contract is requested only if it
        // is empty.
        if (Slot.IgContract is null) World.SendEvent.ContractCreated(new());
        duet.Deliver();
        LoseContract(duet);
        Assert.That(duet.FindDifferences(), Is.Empty);
        Assert.That(duet.TakeComplaints(), Is.Empty);
    }

    [Test]
    public void AnUnfinishedContractPaysNothingAndGoesOn()
    {
        using var duet = new Duet();
        World.SendEvent.ContractCreated(new());
        duet.Deliver();
        Slot.AcceptContract();
        duet.Deliver();
        var (id, coins) = (Slot.IgContract!.ID, World.Player!.Coins);

        // Only the client's count is raised here. The server knows of no progress and refuses, and
        // the client gets a new world in which the same contract stands at 0 and the coins are
        // unchanged.
        Slot.IgContract.CompletedCount = Slot.IgContract.MaxCount;
        Slot.CollectReward();
        duet.WaitForNewWorld();

        Assert.That((Slot.IgContract!.ID, Slot.IgContract.CompletedCount, Slot.IsPending, World.Player!.Coins), Is.EqualTo((id, 0, false, coins)));
    }

    private static void Exchange(Duet duet)
    {
        // As the event names no price, the client has to pay by itself, or the two ends would
        // differ in their coins.
        World.Player!.PayWithCoins(Parameters.Current.ContractReRollCostSC);
        World.SendEvent.ContractCreated(new() { IsReroll = true });
        duet.Deliver();
    }

    private static void LoseContract(Duet duet)
    {
        var lost = Slot.IgContract!;
        Slot.AcceptContract();
        duet.Deliver();
        // Stops five minutes before the limit. With the five minutes further down, the whole limit
        // has passed since the first yes, but only five minutes since the second, so a clock
        // started anew would leave the contract running.
        duet.Leap(lost.Contract!.TimeLimit - QelTimespan.FromMinutes(5));
        // A second yes brings no more time.
        World.SendEvent.ContractAccepted(new());
        duet.Deliver();
        duet.Leap(QelTimespan.FromMinutes(5));

        var coins = World.Player!.Coins;
        Slot.CollectReward();
        // A lost contract is collected without a completion notice and brings no coins. The
        // delivery comes first in the tuple, so the coins are read after the answer.
        Assert.That((duet.Deliver(), World.Player.Coins), Is.EqualTo(("ContractCollected ContractCreated", coins)));
    }
}
