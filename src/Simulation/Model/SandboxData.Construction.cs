/*
 * Turns a saved form into a living world. The constructor copies the plain state first, then
 * CreateEntities sends the saved lists through Restore, which runs a create callback for each form
 * and undoes the registrations of one that throws. Contract slots, missing name keys, colliders,
 * counters and the player's deferred setup follow, and a client also gets obstacles for locked
 * areas. Later steps read what earlier ones filled, such as Player, Areas, Cities and
 * BrokenVehicles, so moving a call can leave it with empty lists.
 */
using Simulation.Alliances.Boosts;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Harbour;
using Simulation.Model.Entities;
using Simulation.Model.Timed;
using Simulation.Places;
using Simulation.Players;
using Simulation.Roads;
using Simulation.Shopping;
using Simulation.Vehicles;

namespace Simulation.Model;

public sealed partial class SandboxData
{
    /// <summary>
    /// Builds a world from its saved form. The order matters: nodes attach to roads, ships find their port, vehicles
    /// their routes, and routes need the tables of the whole network.
    /// </summary>
    public SandboxData(Serialized data, PlayerData? player, bool isClient)
    {
        RunTimeTracker.BeginSample("SandboxData constructor");
        IsClient = isClient;
        RequestPoolSmall = data.RequestPoolSmall;
        RequestPoolMedium = data.RequestPoolMedium;
        RequestPoolLarge = data.RequestPoolLarge;
        BrokenVehicles = data.BrokenVehicles ?? [];
        KnownWrecks = data.KnownWrecks ?? [];
        // Must be set before CreateEntities: the constructor of SandboxAreaData calls CheckUnlock,
        // which reads the player's level through the sandbox and takes a missing player for level
        // 0.
        Player = player;
        if (player is not null) player.Sandbox = this;
        CreatedWithSimulationVersion = data.CreatedWithVersion;
        StopSimulation = data.StopSimulation;
        StopRequestGeneration = data.StopRequestGeneration;
        FasterSimulation = data.FasterSimulation;
        SendEvent = new(this);
        TutorialCheckpoints = data.TutorialCheckpoints ?? [];
        TagProductsNotification = data.TagProductsNotification ?? [];
        ContractCooldowns = data.ContractCooldowns ?? [];

        CreateEntities(data);
        InitializeContractSlots(data);
        EnsureLocalization();
        RouteData.SanityCheckAll("sandboxdata constructor", this);
        Colliders.SetupWorldColliders(this);
        // Saved chains win over a random draw from the configuration. The next saved form carries
        // the drawn set, so a world keeps its chains from then on.
        SupplyChainAllowedFacilities = data.SupplyChainAllowedFacilities ?? Parameters.Current.ChainFacilities.GetRandomElement() ?? [];
        CountPassengerRequests();
        player?.DeferredInitializationWithSandbox(this);

        if (isClient) EnterClient();
        IAPShop.CheckAllBundles(this);
        RestoreSupplyBoosters();
        // Gives each active alliance booster an event for its end; without a player or an alliance
        // the loop has nothing to do.
        foreach (var booster in player?.Alliance?.Boosters.GetActiveBoosters() ?? []) AllianceBoosterTimedEvent.Create(this, booster.End);
        RunTimeTracker.EndSample();
    }

    private void CreateEntities(Serialized data)
    {
        Restore(data.Areas, saved => SandboxAreaData.Create(this, saved));
        Restore(data.Roads, saved => RoadData.Create(this, saved));
        Restore(data.Markers, saved => TutorialMarkerData.Create(this, saved));
        Restore(data.Cities, saved => CityData.Create(this, saved));
        Restore(data.Junctions, saved => RoadJunctionData.Create(this, saved));
        Restore(data.Facilities, saved => FacilityData.Create(this, saved));
        Restore(data.BusStops, saved => BusStopData.Create(this, saved));
        Restore(data.GasStations, saved => GasStationData.Create(this, saved));
        Restore(data.Warehouses, saved => WarehouseData.Create(this, saved));
        // Wrapped in a list of one so that a failing office gets the same clean-up as everything
        // else.
        if (data.AllianceOffice is not null) Restore([data.AllianceOffice], saved => AllianceOfficeData.Create(this, saved));
        Restore(data.Seaports, saved => SeaportData.Create(this, saved));
        Restore(data.EntityContainers, saved => EntityContainerData.Create(this, saved));
        Restore(data.Ships, saved => ShipData.Create(this, saved));
        foreach (var seaport in Seaports) seaport.FreeIdleSlots();
        // Walks a copy because Adopt may remove the wreck from BrokenVehicles, which would break
        // an enumeration of the list itself.
        foreach (var wreck in BrokenVehicles.ToArray()) Adopt(wreck);

        // Works on the nodes registered by now, so the lists of nodes above have to be restored
        // first; one that joined later would be missing from the tables until the next call.
        ReCalculateTrafficSignPathfinding();
        Restore(data.Routes, saved => RouteData.Create(this, saved));
        Restore(data.Vehicles, saved => VehicleData.Create(this, saved));
        Restore(data.PlaceableBuildings, saved => PlaceableBuildingData.Create(this, saved));
    }

    /// <summary>Builds things from their saved forms. One whose form names something that is gone is left out; the rest plays on.</summary>
    private void Restore<T>(List<T>? forms, Action<T> create)
    {
        foreach (var form in forms ?? [])
        {
            var known = DataChildEntityList.Count;
            try { create(form); }
            catch (Exception e)
            {
                LogErrorNoTrace("left out", form, "-", e.Message);
                // Entries from index known on were registered by the failed call. With 40 entities
                // before it and two added, indices 41 and 40 are forgotten; going backwards keeps
                // the remaining indices valid while Forget shortens the list.
                for (var i = DataChildEntityList.Count - 1; i >= known; i--) Forget(DataChildEntityList[i]);
            }
        }
    }

