using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Places;

/// <summary>What the levels of a factory bring, and how it gets from one to the next.</summary>
public sealed partial class FacilityData
{
    public List<Parameters.FacilityUpgradeLevelInfo> GetUpgradeLevelInfos() => TypeInfo.GetUpgradeLevels();
    public Parameters.FacilityUpgradeLevelInfo? GetUpgradeLevelInfo(int level) => TypeInfo.GetUpgradeLevel(level);
    public Parameters.FacilityUpgradeLevelInfo? GetUpgradeLevel() => TypeInfo.GetUpgradeLevel(Level);

    public int GetStorageCapacity(int level, bool addPerkBonus)
    {
        var capacity = Parameters.Current.FacilityStorageLimit + (GetUpgradeLevelInfo(level)?.CapacityIncrease ?? 0);
        return addPerkBonus ? GetStorageCapWithPossiblePerkBonus(capacity) : capacity;
    }

    public int GetStorageCapWithPossiblePerkBonus(int value) =>
        Sandbox.Player?.Alliance?.Perks.Facility is { Level: not 0 } perk ? (int)(value * (1 + perk.LevelInfo!.StorageBonus / 100d)) : value;

    /// <summary>Milliseconds.</summary>
    public int GetLoadingSpeed(int level) => throw new NotSupportedException("No factory can be upgraded yet");

    public float GetLoadingSpeedMultiplier(int level) => throw new NotSupportedException("No factory can be upgraded yet");
    public int GetAutoSupplyDiscount(int level) => throw new NotSupportedException("No factory can be upgraded yet");
    public int GetPlatforms(int level) => throw new NotSupportedException("No factory can be upgraded yet");
    public bool GetMovableWithCoins(int level) => throw new NotSupportedException("No factory can be upgraded yet");
    public Dictionary<int, FacilityUpgradeChangeLog> GetUpgradeChangeLog() => throw new NotSupportedException("No factory can be upgraded yet");

    public bool GetIsUpgradeComplete() => Timekeeper.CurrentPhysicsStamp > UpgradeStatus.UpgradeTimestamp;

    public static FacilityUpgradeStatus UpgradeUpdateRequirements(SandboxData sandbox, int level, Parameters.FacilityInfo typeInfo, FacilityUpgradeStatus? upgradeStatus) =>
        throw new NotSupportedException("No factory can be upgraded yet");

    public static FacilityUpgradeStatus UpgradeUpdateRequirements(SandboxData sandbox, FacilityData facility) =>
        throw new NotSupportedException("No factory can be upgraded yet");

    public bool UpgradeRequiredAssetsInvested() => UpgradeStatus.RequiredCost == 0;
    public bool UpgradeRequiredTransportablesDelivered() => Requests.TrueForAll(request => request.IsCompleted);
    public bool UpgradeAllRequirementsFulfilled() => UpgradeRequiredAssetsInvested() && UpgradeRequiredTransportablesDelivered();
    public bool TryLevelUp() => throw new NotSupportedException("No factory can be upgraded yet");
    public void CreateRequests(Dictionary<string, int> requiredTransportables) => throw new NotSupportedException("No factory can be upgraded yet");
}
