/*
 * Checks lists that show many items with few rows, and the selection kept by their data source.
 * The first test uses RowList, which is given a count and a function that fills a row. The others
 * use small subclasses: Numbers turns a list of integers into NumberRow objects, NumberList binds
 * them to the view, and NumberItem records what it was given. A changed Model reaches the screen
 * only through Refresh.
 */
using Client.Interface.ContextMenus;
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;

namespace Client.Tests.Interface;

public class ListTests : ControlBench
{
    [Test]
    public void AThousandItemsNeedAFewRowsThatKeepTheirPlaceAndFollowTheLanguage()
    {
        // Rows of 50 in a height of 400 mean that about eight are in view, so a thousand items
        // must do with fewer than 20 row objects.
        var list = RowList<Key>.Create(Page, static spot => Key.Create(spot, Tone.Blue).Sized(100, 50)).Centered(500, 400).SayingWhenEmpty("None");
        var clicked = 0;
        Show(1000);
        list.ScrollTo(500);
        Host.Frame();
        Host.Wheel(list.Object, -2);
        Host.Run(1);
        // A new count must not throw the list back to its start. The click below still finds 503,
        // where ScrollTo and the wheel had led.
        Show(900);
        // Show is not called again after this, so the rows have to fetch their texts anew by
        // themselves.
        Texts.Language = Texts.GetName("de");

        Click(new Vector2(PlaceOf(list).XMax - 20, PlaceOf(list).YMax - 30));
        Assert.That(clicked, Is.EqualTo(503));
        Assert.That(list.Rows.Select(static row => row.Text), Has.Member("Verkaufen 503"));
        Assert.That(list.List.Content.Object.Children.Count, Is.LessThan(20));
        Assert.That(list.Empty!.ActiveSelf, Is.False);

        Show(0);
        Assert.That((list.Rows.Count(), list.Empty.ActiveSelf), Is.EqualTo((0, true)));

        // Rows are used for one number after another, so the text and the action are both set anew
        // for the number given.
        void Show(int count) => list.Show(Enumerable.Range(0, count), (row, number) =>
        {
            row.Text = $"{Texts.Translate("Tooltips/SELL")} {number}";
            UIContextMenuBase.ActionToButton(row.Button, () => clicked = number);
        });
    }

    [Test]
    public void AListOfADataSourceSetsUpEachItemOnceAndShowsOnlyRowsThatThereAre()
    {
        var view = ListFrame.Create(Page, ListDirection.Down, 0, static spot => Part.Add<NumberItem>(spot, "item").Sized(100, 50)).Centered(300, 400);
        var list = view.Object.Add(new NumberList { LoopListView = view });
        Host.Frame();
        // Eight rows would fit into 400, but the Model has two numbers, so no more than two may
        // show.
        Assert.That(view.Shown.Select(static item => item.Get<NumberItem>()!.Number), Is.EqualTo(new[] { 0, 1 }));

        list.DataSource.Model = [.. Enumerable.Range(0, 100)];
        list.Refresh();
        view.MoveTo(50);
        // Switching the list off and on must neither lose the place nor set up an item a second
        // time.
        list.SetActive(false);
        list.SetActive(true);
        Assert.That(view.GetItem(50)!.Get<NumberItem>()!.Number, Is.EqualTo(50));
        Assert.That(view.Shown.Select(static item => item.Get<NumberItem>()!.Setups), Is.All.EqualTo(1));
    }

    /// <summary>
    /// Choosing row 0 again is still reported, with 0 as both the new and the former row. Index 7
    /// lies beyond the two rows, so nothing is selected afterwards and null is reported.
    /// </summary>
    [TestCase(1, 1)]
    [TestCase(0, 0)]
    [TestCase(7, null)]
    public void SelectingTellsTheNewRowAndTheOneBefore(int index, int? selected)
    {
        var source = new Numbers();
        // CachedList is null until this call has filled it, and selecting needs its rows.
        source.Init();
        source.SelectDataByIndex(0);
        (int? New, int? Before) heard = default;
        // Set after the first selection, so only the second one is heard.
        source.OnSelectionChanged = (row, before) => heard = (row?.Value, before?.Value);

        source.SelectDataByIndex(index);

        Assert.That(heard, Is.EqualTo((selected, (int?)0)));
        // SingleOrDefault throws if two rows are selected, so this also proves that the former one
        // was released.
        Assert.That(source.CachedList!.SingleOrDefault(static row => row.IsSelected)?.Value, Is.EqualTo(selected));
    }

    private sealed record NumberRow(int Value) : ISelectable
    {
        public bool IsSelected { get; set; }
    }

    private sealed class Numbers : UILoopListDataSource<NumberRow, List<int>, int>
    {
        public List<int> Model = [0, 1];

        public override int TotalItemCount => CachedList!.Count;

        public override void Init() => Update();
        /// <summary>
        /// Makes new row objects each time, and these start out unselected.
        /// </summary>
        public override void Update() => CachedList = CreateFrom(Model);
        public override void SetFilter(Predicate<int>? filter) => throw new NotSupportedException();
        public override NumberRow GetItemDataByIndex(int index) => CachedList![index];
        public override NumberRow[] GetItemDataByIndex(int index, int count) => [.. CachedList!.GetRange(index, count)];
        public override List<NumberRow> CreateFrom(List<int> collection) => collection.ConvertAll(static value => new NumberRow(value));
    }

    private sealed class NumberItem : UILoopListItem<NumberRow>
    {
        public int Number, Setups;

        /// <summary>
        /// Counts how often this item is set up, while SetItemData below may run again whenever
        /// another row is shown.
        /// </summary>
        public override void InitItem(NumberRow item) => Setups++;
        public override void SetItemData(NumberRow item, int index) => Number = item.Value;
    }

    private sealed class NumberList : UILoopListBase<Numbers>
    {
        public override Numbers DataSource { get; } = new();

        public override ListItem? GetNewListViewItem(RecyclingList listView) => listView.NewItem();
        public override ListItem? OnGetItemByIndex(RecyclingList listView, int index) => BindRow(index, DataSource.GetItemDataByIndex);

        /// <summary>
        /// The source has to take in the changed Model before the rows are drawn from it.
        /// </summary>
        public override void Refresh()
        {
            OnDataUpdate();
            RedrawRows();
        }
    }
}
