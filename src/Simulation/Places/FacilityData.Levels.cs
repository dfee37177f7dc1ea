/*
 * Answers what each level of a factory gives and moves the factory up a level. The getters read
 * the level entries of TypeInfo and fall back to neutral values where a level has none.
 * UpgradeStatus holds the cost and the finishing time of the work, while Requests holds the goods
 * still to be delivered. TryLevelUp makes the step itself, without looking at cost, goods or time.
 */
using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Places;

/// <summary>The levels of a factory, and how it gets from one to the next.</summary>
public sealed partial class FacilityData
{
    /// <summary>
    /// Multipliers are floats, so a gap of up to about this size counts as no change: 1.5 and 1.505
    /// are the same, 1.5 and 1.6 are not.
    /// </summary>
    private const float SpeedTolerance = 0.01f;

    public List<Parameters.FacilityUpgradeLevelInfo> GetUpgradeLevelInfos() => TypeInfo.GetUpgradeLevels();
    public Parameters.FacilityUpgradeLevelInfo? GetUpgradeLevelInfo(int level) => TypeInfo.GetUpgradeLevel(level);
    public Parameters.FacilityUpgradeLevelInfo? GetUpgradeLevel() => TypeInfo.GetUpgradeLevel(Level);

    public int GetStorageCapacity(int level, bool addPerkBonus)
    {
        // A level without an entry adds nothing. With a limit of 40 and an increase of 10 the
        // capacity is 50, before any perk bonus.
        var capacity = Parameters.Current.FacilityStorageLimit + (GetUpgradeLevelInfo(level)?.CapacityIncrease ?? 0);
        return addPerkBonus ? GetStorageCapWithPossiblePerkBonus(capacity) : capacity;
    }

    /// <summary>
    /// Without a player, an alliance or a perk above level 0 the value comes back unchanged. A perk
    /// with a level is expected to have its LevelInfo.
    /// </summary>
    public int GetStorageCapWithPossiblePerkBonus(int value) =>
        Sandbox.Player?.Alliance?.Perks.Facility is { Level: not 0 } perk ? value.PlusPercent(perk.LevelInfo!.StorageBonus) : value;

    /// <summary>Milliseconds.</summary>
    public int GetLoadingSpeed(int level) => (int)MathF.Round(GetLoadingSpeedMultiplier(level) * Parameters.Current.FacilityLoadUnload.Milliseconds);

    public float GetLoadingSpeedMultiplier(int level) => GetUpgradeLevelInfo(level)?.LoadingSpeedMultiplier ?? 1;
    public int GetAutoSupplyDiscount(int level) => GetUpgradeLevelInfo(level)?.AutoSupplyDiscountPercentage ?? 0;
    public int GetPlatforms(int level) => (GetUpgradeLevelInfo(level)?.AdditionalPlatforms ?? 0) + 1;
    public bool GetMovableWithCoins(int level) => GetUpgradeLevelInfo(level)?.MovableWithCoins == true;

    public override float GetLoadMultiplier() => GetLoadingSpeedMultiplier(Level);
    /// <summary>
    /// GetPlatforms already counts one platform besides the additional ones, so that one is taken
    /// off again. With 2 additional platforms this is the base count + 3 - 1, which is 2 more than
    /// the base.
    /// </summary>
    public override int GetAvailablePlatforms() => base.GetAvailablePlatforms() + GetPlatforms(Level) - 1;
    public override QelTimespan GetLoadUnload() => Level < 2 ? base.GetLoadUnload() : base.GetLoadUnload() / (double)GetLoadMultiplier();

    /// <summary>The gains of each level, compared with the one before. The first has none.</summary>
    public Dictionary<int, FacilityUpgradeChangeLog> GetUpgradeChangeLog()
    {
        // Neighbours in the list are compared, so it must be in ascending order of level. Levels
        // 1, 2 and 3 give entries under 2 and 3; a list with fewer than two levels gives an empty
        // log.
        Dictionary<int, FacilityUpgradeChangeLog> log = [];
        var levels = GetUpgradeLevelInfos();
        for (var i = 1; i < levels.Count; i++) log[levels[i].Level] = Compare(levels[i - 1], levels[i]);
        return log;
    }

    /// <summary>
    /// Compares times only, and at the exact stamp the work isn't complete yet. Whether any work is
    /// going on is told by IsUpgrading.
    /// </summary>
    public bool GetIsUpgradeComplete() => Timekeeper.CurrentPhysicsStamp > UpgradeStatus.UpgradeTimestamp;

