using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Placement.Products;

public sealed class IndustrialWarehouseBuildProduct : WarehouseBuildProduct
{
    public override Parameters.WarehouseCategory Category => Parameters.WarehouseCategory.Industrial;
    public override string ID => IndustrialWarehouseCardID;
    public override int OrderValue => PlayerData.IndustrialWarehouseBuildLimitUnlockLevel;
    public override bool IsFeatureUnlocked => Player.IndustrialWarehousesUnlocked;
    public override string Name => Texts.Translate("General/INDUSTRIAL_WAREHOUSE_TITLE");
    public override int CurrentLimit => Player.IndustrialWarehouseBuildLimit;

    protected override string DescriptionTerm => "General/INDUSTRIAL_WAREHOUSE_DESC";
}
