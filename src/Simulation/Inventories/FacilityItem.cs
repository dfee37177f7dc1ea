using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Rewards;

namespace Simulation.Inventories;

public class FacilityItem : BuildingItem
{
    public string FacilityID = "";

    /// <summary>Gives none for a type that the game no longer has.</summary>
    public Parameters.FacilityInfo? FindFacilityInfo() => Parameters.Current.FacilityInfos.GetValueOrDefault(FacilityID);

    public override string GetHashID() => $"{nameof(FacilityItem)}_{FindFacilityInfo()?.Type}";
    public override string GetName() => LocalizationHelper.GetFacilityName(FacilityID);

    /// <summary>Its goods are shown in place of words.</summary>
    public override string GetDescriptionKey() => "";

    /// <summary>A company has one of each type, from the type's level on.</summary>
    public override bool CanBePlaced(SandboxData sandbox) =>
        FindFacilityInfo() is { } type && sandbox.Player!.LevelInfo.Level >= type.UnlockLevel && !sandbox.FacilityList.Exists(built => built.TypeInfo == type);

    public override int? GetPriceOf(SandboxDataChildEntity building) =>
        building is FacilityData { TypeInfo: var type } && type == FindFacilityInfo() ? type.UnlockCost : null;

    protected override Reward CreateReward() =>
        Create<FacilityBuildingReward>(new(ForFree()) { ["FacilityInfo"] = Parameters.Current.FacilityInfos[FacilityID] });
}
