using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Places;
using Simulation.Rewards;

namespace Client.Placement.Products;

public sealed class AllianceOfficeBuildProduct : LimitedBuildProduct
{
    public override string ID => AllianceOfficeCardID;
    public override int OrderValue => 100000;
    public override bool IsFeatureUnlocked => Player.LevelInfo.Level >= FirstLevel.UnlockPlayerLevel;
    public override string Name => Texts.Translate("Alliance/ALLIANCE_OFFICE");
    public override Sprite? IconSprite => ObjectParams.Current.AllianceOfficeLevelInfos[0].Sprite;
    public override int CurrentLimit => 1;
    public override int ObjectCount => World.AllianceOffice is null ? 0 : 1;

    protected override string DescriptionTerm => "Alliance/ALLIANCE_OFFICE_DESCRIPTION";
    protected override SimulatonDataPacketTypes CheckEvent => SimulatonDataPacketTypes.AllianceOfficeCheck;

    private static Parameters.AllianceOfficeLevelInfo FirstLevel => Parameters.Current.AllianceOfficeLevelInfos[0];

    public override int GetBaseLevelCost() => FirstLevel.BuildCost;
    public override int GetCardCost() => FirstLevel.BuildCost;
    public override int GetBuildCount() => IsFeatureUnlocked ? base.GetBuildCount() : 0;

    protected override void OnTapped()
    {
        if (IsFeatureUnlocked) base.OnTapped();
    }

    protected override AnyBuildingRewardData GetBuilding() => GetAnyBuildingReward<AllianceOfficeBuildingReward>();
    protected override void SendCheck(CheckBuildingParam seen) => World.SendEvent.AllianceOfficeCheck(seen);
}
