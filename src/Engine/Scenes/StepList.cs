using Engine.Logs;

namespace Engine.Scenes;

/// <summary>The components that get one kind of step, by the order of their types and then by when they were switched on.</summary>
internal sealed class StepList(StepMoment moment, Action<Component> step)
{
    private readonly LiveList<Row> _rows = new();

    public void Add(Component component)
    {
        var row = RowOf(component.Kind.Order);
        component.StepPlaces ??= new int[(int)StepMoment.Focus + 1];
        component.StepPlaces[(int)moment] = row.Members.Count;
        row.Members.Add(component);
    }

    public void Remove(Component component)
    {
        // leaves a gap, so that those behind it keep their places while the list runs
        var row = RowOf(component.Kind.Order);
        row.Members[component.StepPlaces![(int)moment]] = null;
        row.Gaps++;
    }

    public void Run()
    {
        foreach (var row in _rows)
        {
            if (row.Gaps > 0) Close(row);
            // who joins now has not started yet
            var count = row.Members.Count;
            for (var i = 0; i < count; i++)
            {
                if (row.Members[i] is not { IsStarted: true } component) continue;
                try { step(component); }
                catch (Exception e) { Log.Exception(e, component); }
            }
        }
    }

    private Row RowOf(int order)
    {
        var at = 0;
        while (at < _rows.Count && _rows[at].Order < order) at++;
        if (at == _rows.Count || _rows[at].Order != order) _rows.Insert(at, new Row(order));
        return _rows[at];
    }

    private void Close(Row row)
    {
        var kept = 0;
        for (var i = 0; i < row.Members.Count; i++)
        {
            if (row.Members[i] is not { } component) continue;
            component.StepPlaces![(int)moment] = kept;
            row.Members[kept++] = component;
        }
        row.Members.RemoveRange(kept, row.Members.Count - kept);
        row.Gaps = 0;
    }

    private sealed class Row(int order)
    {
        public int Order { get; } = order;
        public List<Component?> Members { get; } = [];
        public int Gaps { get; set; }
    }
}
