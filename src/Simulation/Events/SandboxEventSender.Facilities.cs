/*
 * Creates facilities, runs their construction and upgrades, and sells supply boosters for them. An
 * upgrade starts with an investment that fixes its end time, can be started or stopped, and is
 * finished by a request that the server answers. The client applies starts, stops and investments
 * at once, whereas for an ending it only marks the facility as pending. After sending, the
 * construction and upgrade methods tell the building presenter that work was ordered. Boosters
 * take the payment themselves and start locally before the packet goes out.
 */
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

/// <summary>Factories, the work on them and what speeds them up.</summary>
public sealed partial class SandboxEventSender
{
    /// <summary>The caller has paid.</summary>
    public FacilityData FacilityCreation(FactoryCreationParam param)
    {
        // Replaces any ID the caller has put in. It has to come before Create and Send, which both
        // use it.
        param.ID = Sandbox.AllocateUniqueNodeID();
        var facility = FacilityData.Create(Sandbox, param);
        // A status given in the parameters wins; without one, the status that Create has set
        // stays.
        facility.UpgradeStatus = param.UpgradeStatus ?? facility.UpgradeStatus;
        _processor.TrackNew(GoalSystem.HardCoded.Buildables.Facility);
        Send(SimulatonDataPacketTypes.FacilityCreation, param);
        return facility;
    }

    /// <summary>The caller has paid. The work for the next level begins with that.</summary>
    public void FacilityUpgradeInvestment(FacilityData facility, int cost)
    {
        // The end is computed once and used both locally and in the packet, so the two ends don't
        // drift by the time of the transfer. The duration is that of the next level: a facility at
        // level 2 takes the time listed for level 3.
        var end = Timekeeper.CurrentPhysicsStamp + facility.TypeInfo.GetUpgradeTimeInfo(facility.Level + 1).TimeToUpgrade;
        if (IsClient)
        {
            // The end time is assigned after both processor calls, so the value that is also sent
            // is the one that stands when the overlay and the route list are refreshed.
            _processor.FacilityUpgradeStart(facility);
            _processor.FacilityUpgradeInvestment(facility, cost);
            facility.UpgradeStatus.UpgradeTimestamp = end;
            Presenters.Entities.OverlayChanged(facility, visibility: true);
            Presenters.Routes.ListChanged();
        }
        Send(SimulatonDataPacketTypes.FacilityUpgradeInvestment, new FacilityUpgradeParam { ID = facility.ID, Cost = cost, UpgradeTimestamp = end });
        Presenters.Buildings.WorkOrdered(facility);
    }

    /// <summary>Ends the first construction: for notes, or for nothing when its time is over. The server says when it has.</summary>
    public void FacilityBuildCompleted(FacilityData facility, int cost)
    {
        AwaitEndOfWork(facility);
        Send(SimulatonDataPacketTypes.FacilityBuildCompleted, new FacilityUpgradeParam { ID = facility.ID, Cost = cost });
        Presenters.Buildings.WorkOrdered(facility);
    }

    /// <summary>Ends the work on the next level: for notes, or for nothing when its time is over. The server says when it has.</summary>
    public void FacilityUpgradeComplete(FacilityData facility, int cost)
    {
        AwaitEndOfWork(facility);
        // The upgrade counts for the goals when its end is asked for, not when the server confirms
        // it. FacilityBuildCompleted has no such count, because FacilityCreation has counted the
        // new facility already.
        _processor.TrackUpgrade(GoalSystem.HardCoded.Buildables.Facility);
        Send(SimulatonDataPacketTypes.FacilityUpgradeComplete, new FacilityUpgradeParam { ID = facility.ID, Cost = cost });
        Presenters.Buildings.WorkOrdered(facility);
    }

    public void FacilityUpgradeStart(FacilityData facility)
    {
        if (IsClient) _processor.FacilityUpgradeStart(facility);
        SendID(SimulatonDataPacketTypes.FacilityUpgradeStart, facility);
        Presenters.Buildings.WorkOrdered(facility);
    }

    public void FacilityUpgradeStop(FacilityData facility)
    {
        if (IsClient)
        {
            _processor.FacilityUpgradeStop(facility);
            Presenters.Routes.ListChanged();
        }
        SendID(SimulatonDataPacketTypes.FacilityUpgradeStop, facility);
        Presenters.Buildings.WorkOrdered(facility);
    }

    /// <summary>
    /// The three purchases differ only in the packet type, which also selects price and duration.
    /// </summary>
    public bool TryFacilitySupplyBoosterPurchaseLong(FacilityData facility, Parameters.TransportableInfo transportable) =>
        TryBuySupplyBooster(facility, transportable, SimulatonDataPacketTypes.FacilitySupplyBoosterPurchaseLong);

    public bool TryFacilitySupplyBoosterPurchaseMedium(FacilityData facility, Parameters.TransportableInfo transportable) =>
        TryBuySupplyBooster(facility, transportable, SimulatonDataPacketTypes.FacilitySupplyBoosterPurchaseMedium);

    public bool TryFacilitySupplyBoosterPurchaseShort(FacilityData facility, Parameters.TransportableInfo transportable) =>
        TryBuySupplyBooster(facility, transportable, SimulatonDataPacketTypes.FacilitySupplyBoosterPurchaseShort);

    private void AwaitEndOfWork(FacilityData facility)
    {
        // Does nothing on the server, or when no work is running, so the ending methods can call
        // it without checking first. On the client it only raises the pending flag; the level and
        // the end time stay as they are.
        if (!IsClient || !facility.IsUpgrading) return;

        facility.UpgradeStatus.IsPending = true;
        Presenters.Entities.OverlayChanged(facility, visibility: true);
    }

    private bool TryBuySupplyBooster(FacilityData facility, Parameters.TransportableInfo transportable, SimulatonDataPacketTypes purchase)
    {
        // The packet type serves as the key for the price and the duration. Neither is in the
        // packet, so the other end has to derive both from that type, the facility and the
        // transportable.
        var (notes, duration) = SandboxEventProcessor.GetSupplyBooster(purchase, facility, transportable);
        // A refused payment leaves before the booster starts and before anything is sent, so false
        // means that nothing has happened.
        if (!Player.TryPayNotes(notes, "")) return false;
        FacilitySupplyBoosterEndTimedEvent.StartFacilitySupplyBooster(facility, transportable, duration);
        Send(purchase, new IDTypeParam { ID = facility.ID, Type = transportable.Type });
        Presenters.Analytics.SupplyBoosterBought(purchase, transportable.Type, notes);
        return true;
    }
}