    /// <summary>Sets what must be invested before a level.</summary>
    public static FacilityUpgradeStatus UpgradeUpdateRequirements(
        SandboxData sandbox, int level, Parameters.FacilityInfo typeInfo, FacilityUpgradeStatus? upgradeStatus)
    {
        // A status that is passed in is changed in place and returned; a new one is made only for
        // null.
        upgradeStatus ??= new();
        if (typeInfo.GetInvestmentInfo(level) is { } investment) upgradeStatus.RequiredCost = investment.InvestmentCost;
        // A cost of 0 would read as already invested in UpgradeRequiredAssetsInvested, so it is
        // logged. The status is returned all the same.
        if (upgradeStatus.RequiredCost < 1) sandbox.LogErrorNoTrace("Invalid investment cost required for", sandbox.Player?.ID, typeInfo.Type, level);
        return upgradeStatus;
    }

    /// <summary>The same for the level after the factory's own; on the last one nothing is due.</summary>
    public static FacilityUpgradeStatus UpgradeUpdateRequirements(SandboxData sandbox, FacilityData facility) =>
        facility.LevelInfo.NextLevel is { } next ? UpgradeUpdateRequirements(sandbox, next.Level, facility.TypeInfo, facility.UpgradeStatus) : new();

    public bool UpgradeRequiredAssetsInvested() => UpgradeStatus.RequiredCost == 0;
    public bool UpgradeRequiredTransportablesDelivered() => Requests.TrueForAll(request => request.IsCompleted);
    public bool UpgradeAllRequirementsFulfilled() => UpgradeRequiredAssetsInvested() && UpgradeRequiredTransportablesDelivered();

    public bool TryLevelUp()
    {
        if (LevelInfo.NextLevel is not { } next) return false;
        // Without a player the comparison with null is false, so the level check doesn't hold the
        // factory back.
        if (Sandbox.Player?.LevelInfo.Level < Parameters.Current.FacilityUpgradeAvailableLevel)
        {
            LogErrorNoTrace("Tried to level up factory, before the player has reached level to unlock facility upgrades!");
            return false;
        }

        // LevelInfo and Level must change together, and before the presenters are told, so that
        // these find the new level.
        LevelInfo = next;
        Level = next.Level;
        Sandbox.Player?.Events.Live?.ProgressFacilityUpgrade(Sandbox, Parameters.FacilityCategoryToFacilityUpgradeCategory(TypeInfo.Category), Level);
        Presenters.Buildings.LevelChanged(this);
        Presenters.Entities.OverlayChanged(this);
        return true;
    }

    /// <summary>Asks for goods instead of whatever it asked for before.</summary>
    public void CreateRequests(Dictionary<string, int> requiredTransportables)
    {
        Requests.Clear();
        foreach (var (type, count) in requiredTransportables)
            Requests.Add(new() { Facility = this, TransportableInfo = Parameters.Current.TransportableInfos[type], Length = RequestLength.None, TargetCount = count });
    }

    /// <summary>
    /// The plain values are those of the later level, and Diff is later minus earlier: a
    /// CapacityIncrease going from 10 to 25 gives 25, a changed flag and a Diff of 15.
    /// MovableWithCoins can't be subtracted, so Diff repeats the later value.
    /// </summary>
    private static FacilityUpgradeChangeLog Compare(Parameters.FacilityUpgradeLevelInfo before, Parameters.FacilityUpgradeLevelInfo after) => new()
    {
        AdditionalPlatforms = after.AdditionalPlatforms,
        AutoSupplyDiscountPercentage = after.AutoSupplyDiscountPercentage,
        CapacityIncrease = after.CapacityIncrease,
        LoadingSpeedMultiplier = after.LoadingSpeedMultiplier,
        MovableWithCoins = after.MovableWithCoins,
        AdditionalPlatformsChanged = after.AdditionalPlatforms != before.AdditionalPlatforms,
        AutoSupplyDiscountPercentageChanged = after.AutoSupplyDiscountPercentage != before.AutoSupplyDiscountPercentage,
        CapacityIncreaseChanged = after.CapacityIncrease != before.CapacityIncrease,
        LoadingSpeedMultiplierChanged = MathF.Abs(after.LoadingSpeedMultiplier - before.LoadingSpeedMultiplier) > SpeedTolerance,
        MovableChanged = after.MovableWithCoins != before.MovableWithCoins,
        Diff = new()
        {
            AdditionalPlatforms = after.AdditionalPlatforms - before.AdditionalPlatforms,
            AutoSupplyDiscountPercentage = after.AutoSupplyDiscountPercentage - before.AutoSupplyDiscountPercentage,
            CapacityIncrease = after.CapacityIncrease - before.CapacityIncrease,
            LoadingSpeedMultiplier = after.LoadingSpeedMultiplier - before.LoadingSpeedMultiplier,
            MovableWithCoins = after.MovableWithCoins,
        },
    };
}
