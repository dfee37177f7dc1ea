using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Places;
using Simulation.Rewards;

namespace Client.Placement.Products;

public sealed class GasStationBuildProduct : LimitedBuildProduct
{
    public override string ID => GasStationCardID;
    public override int OrderValue => PlayerData.GasStationBuildLimitUnlockLevel;
    public override bool IsFeatureUnlocked => Player.GasStationsUnlocked;
    public override string Name => Texts.Translate("General/GAS_STATION_NAME");
    public override Sprite? IconSprite => ObjectParams.Current.GasStationLevelInfos[0].Sprite;
    public override List<Parameters.BuildingLimitLevelInfo> LimitLevelInfos => Parameters.Current.GasStationUnlockLimitLevelInfos;
    public override int CurrentLimit => Player.GasStationBuildLimit;
    public override int CurrentUnlockedLimitLevel => Player.UnlockedGasStationBuildingLimitLevel;
    public override int ObjectCount => World.GasStations.Count;

    protected override string DescriptionTerm => "General/GAS_STATION_DESC";
    protected override SimulatonDataPacketTypes CheckEvent => SimulatonDataPacketTypes.GasStationCheck;

    public override int GetBaseLevelCost() => Parameters.Current.GasStationLevelInfos[0].Cost;
    public override void UnlockNextLimitLevel() => BuyRoom(World.SendEvent.GasStationUnlockCount);

    protected override AnyBuildingRewardData GetBuilding() => GetAnyBuildingReward<GasStationBuildingReward>();
    protected override void SendCheck(CheckBuildingParam seen) => World.SendEvent.GasStationCheck(seen);
}
