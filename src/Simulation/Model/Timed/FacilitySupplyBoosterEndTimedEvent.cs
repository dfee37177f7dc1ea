/*
 * Boosts one cargo of a facility for a limited time, filling its storage at the start and again at
 * the end. StartFacilitySupplyBooster works out the end, records it in SupplyBoosters and passes
 * it to Start, which queues the event. RunEvent then drops the record. The end is held both there
 * and in TimedEvents, so the two must change together.
 */
using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Simulation.Model.Timed;

/// <summary>While a supply booster runs, a place never lacks one kind of cargo; it ends with a full storage.</summary>
public sealed class FacilitySupplyBoosterEndTimedEvent(SandboxDataChildFacility facility, Parameters.TransportableInfo transportable, Timestamp stamp)
    : SandboxTimedEvent(facility.Sandbox, stamp)
{
    public SandboxDataChildFacility Facility { get; } = facility;
    public Parameters.TransportableInfo Transportable { get; } = transportable;

    /// <summary>A booster for something that the place makes goes to the ingredients.</summary>
    public static void StartFacilitySupplyBooster(SandboxDataChildFacility facility, Parameters.TransportableInfo transportable, QelTimespan interval)
    {
        // A repeated start queues a new end, so the pending one has to go first; otherwise the
        // earlier event would drop the extended boost too soon.
        Remove<FacilitySupplyBoosterEndTimedEvent>(facility.Sandbox, pending => pending.Facility == facility && pending.Transportable == transportable);
        if (facility.Exports.Contains(transportable))
        {
            foreach (var ingredient in transportable.Requirements.Keys) StartFacilitySupplyBooster(facility, ingredient, interval);
            return;
        }

        var now = Timekeeper.CurrentPhysicsStamp;
        // Time left is kept: a boost that ends at 12:00 and gets another hour at 11:30 ends at
        // 13:00. A missing or expired one counts from now.
        var end = (facility.SupplyBoosters.TryGetValue(transportable, out var current) && current > now ? current : now) + interval;
        facility.SupplyBoosters[transportable] = end;
        Start(facility, transportable, end);
        SupplyChanged(facility);
    }

    /// <summary>
    /// Leaves SupplyBoosters alone, so the caller must see to the matching entry.
    /// </summary>
    public static void Start(SandboxDataChildFacility facility, Parameters.TransportableInfo transportable, Timestamp stamp)
    {
        Fill(facility, transportable);
        facility.Sandbox.TimedEvents.Add(new FacilitySupplyBoosterEndTimedEvent(facility, transportable, stamp));
    }

    public static void FacilityDeleted(SandboxDataChildFacility facility) =>
        ForceRun<FacilitySupplyBoosterEndTimedEvent>(facility.Sandbox, pending => pending.Facility == facility);

    public override void RunEvent()
    {
        Fill(Facility, Transportable);
        Facility.SupplyBoosters.Remove(Transportable);
        SupplyChanged(Facility);
    }

    /// <summary>As a new factory's storage is full. An upgraded one may hold more, and keeps that.</summary>
    private static void Fill(SandboxDataChildFacility facility, Parameters.TransportableInfo transportable) =>
        facility.Storage[transportable] = Math.Max(facility.CountInStorage(transportable), Parameters.Current.FacilityStorageLimit);

    private static void SupplyChanged(SandboxDataChildFacility facility)
    {
        Presenters.Entities.OverlayChanged(facility, visibility: true);
        Presenters.Routes.ListChanged();
    }
}
