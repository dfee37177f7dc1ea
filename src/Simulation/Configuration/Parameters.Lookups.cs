/*
 * Answers questions about the loaded parameters by id, hash or index, for goals, bundles and the
 * inventory catalog. A lookup that finds nothing returns null rather than throwing, and the
 * catalog lookups log it as well through Found. Jobs is worked out from LevelGoals on first use
 * and then kept.
 */
using Engine.Logs;
using Simulation.Goals;
using Simulation.Inventories;
using Simulation.LiveEvents;
using Simulation.Model;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>
    /// Filled by the first read of Jobs and not refreshed afterwards, so later additions or
    /// removals in LevelGoals don't show in it.
    /// </summary>
    private List<GoalSystem.GoalParameters?>? _jobs;

    /// <summary>The goals by player level; a level without any holds none.</summary>
    [Newtonsoft.Json.JsonIgnore]
    public List<GoalSystem.GoalParameters?> Jobs => _jobs ??= ListJobs();

    public BundleBase? FindBundle(string? id)
    {
        if (string.IsNullOrEmpty(id)) return null;

        // The order counts: if two bundles share an id, the one from the earlier list wins.
        IEnumerable<BundleBase> bundles = [.. Bundles, .. SegmentedBundles, .. ThemeBundles, .. StarterBundles];
        return bundles.FirstOrDefault(bundle => bundle.BundleID == id);
    }

    /// <summary>
    /// Null both for a level without an entry and for a goal index outside its list.
    /// </summary>
    public GoalSystem.GoalParameter? GetGoalParameter(GoalSystem.Goal.ParamIndex index) =>
        LevelGoals.TryGetValue(index.Level, out var level) ? level.Goals.ElementAtOrDefault(index.Goal) : null;

    public GoalSystem.TaskParameter? GetTaskParameter(GoalSystem.Task.ParamIndex index) =>
        GetGoalParameter(new(index.Level, index.Goal))?.Tasks.ElementAtOrDefault(index.Task);

    /// <summary>"None" is how a product says that it brings no inventory item.</summary>
    public bool IsCatalogHashEmpty(string hashId) => hashId == "None";

    public Item? GetInventoryItemByHash(string hashId) => Found(GlobalInventoryData.GetItemByHash(hashId), hashId);
    public BoxData? GetInventoryBoxByHash(string hashId) => Found(GlobalInventoryData.Boxes.Find(box => box.GetHashID() == hashId), hashId);

    /// <summary>
    /// Ordinal comparison keeps the order the same whatever the language of the device. The keys
    /// below follow the current order of Items, so a key's index matches its item only until the
    /// next sort.
    /// </summary>
    public void SortInventoryCatalog() => GlobalInventoryData.Items = [.. GlobalInventoryData.Items.OrderBy(item => item.GetHashID(), StringComparer.Ordinal)];
    public List<string> GetInventoryCatalogKeys() => GlobalInventoryData.Items.ConvertAll(item => item.GetHashID());

    /// <summary>The world of a new company; none when the game came without it.</summary>
    public static SandboxData.Serialized? GetSandboxBootstrap() =>
        ResourcesHelper.LoadAssetJson<SandboxData.Serialized>(SceneBootstrapAssetPrefix + SandboxData.SandboxSceneName);

    public EventParameters GetCurrentEvents() => EventParameters;

    private List<GoalSystem.GoalParameters?> ListJobs()
    {
        var levels = LevelGoals.Where(entry => entry.Value.Goals.Count > 0).ToList();
        // Max would throw on an empty sequence.
        if (levels.Count == 0) return [];

        // The index is the player level itself, hence the one extra place. Goals at levels 3 and 5
        // give six entries, with null at 0, 1, 2 and 4.
        List<GoalSystem.GoalParameters?> jobs = [.. new GoalSystem.GoalParameters?[levels.Max(entry => entry.Key) + 1]];
        foreach (var (level, goals) in levels) jobs[level] = goals;
        return jobs;
    }

    private static T? Found<T>(T? entry, string hashId) where T : class
    {
        if (entry is null) Log.Error($"HashId: {hashId} doesnt exist in catalog!");
        return entry;
    }
}
