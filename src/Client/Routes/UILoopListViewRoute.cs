/*
 * Lists the routes of one category and keeps at least a dozen rows on the page. Create builds the
 * recycled list and the notice for an empty one; Init then sets filter and sorting, starts the
 * data and connects the list to it, and must run before rows can be shown. Later changes go
 * through OnDataUpdate, which renews the data, the visible rows and the notice, while
 * RefreshContents only rewrites the rows in view. The static filters decide which routes are worth
 * a row.
 */
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>All routes, or those that serve orders, or those that supply factories.</summary>
public sealed class UILoopListViewRoute : UILoopListBase<UILoopListDataRoute>
{
    // so that a few routes don't look like a bare page
    private const int LeastRows = 12;

    /// <summary>
    /// Also part of the row pitch, from which Create works out the place of the empty notice.
    /// </summary>
    private const float RowGap = 10;

    public Sorting ListSorting = Sorting.ErrorPriority;
    public FilterCategory Filter;
    public Empty Empty = null!;

    public enum FilterCategory { None, Request, Supply }
    public enum Sorting { None, RequestsOnTopSortNone, RequestsOnTopSortRemainingCount, ErrorPriority }

    public UILoopListDataRoute Data { get; } = new();
    public bool IsInitialized => _initDone;

    public override UILoopListDataRoute DataSource => Data;

    public static UILoopListViewRoute Create(Spot page)
    {
        const float room = ListFrame.ShadowRoom;
        var list = ListFrame.Create(page, ListDirection.Down, RowGap, spot => Name(UILoopListItemRoute.Create(spot), LoopListTemplateName.RouteItemTemplate));
        // The list reaches beyond the page by the shadow room, and each row is inset by the same
        // amount, so cards line up with the page while their shadows have space.
        list.Filling(-room, -room, -room + 2);

        // in the place of four of the empty rows
        const float rowPitch = UILoopListItemRoute.Height + RowGap;
        // The pitch is 104 + 10 = 114. The notice starts at 2 + 228 = 230, below two rows, and is
        // 456 - 10 = 446 high: four rows with the three gaps between them.
        var empty = Empty.Create(page, "Routes/EMPTY").Across(Edge.Top, 2 + 2 * rowPitch, 4 * rowPitch - RowGap);
        Part.Ground(empty.Get<ColumnLayout>()!.Padded(30, 0), "plate/card");
        return list.Object.Add(new UILoopListViewRoute { LoopListView = list, Empty = empty });
    }

    public static Predicate<RouteData> GetFilterFunc(FilterCategory category) => category switch
    {
        FilterCategory.Supply => static route => !route.Destination.ValidEndNodeForTransportable(out _) && route.Vehicles.Count > 0,
        FilterCategory.Request => static route => route.Destination.ValidEndNodeForTransportable(out _) && IsWorthListing(route),
        _ => IsWorthListing,
    };

    public override void Init()
    {
        // A second run would subscribe to the selection and the scrolling twice.
        if (_initDone) return;

        _initDone = true;
        // Filter and sorting come before Data.Init, and that before TotalItemCount is read for the
        // list's first count.
        Data.SetFilter(GetFilterFunc(FilterCategory.None));
        Data.SetSorting(ListSorting);
        Data.Init(LeastRows);
        Data.OnSelectionChanged += HandleSelectionChanged;
        LoopListView.Init(Data.TotalItemCount, OnGetItemByIndex);
        // its row would soon show another route
        LoopListView.Scroll.Scrolled.Add(static _ => UITooltipManager.Hide());
    }

    public override ListItem? GetNewListViewItem(RecyclingList listView) => listView.NewItem(GetTemplateName(LoopListTemplateName.RouteItemTemplate));

    public override ListItem? OnGetItemByIndex(RecyclingList listView, int index)
    {
        var item = BindRow(index, Data.GetItemDataByIndex);
        // Set at every binding, so that a deletion in any row, new or reused, renews this list.
        item?.Get<UILoopListItemRoute>()!.OnListChanged = OnDataUpdate;
        return item;
    }

    public override void OnDataUpdate()
    {
        base.OnDataUpdate();
        RedrawRows();
        // Checked after the base call, so it sees the renewed data: a first row without a route
        // brings up the notice.
        Empty.SetActive(Data.GetItemDataByIndex(0)?.Data is null);
    }

    public override void Refresh() => OnDataUpdate();

    /// <summary>The figures of the rows as they are now; their order and their verdicts stay.</summary>
    public void RefreshContents()
    {
        foreach (var item in LoopListView.Shown) item.Get<UILoopListItemRoute>()!.Refresh();
    }

    public void OnAllClicked() => SetCategory(FilterCategory.None, resetPos: true);
    public void OnRequestClicked() => SetCategory(FilterCategory.Request, resetPos: true);
    public void OnSupplyClicked() => SetCategory(FilterCategory.Supply, resetPos: true);

    public void SetCategory(FilterCategory newCategory, bool resetPos)
    {
        // The sorting is passed on as well, because ListSorting is a public field and a change to
        // it reaches the data only here or in Init. Both must be set before OnDataUpdate.
        Filter = newCategory;
        Data.SetSorting(ListSorting);
        Data.SetFilter(GetFilterFunc(newCategory));
        OnDataUpdate();
        if (resetPos) LoopListView.MoveToStart();
    }

    /// <summary>Without vehicles: while a ship waits for its cargo, or an order for being collected.</summary>
    internal static bool IsWorthListing(RouteData route)
    {
        if (route.Vehicles.Count > 0) return true;

        route.Destination.ValidEndNodeForTransportable(out var kind);
        // Without a request the answer is false in either case. When several undriven routes lead
        // to one order, a single one is listed: of routes not driven, driven, driven, the second
        // stands for it; if none was driven, the first does.
        return kind == RouteType.RequestShip ? route.Request is { IsCompleted: false } : route.Request is { UnClaimed: true } order && StandsFor(route, order);
    }

    /// <summary>An order pays once, however many routes lead there: it is collected from the first that was driven.</summary>
    private static bool StandsFor(RouteData route, TransportableRequest order) =>
        route == route.Sandbox.Routes.Where(other => other.Request == order).MaxBy(static other => other.WasDriven);

    private void HandleSelectionChanged(UIRouteData? newData, UIRouteData? oldData)
    {
        // A hidden list neither redraws nor scrolls.
        if (!Object.ActiveInHierarchy) return;

        LoopListView.Redraw();
        // GetItem gives null for a row that isn't laid out at the moment. Only then does the list
        // move, by half a window so that the row isn't at the edge; clearing the selection never
        // moves it.
        var isOutOfSight = Data.FindSelectedIndex(out var index) && index >= 0 && LoopListView.GetItem(index) is null;
        if (newData is not null && isOutOfSight) LoopListView.MoveTo(index, LoopListView.ViewportLength / 2);
    }
}
