using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Placement.Products;

public sealed class ColdStorageWarehouseBuildProduct : WarehouseBuildProduct
{
    public override Parameters.WarehouseCategory Category => Parameters.WarehouseCategory.ColdStorage;
    public override string ID => ColdStorageWarehouseCardID;
    public override int OrderValue => PlayerData.ColdStorageWarehouseBuildLimitUnlockLevel;
    public override bool IsFeatureUnlocked => Player.ColdStorageWarehousesUnlocked;
    public override string Name => Texts.Translate("General/COLD_STORAGE_WAREHOUSE_TITLE");
    public override int CurrentLimit => Player.ColdStorageWarehouseBuildLimit;

    protected override string DescriptionTerm => "General/COLD_STORAGE_WAREHOUSE_DESC";
}
