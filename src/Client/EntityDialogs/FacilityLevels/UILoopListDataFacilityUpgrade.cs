/*
 * Feeds a list with the level changes of one factory. SetData stores the factory and builds the
 * rows through Update and CreateFrom; until then the cached list is null and the count is 0.
 */
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Simulation.Places;

namespace Client.EntityDialogs.FacilityLevels;

/// <summary>A row for each level of a factory, from its second.</summary>
public sealed class UILoopListDataFacilityUpgrade
    : UILoopListDataSource<UIFacilityUpgradeData, Dictionary<int, FacilityUpgradeChangeLog>, FacilityUpgradeChangeLog>
{
    private FacilityData? _data;

    public override int TotalItemCount => CachedList?.Count ?? 0;

    public void SetData(FacilityData data)
    {
        _data = data;
        Update();
    }

    public override void Init() { }
    public override void SetFilter(Predicate<FacilityUpgradeChangeLog>? filter) { }
    public override void Update() => CachedList = _data is null ? null : CreateFrom(_data.GetUpgradeChangeLog());

    public override UIFacilityUpgradeData? GetItemDataByIndex(int index) => CachedList?.ElementAtOrDefault(index);
    /// <summary>
    /// Unlike the single lookup, GetRange throws if index + count goes past the end, so keep within
    /// TotalItemCount.
    /// </summary>
    public override UIFacilityUpgradeData[]? GetItemDataByIndex(int index, int count) => CachedList?.GetRange(index, count).ToArray();

    /// <summary>
    /// The factory's level is handed over as a function, so a row can read it anew after an upgrade
    /// without being rebuilt.
    /// </summary>
    public override List<UIFacilityUpgradeData> CreateFrom(Dictionary<int, FacilityUpgradeChangeLog> collection) => _data is not { } facility ? [] :
    [
        .. collection.Select((level, index) =>
            new UIFacilityUpgradeData(level.Value, facility, index, level.Key, UIHelpers.GetUpgradeTooltip(level.Value), () => facility.Level)),
    ];

    /// <param name="index">-1 when none is.</param>
    /// <returns>False while there are no rows.</returns>
    public bool FindSelectedIndex(out int index)
    {
        // A list without a selected row, even an empty one, gives -1 and true; only a null list
        // gives false.
        index = CachedList?.FindIndex(row => row.IsSelected) ?? -1;
        return CachedList is not null;
    }
}
