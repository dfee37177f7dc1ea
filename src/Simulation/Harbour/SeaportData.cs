/*
 * Holds the seaport's level, collider and road links, while the other parts of the class look
 * after docks and trade slots. Both Create methods run the constructor, which adds the port to the
 * sandbox, and then add the collider; Delete takes both out again. The level decides how many
 * docks and slots there are, and TryLevelUp only ever adds to them.
 */
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Roads;

namespace Simulation.Harbour;

/// <summary>Where ships load, and from where they sail on trade voyages.</summary>
public sealed partial class SeaportData : SandboxDataChildNode
{
    public const float ColliderSize = 6;

    public static readonly Vector3 BoxSizeMin = new(-30, -2, 2);
    public static readonly Vector3 BoxSizeMax = new(30, 2, 30);

    private SeaportData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        Type = data.Type;
        LevelInfo = FindLevel(Parameters.Current.SeaportInfo.LevelInfos);
        // The docks start empty even for a saved port; its ships come back later through
        // TryTakeBack.
        DockedShips = new ShipData?[LevelInfo.Docks];
        // Only a null list is filled up to the level's number. Saved slots are taken as they are,
        // even when there are fewer.
        if (data.Slots is null) AddSlots();
        else foreach (var slot in data.Slots) TradeSlots.Add(SeaportSlot.Create(sandbox, slot));
        sandbox.Seaports.Add(this);
    }

    public string Type { get; }
    public SeaportLevelInfo LevelInfo { get; private set; }

    public bool CanUpgrade => LevelInfo.NextLevel is not null;

    public static SeaportData Create(SandboxData sandbox, Serialized data)
    {
        var seaport = new SeaportData(sandbox, data);
        seaport.AddNewCollider();
        return seaport;
    }

    /// <summary>Opens a new one; all its slots wait for their first deal.</summary>
    public static SeaportData Create(SandboxData sandbox, SeaportCreationParam data)
    {
        // Slots is left null here, which makes the constructor add fresh ones.
        var seaport = Create(sandbox, new Serialized { ID = data.ID, Level = data.Level, Position = data.Position, Rotation = data.Rotation, Type = data.Type });
        Presenters.Entities.Created(seaport, withOverlay: true);
        return seaport;
    }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Seaport;
    public override ICollider ColliderGetNew() => OBB.CreateFrom(Box.FromMinMax(BoxSizeMin, BoxSizeMax), Rotation, this);
    public override float GetColliderSize() => ColliderSize;
    public override string GetLocalizedName() => LocalizedTerms.General.SEAPORT_NAME;

    /// <summary>Ships keep their docks and slots their deals; new slots come last.</summary>
    public bool TryLevelUp()
    {
        // At the highest level nothing changes and nobody is told.
        if (LevelInfo.NextLevel is not { } next) return false;

        LevelInfo = next;
        Level = next.Level;
        // The array never shrinks, so the copy always fits and no docked ship is lost: going from
        // 3 docks to a level with 2 keeps 3.
        var docks = new ShipData?[Math.Max(next.Docks, DockedShips.Length)];
        DockedShips.CopyTo(docks, 0);
        DockedShips = docks;
        // Reads LevelInfo, so it must come after the new level is set.
        AddSlots();
        Presenters.Harbour.SeaportLevelChanged(this);
        Presenters.Entities.OverlayChanged(this);
        return true;
    }

    /// <summary>The docked ships come along: vehicles reach them by the same road.</summary>
    public override RoadConnection ConnectToRoad(RoadData road)
    {
        var connection = base.ConnectToRoad(road);
        // Each ship skips the recalculation, which then runs once for all of them below.
        foreach (var ship in DockedShips) ship?.UpdateRoadConnection(this, recalculate: false);
        Sandbox.ReCalculateTrafficSignPathfinding();
        return connection;
    }

    public override void DisconnectRoad(RoadData road)
    {
        base.DisconnectRoad(road);
        foreach (var ship in DockedShips) ship?.ClearRoads(recalculate: false);
        Sandbox.ReCalculateTrafficSignPathfinding();
    }

    public override void Delete()
    {
        Sandbox.Seaports.Remove(this);
        Sandbox.Colliders.RemoveCollider(this);
        base.Delete();
    }

    /// <summary>
    /// Adds only what is missing, and nothing if there are already enough. A new slot starts out
    /// pending, so PhysicsTick does not ask for a deal for it.
    /// </summary>
    private void AddSlots()
    {
        while (TradeSlots.Count < LevelInfo.TradeDealSlots) TradeSlots.Add(new());
    }
}
