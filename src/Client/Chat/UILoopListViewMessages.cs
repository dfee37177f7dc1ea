/*
 * Feeds the recycling list with a channel's lines and turns taps into a selection. The first Init
 * sets the filter, loads the data and starts the list; later calls only refresh. The list asks
 * OnGetItemByIndex for rows, which binds them, hands them the menu callbacks and, at the newest
 * line, reports the channel as read. A tap selects an index in the data source, whose event comes
 * back to HandleSelectionChanged and updates the rows concerned.
 */
using Client.Hud;
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Chat;
using Simulation.Model;
using Simulation.Players;

namespace Client.Chat;

/// <summary>The list of lines. It leaves out blocked players, and tells the server how far the player has read.</summary>
public sealed class UILoopListViewMessages : UILoopListBase<UILoopListDataMessages>
{
    public float RecycleDist = 50, NewDist = 25;

    private Action<UIChatMessageData, UiRect, int>? _openMessageContextMenu;
    private Action<int>? _clearMessageContextMenu;

    [NotAuthored] public UILoopListDataMessages Data { get; } = new();

    public override UILoopListDataMessages DataSource => Data;
    public bool IsEmpty => Data.TotalItemCount == 0;

    public static UILoopListViewMessages Create(Spot parent)
    {
        var list = ListFrame.Create(parent, ListDirection.Up, spacing: 10, CreateRow).Filling();
        return list.Object.Add(new UILoopListViewMessages { LoopListView = list });

        static Component CreateRow(Spot spot) => Name(UILoopListItemMessage.Create(spot), LoopListTemplateName.ChatMessageTemplate);
    }

    /// <summary>
    /// To be called before rows are bound, since they receive the two callbacks at binding.
    /// </summary>
    public void HandleContextMenu(Action<UIChatMessageData, UiRect, int> open, Action<int> clear) =>
        (_openMessageContextMenu, _clearMessageContextMenu) = (open, clear);

    public override ListItem? GetNewListViewItem(RecyclingList listView) => listView.NewItem();

    public override void Init()
    {
        if (_initDone)
        {
            Refresh();
            return;
        }

        _initDone = true;
        // The filter comes before Data.Init, which builds the cached rows through it, and the list
        // below takes its count from those.
        Data.SetFilter(IsWanted);
        Data.Init();
        LoopListView.Init(Data.TotalItemCount, OnGetItemByIndex, NewDist, RecycleDist);
        Data.OnSelectionChanged += HandleSelectionChanged;
    }

    public override void Refresh() => OnDataUpdate();

    public override void OnDataUpdate()
    {
        base.OnDataUpdate();
        RedrawRows();
    }

    public override ListItem? OnGetItemByIndex(RecyclingList listView, int index)
    {
        if (BindRow(index, Data.GetItemDataByIndex) is not { } item) return null;

        // Index 0 is the newest line shown. Binding it while the list is active means the player
        // has come to the end; older rows report nothing.
        if (index == 0 && Object.ActiveInHierarchy) MarkAsRead();
        item.Get<UILoopListItemMessage>()!.SetContextMenu(OnItemTapped, _openMessageContextMenu, _clearMessageContextMenu);
        return item;
    }

    public void SelectIndex(int index) => Data.SelectDataByIndex(index);
    /// <summary>
    /// No row has index -1, so this leaves nothing selected.
    /// </summary>
    public void ClearSelection() => SelectIndex(-1);
    public void OnItemTapped(UIChatMessageData row) => SelectIndex(row.Index);

    /// <summary>
    /// False means that no row stands for this index at present, as when it is scrolled out of
    /// reach.
    /// </summary>
    public bool UpdateIfVisible(int index)
    {
        var row = LoopListView.GetItem(index)?.Get<UILoopListItemMessage>();
        row?.DoSelectionUpdate();
        return row is not null;
    }

    protected override void OnLanguageChanged() => RedrawRows();

    /// <summary>
    /// System lines pass, as do user lines without a profile. Blocks are looked up while the rows
    /// are built, so a new block takes effect with the next update of the data.
    /// </summary>
    private static bool IsWanted(ChatMessageData line) =>
        line is not ChatUserMessageData { Profile.ID: var author } || !PlayerData.Client!.Social.BlocksOut.ContainsKey(author);

    /// <summary>Up to the channel's last line, also when that is one of a blocked player.</summary>
    private static void MarkAsRead()
    {
        // Does nothing without a client world, a selected channel or a single message in it.
        if (SandboxData.Client is not { Player.Chat: { Selected: { Messages: [.., var last] } channel } chat } world) return;
        // With 12:00 noted as seen, a last line of 12:00 or earlier sends nothing, and one of
        // 12:01 does. A channel with no note yet is always reported. Without this check, each
        // binding of the newest row would send an event.
        if (chat.LastSeenMessages.TryGetValue(channel.ID, out var seen) && last.Timestamp <= seen) return;

        world.SendEvent.ChatRead(channel, last);
        ResourceUIHandler.Current?.UpdateChatBadgeCallback();
    }

    private void HandleSelectionChanged(UIChatMessageData? selected, UIChatMessageData? previous)
    {
        if (!Object.ActiveInHierarchy) return;

        // If the same row is selected again, it is updated once, by the line below.
        if (previous is not null && previous != selected) UpdateIfVisible(previous.Index);
        if (selected is not null) UpdateIfVisible(selected.Index);
    }
}
