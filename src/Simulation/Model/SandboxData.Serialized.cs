/*
 * Defines the saved form of a world and how it is taken from a living one. The constructor that
 * accepts a SandboxData flattens the roads, copies counters and flags, converts the entity lists
 * into saved forms of their own, and passes several collections on by reference. The constructor
 * of SandboxData reads the form back, so a new field of lasting state needs a line in both places.
 * The other two constructors leave the initial values in place, for a world that starts empty.
 */
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Harbour;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Model;

public sealed partial class SandboxData
{
    /// <summary>The saved form of a whole world. What a text leaves out is empty, or has its initial size.</summary>
    public sealed class Serialized
    {
        public AllianceOfficeData.Serialized? AllianceOffice;
        /// <summary>
        /// The order counts: GetHighestUnlockedLevelArea falls back on the first area, and
        /// EnterClient gives that one no obstacle.
        /// </summary>
        public List<SandboxAreaData.Serialized> Areas = [];
        /// <summary>
        /// Holds the living wrecks themselves rather than a saved form of them; Adopt binds them to
        /// the new world on loading.
        /// </summary>
        public List<BrokenVehicleData>? BrokenVehicles;
        public List<BusStopData.Serialized> BusStops = [];
        public List<CityData.Serialized> Cities = [];
        /// <summary>
        /// Maps the ID of a contract to the moment when its wait ends.
        /// </summary>
        public Dictionary<int, Timestamp> ContractCooldowns = [];
        /// <summary>
        /// Matched to the configured slots by position, so the order must be kept.
        /// </summary>
        public List<InGameContractSlot.Serialized> ContractSlots = [];
        /// <summary>
        /// Travels unchanged from save to save, whereas SavedWithVersion takes the version of the
        /// simulation that writes the form.
        /// </summary>
        public int CreatedWithVersion;
        public List<EntityContainerData.Serialized> EntityContainers = [];
        public List<FacilityData.Serialized> Facilities = [];
        public bool FasterSimulation;
        public List<GasStationData.Serialized> GasStations = [];
        public List<RoadJunctionData.Serialized> Junctions = [];
        public HashSet<string>? KnownWrecks;

        /// <summary>The time in the world when it was written.</summary>
        public Timestamp LastTimestamp;

        public List<TutorialMarkerData.Serialized> Markers = [];
        public List<PlaceableBuildingData.Serialized> PlaceableBuildings = [];
        /// <summary>
        /// This and the next two initial sizes are read from Parameters.Current whenever a form is
        /// created, even one that is filled from a world right after. The configuration therefore
        /// has to be loaded first.
        /// </summary>
        public int RequestPoolLarge = Parameters.Current.PlayerRequestPoolInitialSizeLarge;
        public int RequestPoolMedium = Parameters.Current.PlayerRequestPoolInitialSizeMedium;
        public int RequestPoolSmall = Parameters.Current.PlayerRequestPoolInitialSizeSmall;
        public List<RoadData.Serialized> Roads = [];
        public List<RouteData.Serialized> Routes = [];
        public int SavedWithVersion;
        public List<SeaportData.Serialized> Seaports = [];
        public List<ShipData.Serialized> Ships = [];
        public bool StopRequestGeneration;
        public bool StopSimulation;

        /// <summary>The chains of the world. Without any, it chooses them when it is built.</summary>
        public List<List<string>>? SupplyChainAllowedFacilities;

        public Dictionary<string, int> TagProductsNotification = [];
        public Dictionary<string, int> TutorialCheckpoints = [];
        public List<VehicleData.Serialized> Vehicles = [];
        public List<WarehouseData.Serialized> Warehouses = [];

        public Serialized() { }

        /// <summary>
        /// Sets the creating version alone; SavedWithVersion stays 0 until a form is made from a
        /// living world.
        /// </summary>
        public Serialized(int createdWithVersion) => CreatedWithVersion = createdWithVersion;

