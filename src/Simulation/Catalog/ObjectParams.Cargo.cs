/*
 * Finds the model and the place of a vehicle's load. The vehicle's type name leads to its record
 * in VehicleCargoDatas, and the good on its route then picks an entry in it. Classic cargo has an
 * entry for the good itself; special cargo looks for the group that contains the good, then for
 * the child model named after that group. The groups come from a template file, which
 * GetSpecialCargoData reads once for a record before its first search.
 */
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Simulation.Catalog;

// The visible load of a vehicle: either a model for each good, or a group of goods that share one.
public partial class ObjectParams
{
    /// <summary>In front of the group's name in the names of special cargo.</summary>
    public const int SPECIAL_CARGO_NAME_PREFIX = 6;

    /// <summary>
    /// Records whose groups have been read already. VehicleCargoData has no equality of its own, so
    /// this goes by instance: a new record for the same vehicle is read again.
    /// </summary>
    private readonly HashSet<VehicleCargoData> _filledFromTemplate = [];

    /// <summary>
    /// Gives null for a vehicle without a record, where GetCargoType and the two methods for cargo
    /// data throw.
    /// </summary>
    public VehicleCargoData? GetVehicleCargoData(VehicleData data) => FindCargoData(data.TypeInfo.Type);

    public CargoDataType GetCargoType(VehicleData data) => GetKnownCargoData(data).CargoDataType;

    /// <summary>
    /// The vehicle must have a route. A good without an entry is logged and gives a result with
    /// neither model nor place.
    /// </summary>
    public CargoDataStruct GetClassicCargoData(VehicleData data)
    {
        var cargoType = data.Route!.TransportableInfo.Type;
        // Both sides are normalized, so "Iron Ore" in the data matches "ironore" on the route:
        // both become "IRONORE".
        var normalized = Normalize(cargoType);
        if (GetKnownCargoData(data).ClassicCargo.CargoData.Find(cargo => Normalize(cargo.CargoType) == normalized) is not { } found)
        {
            Logger.LogError("ObjectParams-> Cargo", cargoType, "is missing: check the cargo of", data.TypeInfo.Type);
            return default;
        }

        // Only logged: the result then has a null model but keeps its transform.
        if (found.CargoObject is null)
            Logger.LogError("ObjectParams-> Cargo", found.CargoType, "is null! Potential Fix: check vehicleCargo preview and apply changes");
        if (!found.IsAssigned) Logger.LogError("ObjectParams-> Cargo is not assigned on this Vehicle!");
        return new(found.CargoObject?.Load(), found.cargoDataTransformData);
    }

    public CargoDataStruct GetSpecialCargoData(VehicleData data)
    {
        var cargo = GetKnownCargoData(data);
        // Vehicles are loaded all the time, and the file stays the same while the game runs.
        if (_filledFromTemplate.Add(cargo)) GetTemplateData(cargo);
        var special = cargo.SpecialCargo;
        // Null when the file or the active template in it isn't found; the caller then gets an
        // empty result without a log line.
        if (special.SpecialCargoData is not { } groups) return default;

        var cargoType = data.Route!.TransportableInfo.Type;
        // with the good in several groups, the last one counts
        var group = groups.Keys.FindLast(key => groups.Get(key)!.Transportables.Contains(cargoType)) ?? "";
        var boxes = special.CargoBoxParentObj?.Load()?.Children ?? [];
        // One index serves both lists, so child 2 of the parent object lies at transform 2. If no
        // child matches, the index ends at boxes.Count and the box is null.
        var index = 0;
        while (index < boxes.Count && !IsBoxOf(boxes[index], group)) index++;

        var box = index < boxes.Count ? boxes[index] : null;
        var transform = index < special.SpecialCargoTransform.Count ? special.SpecialCargoTransform[index] : null;
        if (box is null) Engine.Logs.Log.Line($"The special cargo \"{group}\" of {data.TypeInfo.Type} is missing: add it to the cargo preview");
        if (transform is null) Engine.Logs.Log.Line($"The special cargo \"{group}\" of {data.TypeInfo.Type} has no place on the vehicle");
        return new(box, transform);
    }

    /// <summary>Gives the record the groups of its template, as they are in the file now.</summary>
    public VehicleCargoData GetTemplateData(VehicleCargoData vehicleCargoData)
    {
        // Reads the file at each call and overwrites the groups in the record passed in, which is
        // also the one returned. An unknown template leaves them null.
        var templates = ResourcesHelper.LoadAssetJson<QelDictionary<QelDictionary<CargoSpecialData>>>(Parameters.CargoTemplates);
        vehicleCargoData.SpecialCargo.SpecialCargoData = templates?.Get(vehicleCargoData.SpecialCargo.ActiveTemplate);
        return vehicleCargoData;
    }

    /// <summary>
    /// A record whose classic list was set to null counts as missing too; an empty list doesn't.
    /// </summary>
    public VehicleCargoData? GetVehicleCargoDataByVehicleType(string type) => FindCargoData(type) is { ClassicCargo.CargoData: not null } found ? found : null;

    /// <summary>
    /// Changes the record in the shared catalog, and does nothing for an unknown type.
    /// </summary>
    public void SetCargoDataByVehicleType(string type, Template cargoParentObj)
    {
        if (FindCargoData(type) is { } found) found.ClassicCargo.CargoParentObj = cargoParentObj;
    }

    /// <summary>
    /// The first match wins, and the comparison is exact: unlike names of goods, vehicle types must
    /// agree in case and blanks.
    /// </summary>
    private VehicleCargoData? FindCargoData(string type) => VehicleCargoDatas.Find(cargo => cargo.Vehicle == type);

    private VehicleCargoData GetKnownCargoData(VehicleData data) =>
        GetVehicleCargoData(data) ?? throw new KeyNotFoundException($"{AssetName}.{nameof(VehicleCargoDatas)} says nothing about {data.TypeInfo.Type}");

    /// <summary>
    /// Takes out spaces only, not tabs; the invariant upper case gives the same result under any
    /// system language.
    /// </summary>
    private static string Normalize(string cargoType) => cargoType.Replace(" ", "", StringComparison.Ordinal).ToUpperInvariant();

    /// <summary>
    /// Skips the first six characters without looking at them: "Cargo_Wood" belongs to the group
    /// "Wood". The length check comes first because the range would throw on a shorter name.
    /// </summary>
    private static bool IsBoxOf(SceneObject box, string group) =>
        box.Name.Length >= SPECIAL_CARGO_NAME_PREFIX && box.Name[SPECIAL_CARGO_NAME_PREFIX..] == group;
}
