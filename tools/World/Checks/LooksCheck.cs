/*
 * Looks up a drawing for whatever the tables name. Goods and decorations need one picture in
 * Gallery, while facilities, vehicles and ships need a model in ModelBook for each of their
 * levels. The two local functions do the looking up; the book passed to them serves only to tell
 * the reader where to add what is missing.
 */
using Art.Models;
using Art.Models.Buildings;
using Art.Models.Fleet;
using Art.Pictures;
using World.Appearance;
using World.Tables;

namespace World.Checks;

/// <summary>Each thing in the tables can be drawn.</summary>
public static class LooksCheck
{
    public static void Run(GameData data, WorldTables tables, Finding finding)
    {
        var configuration = data.Configuration;
        foreach (var good in configuration.TransportableInfos.Values) WantPicture(good, good.Type, nameof(GoodsBook));
        foreach (var building in configuration.PlaceableBuildingInfos.Values) WantPicture(building, building.Type, nameof(Ornaments));
        foreach (var facility in configuration.FacilityInfos.Values) WantModels(facility, facility.Type, facility.LevelInfos.Count, nameof(FacilityBook));
        foreach (var vehicle in configuration.VehicleInfos.Values) WantModels(vehicle, vehicle.Type, vehicle.LevelInfos.Count, nameof(FleetBook));
        foreach (var ship in configuration.ShipInfos.Values) WantModels(ship, ship.Type, ship.LevelInfos.Count, nameof(ShipBook));

        // Rows of the list Colors are passed over; the others must name a picture in Gallery.
        foreach (var row in tables["pictures"].Where(row => row.Text("List") != "Colors"))
            row.Want(Gallery.Find(row.Text("Picture")) is not null, "Picture", $"there is no picture \"{row.Text("Picture")}\"");

        void WantPicture(object record, string type, string book)
        {
            var model = Model.Of(type);
            finding.Want(Gallery.Find(model.Picture.Name) is not null, record, "Type", $"there is no model \"{model.Name}\" in {book}");
        }

        void WantModels(object record, string type, int levels, string book)
        {
            // Levels count from 1. The first gap ends the loop, so a type without any model gives
            // one finding and not one for each level.
            for (var level = 1; level <= levels; level++)
                if (!finding.Want(ModelBook.Exhibits.ContainsKey(Model.Of(type, level).Name),
                    record, "Type", $"there is no model \"{Model.Of(type).Name}\" of level {level} in {book}")) return;
        }
    }
}
