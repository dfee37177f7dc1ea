using Client.Flows;
using Client.Interface.Tooltips;
using Client.Placement.Buildings;
using Client.Routes;
using Engine.Pictures;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Client.Placement.Products;

/// <summary>The content of a card in the build menu, and the deed of a click on it. Every answer is worked out when it's asked for.</summary>
public abstract partial class BuildProduct
{
    public const string RoadCardID = "RoadCard", GasStationCardID = "GasStationCard", BusStopCardID = "BusStopCard";
    public const string RetailWarehouseCardID = "RetailWarehouseCard", IndustrialWarehouseCardID = "IndustrialWarehouseCard";
    public const string ColdStorageWarehouseCardID = "ColdStorageWarehouseCard";
    public const string AllianceOfficeCardID = "AllianceOfficeCard", FacilityCardID = "FacilityCard";

    public Action OnTappedAction => OnTapped;

    public virtual CardType Type => CardType.Build;
    public abstract int OrderValue { get; }
    public virtual Timestamp OrderTimestamp => default;
    public abstract string ID { get; }
    public virtual UIWarehouseTooltipTarget.WarehouseDataProvider? DataProvider => null;
    public abstract bool IsFeatureUnlocked { get; }
    public virtual bool IsReward => false;
    public virtual bool CanPurchase => false;
    public abstract string Name { get; }
    public abstract string Description { get; }
    public abstract Sprite? IconSprite { get; }
    public virtual int Weight => 0;
    public abstract int CurrentLimit { get; }
    public abstract int ObjectCount { get; }

    /// <summary>How many of those that may be built the player knows of.</summary>
    public virtual int ObjectCheckedCount => 0;

    public virtual bool IsPurchasable => IsFeatureUnlocked && !GetIsBuildLimitReached();
    public virtual bool IsUnlockable => GetNextLimitUnlockLevel() is { UnlockWithProgressionOnly: false } && GetIsBuildLimitReached();
    public virtual bool IsVisible => true;

    protected static SandboxData World => SandboxData.Client!;
    protected static PlayerData Player => PlayerData.Client!;

    public static List<BuildProduct> GetProducts() =>
    [
        new RoadBuildProduct(),
        new GasStationBuildProduct(),
        new BusStopBuildProduct(),
        new AllianceOfficeBuildProduct(),
        new RetailWarehouseBuildProduct(),
        new IndustrialWarehouseBuildProduct(),
        new ColdStorageWarehouseBuildProduct(),
    ];

    /// <summary>The decorations.</summary>
    public static List<CosmeticBuildProduct> GetDynamicProducts() =>
    [
        .. Parameters.Current.PlaceableBuildingInfos.Values.Select(info => new CosmeticBuildProduct(
            info.Type, info.IsPurchasable, World.PlaceableBuildingList.Find(owned => owned.TypeInfo == info)?.ClaimedTimestamp ?? default)),
    ];

    public static List<FacilityBuildProduct> GetFacilityBuildProducts() =>
    [
        .. Parameters.Current.FacilityInfos.Select(type =>
            new FacilityBuildProduct(type.Key, type.Value.UnlockLevel, type.Value.UnlockCost, type.Value.Tier)),
    ];

    public abstract int GetBaseLevelCost();
    public abstract int GetCardCost();
    public virtual bool GetIsBuildLimitReached() => ObjectCount >= CurrentLimit;

    public virtual string GetCardCostString() =>
        GetCardCost() is var cost and not 0 ? LocalizationHelper.FormatInt(cost) : Texts.Translate("General/PLACE_TEXT");

    /// <summary>The number on the card's badge.</summary>
    public virtual int GetBuildCount() => Math.Max(0, CurrentLimit - ObjectCheckedCount);

    public AnyBuildingRewardData GetAnyBuildingReward<T>(Parameters.WarehouseCategory category = default) where T : BuildingReward, new() =>
        Describe<T>("Category", category);

    public AnyBuildingRewardData GetAnyBuildingReward<T>(Parameters.FacilityInfo facilityInfo) where T : BuildingReward, new() =>
        Describe<T>("FacilityInfo", facilityInfo);

    protected abstract void OnTapped();

    /// <summary>The menu makes way for the map.</summary>
    protected static void LeaveMenu(Action<UIPlacementPanel> start)
    {
        UIRouteCreatorPanel.Current?.SetOnHide(null);
        if (UIPlacementPanel.Current is { } panel) BackButtonManager.TransitionToState(() => start(panel));
    }

    protected static void StartPlacing(AnyBuildingRewardData building) =>
        LeaveMenu(panel => panel.StartPlacement(Placeable.CreateAnyPlaceableObj(building)));

    private AnyBuildingRewardData Describe<T>(string key, object value) where T : BuildingReward, new()
    {
        var reward = new T();
        reward.SetRewardAmount(new() { ["CardType"] = CardType.Build, ["Price"] = GetCardCost(), [key] = value });
        return (AnyBuildingRewardData)reward.GiveRewardAsItem(World)!;
    }
}
