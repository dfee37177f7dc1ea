using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol.Payloads;
using Simulation.Vehicles;

namespace Simulation.Places;

/// <summary>A factory, farm or mine.</summary>
public sealed partial class FacilityData : SandboxDataChildFacility
{
    private FacilityData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        TypeInfo = Parameters.Current.FacilityInfos[data.Type];
        Exports = TypeInfo.Production;
        LevelInfo = TypeInfo.LevelInfos[Level - 1];
        UpgradeStatus = data.UpgradeStatus ?? new();
        Position = Position with { Y = 0 };
        sandbox.FacilityDictionary.TryAdd(ID, this);
        sandbox.FacilityList.Add(this);
    }

    public Parameters.FacilityInfo TypeInfo { get; }
    public Parameters.FacilityLevelInfo LevelInfo { get; private set; }
    public FacilityUpgradeStatus UpgradeStatus { get; set; }
    public bool IsRelocating { get; private set; }

    /// <summary>Coins that each ingredient and product is worth when a supply booster is priced.</summary>
    public Dictionary<Parameters.TransportableInfo, int> TransportableBasePricesForSupplyBoosterPriceCalculation { get; } = [];

    public bool IsUpgrading => UpgradeStatus.Upgrading;

    public override string TypeName => TypeInfo.Type;
    public override string CommonType => "Facility/" + TypeName;
    public override float InstantCostMultiplier => Parameters.Current.FacilityRequestInstantCompleteCostMultiplier;

    public static FacilityData Create(SandboxData sandbox, Serialized data)
    {
        var facility = new FacilityData(sandbox, data);
        facility.Collider = facility.ColliderGetNew();
        sandbox.Colliders.AddCollider(facility, facility.ColliderGetLayer());
        facility.AdvertiseExports();
        foreach (var export in facility.Exports) sandbox.TransportablesInSandboxCache.Add(export);
        return facility;
    }

    public static FacilityData Create(SandboxData sandbox, FactoryCreationParam data) => throw new NotSupportedException("No factory can be built yet");

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Facilities;
    public override ICollider ColliderGetNew() => new Sphere(8.5f, this);
    public override float GetColliderSize() => 6.375f;
    public override bool HasLoadingStation() => true;
    public override void Stash() => throw new NotSupportedException("A factory can't be stored");
    public override bool HasRequestOf(Parameters.TransportableInfo transportableInfo) => !IsUpgrading && base.HasRequestOf(transportableInfo);

    /// <summary>None: what a vehicle brings goes by the room in the storage, which is endless while requests are open.</summary>
    public override TransportableRequest? GetRequest(Parameters.TransportableInfo info) => null;

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = IsUpgrading ? RouteType.RequestFacility : RouteType.Supply;
        return IsUpgrading && Area is { Unlocked: true };
    }

    public override int StorageCap(Parameters.TransportableInfo transportableInfo) =>
        IsUpgrading ? MaxStorageCount : GetStorageCapacity(Level, addPerkBonus: true);
}
