/*
 * Turns the world's routes into the rows of the list: filtered, wrapped with one shared
 * RouteNetwork, filled up with empty rows and sorted. Update rebuilds them all and does nothing
 * while there is no client world. The filter, the sorting and the least number are only stored
 * when set, and take effect at the next Update. Selection, badge and unused rows are read from the
 * rows built last.
 */
using Client.Interface.Lists;
using Simulation.Model;
using Simulation.Vehicles;
using static Client.Routes.UILoopListViewRoute;

namespace Client.Routes;

/// <summary>The player's routes, followed by empty rows up to a least number.</summary>
public sealed class UILoopListDataRoute : UILoopListDataSource<UIRouteData, List<RouteData>, RouteData>
{
    private Predicate<RouteData>? _filter;
    private Sorting _sorting;
    /// <summary>
    /// With -1 no empty rows are added, since no count is below it.
    /// </summary>
    private int _minSize = -1;

    public override int TotalItemCount => Rows.Count;

    private List<UIRouteData> Rows => CachedList ?? [];

    public override void Init() => Update();

    public void Init(int minSize)
    {
        _minSize = minSize;
        Init();
    }

    public override void Update()
    {
        if (SandboxData.Client is { } world) CachedList = CreateFrom(world.Routes);
    }

    public override void SetFilter(Predicate<RouteData>? filter) => _filter = filter;
    public void SetSorting(Sorting sorting) => _sorting = sorting;

    public override UIRouteData? GetItemDataByIndex(int index) => Rows.ElementAtOrDefault(index);
    /// <summary>
    /// Unlike the single lookup, which gives null beyond the end, this throws if the range doesn't
    /// lie within the rows.
    /// </summary>
    public override UIRouteData[] GetItemDataByIndex(int index, int count) => [.. Rows.GetRange(index, count)];

    public override List<UIRouteData> CreateFrom(List<RouteData> collection)
    {
        var network = new RouteNetwork(SandboxData.Client!);
        // Without a filter the call yields null, which isn't false, so each route passes. The
        // index counts the routes that passed, and the empty rows go on from there.
        List<UIRouteData> rows = [.. collection.Where(route => _filter?.Invoke(route) != false).Select((route, i) => new UIRouteData(route, i, network))];
        while (rows.Count < _minSize) rows.Add(new(rows.Count));
        // List.Sort isn't stable. The index at the end of each rank keeps rows of equal rank in
        // their order.
        rows.Sort(CompareRoutes);
        return rows;
    }

    public int CompareRoutes(UIRouteData a, UIRouteData b) => GetRank(a).CompareTo(GetRank(b));

    /// <summary>
    /// Empty rows are left out, so callers can rely on Data being set.
    /// </summary>
    public UIRouteData[] GetUnused() => [.. Rows.Where(static row => row is { Data: not null, IsUsable: false })];

    public int GetBadgeCount() => Rows.Count(static row => row is { Data: not null, ErrorPriority: < UIRouteData.Sound, IsOver: false });

    /// <summary>False without any rows. The index is -1 when none is selected.</summary>
    public bool FindSelectedIndex(out int index)
    {
        index = Rows.FindIndex(static row => row.IsSelected);
        return Rows.Count > 0;
    }

    /// <summary>A row that was selected already is reported neither as the new one nor as the one before.</summary>
    public override void SelectDataByIndex(int index)
    {
        var chosen = Rows.ElementAtOrDefault(index);
        // Both are worked out before the loop below overwrites the flags. An index without a row
        // selects nothing, clears all and reports only the previous row.
        var (fresh, previous) = (chosen is { IsSelected: false } ? chosen : null, Rows.FindLast(row => row.IsSelected && row != chosen));
        foreach (var row in Rows) row.IsSelected = row == chosen;
        OnSelectionChanged?.Invoke(fresh, previous);
    }

    /// <summary>Rows that can be collected come first, empty ones last.</summary>
    private (int Group, int Key, int Index) GetRank(UIRouteData row)
    {
        // Tuples compare from left to right, so the sorting matters only within group 1. By
        // remaining count, orders lacking 5 and 20 stand in that sequence, and routes without an
        // order follow with int.MaxValue, still ahead of the empty rows in group 2.
        if (row.Data is not { } route) return (2, 0, row.Index);
        if (route.Request is { IsCompleted: true }) return (0, 0, row.Index);

        var key = _sorting switch
        {
            Sorting.ErrorPriority => row.ErrorPriority,
            Sorting.RequestsOnTopSortNone => route.Request is null ? 1 : 0,
            Sorting.RequestsOnTopSortRemainingCount => route.Request?.RemainingCount ?? int.MaxValue,
            _ => 0,
        };
        return (1, key, row.Index);
    }
}
