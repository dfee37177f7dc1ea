using Client.Interface.Lists;
using Simulation.Model;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>The player's vehicles in the garage's order, followed by empty rows up to a least number.</summary>
public sealed class UILoopListDataVehicle : UILoopListDataSource<UIVehicleData, List<VehicleData>, VehicleData>
{
    private Predicate<VehicleData>? _filter;
    private int _minCount;

    public override int TotalItemCount => Rows.Count;

    private List<UIVehicleData> Rows => CachedList ?? [];

    /// <summary>New ones first, then the later types, the higher levels, the fuller tanks.</summary>
    public static int CompareVehicles(VehicleData? a, VehicleData? b)
    {
        if (a is null || b is null) return (a is not null).CompareTo(b is not null);
        return GetRank(b).CompareTo(GetRank(a));
    }

    public static int CompareVehicles(UIVehicleData a, UIVehicleData b) => CompareVehicles(a.Data, b.Data);

    public override void Init() => Init(0);

    public void Init(int minCount)
    {
        _minCount = minCount;
        Update();
    }

    public override void Update() => CachedList = CreateFrom(SandboxData.Client?.VehicleList ?? []);
    public override void SetFilter(Predicate<VehicleData>? filter) => _filter = filter;

    public override List<UIVehicleData> CreateFrom(List<VehicleData> collection)
    {
        var vehicles = collection.FindAll(_filter ?? (static _ => true));
        vehicles.Sort(CompareVehicles);
        return [.. Enumerable.Range(0, Math.Max(vehicles.Count, _minCount)).Select(i => new UIVehicleData(vehicles.ElementAtOrDefault(i), i))];
    }

    public override UIVehicleData? GetItemDataByIndex(int index) => Rows.Find(row => row.Index == index);

    /// <summary>Fewer at the end; none past it, and none when they would be all rows.</summary>
    public override UIVehicleData[]? GetItemDataByIndex(int index, int count)
    {
        var taken = Math.Min(count, Rows.Count - index);
        return index >= Rows.Count || taken >= Rows.Count ? null : [.. Rows.GetRange(index, taken)];
    }

    /// <summary>-1 for a vehicle without a row.</summary>
    public int FindIndex(VehicleData vehicle) => Rows.Find(row => row.Data == vehicle)?.Index ?? -1;

    /// <summary>False without any rows. The index is -1 when none is selected.</summary>
    public bool FindSelectedIndex(out int index)
    {
        index = Rows.FindIndex(static row => row.IsSelected);
        return Rows.Count > 0;
    }

    private static (bool IsNew, int UnlockLevel, int Level, float Fuel) GetRank(VehicleData vehicle) =>
        (vehicle.MarkedAsNew, vehicle.TypeInfo?.LevelInfos[0].UnlockPlayerLevel ?? int.MaxValue, vehicle.Level, vehicle.Fuel);
}
