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

    /// <summary>The step that makes room for one more.</summary>
    public Limit? GetNextLimitUnlockLevel() => LimitLevelInfos is { } levels ? After(GetLastLimitWithoutRoom(), levels) : null;

    /// <summary>All that are bought for one more. Where buildings from packs stand beyond the limit, that takes several.</summary>
    public List<Limit> GetStepsToRoom() => LimitLevelInfos is { } levels && GetNextLimitUnlockLevel() is { } next
        ? levels[(levels.IndexOf(GetCurrentBuildingLimitLevelInfo()!) + 1)..(levels.IndexOf(next) + 1)]
        : [];

    public int GetNextUnlockPlayerLevelLimit() => LimitLevelInfos is { } levels ? GetNextPlayerUnlockLevel(GetLastLimitWithoutRoom(), levels) : 0;
    public int GetNextUnlockCost() => GetStepsToRoom().Sum(step => step.UnlockHardCurrencyCost);
    public bool GetNextUnlockableByLevel() => LimitLevelInfos is { } levels && GetNextUnlockableByLevel(GetLastLimitWithoutRoom(), levels);

    private static Limit? After(Limit? current, List<Limit> levels) => levels.ElementAtOrDefault(current is null ? 0 : levels.IndexOf(current) + 1);

    /// <summary>The current step, or a later one whose places are all taken.</summary>
    private Limit? GetLastLimitWithoutRoom()
    {
        var current = GetCurrentBuildingLimitLevelInfo();
        return LimitLevelInfos?.FindLast(limit => limit == current || limit.BuildingLimit <= ObjectCount);
    }
}
