using Simulation.Configuration;
using Simulation.Vehicles;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Simulation.Places;

/// <summary>The goods in a warehouse, and those that it offers.</summary>
public sealed partial class WarehouseData
{
    /// <summary>False after something was cleared out, or a route to or from here changed.</summary>
    public bool IsAvailableExportsCacheValid { get; set; }

    public override bool IsStorage() => true;
    public override int CouldProduceTransportableCount(
        Parameters.TransportableInfo transportable, Dictionary<Parameters.TransportableInfo, int>? reservedTransportables = null) => 0;
    public override QelTimespan GetLoadUnload() => LevelInfo.WarehouseLoadUnload;

    /// <summary>The room for each kind of cargo.</summary>
    public int GetStorageCap() => GetStorageCapWithPossiblePerkBonus(LevelInfo.StorageLimit);

    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => GetStorageCap();

    public int GetStorageCapWithPossiblePerkBonus(int value) =>
        Sandbox.Player?.Alliance?.Perks.Warehouse is { Level: not 0 } perk ? value.PlusPercent(perk.LevelInfo!.StorageBonus) : value;

    /// <summary>Also the places that are still free.</summary>
    public override List<Parameters.TransportableInfo> GetEndTransportables(bool includeExports) =>
        includeExports ? [.. (AvailableExports(null) ?? []).OfType<Parameters.TransportableInfo>()] : [];

    public override bool CanProvideTransportable(
        Parameters.TransportableInfo transportable, List<RouteData> routes, out List<Parameters.TransportableInfo> missingIngredients)
    {
        missingIngredients = [];
        return true;
    }

    /// <summary>
    /// What it offers, one entry for each place: first what lies there or is on its way, then what the player might bring.
    /// None while it is moved, or once it is sold.
    /// </summary>
    public Parameters.TransportableInfo?[]? AvailableExports(UIOverlayElementVisibilityData? elementVisibilityData)
    {
        if (_isRelocating || Sandbox is null) return null;

        var places = LevelInfo.ConcurrentTransportables;
        var offers = Exports.Where(IsOnShelf).Take(places).ToList();
        if (elementVisibilityData is { Type: not (ElementSourceType.Undefined or ElementSourceType.Facility or ElementSourceType.StoredEmpty or ElementSourceType.FacilityUpgrading), SelectedTransportables: { } selected })
            offers.AddRange(Exports.Where(export => selected.Contains(export)).Except(offers).Take(places - offers.Count).ToList());

        var filled = new Parameters.TransportableInfo?[places];
        for (var i = 0; i < offers.Count; i++) filled[i] = offers[i];
        var free = elementVisibilityData?.Type == ElementSourceType.StoredEmpty ? Math.Min(1, places - offers.Count) : places - offers.Count;
        Array.Fill(filled, HardCodedTransportable.EmptyTransportable, offers.Count, free);
        return filled;
    }

    /// <summary>On a shelf of its own, or on one that is free.</summary>
    public bool HasPlaceFor(Parameters.TransportableInfo transportable) =>
        IsOnShelf(transportable)
        || TypeInfo.Products.Contains(transportable.Type) && Exports.Count(IsOnShelf) < LevelInfo.ConcurrentTransportables;

    public void ClearTransportableFromStorage(string typeName) => ClearTransportableFromStorage(Parameters.Current.TransportableInfos[typeName]);

    public void ClearTransportableFromStorage(Parameters.TransportableInfo transportable)
    {
        Storage.Remove(transportable);
        IsAvailableExportsCacheValid = false;
    }

    public override void TransportablesArrived(TransportableRequest? request, Parameters.TransportableInfo typeInfo, int count, out bool vehicleRemoved)
    {
        base.TransportablesArrived(request, typeInfo, count, out vehicleRemoved);
        Sandbox.Player?.Events.Live?.ProgressTransport(Sandbox, TargetType.Warehouse, typeInfo, count);
    }

    /// <summary>A shelf also waits for what is on its way.</summary>
    private bool IsOnShelf(Parameters.TransportableInfo transportable) =>
        CountInStorage(transportable) > 0 || Sandbox.Routes.Exists(route => route.TransportableInfo == transportable && IsActiveHere(route));
}
