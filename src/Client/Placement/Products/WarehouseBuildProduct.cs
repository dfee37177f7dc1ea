using Client.Interface.Tooltips;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Places;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Client.Placement.Products;

public abstract class WarehouseBuildProduct : LimitedBuildProduct
{
    public abstract Parameters.WarehouseCategory Category { get; }
    public Parameters.WarehouseInfo Data => Parameters.Current.WarehouseInfos[Category];

    public override CardType Type => CardType.Warehouse;
    public override Sprite? IconSprite => ObjectParams.Current.WarehouseLevelInfos[0].Sprites.Find(look => look.Category == Category)?.Sprite;
    public override int CurrentUnlockedLimitLevel => Player.UnlockedWarehouseBuildingLimitLevels.GetValueOrDefault(Category);
    public override int ObjectCount => World.Warehouses.Count(warehouse => warehouse.TypeInfo.Category == Category);

    public override List<Parameters.BuildingLimitLevelInfo> LimitLevelInfos =>
        Data.UnlockLimitLevelInfos.ConvertAll(level => level.BuildingLimitLevelInfo);

    public override UIWarehouseTooltipTarget.WarehouseDataProvider DataProvider => new()
    {
        Title = LocalizationHelper.GetLocalizedName(Category),
        Description = Texts.Translate("General/WAREHOUSE_STORES_TITLE"),
        Data = [.. Data.Production.Select(cargo => ObjectParams.Current.GetTransportableSprite(cargo.Type)).OfType<Sprite>()],
        Constraint = GridConstraint.Rows,
    };

    protected override SimulatonDataPacketTypes CheckEvent => SimulatonDataPacketTypes.WarehouseChecked;

    public static WarehouseBuildProduct? GetBuildProduct(Parameters.WarehouseCategory category) => category switch
    {
        Parameters.WarehouseCategory.Retail => new RetailWarehouseBuildProduct(),
        Parameters.WarehouseCategory.Industrial => new IndustrialWarehouseBuildProduct(),
        Parameters.WarehouseCategory.ColdStorage => new ColdStorageWarehouseBuildProduct(),
        _ => null,
    };

    public override int GetBaseLevelCost() => Data.LevelInfos[0].Cost;

    public override void UnlockNextLimitLevel()
    {
        if (GetNextLimitUnlockLevel() is { UnlockWithProgressionOnly: false })
            BuyRoom((level, price) => World.SendEvent.WarehouseUnlockCount(level, price, ID, Category));
    }

    protected override AnyBuildingRewardData GetBuilding() => GetAnyBuildingReward<WarehouseBuildingReward>(Category);

    protected override void SendCheck(CheckBuildingParam seen)
    {
        seen.WarehouseID = ID;
        World.SendEvent.WarehouseCheck(seen);
    }
}
