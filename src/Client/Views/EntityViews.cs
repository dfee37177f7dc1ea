/*
 * Links each entity of the model to the component that shows it, through one weak table shared by
 * the extension methods. CreateClient picks the view's factory by entity type; factories such as
 * those of Seaport, Ship and EntityContainer register their view with Show while they build it.
 * GetClientScript then finds it until Forget removes the entry or the view dies. The typed
 * ClientScript properties are casts over that lookup, so presenters can reach a view's own methods
 * from the entity alone.
 */
using System.Runtime.CompilerServices;
using Client.Tutorial.Targets;
using Client.Views.Buildings;
using Client.Views.Harbour;
using Client.Views.Roads;
using Client.Views.Towns;
using Client.Views.Vehicles;
using Engine.Scenes;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Client.Views;

/// <summary>Leads from a thing of the model to what shows it.</summary>
public static class EntityViews
{
    // forgotten with the world
    private static readonly ConditionalWeakTable<SandboxDataChildEntity, DataChildComponent> Views = [];

    extension(SandboxDataChildEntity entity)
    {
        /// <summary>None while nothing shows it.</summary>
        public DataChildComponent? GetClientScript() => Views.TryGetValue(entity, out var view) && view.IsAlive() ? view : null;

        /// <summary>Makes its view. What can't be seen has none.</summary>
        public void CreateClient(bool createOverlay)
        {
            // The first matching arm wins, so if one of these types derives from another it has to
            // stand before it. A type without an arm ends in null and gets neither view nor icons.
            // Only Facility is handed createOverlay, because the overlay step below leaves it out.
            DataChildComponent? view = entity switch
            {
                RoadData road => RoadSpline.Create(road),
                RoadJunctionData junction => RoadJunction.Create(junction),
                CityData city => CityScript.Create(city),
                FacilityData facility => Facility.Create(facility, createOverlay),
                WarehouseData warehouse => Warehouse.Create(warehouse),
                AllianceOfficeData office => AllianceOffice.Create(office),
                BusStopData stop => BusStop.Create(stop),
                GasStationData station => GasStation.Create(station),
                PlaceableBuildingData building => PlaceableBuilding.Create(building),
                SeaportData seaport => Seaport.Create(seaport),
                ShipData ship => Ship.Create(ship),
                EntityContainerData container => EntityContainer.Create(container),
                VehicleData vehicle => Vehicle.Create(vehicle),
                BrokenVehicleData wreck => BrokenVehicle.Create(wreck),
                TutorialMarkerData marker => TutorialMarker.Create(marker),
                _ => null,
            };
            // a factory gets its icons when its sound has arrived, a decoration when it leaves the store
            if (createOverlay && view is not null and not Facility and not RoadJunction && view.IsPlaced) view.OnEntitySpawned(entity.Sandbox);
        }

        // Replaces an earlier entry without destroying the view it held. Factories call it before
        // they finish building, so code that runs during the build can already find the view.
        internal void Show(DataChildComponent view) => Views.AddOrUpdate(entity, view);

        /// <summary>Its view goes, or waits for another thing.</summary>
        internal void Forget() => Views.Remove(entity);
    }

    extension(AllianceOfficeData office)
    {
        // No view gives null, which passes the cast, but a view of another class registered for
        // the entity would throw. The same holds for the properties below.
        public AllianceOffice? ClientScript => (AllianceOffice?)office.GetClientScript();
    }

    extension(RoadData road)
    {
        public RoadSpline? ClientScript => (RoadSpline?)road.GetClientScript();
    }

    extension(RoadJunctionData junction)
    {
        public RoadJunction? ClientScript => (RoadJunction?)junction.GetClientScript();
    }

    extension(CityData city)
    {
        public CityScript? ClientScript => (CityScript?)city.GetClientScript();
    }

    extension(FacilityData facility)
    {
        public Facility? ClientScript => (Facility?)facility.GetClientScript();
    }

    extension(WarehouseData warehouse)
    {
        public Warehouse? ClientScript => (Warehouse?)warehouse.GetClientScript();
    }

    extension(BusStopData stop)
    {
        public BusStop? ClientScript => (BusStop?)stop.GetClientScript();
    }

    extension(GasStationData station)
    {
        public GasStation? ClientScript => (GasStation?)station.GetClientScript();
    }

    extension(PlaceableBuildingData building)
    {
        public PlaceableBuilding? ClientScript => (PlaceableBuilding?)building.GetClientScript();
    }

    extension(SeaportData seaport)
    {
        public Seaport? ClientScript => (Seaport?)seaport.GetClientScript();
    }

    extension(ShipData ship)
    {
        // Not null doesn't mean visible: a ship without a dock keeps its view, which is merely
        // inactive.
        public Ship? ClientScript => (Ship?)ship.GetClientScript();
    }

    extension(EntityContainerData container)
    {
        // Null also when the container has no look, since its factory then returns before
        // registering anything.
        public EntityContainer? ClientScript => (EntityContainer?)container.GetClientScript();
    }

    extension(VehicleData vehicle)
    {
        public Vehicle? ClientScript => (Vehicle?)vehicle.GetClientScript();
    }

    extension(BrokenVehicleData wreck)
    {
        public BrokenVehicle? ClientScript => (BrokenVehicle?)wreck.GetClientScript();
    }
}
