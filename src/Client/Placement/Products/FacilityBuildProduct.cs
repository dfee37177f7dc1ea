using Client.Cameras;
using Client.Flows;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Client.Placement.Products;

/// <summary>One type of factory. A company has one of each.</summary>
public sealed class FacilityBuildProduct(string type, int unlockLevel, int unlockCost, string? tier = null) : BuildProduct
{
    private int _objectCheckCount;

    public string FacilityType => type;
    public string? FacilityTier => tier;
    public int UnlockLevel => unlockLevel;
    public Parameters.FacilityInfo? Info => Parameters.Current.FacilityInfos.GetValueOrDefault(type);
    public bool IsPlaceable => !GetIsBuildLimitReached() && IsUnlockable;
    public bool IsBuiltAtOnce => Info?.LevelInvestmentInfos[0].TimeToUpgrade is { IsPositive: false };
    public string BuildTimeString => Info?.LevelInvestmentInfos[0].TimeToUpgrade.ToStringLocalizedReadableShortPartial() ?? "";

    public override CardType Type => CardType.Facility;
    public override string ID => FacilityCardID;
    public override int OrderValue => unlockLevel;
    public override bool IsFeatureUnlocked => false;
    public override string Name => Info is { } info ? LocalizationHelper.GetLocalizedName(info) : Description;
    public override string Description => Texts.Translate("General/TYPE_NAME_FACILITY");
    public override Sprite? IconSprite => ObjectParams.Current.FacilityInfos.Find(look => look.Type == type)?.LevelInfos[0].Sprite;
    public override int CurrentLimit => 1;
    public override int ObjectCount => World.FacilityList.Count(IsOfType);
    public override bool IsUnlockable => Player.LevelInfo.Level >= unlockLevel;
    public override bool CanPurchase => IsPlaceable;

    private bool WaitsInInventory => Player.InventoryItems.Exists(entry => entry.Item is FacilityItem item && item.FacilityID == type);

    public override bool GetIsBuildLimitReached() => ObjectCount > 0 || WaitsInInventory;
    public override int GetBaseLevelCost() => 0;
    public override int GetCardCost() => unlockCost;
    public override string GetCardCostString() => unlockCost == 0 ? Texts.Translate("General/FREE_TEXT") : base.GetCardCostString();
    public override int GetBuildCount() => Math.Max(0, 1 - _objectCheckCount);

    protected override void OnTapped()
    {
        if (CanPurchase && Info is { } info)
        {
            _objectCheckCount++;
            StartPlacing(GetAnyBuildingReward<FacilityBuildingReward>(info));
        }
        else if (World.FacilityList.Find(IsOfType) is { } built)
        {
            BackButtonManager.AllowTransitionOrEscape();
            CameraScript.Current?.SetPositionOnNode(built);
        }
    }

    private bool IsOfType(FacilityData facility) => facility.TypeInfo.Type == type;
}
