using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Placement.Products;

public sealed class RetailWarehouseBuildProduct : WarehouseBuildProduct
{
    public override Parameters.WarehouseCategory Category => Parameters.WarehouseCategory.Retail;
    public override string ID => RetailWarehouseCardID;
    public override int OrderValue => PlayerData.RetailWarehouseBuildLimitUnlockLevel;
    public override bool IsFeatureUnlocked => Player.RetailWarehousesUnlocked;
    public override string Name => Texts.Translate("General/RETAIL_WAREHOUSE_TITLE");
    public override int CurrentLimit => Player.RetailWarehouseBuildLimit;

    protected override string DescriptionTerm => "General/RETAIL_WAREHOUSE_DESC";
}
