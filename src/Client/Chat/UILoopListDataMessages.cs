/*
 * Turns a channel's stored lines into row data: Update filters the target list, reverses it and
 * caches the result, so a new list or filter shows only after the next Update or Init.
 */
using Client.Interface.Lists;
using Simulation.Chat;

namespace Client.Chat;

/// <summary>The lines of a channel, the newest first.</summary>
public sealed class UILoopListDataMessages : UILoopListDataSource<UIChatMessageData, List<ChatMessageData>, ChatMessageData>
{
    private Predicate<ChatMessageData>? _filter;
    private List<ChatMessageData>? _list;

    public override int TotalItemCount => CachedList?.Count ?? 0;

    public void SetTargetList(List<ChatMessageData>? list) => _list = list;
    public override void SetFilter(Predicate<ChatMessageData>? filter) => _filter = filter;

    public override void Init() => Update();
    public override void Update() => CachedList = CreateFrom(_list ?? []);

    public override UIChatMessageData? GetItemDataByIndex(int index) => CachedList?.ElementAtOrDefault(index);
    public override UIChatMessageData?[]? GetItemDataByIndex(int index, int count) => CachedList?.Skip(index).Take(count).ToArray();

    /// <summary>
    /// Rows are numbered after filtering and reversing. Of the stored lines A, B and C, with B
    /// filtered out, C gets index 0 and A gets 1.
    /// </summary>
    public override List<UIChatMessageData> CreateFrom(List<ChatMessageData> collection) =>
        [.. collection.Where(line => _filter?.Invoke(line) ?? true).Reverse()
            .Select(static (line, index) => new UIChatMessageData(line, index))];
}
