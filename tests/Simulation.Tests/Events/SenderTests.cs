/*
 * Checks what a client puts into its outgoing queue and when. The first two tests use a single
 * client world and read its queue, once with links that come and go and once with purchases that
 * must fail. The last joins a client to a server and compares the messages of both directions,
 * then the worlds themselves.
 */
using Simulation.Configuration;

namespace Simulation.Tests.Events;

public sealed class SenderTests
{
    [Test]
    public void EventsAreNumberedOnceWhoeverListens()
    {
        using var world = new TestWorld { IsClient = true };
        var sandbox = world.Sandbox;
        sandbox.SendEvent.VehicleMarkNewClear();
        // The first event took number 1 with nobody there to carry it, and is not handed to links
        // that come later. The first link then gets event 2 only, the second gets 2 and 3, hence 1
        // and 2 waiting.
        TubeEnd[] links = [new(sandbox), new(sandbox)];
        sandbox.SendEvent.SetLastUsedVehicleType("Lorry");
        links[0].Disconnect();
        sandbox.SendEvent.DropCoins();

        Assert.That(sandbox.PacketQueueOut.Select(packet => (packet.ID, packet.Type)),
            Is.EqualTo(new[] { (1, "VehicleMarkNewClear"), (2, "SetLastUsedVehicleType"), (3, "DropCoins") }));
        Assert.That(links.Select(link => link.Waiting), Is.EqualTo(new[] { 1, 2 }));
        links[1].Disconnect();
    }

    [Test]
    public void WhatCannotBePaidIsNotSent()
    {
        using var world = new TestWorld { IsClient = true };
        world.AddRoad(new(300, 0, 300), new(400, 0, 300));
        Parameters.Current.CoinOfferings.Add(new() { CurrencyAmount = 1, CoinsLevels = [10] });
        Parameters.Current.RoadSpeedBoosterNotesPriceShort = 5;
        Parameters.Current.VehicleInfos["Lorry"].LevelInfos[0].CostCoins = 5;
        var (sandbox, send) = (world.Sandbox, world.Sandbox.SendEvent);

        Assert.That(send.TryRoadSpeedBoosterPurchaseShort(sandbox.Roads[0]), Is.False);
        Assert.That(send.VehiclePurchase(Parameters.Current.VehicleInfos["Lorry"], null, null, () => { }), Is.Null);
        // A refused purchase must not even use up an event number, nor leave a vehicle behind.
        Assert.That((sandbox.PacketQueuePointerOut, sandbox.VehicleList.Count), Is.EqualTo((0, 0)));
    }

    /// <summary>The events that park the vehicles arrive first, so the server finds the road empty. Without them it parks them itself, and says so.</summary>
    [TestCase(true, "VehicleRouteChange VehicleRouteChange RoadRemoval", "")]
    [TestCase(false, "RoadRemoval", "VehicleRouteChange VehicleRouteChange")]
    public void WhoDrivesOnASoldRoadIsParked(bool isKnown, string toServer, string toClient)
    {
        using var ends = new TwoEnds();
        ends.Both(world =>
        {
            // In the second case only the server knows of the two routes, so the client sells a
            // road that it takes for empty.
            if (!isKnown && world.IsClient) return;
            foreach (var vehicle in world.VehicleList.GetRange(0, 2)) vehicle.ChangeRoute(new() { Path = [105, 1005], TransportableType = "Apples" });
        });

        ends.Client.SendEvent.RoadRemovalIntent(ends.Client.Roads[0]);

        Assert.That(ends.Deliver(), Is.EqualTo((toServer, toClient)));
        Assert.That(ends.Differences(), Is.Empty);
        Assert.That(ends.Server.VehicleList, Has.All.Property("Route").Null);
    }
}
