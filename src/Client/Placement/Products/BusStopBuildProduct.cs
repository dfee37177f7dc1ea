using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Places;
using Simulation.Rewards;

namespace Client.Placement.Products;

public sealed class BusStopBuildProduct : LimitedBuildProduct
{
    public override string ID => BusStopCardID;
    public override int OrderValue => PlayerData.BusStopBuildLimitUnlockLevel;
    public override bool IsFeatureUnlocked => Player.BusStopsUnlocked;
    public override string Name => Texts.Translate("General/BUS_STOP_NAME");
    public override Sprite? IconSprite => ObjectParams.Current.BusStopLevelInfos[0].Sprite;
    public override List<Parameters.BuildingLimitLevelInfo> LimitLevelInfos => Parameters.Current.BusStopUnlockLimitLevelInfos;
    public override int CurrentLimit => Player.BusStopBuildLimit;
    public override int CurrentUnlockedLimitLevel => Player.UnlockedBusStopBuildingLimitLevel;
    public override int ObjectCount => World.BusStops.Count;

    protected override string DescriptionTerm => "General/BUS_STOP_DESC";
    protected override SimulatonDataPacketTypes CheckEvent => SimulatonDataPacketTypes.BusStopCheck;

    public override int GetBaseLevelCost() => Parameters.Current.BusStopLevelInfos[0].Cost;
    public override void UnlockNextLimitLevel() => BuyRoom(World.SendEvent.BusStopUnlockCount);

    protected override AnyBuildingRewardData GetBuilding() => GetAnyBuildingReward<BusStopBuildingReward>();
    protected override void SendCheck(CheckBuildingParam seen) => World.SendEvent.BusStopCheck(seen);
}