        /// <summary>Shares dictionaries and some lists with the living world: write it out at once and don't keep it.</summary>
        public Serialized(SandboxData master)
        {
            RunTimeTracker.BeginSample("SandboxData.Serialized(SandboxData)");
            // Changes the living roads, and has to come before they are converted below so that
            // their saved forms are made from the flattened state.
            foreach (var road in master.Roads) road.FlattenKnots();

            RequestPoolSmall = master.RequestPoolSmall;
            RequestPoolMedium = master.RequestPoolMedium;
            RequestPoolLarge = master.RequestPoolLarge;
            SavedWithVersion = SimulatorProtocol.SimulationVersion;
            CreatedWithVersion = master.CreatedWithSimulationVersion;
            StopSimulation = master.StopSimulation;
            StopRequestGeneration = master.StopRequestGeneration;
            FasterSimulation = master.FasterSimulation;

            // ConvertAll makes a new list, so entities that join or leave the world later don't
            // alter the form. What the elements refer to can still be shared, as the spawn points
            // of an area are.
            Areas = master.Areas.ConvertAll(area => new SandboxAreaData.Serialized(area));
            Vehicles = master.VehicleList.ConvertAll(vehicle => new VehicleData.Serialized(vehicle));
            Roads = master.Roads.ConvertAll(road => new RoadData.Serialized(road));
            Junctions = master.Junctions.ConvertAll(junction => new RoadJunctionData.Serialized(junction));
            Facilities = master.FacilityList.ConvertAll(facility => new FacilityData.Serialized(facility));
            Cities = master.Cities.ConvertAll(city => new CityData.Serialized(city));
            Markers = master.Markers.ConvertAll(marker => new TutorialMarkerData.Serialized(marker));
            Routes = master.Routes.ConvertAll(route => new RouteData.Serialized(route));
            BusStops = master.BusStops.ConvertAll(stop => new BusStopData.Serialized(stop));
            GasStations = master.GasStations.ConvertAll(station => new GasStationData.Serialized(station));
            Warehouses = master.Warehouses.ConvertAll(warehouse => new WarehouseData.Serialized(warehouse));
            ContractSlots = master.ContractSlots.ConvertAll(slot => new InGameContractSlot.Serialized(slot));
            PlaceableBuildings = master.PlaceableBuildingList.ConvertAll(building => new PlaceableBuildingData.Serialized(building));
            Ships = master.ShipList.ConvertAll(ship => new ShipData.Serialized(ship));
            Seaports = master.Seaports.ConvertAll(seaport => new SeaportData.Serialized(seaport));
            EntityContainers = master.EntityContainers.ConvertAll(container => new EntityContainerData.Serialized(container));
            // Stays null without an office, and CreateEntities then skips that step.
            if (master.AllianceOffice is not null) AllianceOffice = new(master.AllianceOffice);

            // From here on collections are passed by reference. A change in the world, such as a
            // new checkpoint, shows in the form as well until it is written.
            TagProductsNotification = master.TagProductsNotification;
            TutorialCheckpoints = master.TutorialCheckpoints;
            // Includes chains that the world drew for itself, so that loading it again doesn't
            // draw others.
            SupplyChainAllowedFacilities = master.SupplyChainAllowedFacilities;
            LastTimestamp = Timekeeper.CurrentPhysicsStamp;
            // May still contain waits that are over, since only SetContractCooldown clears them
            // out; loading takes them as they are.
            ContractCooldowns = master.ContractCooldowns;
            BrokenVehicles = master.BrokenVehicles;
            // Names stay here after their wrecks are gone from BrokenVehicles, unless something
            // removes them; on loading, Adopt adds those of the wrecks that are present.
            KnownWrecks = master.KnownWrecks;
            RunTimeTracker.EndSample();
        }

        /// <summary>
        /// Counts what the form holds, before anything is restored. The same figures from
        /// SandboxData.Describe can be lower after loading, because Restore leaves out forms that
        /// fail.
        /// </summary>
        public string Describe() =>
            $"sandbox version {SavedWithVersion} {Cities.Count} cities, {Facilities.Count} facilities, {Roads.Count} roads, {Junctions.Count} junctions with {Routes.Count} routes, " +
            $"{Vehicles.Count} vehicles, {BusStops.Count} bus stops, {GasStations.Count} gas stations, {Warehouses.Count} warehouses, {PlaceableBuildings.Count} placeable buildings, " +
            $"{ContractSlots.Count} contract slot count, {TutorialCheckpoints.Count} tutorial checkpoints, {Markers.Count} markers,{Ships.Count} ships,{EntityContainers.Count} entity containers,{Seaports.Count} seaports,";
    }
}
