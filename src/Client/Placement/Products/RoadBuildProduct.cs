using Client.Widgets;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Placement.Products;

public sealed class RoadBuildProduct : BuildProduct
{
    public override string ID => RoadCardID;
    public override int OrderValue => 0;
    public override bool IsFeatureUnlocked => true;
    public override string Name => Texts.Translate("General/ROAD_NAME");
    public override string Description => Texts.Translate("General/ROAD_DESC");
    public override Sprite? IconSprite => ObjectParams.Current.GetSprite("RoadBuild") ?? ObjectParams.Current.RoadLevelInfos[0].Sprite;
    public override int CurrentLimit => -1;
    public override int CurrentUnlockedLimitLevel => -1;
    public override int ObjectCount => World.Roads.Count;

    public override bool GetIsBuildLimitReached() => false;

    /// <summary>The price of a kilometre.</summary>
    public override int GetBaseLevelCost() => Parameters.Current.RoadLevelInfos[0].CoinCostKm;

    public override int GetCardCost() => GetBaseLevelCost();
    public override string GetCardCostString() => Term.Of("Utility/OUT_OF_KM_PARAM_0", GetCardCost()).Text;

    protected override void OnTapped() => LeaveMenu(static panel => panel.StartRoadBuilding(null));
}
