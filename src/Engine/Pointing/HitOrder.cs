namespace Engine.Pointing;

/// <summary>
/// Asks those who take hits in the reverse order of drawing: canvases over the picture first, then the cameras, the last drawn first.
/// Things that share a place in that order go by distance.
/// </summary>
internal sealed class HitOrder
{
    private readonly List<IHitReceiver> _sorted = [];
    private readonly List<PointerHit> _hits = [];

    public PointerHit Topmost(List<IHitReceiver> receivers, Vector2 point)
    {
        _hits.Clear();
        Collect(receivers, point, _hits, topmostOnly: true);
        return _hits.Count > 0 ? _hits[0] : default;
    }

    public void Collect(List<IHitReceiver> receivers, Vector2 point, List<PointerHit> hits, bool topmostOnly)
    {
        Sort(receivers);
        for (int first = 0, next; first < _sorted.Count; first = next)
        {
            var before = hits.Count;
            for (next = first; next < _sorted.Count && Compare(_sorted[first], _sorted[next]) == 0; next++) _sorted[next].Collect(point, hits);
            if (next - first > 1) SortByDistance(hits, before);
            if (topmostOnly && hits.Count > 0) return;
        }
    }

    private static int Compare(IHitReceiver a, IHitReceiver b) =>
        a.IsOnScreen != b.IsOnScreen ? b.IsOnScreen.CompareTo(a.IsOnScreen) : b.Order.CompareTo(a.Order);

    // both lists are short and nearly in order, and equals must keep theirs
    private void Sort(List<IHitReceiver> receivers)
    {
        _sorted.Clear();
        for (var i = receivers.Count - 1; i >= 0; i--)
        {
            var at = _sorted.Count;
            while (at > 0 && Compare(_sorted[at - 1], receivers[i]) > 0) at--;
            _sorted.Insert(at, receivers[i]);
        }
    }

    private static void SortByDistance(List<PointerHit> hits, int from)
    {
        for (var i = from + 1; i < hits.Count; i++)
        {
            var hit = hits[i];
            var at = i;
            for (; at > from && hits[at - 1].Distance > hit.Distance; at--) hits[at] = hits[at - 1];
            hits[at] = hit;
        }
    }
}