    /// <summary>Takes something that was only half built out of the registries that it had reached.</summary>
    private void Forget(SandboxDataChildEntity entity)
    {
        if (entity is SandboxDataChildNode node)
        {
            // The roads outlive the failed node, so each has to drop it from its own Nodes as
            // well.
            foreach (var connection in node.RoadConnections) connection.Road.Nodes.Remove(node);
            DataChildNodeList.Remove(node);
        }
        if (entity is SandboxDataChildFacility facility)
        {
            // Otherwise unlocking the area would still call AdvertiseExports on the half-built
            // facility.
            facility.Area?.Facilities.Remove(facility);
            DataChildFacilityList.Remove(facility);
            Forget(DataChildFacilityDictionary, facility);
        }
        DataChildEntityList.Remove(entity);
        Forget(DataChildEntityDictionary, entity);

        static void Forget<T>(Dictionary<int, T> registry, T entity) where T : SandboxDataChildEntity
        {
            // Removes the entry only if it is this very object. When a second entity with ID 7
            // fails, the one that was registered under 7 before it stays.
            if (registry.GetValueOrDefault(entity.ID) == entity) registry.Remove(entity.ID);
        }
    }

    /// <summary>Wrecks are saved in their live form, so nothing has bound them to the world yet.</summary>
    private void Adopt(BrokenVehicleData wreck)
    {
        if (wreck.Configuration is null)
        {
            LogErrorNoTrace("left out the unknown wreck", wreck.Name);
            BrokenVehicles.Remove(wreck);
            return;
        }
        wreck.Sandbox = this;
        // Reserves the ID so that AllocateUniqueNodeID can't give it to something new.
        PreAllocatedIDs.Add(wreck.ID);
        KnownWrecks.Add(wreck.Name);
    }

    /// <summary>
    /// The configuration decides how many slots there are, and saved ones are matched by position.
    /// With 5 unlock levels and 3 saved slots, the last two start from an empty form; with 7 saved,
    /// the last two are ignored.
    /// </summary>
    private void InitializeContractSlots(Serialized data)
    {
        for (var i = 0; i < Parameters.Current.ContractUnlockLevels.Length; i++)
            InGameContractSlot.Create(this, i < (data.ContractSlots?.Count ?? 0) ? data.ContractSlots![i] : new());
    }

    /// <summary>Worlds from before names had term keys get them from the world that ships with the game.</summary>
    private void EnsureLocalization()
    {
        List<CityData.Serialized>? originals = null;
        foreach (var city in Cities)
        {
            if (!string.IsNullOrEmpty(city.LocalizationKey)) continue;
            // Loaded for the first town without a key and then reused; a world whose towns all
            // have keys never asks for it.
            originals ??= Parameters.GetSandboxBootstrap()?.Cities ?? [];
            // Matches by ID. A town that the bootstrap world doesn't know keeps its empty key.
            if (originals.Find(original => original.ID == city.ID) is { } original) city.LocalizationKey = original.LocalizationKey;
        }
        foreach (var slot in ContractSlots)
        {
            if (slot.IgContract?.Contract is not { } contract || !string.IsNullOrEmpty(contract.LocalizationKey)) continue;
            if (Parameters.Current.Contracts.Find(original => original.ID == contract.ID) is { } original) contract.LocalizationKey = original.LocalizationKey;
        }
    }

    /// <summary>
    /// The saved form has no field for this counter, so it is counted again from the restored
    /// requests, which is why the towns must exist first.
    /// </summary>
    private void CountPassengerRequests()
    {
        foreach (var city in Cities)
            foreach (var request in city.Requests)
                if (request.TransportableInfo.Type == HardCodedTransportableType.Commoner) PassengerRequestCounter++;
    }

    private void EnterClient()
    {
        Client = this;
        // Starts at 1, so the first area never gets an obstacle, even if it is locked.
        for (var i = 1; i < Areas.Count; i++)
        {
            var area = Areas[i];
            if (area.Unlocked) continue;
            // The obstacle fills the bounds of the area. It is kept in AreaColliderObject because
            // Unlock needs the same object to take it out of Colliders again.
            area.AreaColliderObject = new AreaEntity { ID = i, Collider = new Box { Position = area.Bounds.Center, HalfSize = area.Bounds.Extents } };
            Colliders.AddCollider(area.AreaColliderObject, area.AreaColliderObject.ColliderGetLayer());
        }
        foreach (var wreck in BrokenVehicles) Presenters.Entities.Created(wreck, withOverlay: false);
        if (AllianceOffice is not null) Presenters.Entities.Created(AllianceOffice, withOverlay: false);
    }

    /// <summary>
    /// A booster that ends later gets its end event again; one whose end is now or past is removed.
    /// The copy lets entries go while the loop runs.
    /// </summary>
    private void RestoreSupplyBoosters()
    {
        foreach (var facility in DataChildFacilityList)
            foreach (var (transportable, end) in facility.SupplyBoosters.ToArray())
            {
                if (end > Timekeeper.CurrentPhysicsStamp) FacilitySupplyBoosterEndTimedEvent.Start(facility, transportable, end);
                else facility.SupplyBoosters.Remove(transportable);
            }
    }
}
