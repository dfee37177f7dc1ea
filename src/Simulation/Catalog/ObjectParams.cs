/*
 * Gathers the catalog's data in one object, which the other parts of the class search and
 * describe. Current reads it from the data file on first use and runs GenerateShortcuts before
 * handing it out. After that it is shared, so a change to a list or record is seen everywhere.
 * Lists start empty, so looping over or searching one without data is harmless, but single
 * templates and sprites may be null. Entries are mostly found by a string type or ID, and a few
 * lists by position.
 */
using Engine.Pictures;
using Simulation.Catalog.Designs;
using Simulation.Catalog.Props;

namespace Simulation.Catalog;

/// <summary>How everything looks: where the configuration says what a thing does, this says which model, picture and name it has.</summary>
public partial class ObjectParams
{
    /// <summary>
    /// Names the data that Current reads, and appears in the error about a vehicle without cargo
    /// data.
    /// </summary>
    public const string AssetName = "ObjectParams";

    /// <summary>
    /// Searched by the name of the token type.
    /// </summary>
    public List<TypeAndSprite> Tokens = [];

    public List<IDSprite> AllianceTags = [];
    public List<IDBackgroundForegroundSprites> AllianceLogoFrames = [];
    public List<IDSprite> AllianceLogoIllustrations = [];
    public List<IDSprite> AllianceBoosters = [];
    public List<IDSprite> AlliancePerks = [];
    public List<IDSprite> AllianceTasks = [];

    public List<ShopCardInfo> CoinOfferings = [];
    public List<ShopCardInfo> FuelOfferings = [];
    public List<IAPCardInfo> IAPCardInfos = [];
    public List<ShopCardInfo> CurrencyConversionCardInfos = [];
    public List<BundleInfo> BundleInfos = [];
    public List<BundleInfo> SegmentedBundleInfos = [];
    public List<ThemeBundleInfo> ThemeBundleInfos = [];
    public List<BundleInfo> StarterBundleInfos = [];
    public List<SubscriptionRewardInfo> SubscriptionContentRewardInfos = [];

    public Template? BusStopTemplate;
    /// <summary>
    /// Level lists must be in level order, because GenerateShortcuts links each record to the one
    /// after it.
    /// </summary>
    public List<TemplateAndSpriteLevelInfo> BusStopLevelInfos = [];
    public Template? GasStationTemplate;
    public List<TemplateAndSpriteLevelInfo> GasStationLevelInfos = [];
    public Template? WarehouseTemplate;
    public List<WarehouseTemplatesAndSpriteLevelInfo> WarehouseLevelInfos = [];
    public Template? HeadquartersTemplate;
    public Template? AllianceOfficeTemplate;
    public List<TemplateAndSpriteLevelInfo> AllianceOfficeLevelInfos = [];
    public Template? PlaceableBuildingTemplate;
    /// <summary>
    /// These have no levels, so GenerateShortcuts passes them by.
    /// </summary>
    public List<PlaceableBuildingInfo> PlaceableBuildingInfos = [];

    public Template? CityTemplate;
    public List<CityVisualData> CityVisuals = [];

    public Sprite? EventHUDIcon;
    public List<IDSprite> EventHUDIcons = [];

    /// <summary>From the lowest tier up.</summary>
    public List<IconBackground> EventTiers = [];

    public Template? FacilityTemplate;
    public List<FacilityInfo> FacilityInfos = [];

    /// <summary>Models by the number of platforms.</summary>
    public List<Template> FacilityLoadUnloadStationsTemplates = [];
    public Template? FacilityUnderConstructionTemplate;
    /// <summary>
    /// Five icons, each with a localization key of the same ending below: AttributeIconCapacity
    /// goes with AttributeLocalizationKeyCapacity. A new attribute needs both.
    /// </summary>
    public Sprite? AttributeIconLoadSpeed;
    public Sprite? AttributeIconAdditionalPlatform;
    public Sprite? AttributeIconCapacity;
    public Sprite? AttributeIconAutoSupplyDiscount;
    public Sprite? AttributeIconMovable;
    public string? AttributeLocalizationKeyLoadSpeed;
    public string? AttributeLocalizationKeyAdditionalPlatform;
    public string? AttributeLocalizationKeyCapacity;
    public string? AttributeLocalizationKeyAutoSupplyDiscount;
    public string? AttributeLocalizationKeyMovable;

    public Template? MarkerTemplate;
    public Template? RoadTemplate;
    public Template? RoadJunctionTemplate;
    /// <summary>
    /// This value and the two prop distances below hold unless the data sets others.
    /// </summary>
    public float RoadJunctionSizeMod = 1.2f;
    public Material? RoadPreviewMaterial;
    public List<RoadLevelInfo> RoadLevelInfos = [];
    public float PropSpacing = 5;
    /// <summary>
    /// At 8 this leaves 1.5 metres beyond the roundabout; below 6.5 props could stand on it.
    /// </summary>
    public float PropOffset = 8; // a town's roundabout reaches out 6.5 metres
    public List<PropLayer> PropLayers = [];
    public List<PropPool> PropPools = [];

    /// <summary>
    /// These three stand outside TransportableInfos, the only list that GetTransportableSprite
    /// searches.
    /// </summary>
    public TransportableInfo? NoneTransportableInfo;
    public TransportableInfo? EmptyTransportableInfo;
    public TransportableInfo? InfiniteTransportableInfo;
    public List<TransportableInfo> TransportableInfos = [];

