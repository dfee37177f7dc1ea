using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol.Payloads;
using Simulation.Vehicles;

namespace Simulation.Places;

/// <summary>Keeps goods of one category between those who make them and those who want them.</summary>
public sealed partial class WarehouseData : SandboxDataChildFacility
{
    private readonly bool _isRelocating = false;

    private WarehouseData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        TypeInfo = Parameters.Current.WarehouseInfos[data.Category];
        LevelInfo = TypeInfo.LevelInfos[Level - 1];
        Exports = TypeInfo.Production;
        Position = Position with { Y = 0 };
        sandbox.Warehouses.Add(this);
    }

    public Parameters.WarehouseInfo TypeInfo { get; }
    public Parameters.WarehouseLevelInfo LevelInfo { get; private set; }

    /// <summary>False after something was cleared out, or a route to or from here changed.</summary>
    public bool IsAvailableExportsCacheValid { get; set; }

    public override string TypeName => TypeInfo.Category.ToString();
    public override string CommonType => "WarehouseData/" + TypeName;

    public static WarehouseData Create(SandboxData sandbox, Serialized data)
    {
        var warehouse = new WarehouseData(sandbox, data);
        warehouse.Collider = warehouse.ColliderGetNew();
        sandbox.Colliders.AddCollider(warehouse, warehouse.ColliderGetLayer());
        warehouse.RemoveSurroundings();
        return warehouse;
    }

    public static WarehouseData Create(SandboxData sandbox, WarehouseCreationParam data) => throw new NotSupportedException("No warehouse can be built yet");

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Buildings;
    public override ICollider ColliderGetNew() => new Sphere(9, this);
    public override float GetColliderSize() => 9;
    public override bool HasLoadingStation() => true;
    public override bool IsStorage() => true;
    public override int CouldProduceTransportableCount(Parameters.TransportableInfo transportable, Dictionary<Parameters.TransportableInfo, int>? reservedTransportables = null) => 0;
    public override QelTimespan GetLoadUnload() => LevelInfo.WarehouseLoadUnload;
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => GetStorageCapWithPossiblePerkBonus(LevelInfo.StorageLimit);
    public override void Stash() => throw new NotSupportedException("A warehouse can't be stored");

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.Storage;
        return true;
    }

    /// <summary>Coins paid back when it is sold.</summary>
    public int RefundValue => throw new NotSupportedException("No warehouse can be sold yet");

    /// <summary>Only an empty warehouse that nobody drives to can be moved.</summary>
    public bool CanRelocate => throw new NotSupportedException("No warehouse can be moved yet");

    public bool TryLevelUp() => throw new NotSupportedException("No warehouse can be upgraded yet");

    /// <summary>What it offers, one entry for each of its slots.</summary>
    public Parameters.TransportableInfo?[]? AvailableExports(UIOverlayElementVisibilityData? elementVisibilityData) =>
        _isRelocating ? null : throw new NotSupportedException("No warehouse can be emptied yet");

    public int GetStorageCapWithPossiblePerkBonus(int value) =>
        Sandbox.Player?.Alliance?.Perks.Warehouse is { Level: not 0 } perk ? (int)(value * (1 + perk.LevelInfo!.StorageBonus / 100d)) : value;

    public void ClearTransportableFromStorage(string typeName) => ClearTransportableFromStorage(Parameters.Current.TransportableInfos[typeName]);

    public void ClearTransportableFromStorage(Parameters.TransportableInfo transportable)
    {
        Storage.Remove(transportable);
        IsAvailableExportsCacheValid = false;
    }
}
