/*
 * Sends the client's yes to a contract and to an alliance task, then lets a lorry fulfil a city
 * request before the client has heard the answers. The setup is delivered step by step, so that
 * both ends know the request and the route before either yes is sent. Afterwards the two ends have
 * to agree, and the request has to count once for the contract and once for the task.
 */
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Vehicles;
using static Server.Tests.Alliances.AllianceDeeds;

namespace Server.Tests.Jobs;

public sealed class BeginningTests : DuetTest
{
    private const int Merribrook = 1005;

    /// <summary>The server counts from its yes on, and the client hears of that only later.</summary>
    [Test]
    public void WhatALorryBringsBeforeTheAnswerCountsForContractAndTaskAtBothEnds()
    {
        var (slot, town) = (World.ContractSlots[0], World.Cities.First(town => town.ID == Merribrook));
        FindContract("Quick errands");
        BuildOffice();
        World.SendEvent.AllianceJoin(Known(OpenAlliance));
        Duet.Deliver();
        var task = FindTask(Duet, task => task.Type == Parameters.AllianceProjectTaskType.SmallCityRequests);
        World.SendEvent.CityRequestCreation(town, Orchard.Exports[0], RequestLength.Small, 3);
        Duet.Deliver();
        World.SendEvent.VehicleRouteChange(World.VehicleList[0], RouteData.GetOrCreate(World, Orchard, town, Orchard.Exports[0])!);
        Duet.Deliver();

        slot.AcceptContract();
        World.SendEvent.AllianceTaskSelect(task);
        // The bound of a hundred steps turns a lorry that doesn't arrive into a failed assertion
        // below, not an endless loop.
        for (var patience = 0; patience < 100 && !town.Requests[0].IsCompleted; patience++) Duet.StepUnheard(50);

        Agree();
        Assert.That((slot.IgContract!.CompletedCount, Project.TaskInProgress!.CurrentProgress), Is.EqualTo((1, 1)));
    }

    private void FindContract(string name)
    {
        World.SendEvent.ContractCreated(new());
        // Both the start and the step of the loop deliver, so the name is read only after the
        // answer to the latest request has arrived.
        for (Duet.Deliver(); World.ContractSlots[0].IgContract!.Contract!.Name != name; Duet.Deliver())
        {
            // The event carries no price, so the coins are taken on the client before it is sent.
            Company.PayWithCoins(Parameters.Current.ContractReRollCostSC);
            World.SendEvent.ContractCreated(new() { IsReroll = true });
        }
    }
}