    public Template? CargoParentObject;
    public Template? CargoSpecialParentObject;
    public Template? VehiclePreviewTemplate;
    public Template? VehicleTemplate;

    /// <summary>Stands behind the picture of a vehicle or ship that has no background of its own.</summary>
    public Sprite? DefaultIconBackground;
    /// <summary>
    /// Outer entries are the base vehicles; each carries its variants inside.
    /// </summary>
    public List<VehicleInfoVariants> VehicleInfos = [];
    public List<ShipInfo> ShipInfos = [];
    public Template? ShipTemplate;
    public Template? SeaportTemplate;
    /// <summary>
    /// A single record instead of a list. It is never null at the start, so GenerateShortcuts can
    /// reach its levels even without data.
    /// </summary>
    public SeaportInfo SeaportInfo1 = new();

    public List<IDSprite> CompanyLogoBackgrounds = [];
    public List<IDSprite> CompanyLogoIllustrations = [];

    /// <summary>
    /// These five are reached by field, while GetRewardSprite looks in PlayerRewardSprites and
    /// ResourceSprites.
    /// </summary>
    public Sprite? PlayerRewardRoadLevelSprite;
    public Sprite? PlayerRewardAreaSprite;
    public Sprite? PlayerRewardContractSlotSprite;
    public Sprite? PlayerRewardInviteRewardSprite;
    public Sprite? PlayerRewardFacilityUpgradeUnlockSprite;
    /// <summary>
    /// The type must be spelled exactly like the member of PlayerRewardType.
    /// </summary>
    public List<TypeAndSprite> PlayerRewardSprites = [];

    /// <summary>
    /// A plain list despite its name: nothing here stops a key from occurring twice.
    /// </summary>
    public List<ColorKeyValue> ColorDictionary = [];
    public Template? LevelUpParticlesTemplate;
    public Template? RoadBuildSmokeEffectTemplate;
    public Template? GasStationRangeIndicator;
    public Template? UIDirectedRoadHighlight;
    public Template? UIDirectedRoadSpeedBooster;

    /// <summary>
    /// The code asks for fixed names, which must exist here: GasStation, BusStop, Warehouse,
    /// Facility, Decoration, Calendar, Reward, Ads, Shop and Resource.
    /// </summary>
    public List<TypeAndSprite> Sprites = [];
    /// <summary>
    /// Found by the name of the IAPType member.
    /// </summary>
    public List<ResourceSprite> ResourceSprites = [];
    public List<TypeAndSprite> OvertimeSprites = [];
    public Sprite? DailyRewardIcon;
    public Sprite? TimeSpriteClock;
    public Sprite? TimeSpriteCalendar;
    public Sprite? CardBackgroundSprite;
    public Sprite? CardForegroundSprite;
    public Sprite? SpecialCardBackgroundSprite;
    public Sprite? SpecialCardForegroundSprite;
    public Sprite? SilverCardBackgroundSprite;
    public Sprite? GoldCardBackgroundSprite;
    public Sprite? BronzeCardBackgroundSprite;
    public Sprite? BackgroundRed;
    public Sprite? BackgroundGreen;
    public Sprite? BackgroundBlue;
    public Sprite? BackgroundPurple;
    public Sprite? BackgroundYellow;
    public Sprite? PanelBackgroundBlue;
    public Sprite? PanelBackgroundOrange;

    public List<TypeAndTemplate> CharacterTemplates = [];
    public Sprite? TutorialTextBackgroundSpriteLeft;
    public Sprite? TutorialTextBackgroundSpriteRight;

    /// <summary>Both lists by <see cref="UniversalButtonType"/>.</summary>
    public List<AnimationController> ButtonsAnimatorControllers = [];
    /// <summary>
    /// Keep it as long as the list above and in the same order, since both are read at the same
    /// position without a check.
    /// </summary>
    public List<Sprite> ButtonsPaddleSlider = [];
    public Template? ButtonText;
    public Template? ButtonIAP;
    public Template? ButtonAds;
    public Template? ButtonContext;
    public Template? MessageTemplate;

    /// <summary>
    /// One record for a vehicle type; of two, only the first is found. GetSpecialCargoData fills in
    /// their groups while the game runs.
    /// </summary>
    public List<VehicleCargoData> VehicleCargoDatas = [];
    /// <summary>
    /// SaveScenario and RemoveScenarioByKey change this list in memory, so its order and length
    /// aren't fixed.
    /// </summary>
    public List<AttractorTemplateStruct> AttractorTemplates = [];
    public List<Promos.Info> PromoInfos = [];
    public Inventory_ActiveTest inventoryCurrentActiveTest;

    public Sprite? PlayerCity;
    /// <summary>
    /// Trade cities and the containers below store a key for their name, which is translated when
    /// asked for.
    /// </summary>
    public List<TradeCityInfo> TradeCityInfos = [];
    public List<EntityContainerInfo> EntityContainerInfos = [];
    public List<BrokenVehicleObjectConfiguration> BrokenVehicleObjectConfigurations = [];
    public List<DoYouLikeTheGameSurveyObjectConfiguration> DoYouLikeTheGameSurveyObjectConfigurations = [];
}
