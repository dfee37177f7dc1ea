using Client.Widgets;
using Limit = Simulation.Configuration.Parameters.BuildingLimitLevelInfo;

namespace Client.Placement.Products;

// How many of a kind may stand rises in steps, which come with the company's level or are bought for notes.
public abstract partial class BuildProduct
{
    /// <summary>None for a kind whose limit never changes.</summary>
    public virtual List<Limit>? LimitLevelInfos => null;

    /// <summary>The highest step that was bought.</summary>
    public virtual int CurrentUnlockedLimitLevel => 0;

    public static int GetNextPlayerUnlockLevel(Limit? current, List<Limit> levels) => After(current, levels)?.UnlockPlayerLevel ?? 0;
    public static int GetNextHardCurrencyCost(Limit? current, List<Limit> levels) => After(current, levels)?.UnlockHardCurrencyCost ?? 0;
    public static bool GetNextUnlockableByLevel(Limit? current, List<Limit> levels) => After(current, levels) is { UnlockWithHardCurrencyOnly: false };

    public static string GetBuildLimitString(bool isUnlocked, int count, int limit) =>
        isUnlocked ? Term.Of("General/BUILT_OUT_OF_PARAMS_01", count, limit).Text : "";

    public string GetBuildLimitString() => GetBuildLimitString(IsFeatureUnlocked, ObjectCount, CurrentLimit);

    public Limit? GetCurrentBuildingLimitLevelInfo() => LimitLevelInfos?.FindLast(limit =>
        Player.LevelInfo.Level >= limit.UnlockPlayerLevel && !limit.UnlockWithHardCurrencyOnly
        || CurrentUnlockedLimitLevel >= limit.Level && !limit.UnlockWithProgressionOnly);

    public Limit? GetNextLimitUnlockLevel() => LimitLevelInfos is { } levels ? After(GetCurrentBuildingLimitLevelInfo(), levels) : null;

    public int GetNextUnlockPlayerLevelLimit() =>
        LimitLevelInfos is { } levels ? GetNextPlayerUnlockLevel(GetCurrentBuildingLimitLevelInfo(), levels) : 0;

    public int GetNextUnlockCost() => LimitLevelInfos is { } levels ? GetNextHardCurrencyCost(GetCurrentBuildingLimitLevelInfo(), levels) : 0;
    public bool GetNextUnlockableByLevel() => LimitLevelInfos is { } levels && GetNextUnlockableByLevel(GetCurrentBuildingLimitLevelInfo(), levels);

    private static Limit? After(Limit? current, List<Limit> levels) => levels.ElementAtOrDefault(current is null ? 0 : levels.IndexOf(current) + 1);
}
