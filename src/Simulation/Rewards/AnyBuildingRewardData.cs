using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Shopping;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;
using SourceTypes = Simulation.Places.UIOverlayElementVisibilityData.ElementSourceType;

namespace Simulation.Rewards;

/// <summary>A new building that waits for the player to choose its place: all that the placement tool has to know.</summary>
public struct AnyBuildingRewardData
{
    public Buildables Kind;
    public bool IsPlaced;

    /// <summary>Where it comes from: the shop or the inventory.</summary>
    public CardType CardType;

    /// <summary>Coins; the tool takes them.</summary>
    public int Price;

    public Place OnConfirmPlace;
    public string? OnlyDecoration_DecorationID;
    public Parameters.FacilityInfo? OnlyFacility_FacilityInfo;
    public Parameters.WarehouseCategory OnlyWarehouse_Category;

    /// <summary>Builds it and tells the server. None if it can't be built any more.</summary>
    public delegate SandboxDataChildEntity? Place(RoadConnection? connection, Vector3 position, Quaternion rotation);

    public readonly SourceTypes SourceType => Kind switch
    {
        Buildables.Facility => SourceTypes.FacilityPlacement,
        Buildables.Warehouse => SourceTypes.WarehousePlacement,
        Buildables.BusStop => SourceTypes.BusStop,
        Buildables.GasStation => SourceTypes.GasStation,
        Buildables.AllianceOffice => SourceTypes.AllianceOffice,
        _ => SourceTypes.BuildingPlacement,
    };

    public readonly PlacementType PlacementType => Kind switch
    {
        Buildables.BusStop => PlacementType.OnRoad,
        Buildables.GasStation => PlacementType.AsideRoad,
        _ => PlacementType.OnTerrain,
    };

    public readonly Parameters.PlacementData PlacementData => Kind switch
    {
        Buildables.Facility => Parameters.Current.FacilityPlacementCollision,
        Buildables.Warehouse => Parameters.Current.WarehousePlacementCollision,
        Buildables.BusStop => Parameters.Current.BusStopPlacementCollision,
        Buildables.GasStation => Parameters.Current.GasStationPlacementCollision,
        Buildables.AllianceOffice => Parameters.Current.AllianceOfficePlacementCollision,
        _ => Parameters.Current.BuildingPlacementCollision,
    };

    /// <summary>The name of the building.</summary>
    public readonly string Localization => Kind switch
    {
        Buildables.Facility => LocalizedTerms.General.TYPE_NAME_FACILITY,
        Buildables.Warehouse => LocalizationHelper.GetLocalizedName(OnlyWarehouse_Category),
        Buildables.BusStop => LocalizedTerms.General.BUS_STOP_NAME,
        Buildables.GasStation => LocalizedTerms.General.GAS_STATION_NAME,
        Buildables.AllianceOffice => Texts.Translate("Alliance/ALLIANCE_OFFICE"),
        _ => OnlyDecoration_DecorationInfo is { } look ? LocalizationHelper.GetLocalizedName(look) : "",
    };

    /// <summary>The model of its first level, which follows the pointer meanwhile.</summary>
    public readonly Template? Template => GetLook().Template;

    public readonly Sprite? Sprite => GetLook().Sprite;

    /// <summary>The goods that a warehouse stores.</summary>
    public readonly List<Parameters.TransportableInfo>? TransportableInfos =>
        Kind == Buildables.Warehouse ? Parameters.Current.WarehouseInfos[OnlyWarehouse_Category].Production : null;

    public readonly ObjectParams.PlaceableBuildingInfo? OnlyDecoration_DecorationInfo =>
        OnlyDecoration_DecorationID is { } type ? ObjectParams.Current.PlaceableBuildingInfos.Find(look => look.Type == type) : null;

    /// <summary>Shows or hides how far the other stations reach.</summary>
    public readonly Action<bool, GasStationData?>? OnlyGas_ShowBuildingRange =>
        Kind == Buildables.GasStation ? Presenters.Rewards.ShowGasStationRanges : null;

    private readonly (Template? Template, Sprite? Sprite) GetLook() => Kind switch
    {
        Buildables.Facility => GetLook(OnlyFacility_FacilityInfo!),
        Buildables.Warehouse => GetLook(OnlyWarehouse_Category),
        Buildables.BusStop => GetLook(ObjectParams.Current.BusStopLevelInfos),
        Buildables.GasStation => GetLook(ObjectParams.Current.GasStationLevelInfos),
        Buildables.AllianceOffice => GetLook(ObjectParams.Current.AllianceOfficeLevelInfos),
        _ => (OnlyDecoration_DecorationInfo?.Template, OnlyDecoration_DecorationInfo?.Sprite),
    };

    private static (Template?, Sprite?) GetLook(List<ObjectParams.TemplateAndSpriteLevelInfo> levels) =>
        levels is [var first, ..] ? (first.Template, first.Sprite) : default;

    private static (Template?, Sprite?) GetLook(Parameters.FacilityInfo facility) =>
        ObjectParams.Current.FacilityInfos.Find(look => look.Type == facility.Type)?.LevelInfos is [var first, ..] ? (first.Template, first.Sprite) : default;

    private static (Template?, Sprite?) GetLook(Parameters.WarehouseCategory category) => ObjectParams.Current.WarehouseLevelInfos is [var first, ..]
        ? (first.Templates.Find(look => look.Category == category)?.Template, first.Sprites.Find(look => look.Category == category)?.Sprite)
        : default;
}
